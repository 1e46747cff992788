using SkiaSharp;

namespace Fair.Engine;

/// <summary>Keeps vector drawings as pixels at the scales in which they are seen.</summary>
public sealed class SpriteCache : IDisposable
{
    private readonly Dictionary<(object Key, int Scale), Sprite> sprites = [];

    /// <summary>Pixels for one unit of the screen of 1080 x 1920. Changing it makes all pictures anew.</summary>
    public float PixelScale
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Clear();
        }
    } = 1;

    internal ToneFilters Filters { get; } = new();

    public void Clear()
    {
        foreach (var sprite in sprites.Values) sprite.Image.Dispose();
        sprites.Clear();
    }

    public void Dispose() => Clear();

    /// <param name="inKey">What is drawn; equal keys are taken for equal pictures.</param>
    /// <param name="inBounds">The room the drawing needs, in its own measures.</param>
    /// <param name="inScale">Units of the screen for one of the drawing.</param>
    internal Sprite Get(object inKey, SKRect inBounds, float inScale, Action<SKCanvas> inDraw)
    {
        var key = (inKey, (int)MathF.Round(inScale * 1024));
        if (sprites.TryGetValue(key, out var sprite)) return sprite;
        return sprites[key] = Rasterise(inBounds, inScale * PixelScale, inDraw);
    }

    private static Sprite Rasterise(SKRect inBounds, float inScale, Action<SKCanvas> inDraw)
    {
        const float LARGEST = 4096;
        float scale = Math.Min(inScale, LARGEST / Math.Max(1, Math.Max(inBounds.Width, inBounds.Height)));
        int left = (int)MathF.Floor(inBounds.Left * scale) - 1, top = (int)MathF.Floor(inBounds.Top * scale) - 1;
        int right = (int)MathF.Ceiling(inBounds.Right * scale) + 1, bottom = (int)MathF.Ceiling(inBounds.Bottom * scale) + 1;
        var info = new SKImageInfo(right - left, bottom - top, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.Translate(-left, -top);
        surface.Canvas.Scale(scale);
        inDraw(surface.Canvas);
        var bounds = new SKRect(left / scale, top / scale, right / scale, bottom / scale);
        return new Sprite(surface.Snapshot(), SKRect.Create(info.Width, info.Height), bounds);
    }
}
