/*
 * Runs the lobby on top of SceneBase: it names the resting task, during which screens are built
 * beforehand, and lays the reward page between screens and popups.
 */
namespace Fair.Game.Shell;

/// <summary>The fair between the battles.</summary>
public sealed class LobbyScene : SceneBase
{
    public LobbyScene() : base(eSceneType.LOBBY) => Attractor = new AttractorPage(this);

    /// <summary>Where rewards fly.</summary>
    public AttractorPage Attractor { get; }

    protected override eSceneTaskType RestingTask => eSceneTaskType.LOBBY_MAIN;

    protected override Node Overlays => Attractor;

    protected override void OnSceneAwake() => RankingManager.Initialize().Forget("the publisher's boards");

    /// <summary>
    /// Called in each frame while this scene is current; without Assets it does nothing.
    /// </summary>
    protected override void OnSceneUpdate() => ContentsPartSystem.Instance.Assets?.UpdateStaminaTicks();
}
