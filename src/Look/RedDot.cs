namespace Fair.Game.Look;

/// <summary>
/// The mark for something new. Dots form a tree: one with others below it is on while any of them is.
/// A dot that is destroyed or back in its pool no longer counts.
/// </summary>
public sealed class RedDot : Widget
{
    private readonly Mark mark = new() { IsActive = false };
    private readonly List<RedDot> children = [];
    private RedDot? parent;

    public RedDot()
    {
        Add(mark);
        IsOn.Subscribe(isOn => mark.IsActive = isOn);
        Ended.Register(Leave);
    }

    /// <summary>Follows what it reads: <c>new RedDot(() => Hub.RedDots.Shop)</c>.</summary>
    public RedDot(Func<bool> inIsOn) : this() => this.Follow(inIsOn, SetActiveRedDot);

    /// <summary>To follow; it is changed by <see cref="SetActiveRedDot"/>.</summary>
    public Reactive<bool> IsOn { get; } = new(false);

    public bool IsRedDotOn => IsOn.Value;

    /// <summary>The dot above it in the tree of dots, wherever on the screen that one stands.</summary>
    public RedDot? ParentDot
    {
        get => parent;
        set
        {
            if (parent == value) return;
            for (var above = value; above != null; above = above.parent)
                if (above == this) throw new InvalidOperationException("A red dot cannot light itself.");
            Leave();
            parent = value;
            Join();
        }
    }

    /// <summary>After the dot looked at itself anew.</summary>
    public event Action? RefreshAction;

    /// <summary>Turns it on or off. A dot with others below it follows those.</summary>
    public void SetActiveRedDot(bool isActive)
    {
        if (IsRedDotOn == isActive) return;
        IsOn.Value = isActive;
        Refresh();
    }

    protected override void OnShow() => Join();

    protected override void OnReturn() => Leave();

    private void Join()
    {
        if (parent == null || IsDestroyed || parent.children.Contains(this)) return;
        parent.children.Add(this);
        parent.Refresh();
    }

    private void Leave()
    {
        if (parent?.children.Remove(this) != true) return;
        if (parent.children.Count == 0) parent.SetActiveRedDot(false);
        else parent.Refresh();
    }

    private void Refresh()
    {
        if (children.Count > 0) IsOn.Value = children.Exists(static child => child.IsRedDotOn);
        parent?.Refresh();
        RefreshAction?.Invoke();
    }
}
