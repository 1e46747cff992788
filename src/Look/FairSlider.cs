/*
 * Draws trough, filled bar and knob over each other in this order, from the Value that Slider
 * holds.
 */
using System.Numerics;

namespace Fair.Game.Look;

/// <summary>A value to drag, filled up to its knob.</summary>
public sealed class FairSlider : Slider
{
    private const float KNOB = 60;
    private const float TRACK = 30;

    private readonly GaugePaint bar = new(TRACK, Shade.Progress);

    public FairSlider(float value = 1)
    {
        (Height, Inset, Reach) = (KNOB, KNOB / 2, 18);
        Value = value;
    }

    /// <summary>
    /// Takes all the width on offer, or 400 where the room is unbounded.
    /// </summary>
    protected override Vector2 MeasureContent(Vector2 inRoom) => new(float.IsFinite(inRoom.X) ? inRoom.X : 400, KNOB);

    protected override void OnDraw(Painter inPainter)
    {
        // The knob's left edge, kept inside the box: a width of 400 at 0.5 gives 170, and the bar
        // ends under the knob's middle at 200.
        float x = (Size.X - KNOB) * Value;
        inPainter.Push(Matrix3x2.CreateTranslation(0, (KNOB - TRACK) / 2), 1);
        new BoxPaint(new Vector2(Size.X, TRACK), TRACK / 2, Colors.Night, Colors.Ink).DrawWith(inPainter);
        bar.DrawWith(inPainter, 0, x + KNOB / 2);
        inPainter.Pop();
        inPainter.Push(Matrix3x2.CreateTranslation(x, 0), 1);
        new BoxPaint(new Vector2(KNOB), KNOB / 2, Shade.Cream, Colors.Ink, Shadow: 4).DrawWith(inPainter);
        inPainter.Pop();
    }
}
