namespace Fair.Game.Shell;

/// <summary>The tasks for which a screen shows itself.</summary>
public sealed class ScreenAttribute(params eSceneTaskType[] inTasks) : ScenePartAttribute
{
    private readonly eSceneType scene = inTasks.FirstOrDefault().SceneType();

    /// <summary>Shown whatever a scene does, like its upper bar.</summary>
    public ScreenAttribute(eSceneType inScene) : this() => scene = inScene;

    /// <summary>Higher ones lie in front.</summary>
    public int Layer { get; init; }

    public override int Order => Layer;

    public override bool IsIn(eSceneType inScene) => scene == inScene;

    public bool Shows(eSceneTaskType inTask) => inTasks.Length == 0 ? inTask.SceneType() == scene : inTasks.Contains(inTask);
}
