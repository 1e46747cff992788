using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// What one part paints in one go. A part whose children lie between its own strokes has several layers,
/// so that drawing the layers in order gives the picture as it was drawn.
/// </summary>
public sealed class PartLayer
{
    private readonly VectorItem[] items;

    internal PartLayer(DrawingPart inPart, VectorItem[] inItems) => (Part, items, Bounds, Drawing) = (inPart, inItems, VectorItem.Union(inItems), Draw);

    public DrawingPart Part { get; }

    /// <summary>In the measures of the part.</summary>
    public SKRect Bounds { get; }

    /// <summary>The same as <see cref="Draw"/>, made once: hundreds of layers are asked for in each frame.</summary>
    internal Action<SKCanvas> Drawing { get; }

    public void Draw(SKCanvas inCanvas)
    {
        foreach (var item in items) item.Draw(inCanvas);
    }
}
