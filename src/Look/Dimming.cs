/*
 * Covers its whole area with one translucent colour and takes the clicks there, passing them to
 * OnPress if that is set.
 */
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Darkens the whole window and keeps presses from what lies below.</summary>
public class Dimming : ScreenBox
{
    private readonly SKPaint paint = new();

    public Dimming(float opacity = 0.76f) : base(eScreenPart.Whole)
    {
        Opacity = opacity;
        IsTouchable = true;
    }

    public float Opacity { get; set; }

    public Action? OnPress { get; set; }

    protected override void HandleClick() => OnPress?.Invoke();

    protected override void OnDraw(Painter inPainter)
    {
        // The painter's alpha is multiplied in by hand, as this draws straight on the canvas: 0.76
        // at half alpha gives 0.38.
        paint.Color = Colors.Night.At(Opacity * inPainter.Alpha);
        inPainter.Canvas.DrawRect(Size.Box(), paint);
    }
}
