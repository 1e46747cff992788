/*
 * Draws child items under one matrix, clip and opacity; Bounds is worked out once at construction,
 * cutting by the clip before the matrix because both are in inner measures.
 */
using SkiaSharp;

namespace Fair.Engine;

/// <summary>Items moved, faded or cut out together.</summary>
internal sealed class VectorGroup(SKMatrix inMatrix, float inOpacity, SKPath? inClip, IReadOnlyList<VectorItem> inItems) : VectorItem
{
    public override SKRect Bounds { get; } = inMatrix.MapRect(Cut(Union(inItems), inClip));

    public override void Draw(SKCanvas inCanvas)
    {
        inCanvas.Save();
        inCanvas.Concat(inMatrix);
        if (inClip != null) inCanvas.ClipPath(inClip, antialias: true);
        // Fading one layer rather than each item keeps overlapping items from showing through each
        // other; 0.5 gives alpha 128.
        if (inOpacity < 1)
        {
            using var fade = new SKPaint { Color = SKColors.Black.WithAlpha((byte)MathF.Round(inOpacity * 255)) };
            inCanvas.SaveLayer(Union(inItems), fade);
        }
        foreach (var item in inItems) item.Draw(inCanvas);
        if (inOpacity < 1) inCanvas.Restore();
        inCanvas.Restore();
    }

    private static SKRect Cut(SKRect inBounds, SKPath? inClip) => inClip == null ? inBounds : SKRect.Intersect(inBounds, inClip.Bounds);
}
