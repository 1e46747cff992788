/*
 * Covers the screen with darkness, cuts out the Holes and draws two pulsing golden rings around
 * them. OnDraw uses Outline twice over: once to keep the light free of darkness, and once for each
 * ring, a little wider. TutorialPage sets Holes, Darkness and OnTouch, and decides whether it
 * takes touches.
 */
using SkiaSharp;

namespace Fair.Game.Shell;

/// <summary>Darkness with places left in the light, ringed with gold.</summary>
internal sealed class Spotlight : ScreenBox
{
    private const float MARGIN = 4, ROUNDEST = 58, BREATH = 0.03f, SECONDS = 0.9f;

    private readonly SKPaint dark = new();
    private readonly SKPaint ring = new() { IsAntialias = true, IsStroke = true };

    public Spotlight() : base(eScreenPart.Whole) => IsTouchable = true;

    /// <summary>In measures of the stage; none when all is dark.</summary>
    public Area[] Holes { get; set; } = [];

    public float Darkness { get; set; }

    public Action? OnTouch { get; set; }

    protected override void HandleClick() => OnTouch?.Invoke();

    protected override void OnDraw(Painter inPainter)
    {
        var canvas = inPainter.Canvas;
        dark.Color = Colors.Night.At(Darkness * inPainter.Alpha);
        using (var light = Outline(static _ => MARGIN))
        {
            canvas.Save();
            // Clipping away the outline leaves just the surroundings to paint. With no holes the
            // outline is empty and all goes dark. Restore lifts the clip before the rings are
            // drawn.
            canvas.ClipPath(light, SKClipOperation.Difference, antialias: true);
            canvas.DrawRect(Size.Box(), dark);
            canvas.Restore();
        }
        // Swings from 0 to BREATH and back in 0.9 seconds.
        float breath = BREATH * (0.5f - 0.5f * MathF.Cos((float)Clock.RealTime / SECONDS * MathF.Tau));
        Draw(canvas, breath, 0, 8, inPainter.Alpha);
        Draw(canvas, breath, 14, 5, 0.4f * inPainter.Alpha);
    }

    private void Draw(SKCanvas inCanvas, float inBreath, float inWider, float inWidth, float inAlpha)
    {
        // At full breath a hole 200 wide gains 0.03 * 200 / 2 = 3 on each side; widths above 300
        // count as 300, so it is never more than 4.5.
        using var outline = Outline(hole => MARGIN + inWider + inBreath * MathF.Min(hole.Size.X, 300) / 2);
        (ring.StrokeWidth, ring.Color) = (inWidth, Colors.Of(0xFFE14A).At(inAlpha));
        inCanvas.DrawPath(outline, ring);
    }

    /// <summary>Places that touch are one: no ring crosses what stands in the light.</summary>
    private SKPath Outline(Func<Area, float> inWider)
    {
        var whole = new SKPath();
        foreach (var hole in Holes)
        {
            using var box = Box(hole, inWider(hole));
            using var builder = new SKPathBuilder();
            builder.AddRoundRect(box);
            using var one = builder.Detach();
            // Each round disposes the path before it once the union is made; the last one belongs
            // to the caller, who must dispose it.
            using var before = whole;
            whole = before.Op(one, SKPathOp.Union);
        }
        return whole;
    }

    private SKRoundRect Box(Area inHole, float inWider)
    {
        var area = inHole.Grown(inWider);
        // Holes are in stage measures, the canvas in its own, so the own corner is taken off.
        var corner = area.Corner - Bounds.Corner;
        // A hole of 100 by 80 gets 0.36 * 80 = 28.8 plus the widening; large holes stop at 58 plus
        // the widening.
        float radius = MathF.Min(ROUNDEST, 0.36f * MathF.Min(inHole.Size.X, inHole.Size.Y)) + inWider;
        return new SKRoundRect(SKRect.Create(corner.X, corner.Y, area.Size.X, area.Size.Y), radius);
    }
}
