using SkiaSharp;

namespace Fair.Engine;

/// <summary>One image that holds many sprites, because each change of image costs time. It goes with the last of them.</summary>
internal sealed class SpritePage
{
    public const int SIZE = 2048;

    private const int GAP = 1;

    private float used;

    private SpritePage(SKImage inImage) => Image = inImage;

    public SKImage Image { get; }

    /// <summary>The same for triangles; it ends with the image.</summary>
    public SKShader Shader => field ??= Image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));

    /// <summary>The sprites that still use it.</summary>
    public int Count { get; private set; }

    /// <summary>More than half of it is empty or no longer used.</summary>
    public bool IsSparse => used < SIZE * SIZE / 2f;

    public void Take(SKRect inPlace)
    {
        Count++;
        used += inPlace.Width * inPlace.Height;
    }

    public void Free(SKRect inPlace)
    {
        used -= inPlace.Width * inPlace.Height;
        if (--Count == 0) Image.Dispose();
    }

    /// <summary>Puts sprites side by side in rows, the highest first, on as few pages as they need.</summary>
    public static void Pack(List<Sprite> inSprites)
    {
        inSprites.Sort(static (one, other) => other.Source.Height.CompareTo(one.Source.Height));
        var places = new List<(Sprite Sprite, SKRect Place)>();
        float x = 0, y = 0, row = 0;
        foreach (var sprite in inSprites)
        {
            var size = sprite.Source.Size;
            if (x + size.Width > SIZE) (x, y, row) = (0, y + row + GAP, 0);
            if (y + size.Height > SIZE)
            {
                Fill(places);
                (x, y, row) = (0, 0, 0);
            }
            places.Add((sprite, SKRect.Create(x, y, size.Width, size.Height)));
            x += size.Width + GAP;
            row = Math.Max(row, size.Height);
        }
        Fill(places);
    }

    private static void Fill(List<(Sprite Sprite, SKRect Place)> inPlaces)
    {
        if (inPlaces.Count == 0) return;
        var size = new SKImageInfo(SIZE, (int)inPlaces.Max(static place => place.Place.Bottom), SKColorType.Bgra8888, SKAlphaType.Premul);
        using var notes = new SKPictureRecorder();
        using var copy = new SKPaint { BlendMode = SKBlendMode.Src };
        var canvas = notes.BeginRecording(SKRect.Create(size.Width, size.Height), useRTree: true);
        canvas.Clear();
        foreach (var (sprite, place) in inPlaces) canvas.DrawImage(sprite.Image, sprite.Source, place, new SKSamplingOptions(SKFilterMode.Nearest), copy);
        using var picture = notes.EndRecording();
        using var pixels = SKData.Create(size.BytesSize64);
        Strips.Paint(picture, size, pixels.Data, size.RowBytes);
        var page = new SpritePage(SKImage.FromPixels(size, pixels, size.RowBytes));
        foreach (var (sprite, place) in inPlaces) sprite.MoveTo(page, place);
        inPlaces.Clear();
    }
}
