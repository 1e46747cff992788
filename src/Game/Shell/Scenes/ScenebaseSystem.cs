namespace Fair.Game.Shell;

/// <summary>Holds the scene on show and moves from one to the next.</summary>
public static class ScenebaseSystem
{
    /// <summary>The only scene in which the game may begin.</summary>
    public const eSceneType FirstSceneType = eSceneType.SPLASH;

    private static Stage? stage;
    private static SceneBase? current;
    private static int moves;
    private static bool isCovered;

    public static bool IsInitialized => stage == Stage.Current;

    /// <summary>None from the moment a scene ends until the next one wakes: whoever wants something of a scene skips it then.</summary>
    public static ISceneBase? CurrentScene => IsInitialized ? current : null;

    public static void Initialize()
    {
        LeaveScene();
        stage = Stage.Current;
    }

    public static void SetCurrentScene(SceneBase inScene)
    {
        current = inScene;
        inScene.InitScene();
    }

    /// <summary>Ends the present scene and begins another at once.</summary>
    public static void MoveScene(eSceneType inMoveScene)
    {
        if (CurrentScene?.SceneType == inMoveScene || SceneControl.GetSceneName(inMoveScene) == "") return;
        moves++;
        LeaveScene();
        Stage.Current.ShowScene(() => SceneControl.Make(inMoveScene));
    }

    /// <summary>The same, with a moment for the loading page to cover the screen. Whoever moves on meanwhile wins.</summary>
    public static async Task MoveSceneAsync(eSceneType inMoveScene, bool showLoadingPage = true)
    {
        if (CurrentScene?.SceneType == inMoveScene || SceneControl.GetSceneName(inMoveScene) == "") return;
        int move = ++moves;
        var stage = Stage.Current;
        using var block = stage.Input.Block();
        if (showLoadingPage) CurrentScene?.ShowSceneLoading();
        LeaveScene();
        isCovered = showLoadingPage;
        if (showLoadingPage) await stage.Waits.Milliseconds(LoadingPage.CoversAfterMilliseconds);
        await stage.Waits.Frames();
        if (move == moves) stage.ShowScene(() => SceneControl.Make(inMoveScene));
    }

    /// <summary>Begins the whole game anew.</summary>
    public static void BackToTitle() => MoveScene(eSceneType.SPLASH);

    /// <summary>True once after a move behind the loading page: the new scene opens it.</summary>
    internal static bool TakeCover()
    {
        bool wasCovered = isCovered;
        isCovered = false;
        return wasCovered;
    }

    /// <summary>From now on nobody reaches the scene, though it may still be seen.</summary>
    internal static void LeaveScene()
    {
        if (IsInitialized) current?.DisposeScene();
        current = null;
    }
}
