using SkiaSharp;

namespace Fair.Game.Common;

/// <summary>
/// The mark for something new. Dots form a tree: one with others below it is on while any of them is.
/// A dot that is destroyed or back in its pool no longer counts.
/// </summary>
public sealed class RedDot : Widget
{
    private const float RADIUS = 15;
    private const float RING = 4;

    private static readonly SKColor face = new(0xFFEE4258);
    private static readonly SKRect box = SKRect.Create(2 * (RADIUS + RING), 2 * (RADIUS + RING));

    private readonly List<RedDot> children = [];
    private RedDot? parent;

    public RedDot()
    {
        Width = Height = box.Width;
        Ended.Register(Leave);
    }

    public bool IsRedDotOn { get; private set; }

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
        IsRedDotOn = isActive;
        Refresh();
    }

    protected override void OnShow() => Join();

    protected override void OnReturn() => Leave();

    protected override void OnDraw(Painter inPainter)
    {
        if (IsRedDotOn) inPainter.DrawCached(typeof(RedDot), box, DrawMark);
    }

    private static void DrawMark(SKCanvas inCanvas)
    {
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        inCanvas.DrawCircle(box.MidX, box.MidY, RADIUS + RING, paint);
        paint.Color = face;
        inCanvas.DrawCircle(box.MidX, box.MidY, RADIUS, paint);
    }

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
        if (children.Count > 0) IsRedDotOn = children.Exists(static child => child.IsRedDotOn);
        parent?.Refresh();
        RefreshAction?.Invoke();
    }
}
