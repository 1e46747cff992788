using System.Numerics;

namespace Fair.Engine;

/// <summary>A window on something longer than itself. It follows the finger, runs on when let go, and draws only what is seen.</summary>
public class ScrollView : Widget
{
    private const float FRICTION = 4;
    private const float WHEEL_STEP = 160;
    private const float GLIDE = 12;

    /// <summary>Shadows and marks reach out of their boxes.</summary>
    private const float OVERHANG = 40;

    private readonly bool isAcross;
    private float offset, speed, dragged;
    private float? goal;
    private bool isDragged;

    public ScrollView(bool isAcross = false)
    {
        this.isAcross = isAcross;
        IsTouchable = IsClipping = true;
    }

    /// <summary>How far the content has moved away under the window.</summary>
    public float Offset
    {
        get => offset;
        set
        {
            goal = null;
            speed = 0;
            Scroll(value);
        }
    }

    public Action? OnScroll { get; set; }

    /// <summary>The farthest that <see cref="Offset"/> can go.</summary>
    public float Longest => MathF.Max(0, ContentLength - Along(Size));

    protected virtual float ContentLength => Content is { } content ? Along(content.Size) + Along(Padding.Sum) : 0;

    private protected bool IsAcross => isAcross;

    private protected float Length => Along(Size);

    /// <summary>What moves under the window.</summary>
    private protected virtual Widget? Content => Children.OfType<Widget>().FirstOrDefault(static child => child.IsActive);

    /// <summary>Brings something inside into the middle of the window, at once or gliding.</summary>
    public void ShowItem(Widget inItem, bool isGliding = false)
    {
        Stage?.LayOut();
        if (Content is not { } content) return;
        float at = Along(Vector2.Transform(inItem.Size / 2, inItem.StageMatrix * Inverse(content)));
        GoTo(at - Length / 2, isGliding);
    }

    public void GoTo(float inOffset, bool isGliding = false)
    {
        if (isGliding) (goal, speed) = (Math.Clamp(inOffset, 0, Longest), 0);
        else Offset = inOffset;
    }

    protected override Vector2 MeasureContent(Vector2 inRoom) => Content is { } content
        ? Vector2.Min(inRoom, content.Measure(Boundless(inRoom - Padding.Sum)) + Padding.Sum)
        : Vector2.Zero;

    protected override void ArrangeContent()
    {
        if (Content is { } content)
        {
            var room = Size - Padding.Sum;
            var wish = content.Measure(Boundless(room));
            content.Arrange(new Area(Padding.Corner, isAcross ? wish with { Y = room.Y } : wish with { X = room.X }));
        }
        Scroll(offset);
    }

    protected override void OnUpdate()
    {
        float time = Clock.UnscaledDelta;
        if (goal is { } end)
        {
            Scroll(offset + (end - offset) * MathF.Min(1, GLIDE * time));
            if (MathF.Abs(end - offset) < 0.5f) Offset = end;
        }
        else if (isDragged)
        {
            speed += (dragged / MathF.Max(0.001f, time) - speed) * 0.5f; // resting before letting go ends the run
            dragged = 0;
        }
        else if (speed != 0)
        {
            Scroll(offset + speed * time);
            speed *= MathF.Exp(-FRICTION * time);
            if (MathF.Abs(speed) < 10 || offset <= 0 || offset >= Longest) speed = 0;
        }
    }

    protected internal override void HandlePress(Pointer inPointer) => Stop();

    protected internal override bool WantsDrag(Vector2 inDirection) =>
        Longest > 0 && MathF.Abs(Along(inDirection)) >= MathF.Abs(inDirection.X + inDirection.Y - Along(inDirection));

    protected internal override void HandleDrag(Pointer inPointer)
    {
        (isDragged, goal) = (true, null);
        float step = -Along(inPointer.Step);
        dragged += step;
        Scroll(offset + step);
    }

    protected internal override void HandleDragEnd(Pointer inPointer) => isDragged = false;

    protected internal override bool HandleWheel(Vector2 inNotches)
    {
        float turn = isAcross && inNotches.X != 0 ? inNotches.X : inNotches.Y;
        float from = goal ?? offset;
        float to = Math.Clamp(from - turn * WHEEL_STEP, 0, Longest);
        if (to == from) return false; // at its end, the list around it may go on
        GoTo(to, isGliding: true);
        return true;
    }

    protected override void DrawInside(Painter inPainter)
    {
        inPainter.Canvas.Save();
        inPainter.Canvas.ClipRect(SkiaSharp.SKRect.Create(Size.X, Size.Y));
        base.DrawInside(inPainter);
        inPainter.Canvas.Restore();
    }

    private protected virtual void Scroll(float inOffset)
    {
        float before = offset;
        offset = Math.Clamp(inOffset, 0, Longest);
        if (Content is { } content)
        {
            content.Position = isAcross ? new Vector2(-offset, 0) : new Vector2(0, -offset);
            content.Window = new Area(-content.Position - Padding.Corner, Size).Grown(OVERHANG);
        }
        if (before != offset) OnScroll?.Invoke();
    }

    private void Stop() => (goal, speed) = (null, 0);

    private protected float Along(Vector2 inVector) => isAcross ? inVector.X : inVector.Y;

    private Vector2 Boundless(Vector2 inRoom) => isAcross ? inRoom with { X = float.PositiveInfinity } : inRoom with { Y = float.PositiveInfinity };

    private static Matrix3x2 Inverse(Node inNode) => Matrix3x2.Invert(inNode.StageMatrix, out var inverse) ? inverse : Matrix3x2.Identity;
}
