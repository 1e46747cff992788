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
        (path, fill, stroke, opacity) = (inPath, inFill, inStroke, inOpacity);
        var bounds = path.ComputeTightBounds();
        float half = stroke == null ? 0 : stroke.StrokeWidth / 2 * (stroke.StrokeJoin == SKStrokeJoin.Miter ? stroke.StrokeMiter : 1);
        bounds.Inflate(half, half);
        Bounds = bounds;
    }

    public override SKRect Bounds { get; }

    public override void Draw(SKCanvas inCanvas)
    {
        if (opacity < 1)
        {
            using var fade = new SKPaint { Color = SKColors.Black.WithAlpha((byte)MathF.Round(opacity * 255)) };
            inCanvas.SaveLayer(Bounds, fade);
        }
        if (fill != null) inCanvas.DrawPath(path, fill);
        if (stroke != null) inCanvas.DrawPath(path, stroke);
        if (opacity < 1) inCanvas.Restore();
    }
}
