using System.Numerics;

namespace Fair.Engine;

/// <summary>
/// Tells a press that is meant for what it meets from one that was meant for what stood there before. What has just come, or does something new,
/// takes none until it can be read. Whoever taps on where he has made something go is still at that: what stands there now waits for a pause,
/// which is longer for those who tap slowly.
/// </summary>
internal sealed class Aim(Clock clock, Func<Vector2, Widget?> find)
{
    /// <summary>So long after a tap, the next one at the same place is a new thought.</summary>
    private const double PAUSE = 0.5;

    /// <summary>Whoever taps the same thing more slowly pauses when he leaves out a beat. Beyond the slowest, each tap is a thought.</summary>
    private const double MISSED_BEAT = 1.25, SLOWEST_BEAT = 1.2;

    /// <summary>So long after something can be read, he has seen it between two slow taps.</summary>
    private const double SEEN = 1.5;

    /// <summary>How far apart the taps of one series may fall.</summary>
    private const float SPOT = 80;

    /// <summary>The seconds between his last taps. Nobody taps quite evenly, so the slowest counts.</summary>
    private readonly double[] beats = new double[3];

    private int beat;
    private double begun = double.NegativeInfinity, last = double.NegativeInfinity;
    private Vector2 start, place;
    private Widget? first;

    private bool IsSteady => beats.Max() > 0;

    private double SinceLast => clock.RealTime - last;

    public bool IsMeantFor(Widget inWidget, Vector2 inPlace)
    {
        if (!inWidget.IsReadable) return false;
        if (!GoesOn(inPlace) || inWidget == first || find(start) == first) return true; // his finger has gone to the next button
        if (first != null && IsNextRow(first, inWidget)) return true;
        if (!inWidget.IsFinal && SinceLast >= PAUSE && inWidget.ReadableFor >= SEEN) return true;
        return IsGround(inWidget) && clock.RealTime - begun >= PAUSE; // who taps to hurry a show, hurries it
    }

    /// <summary>A press has met this, taken or not; nothing while all input is blocked.</summary>
    public void Remember(Widget? inWidget, Vector2 inPlace)
    {
        bool isSeries = GoesOn(inPlace) || (IsSteady && IsNear(inPlace) && inWidget is { IsReadable: false });
        if (!isSeries && (inWidget != first || !IsNear(inPlace))) Array.Clear(beats);
        else if (SinceLast <= SLOWEST_BEAT) beats[beat++ % beats.Length] = SinceLast;
        if (!isSeries || (inWidget != null && find(start) == first)) (first, start, begun) = (inWidget, inPlace, clock.RealTime);
        (place, last) = (inPlace, clock.RealTime);
    }

    private bool GoesOn(Vector2 inPlace) => SinceLast < Math.Max(PAUSE, beats.Max() * MISSED_BEAT) && IsNear(inPlace);

    private bool IsNear(Vector2 inPlace) => Vector2.Distance(place, inPlace) < SPOT;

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
