using SkiaSharp;

namespace Fair.Engine;

/// <summary>A vector drawing whose named groups stay parts that can be posed and drawn one by one.</summary>
public sealed class SvgDrawing
{
    private readonly Dictionary<string, DrawingPart> byName = [];

    internal SvgDrawing(SKRect inBounds, IReadOnlyList<DrawingPart> inParts, IReadOnlyList<PartLayer> inLayers)
    {
        (Bounds, Parts, Layers) = (inBounds, inParts, inLayers);
        foreach (var part in inParts) byName.TryAdd(part.Name, part);
    }

    /// <summary>The drawing's own frame. For figures the ground is y = 0 and the middle of the feet x = 0.</summary>
    public SKRect Bounds { get; }

    /// <summary>Parents before children; the first is the drawing itself.</summary>
    public IReadOnlyList<DrawingPart> Parts { get; }

    /// <summary>From back to front.</summary>
    public IReadOnlyList<PartLayer> Layers { get; }

    /// <summary>The same as <see cref="Draw"/>, made once: pictures are asked for in every frame.</summary>
    internal Action<SKCanvas> Drawing => field ??= Draw;

    public static SvgDrawing Load(string inPath) => Parse(File.ReadAllText(inPath), Path.GetFileName(inPath));

    /// <summary>Throws <see cref="InvalidDataException"/> with the place and the reason when the text is not a drawing that can be shown.</summary>
    public static SvgDrawing Parse(string inText, string inFile) => new SvgReader(inFile).Read(inText);

    public DrawingPart? Find(string inName) => byName.GetValueOrDefault(inName);

    /// <summary>The same drawing without the parts of a name and all that belongs to them.</summary>
    public SvgDrawing Without(string inName)
    {
        return new SvgDrawing(Bounds, Parts, [.. Layers.Where(layer => !IsOf(layer.Part))]);

        bool IsOf(DrawingPart? inPart) => inPart != null && (inPart.Name == inName || IsOf(inPart.Parent));
    }

    /// <summary>Draws everything at rest, in the drawing's own measures.</summary>
    public void Draw(SKCanvas inCanvas)
    {
        foreach (var layer in Layers)
        {
            inCanvas.Save();
            inCanvas.Concat(layer.Part.Whole.ToSkia());
            layer.Draw(inCanvas);
            inCanvas.Restore();
        }
    }
}
