using SkiaSharp;

namespace Fair.Engine;

/// <summary>A drawing turned into pixels.</summary>
internal sealed class Sprite(SKImage inImage, SKRect inSource, SKRect inBounds)
{
    public SKImage Image { get; set; } = inImage;

    /// <summary>Its pixels within the image.</summary>
    public SKRect Source { get; set; } = inSource;

    /// <summary>Where these pixels lie in the measures of the drawing.</summary>
    public SKRect Bounds { get; } = inBounds;

    public int LastFrame { get; set; }
}
