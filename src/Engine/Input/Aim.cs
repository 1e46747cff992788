using System.Numerics;

namespace Fair.Engine;

/// <summary>
/// Tells a press that is meant for what it meets from one that was meant for what stood there before. What has just come, or does something new,
/// takes none until it can be read. Whoever taps on where he has made something go is still at that: what stands there now waits for a pause.
/// </summary>
internal sealed class Aim(Clock clock, Func<Vector2, Widget?> find)
{
    /// <summary>So long after a tap, the next one at the same place is a new thought.</summary>
    private const double PAUSE = 0.5;

    /// <summary>How far apart the taps of one series may fall.</summary>
    private const float SPOT = 80;

    private double begun = double.NegativeInfinity, last = double.NegativeInfinity;
    private Vector2 start, place;
    private Widget? first;

    public bool IsMeantFor(Widget inWidget, Vector2 inPlace)
    {
        if (!inWidget.IsReadable) return false;
        if (!GoesOn(inPlace) || inWidget == first || find(start) == first) return true; // his finger has gone to the next button
        if (first != null && IsNextRow(first, inWidget)) return true;
        return IsGround(inWidget) && clock.RealTime - begun >= PAUSE; // who taps to hurry a show, hurries it
    }

    /// <summary>A press has met this, taken or not; nothing while all input is blocked.</summary>
    public void Remember(Widget? inWidget, Vector2 inPlace)
    {
        if (!GoesOn(inPlace) || (inWidget != null && find(start) == first)) (first, start, begun) = (inWidget, inPlace, clock.RealTime);
        (place, last) = (inPlace, clock.RealTime);
    }

    private bool GoesOn(Vector2 inPlace) => clock.RealTime - last < PAUSE && Vector2.Distance(place, inPlace) < SPOT;

    /// <summary>A list has moved up: the same is done to what comes next.</summary>
    private static bool IsNextRow(Node inBefore, Node inNow)
    {
        for (var (before, now) = (inBefore, inNow); before.GetType() == now.GetType(); (before, now) = (before.Parent, now.Parent))
        {
            if (before.Parent == null || now.Parent == null) return false;
            if (before.Parent == now.Parent) return before != now && before != inBefore && before.Parent is Column;
        }
        return false;
    }

    /// <summary>What fills the screen is tapped to go on, wherever the finger is.</summary>
    private static bool IsGround(Widget inWidget) => inWidget.Size is { X: >= Stage.Width, Y: >= Stage.Height / 2 };
}
