using System.Numerics;

namespace Fair.Engine;

/// <summary>
/// Tells a press that is meant for what it meets from one that was meant for what stood there before. What has just come, or does something new,
/// takes none until it can be read. Whoever taps on at one place goes on with what he began: another button there waits for a pause in his tapping.
/// </summary>
internal sealed class Aim(Clock clock)
{
    /// <summary>So long after a tap, the next one at the same place is a new thought.</summary>
    private const double PAUSE = 0.5;

    /// <summary>How far apart the taps of one series may fall.</summary>
    private const float SPOT = 80;

    private double begun = double.NegativeInfinity, last = double.NegativeInfinity;
    private Vector2 place;
    private Widget? first;

    public bool IsMeantFor(Widget inWidget, Vector2 inPlace)
    {
        if (!inWidget.IsReadable) return false;
        if (!GoesOn(inPlace) || inWidget == first) return true;
        return IsGround(inWidget) && clock.RealTime - begun >= PAUSE; // who taps to hurry a show, hurries it
    }

    /// <summary>A press has met this, taken or not.</summary>
    public void Remember(Widget? inWidget, Vector2 inPlace)
    {
        if (!GoesOn(inPlace)) (first, begun) = (inWidget, clock.RealTime);
        (place, last) = (inPlace, clock.RealTime);
    }

    private bool GoesOn(Vector2 inPlace) => clock.RealTime - last < PAUSE && Vector2.Distance(place, inPlace) < SPOT;

    /// <summary>What fills the screen is tapped to go on, wherever the finger is.</summary>
    private static bool IsGround(Widget inWidget) => inWidget.Size is { X: >= Stage.Width, Y: >= Stage.Height / 2 };
}
