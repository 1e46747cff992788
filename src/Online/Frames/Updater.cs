namespace Fair.Game.Online;

/// <summary>The first and the last moments of a frame, of a fixed step and of the game, for handlers with an order among themselves.</summary>
public sealed class Updater
{
    private readonly Queue<Action> actions = new();

    public Updater()
    {
        var stage = Stage.Current;
        stage.FrameStarted += PreUpdate;
        stage.FrameEnded += PostUpdate;
        stage.FixedStarted += PreFixedUpdate;
        stage.FixedEnded += PostFixedUpdate;
        stage.Quitting += PreDestroy;
        stage.Quitting += PostDestroy;
    }

    /// <summary>The one of the stage that plays.</summary>
    public static Updater Instance => Stage.Current.Get<Updater>();

    public PriorityEvent OnPreUpdate { get; } = new();

    public PriorityEvent OnPostUpdate { get; } = new();

    public PriorityEvent OnPreDestroy { get; } = new();

    public PriorityEvent OnPostDestroy { get; } = new();

    public PriorityEvent OnPreFixedUpdate { get; } = new();

    public PriorityEvent OnPostFixedUpdate { get; } = new();

    /// <summary>Does it at the end of this frame.</summary>
    public void RunInMainThread(Action action) => actions.Enqueue(action);

    public void PreUpdate() => OnPreUpdate.Invoke();

    public void PreFixedUpdate() => OnPreFixedUpdate.Invoke();

    public void PostFixedUpdate() => OnPostFixedUpdate.Invoke();

    public void PostUpdate()
    {
        OnPostUpdate.Invoke();
        Update();
    }

    /// <summary>Runs what waits, and whatever that adds.</summary>
    public void Update()
    {
        while (actions.TryDequeue(out var action)) action();
    }

    public void PreDestroy()
    {
        OnPreDestroy.Invoke();
        OnPreUpdate.Clear();
        OnPreDestroy.Clear();
    }

    public void PostDestroy()
    {
        OnPostDestroy.Invoke();
        OnPostUpdate.Clear();
        OnPostDestroy.Clear();
    }
}
