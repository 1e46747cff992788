/*
 * Paints a path with an optional fill and stroke, settling paints and bounds in the constructor so
 * that Draw only uses them.
 */
using SkiaSharp;

namespace Fair.Engine;

/// <summary>One outline, filled, then stroked.</summary>
internal sealed class VectorShape : VectorItem
{
    private readonly SKPath path;
    private readonly SKPaint? fill;
    private readonly SKPaint? stroke;
    private readonly float opacity;

    public VectorShape(SKPath inPath, SKPaint? inFill, SKPaint? inStroke, float inOpacity)
    {
        bool isOnePaint = inFill == null || inStroke == null; // fades without a layer, which costs as much as all it covers
        (path, fill, stroke, opacity) = isOnePaint ? (inPath, Faded(inFill, inOpacity), Faded(inStroke, inOpacity), 1) : (inPath, inFill, inStroke, inOpacity);
        var bounds = path.ComputeTightBounds();
        // Half the stroke lies outside the path, and a miter corner reaches further by up to its
        // limit: width 4 with limit 4 widens each side by 8.
        float half = stroke == null ? 0 : stroke.StrokeWidth / 2 * (stroke.StrokeJoin == SKStrokeJoin.Miter ? stroke.StrokeMiter : 1);
        bounds.Inflate(half, half);
        Bounds = bounds;
    }

    public override SKRect Bounds { get; }

    public override void Draw(SKCanvas inCanvas)
    {
        // Only true when both paints exist: the stroke covers the fill's edge, which would shine
        // through if each faded alone.
        if (opacity < 1)
        {
            using var fade = new SKPaint { Color = SKColors.Black.WithAlpha((byte)MathF.Round(opacity * 255)) };
            inCanvas.SaveLayer(Bounds, fade);
        }
        if (fill != null) inCanvas.DrawPath(path, fill);
        if (stroke != null) inCanvas.DrawPath(path, stroke);
        if (opacity < 1) inCanvas.Restore();
    }

    private static SKPaint? Faded(SKPaint? inPaint, float inOpacity)
    {
        if (inPaint == null || inOpacity >= 1) return inPaint;
        // Cloning leaves the caller's paint as it was; alpha 200 at opacity 0.5 becomes 100.
        var paint = inPaint.Clone();
        paint.Color = inPaint.Color.WithAlpha((byte)MathF.Round(inPaint.Color.Alpha * inOpacity));
        return paint;
    }
}
