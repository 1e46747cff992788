namespace Fair.Game.Shell;

/// <summary>The state of a scene: exactly one of its tasks is active.</summary>
public interface ITaskControl
{
    eSceneTaskType CurrentSceneTask { get; }

    /// <summary>The active task, if it is of this class.</summary>
    T? GetCurrentTask<T>() where T : TaskBase;

    TaskBase? GetSceneTask(eSceneTaskType inTaskType);
}
