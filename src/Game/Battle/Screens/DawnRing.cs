/*
 * Draws a flash and a widening, flattened ring for half a second on unscaled time. Start sets the
 * middle and the time and wakes the node; OnUpdate puts it to sleep when the time is up. OnDraw
 * derives size, width and opacity from that time alone.
 */
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>The last one has fallen: a ring of light runs over the meadow.</summary>
public sealed class DawnRing : Node
{
    private const float SECONDS = 0.5f, REACH = 1500, SLANT = 0.55f;

    private readonly SKPaint glow = new() { IsAntialias = true, IsStroke = true }, flash = new();
    private float time = SECONDS;
    private System.Numerics.Vector2 middle;

    public DawnRing() => IsActive = false;

    public void Start(System.Numerics.Vector2 inPlace) => (middle, time, IsActive) = (inPlace, 0, true);

    protected override void OnUpdate()
    {
        time += Clock.UnscaledDelta;
        IsActive = time < SECONDS;
    }

    protected override void OnDraw(Painter inPainter)
    {
        float part = Ease.Out.At(MathF.Min(1, time / SECONDS)), rest = 1 - part, radius = REACH * part;
        flash.Color = Colors.Glow.At(0.35f * rest * inPainter.Alpha);
        inPainter.Canvas.DrawRect(new SKRect(-2000, 330, 3000, 3000), flash);
        // Three strokes, wide and faint to narrow and bright, make the glow. Each thins from 1.4
        // to 0.4 of its width: 120 goes from 168 to 48.
        foreach (var (width, opacity) in ((float, float)[])[(120, 0.18f), (50, 0.3f), (14, 0.9f)])
        {
            (glow.StrokeWidth, glow.Color) = (width * (0.4f + rest), Colors.Glow.At(opacity * rest * inPainter.Alpha));
            inPainter.Canvas.DrawOval(middle.X, middle.Y, radius, radius * SLANT, glow);
        }
    }
}
