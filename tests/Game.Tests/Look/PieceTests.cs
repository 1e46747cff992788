/*
 * Tries single pieces of the interface on a bare stage: popup, tabs, reel and tooltip. Each test
 * puts its piece on the stage, lets time pass so that it is laid out, and then presses it or reads
 * its state.
 */
using Fair.Gallery.Pages;

namespace Fair.Game.Tests.Look;

public sealed class PieceTests
{
    private readonly Stage stage = new();
    private readonly TestKit.Player player;

    public PieceTests() => player = new TestKit.Player(stage);

    [Fact]
    public void APopupTakesThePressesAndLeavesWhenItIsAnswered()
    {
        // The buttons are found by their English words, so the language is set before the page is
        // built.
        Fair.Gallery.Words.Language = eTextLanguage.English;
        stage.ShowScene(() => new PopupPage());
        player.WaitFor("Later");
        player.Watch(0.5);
        // The button lies under the popup, so the press must fail until the popup is answered.
        Assert.Throws<InvalidOperationException>(() => player.Press("Open"));
        player.Press("Later");
        player.WaitUntil(() => !player.Sees("Later"), "the popup is gone");
        player.Press("Open");
        player.WaitFor("Take it");
        player.Watch(0.5);
        player.Press("Close");
        player.WaitUntil(() => !player.Sees("Take it"), "the popup is gone again");
    }

    [Fact]
    public void TheChosenTabCannotBePressedAgain()
    {
        var chosen = new List<int>();
        stage.Root.Add(new ScreenBox { new Tabs(["One", "Two"]) { Width = 500, OnChoose = chosen.Add } });
        stage.Advance(0.02);
        player.Press("Two");
        // A chosen tab takes no press, so OnChoose is told only 1 and then 0.
        Assert.Throws<InvalidOperationException>(() => player.Press("Two"));
        player.Press("One");
        Assert.Equal([1, 0], chosen);
    }

    [Fact]
    public void AReelRunsUntilItIsToldWhatToShow()
    {
        var reel = new Reel([Icons.ReelCoin, Icons.ReelUnit, Icons.ReelNone]);
        stage.Root.Add(reel);
        stage.Advance(0.02);
        reel.Spin();
        player.Watch(1);
        Assert.True(reel.IsRunning);
        // Stopping takes time: the task ends only when the symbol lies still.
        var stop = reel.Stop(Icons.ReelNone);
        Assert.False(stop.IsCompleted);
        player.WaitUntil(() => stop.IsCompleted, "the symbol lies still");
        Assert.Equal(Icons.ReelNone, reel.Symbol);
    }

    [Fact]
    public void ATooltipStaysOnTheScreenAndGoesBelowWhereThereIsNoRoomAbove()
    {
        // At 1000, 60 the picture is close to the right edge of 1080 and to the top, so the
        // tooltip has to move left and go below.
        var source = new Image(Icons.Info, 60).At(1000, 60);
        var tooltip = new Tooltip("Title", "Some words that explain it.");
        stage.Root.Add(new ScreenBox { source, tooltip });
        stage.Advance(0.02);
        tooltip.PointAt(source);
        stage.Advance(0.02);
        Assert.True(tooltip.Bounds.End.X <= 1080 - Space.L);
        Assert.True(tooltip.Bounds.Corner.Y > source.Bounds.End.Y);
    }
}
