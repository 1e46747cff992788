namespace Fair.Game.Shell;

/// <summary>Holds the scene on show and moves from one to the next.</summary>
public static class ScenebaseSystem
{
    private static State Own => Stage.Current.Get<State>();

    /// <summary>The only scene in which the game may begin.</summary>
    public const eSceneType FirstSceneType = eSceneType.SPLASH;

    public static bool IsInitialized => Own.stage == Stage.Current;

    /// <summary>None from the moment a scene ends until the next one wakes: whoever wants something of a scene skips it then.</summary>
    public static ISceneBase? CurrentScene => IsInitialized ? Own.current : null;

    public static void Initialize()
    {
        LeaveScene();
        Own.stage = Stage.Current;
    }

    public static void SetCurrentScene(SceneBase inScene)
    {
        Own.current = inScene;
        inScene.InitScene();
    }

    /// <summary>Ends the present scene and begins another at once.</summary>
    public static void MoveScene(eSceneType inMoveScene)
    {
        if (CurrentScene?.SceneType == inMoveScene || SceneControl.GetSceneName(inMoveScene) == "") return;
        Own.moves++;
        LeaveScene();
        Stage.Current.ShowScene(() => SceneControl.Make(inMoveScene));
    }

    /// <summary>The same, with a moment for the loading page to cover the screen. Whoever moves on meanwhile wins.</summary>
    public static async Task MoveSceneAsync(eSceneType inMoveScene, bool showLoadingPage = true)
    {
        if (CurrentScene?.SceneType == inMoveScene || SceneControl.GetSceneName(inMoveScene) == "") return;
        int move = ++Own.moves;
        var stage = Stage.Current;
        using var block = stage.Input.Block();
        if (showLoadingPage) CurrentScene?.ShowSceneLoading();
        LeaveScene();
        Own.isCovered = showLoadingPage;
        if (showLoadingPage) await stage.Waits.Milliseconds(LoadingPage.COVERS_AFTER_MILLISECONDS);
        await stage.Waits.Frames();
        if (move == Own.moves) stage.ShowScene(() => SceneControl.Make(inMoveScene));
    }

    /// <summary>Begins the whole game anew.</summary>
    public static void BackToTitle() => MoveScene(eSceneType.SPLASH);

    /// <summary>True once after a move behind the loading page: the new scene opens it.</summary>
    internal static bool TakeCover()
    {
        bool wasCovered = Own.isCovered;
        Own.isCovered = false;
        return wasCovered;
    }

    /// <summary>From now on nobody reaches the scene, though it may still be seen.</summary>
    internal static void LeaveScene()
    {
        if (IsInitialized) Own.current?.DisposeScene();
        Own.current = null;
    }

    private sealed class State
    {
        public Stage? stage;
        public SceneBase? current;
        public int moves;
        public bool isCovered;
    }
}
