/*
 * Plays through the connection page as a player would: server up, down and up again, with the page
 * expected to say so each time. A picture is saved while it runs.
 */
using Fair.Gallery;
using Fair.Gallery.Pages;

namespace Fair.Game.Tests.Online;

public sealed class ConnectionPageTests
{
    [Fact]
    public void TheConnectionCanBeWatchedThroughAFallOfTheServer()
    {
        Words.Language = eTextLanguage.English;
        var stage = new Stage();
        var player = new TestKit.Player(stage) { IsWaitingOutside = static () => Sender.Default.IsWaiting };
        stage.ShowScene(static () => new ConnectionPage());
        player.Press("Server up");
        player.WaitFor("Running");
        player.Watch(3);
        Assert.False(player.Sees("-"));
        using (var view = new OffscreenView())
        {
            view.Draw(stage);
            view.Save("gallery/ConnectionPage.running");
        }
        player.Press("Server down");
        player.WaitFor("Reconnecting");
        player.Press("Server up");
        player.WaitFor("Running");
        // The page gives way to an empty node and the options to default ones, because both
        // outlive the page and Ux3 is shared by the tests.
        stage.ShowScene(static () => new Node());
        Ux3.Startup(new StartupOptions());
    }
}
