/*
 * Holds the tasks of one scene and knows which is active. Init makes them, StartTask asks the
 * scene for the first, and ActivateTask and DeactivateTask carry out a switch. ActivateTask does
 * not tell the old task that it ends, so DeactivateTask has to run before it.
 */
namespace Fair.Game.Shell;

public sealed class TaskControl : Node, ITaskControl
{
    private readonly List<TaskBase> tasks = [];
    private TaskBase? active;

    public eSceneTaskType CurrentSceneTask => active?.TaskType ?? eSceneTaskType.NONE;

    public TaskBase? ActiveTask => active;

    public T? GetCurrentTask<T>() where T : TaskBase => active as T;

    public TaskBase? GetSceneTask(eSceneTaskType inTaskType) => tasks.Find(task => task.TaskType == inTaskType);

    internal void Init(ISceneBase inScene)
    {
        foreach (var (type, number) in SceneParts.Of<TaskAttribute>(inScene.SceneType))
        {
            TaskBase? task = null;
            Log.Guard(() => task = SceneParts.Make<TaskBase>(type, number, inScene), $"the making of {type.Name}");
            if (task == null) continue; // nobody can switch to it
            task.IsActive = false;
            // Listed before OnInit, so the task can already be found by its type while it sets
            // itself up.
            tasks.Add(task);
            Add(task);
            Log.Guard(task.OnInit, $"the start of {task}");
        }
    }

    /// <summary>Begins the scene with the task of the lowest number.</summary>
    internal void StartTask(ISceneBase inScene)
    {
        // The first is the lowest only if SceneParts.Of gives them by their Order.
        if (tasks.Count > 0) inScene.UpdateActiveTask(tasks[0].TaskType);
        else Log.Warning("[SceneTaskSystem] StartTask() Task List is Empty.");
    }

    internal void DeactivateTask()
    {
        if (active is { } old) Log.Guard(old.OnDeactivateTask, $"the end of {old}");
        active = null;
    }

    internal void ActivateTask(eSceneTaskType inTaskType, object[] inData)
    {
        // A type without a task leaves none active: CurrentSceneTask becomes NONE and no
        // OnActivateTask runs.
        active = GetSceneTask(inTaskType);
        foreach (var task in tasks) task.IsActive = task == active;
        if (active is not { } next) return;
        // Set before OnActivateTask, which may read it.
        next.TaskData = inData;
        Log.Guard(next.OnActivateTask, $"the beginning of {next}");
    }

    internal void Dispose()
    {
        // OnDeactivateTask is not called here, so what must be undone at the scene's end belongs
        // in OnDispose.
        foreach (var task in tasks) Log.Guard(task.OnDispose, $"the end of {task}");
        active = null;
    }
}
