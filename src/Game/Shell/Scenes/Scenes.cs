namespace Fair.Game.Shell;

public static class Scenes
{
    /// <summary>The player waits behind the busy moon until the holder lets go: <c>using var busy = Scene.Busy();</c></summary>
    public static IDisposable Busy(this ISceneBase inScene)
    {
        inScene.SetActiveLoadingUI(true);
        return new Hold(() => inScene.SetActiveLoadingUI(false));
    }
}
