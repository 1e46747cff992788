/*
 * Follows one player from the title to the artifact room, opens the chest by a video and then
 * tries for a second one. GameStart supplies the running game and is disposed after the test.
 */
using Fair.Game.Tests.Startup;

namespace Fair.Game.Tests.Lobby;

public sealed class ArtifactVideoTests : IDisposable
{
    private readonly GameStart start = new();

    private static int Owned => ArtifactProgress.Sorted().Count(static artifact => ArtifactProgress.Of(artifact).IsOwned);

    public void Dispose() => start.Dispose();

    [Fact]
    public void AVideoOpensTheChestOnceAndThenNotForHours()
    {
        start.BeginAndWait();
        // Both tutorials are confirmed before the lobby opens, so that no guided round lies over
        // the buttons pressed later.
        ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(1);
        ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(HomeLesson.ID);
        start.Player.Press("Start");
        start.Player.WaitUntil(static () => ScenebaseSystem.CurrentScene?.TaskSystem.CurrentSceneTask == eSceneTaskType.LOBBY_MAIN, "the lobby opens");
        start.Player.Watch(1);
        ScenebaseSystem.CurrentScene!.UpdateActiveTask(eSceneTaskType.LOBBY_ARTIFACT);
        start.Player.Watch(0.5);

        int owned = Owned;
        start.Player.Press("Video");
        start.Player.WaitFor(Texts.CommonClaim);
        start.Player.Press(Texts.CommonClaim);
        start.Player.WaitFor(Texts.LobbyArtifactNew);
        Assert.Equal(owned + 1, Owned);
        start.Player.Watch(1);
        start.Player.Press("Stage");
        start.Player.Watch(1);
        // Neither the watch label nor, after another press, the exit text of the desktop video may
        // appear: no second video starts.
        Assert.False(start.Player.Sees(Texts.Watch));
        start.Player.Press("Video");
        start.Player.Watch(1);
        Assert.False(start.Player.Sees(Texts.DesktopVideoExit));
    }
}
