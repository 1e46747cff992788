using SkiaSharp;

namespace Fair.Engine;

/// <summary>Something a vector drawing consists of: a shape, or a group of items moved together.</summary>
internal abstract class VectorItem
{
    /// <summary>Everything it paints, strokes included, in the measures of what holds it.</summary>
    public abstract SKRect Bounds { get; }

    public abstract void Draw(SKCanvas inCanvas);

    public static SKRect Union(IReadOnlyList<VectorItem> inItems)
    {
        var bounds = inItems.Count > 0 ? inItems[0].Bounds : SKRect.Empty;
        for (int i = 1; i < inItems.Count; i++) bounds.Union(inItems[i].Bounds);
        return bounds;
    }
}
