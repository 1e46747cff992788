namespace Fair.Game.Shell;

/// <summary>
/// One state of a scene. What it awaits may outlast it, so it ends its flow with <see cref="GoTo"/>:
/// that changes nothing any more once the scene has ended.
/// </summary>
public abstract class TaskBase : ScenePart
{
    public eSceneTaskType TaskType => ((TaskAttribute)Number).Type;

    /// <summary>What came with the last switch to this task.</summary>
    public object[] TaskData { get; internal set; } = [];

    /// <summary>Once, while the scene is set up.</summary>
    public virtual void OnInit() { }

    /// <summary>The scene ends, whether this task is active or not.</summary>
    public virtual void OnDispose() { }

    public abstract void OnActivateTask();

    public virtual void OnDeactivateTask() { }

    /// <summary>The back key, when no popup takes it.</summary>
    public virtual void OnTouchAndroidBackKeyClear() { }

    /// <summary>Switches its own scene to another task.</summary>
    protected void GoTo(eSceneTaskType inTaskType, params object[] inData) => Scene.UpdateActiveTask(inTaskType, inData);
}
