namespace Fair.Engine;

/// <summary>
/// The running game: the tree, the clock and the order of one frame. It needs no window, so a test steps it by hand.
/// The one that was made last is <see cref="Current"/> for whoever made it and all that starts from there, so several can play side by side.
/// </summary>
public sealed class Stage
{
    public const float Width = 1080;
    public const float Height = 1920;
    private const int MOST_FIXED_STEPS = 5;

    private static readonly AsyncLocal<Stage?> current = new();

    private readonly bool isInner;
    private readonly Dictionary<Type, object> possessions;
    private readonly List<Node> order = [];
    private readonly List<Node> leaving = [];
    private readonly List<Widget> layoutRoots = [];
    private readonly List<(Action Act, CancellationToken End)> followers = [];
    private bool isTreeChanged = true;
    private double fixedDebt;

    /// <param name="isInner">It stands on another one, which shows it, and moves only when it is told to: the same steps bring the same again.</param>
    public Stage(bool isInner = false)
    {
        this.isInner = isInner;
        possessions = isInner && current.Value is { } outer ? outer.possessions : [];
        if (!isInner) Enter();
        Waits = new Waits(this);
        Routines = new RoutineRunner(Clock);
        Input = new Input(this);
        Motions = new Motions(Clock);
        Sounds = new Sounds(Clock);
        MotionDue += Motions.Step;
        Root.StandOn(this);
    }

    public static Stage Current => current.Value ?? throw new InvalidOperationException("No stage stands here.");

    /// <summary><see cref="Current"/>, for those who may come before there is one.</summary>
    internal static Stage? Known => current.Value;

    /// <summary>The scenes and whatever outlives them.</summary>
    public Node Root { get; } = new("Root");

    /// <summary>The scene on show.</summary>
    public Node? Scene { get; private set; }

    public Clock Clock { get; } = new();

    public Waits Waits { get; }

    public MainContext Context { get; } = new();

    public Input Input { get; }

    public Sounds Sounds { get; }

    /// <summary>How the stage lies in the window.</summary>
    public Viewport Viewport { get; set; } = new((int)Width, (int)Height);

    /// <summary>The part of the stage that no camera hole or round corner of the screen touches.</summary>
    public Area SafeArea { get; set; } = new(0, 0, Width, Height);

    /// <summary>The window the game runs in, or what stands in for it.</summary>
    public IWindow Window { get; set; } = new NoWindow();

    public bool IsMinimised { get; private set; }

    internal RoutineRunner Routines { get; }

    internal Motions Motions { get; }

    /// <summary>Asked when the player closes the window: true keeps it open for now.</summary>
    public Func<bool>? KeepsOpen { get; set; }

    /// <summary>The very first and very last moments of a frame and of a fixed step; the network and tweens live there.</summary>
    public event Action? FrameStarted, FrameEnded, FixedStarted, FixedEnded;

    /// <summary>Told by the window after <see cref="IsMinimised"/> has changed.</summary>
    public event Action? MinimisedChanged;

    /// <summary>The player closes the window; the game ends after this frame.</summary>
    public event Action? Quitting;

    /// <summary>Input is read here, after the fixed steps and before the updates.</summary>
    public event Action? InputDue;

    /// <summary>Tweens and animations move here, after the updates.</summary>
    public event Action? MotionDue;

    /// <summary>The old scene has ended and its nodes are gone; the next one has not woken yet.</summary>
    public event Action<Node>? SceneUnloaded;

    /// <summary>Ends the scene on show, then wakes the new one. Nodes that stand directly below <see cref="Root"/> stay.</summary>
    public void ShowScene(Func<Node> inNew)
    {
        if (Scene is { } old)
        {
            Scene = null;
            old.DestroyNow();
            Raise(SceneUnloaded, handler => handler(old));
        }
        var scene = inNew();
        Scene = scene;
        Root.Add(scene);
        if (Scene == scene) scene.MoveToBack(); // or, waking, it already moved on to another
    }

    /// <summary>One whole frame, without drawing.</summary>
    public void Advance(double inSeconds)
    {
        if (!isInner)
        {
            RunFrame(inSeconds);
            return;
        }
        var outer = Current;
        Enter();
        try
        {
            RunFrame(inSeconds);
        }
        finally
        {
            outer.Enter();
        }
    }

    /// <summary>Brings all widgets to their places now, for flows that must know them before the frame ends.</summary>
    public void LayOut()
    {
        Settle();
        for (int i = 0; i < layoutRoots.Count; i++) layoutRoots[i].LayOutAsRoot();
    }

    public void Draw(Painter inPainter)
    {
        Root.Draw(inPainter);
        inPainter.Finish();
    }

    /// <summary>Steps frames until the flow has ended: how tests and tools run without a window.</summary>
    public void Run(Func<Task> inFlow, double inFrame = 1 / 60d, int inMostFrames = 100_000)
    {
        var task = inFlow();
        for (int i = 0; i < inMostFrames && !task.IsCompleted; i++) Advance(inFrame);
        if (!task.IsCompleted) throw new TimeoutException($"The flow had not ended after {inMostFrames} frames.");
        task.GetAwaiter().GetResult();
    }

    /// <summary>What the game has one of, made when somebody first asks for it. Nothing of it outlives the stage, and another stage has its own.</summary>
    public T Get<T>() where T : class, new()
    {
        lock (possessions)
        {
            if (possessions.TryGetValue(typeof(T), out object? known)) return (T)known;
            var made = new T();
            possessions[typeof(T)] = made;
            return made;
        }
    }

    public void TellMinimised(bool isMinimised)
    {
        if (IsMinimised == isMinimised) return;
        IsMinimised = Sounds.IsUnheard = isMinimised;
        Raise(MinimisedChanged);
    }

    /// <summary>The player closes the window.</summary>
    public void TellClosing()
    {
        if (KeepsOpen?.Invoke() != true) Window.Close();
    }

    public void TellQuitting() => Raise(Quitting);

    /// <summary>
    /// Done as each frame starts, until the token ends. Screens have thousands of these, and an event would copy all its handlers for each that leaves.
    /// </summary>
    internal void EachFrame(Action inAct, CancellationToken inEnd) => followers.Add((inAct, inEnd));

    internal void MarkTreeChanged() => isTreeChanged = true;

    internal void DestroyAtEndOfFrame(Node inNode) => leaving.Add(inNode);

    private void Enter()
    {
        current.Value = this;
        SynchronizationContext.SetSynchronizationContext(Context);
    }

    private void RunFrame(double inSeconds)
    {
        Context.Pump();
        Clock.Advance(inSeconds);
        Raise(FrameStarted);
        RunFollowers();
        RunFixedSteps();
        Raise(InputDue);
        Settle();
        for (int i = 0; i < order.Count; i++) order[i].Update();
        Raise(MotionDue);
        Routines.Run(Step.Kind.Frame);
        Waits.TestConditions();
        Clock.FireTimers(Context.Pump);
        Context.Pump();
        for (int i = 0; i < order.Count; i++) order[i].LateUpdate();
        Routines.Run(Step.Kind.EndOfFrame);
        Context.Pump();
        Raise(FrameEnded);
        Leave();
        LayOut();
    }

    private void RunFollowers()
    {
        int count = followers.Count; // those who come now begin with the next frame
        for (int i = 0; i < count; i++)
            if (!followers[i].End.IsCancellationRequested) followers[i].Act();
        followers.RemoveAll(static one => one.End.IsCancellationRequested);
    }

    private void RunFixedSteps()
    {
        fixedDebt = Math.Min(fixedDebt + Clock.Delta, MOST_FIXED_STEPS * Clock.FIXED_DELTA + 1e-6);
        while (fixedDebt >= Clock.FIXED_DELTA - 1e-6)
        {
            fixedDebt -= Clock.FIXED_DELTA;
            Raise(FixedStarted);
            Settle();
            for (int i = 0; i < order.Count; i++) order[i].FixedStep();
            Context.Pump();
            Raise(FixedEnded);
        }
    }

    /// <summary>Nodes that came during the last round take their place in the order, parents before children.</summary>
    private void Settle()
    {
        if (!isTreeChanged) return;
        isTreeChanged = false;
        order.Clear();
        layoutRoots.Clear();
        Collect(Root);
    }

    private void Collect(Node inNode)
    {
        if (!inNode.IsLive) return;
        order.Add(inNode);
        if (inNode is Widget widget && inNode.Parent is not Widget) layoutRoots.Add(widget);
        var children = inNode.Children;
        for (int i = 0; i < children.Count; i++) Collect(children[i]);
    }

    private void Leave()
    {
        for (int i = 0; i < leaving.Count; i++) leaving[i].DestroyNow();
        leaving.Clear();
    }

    private static void Raise(Action? inEvent) => Raise(inEvent, static handler => handler());

    private static void Raise<T>(T? inEvent, Action<T> inTell) where T : Delegate
    {
        foreach (var handler in Delegate.EnumerateInvocationList(inEvent))
        {
            try
            {
                inTell(handler);
            }
            catch (Exception fault)
            {
                Log.Fault(fault, "a handler of the frame");
            }
        }
    }
}
