using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Keeps vector drawings as pixels at the scales in which they are seen. New ones get an image of their own;
/// soon they move together onto shared pages. What nobody has seen for a while goes, and sooner when there is too much.
/// </summary>
public sealed class SpriteCache : IDisposable
{
    private const int SWEEP_EVERY = 120;
    private const int KEPT_UNSEEN = 10_800;

    /// <summary>Seventy megabytes. What is on show is kept even beyond.</summary>
    private const double MOST_PIXELS = 18e6;

    /// <summary>A few images of their own do no harm.</summary>
    private const int FEW = 12;

    /// <summary>Ten frames for two hundred new sprites, and longer the fewer they are.</summary>
    private const int PATIENCE = 2000;

    /// <summary>Backgrounds and large panels stay on their own.</summary>
    private const int LARGEST_ON_PAGE = 640;

    /// <summary>From so many pixels on all cores paint together.</summary>
    private const float WORTH_SHARING = 500 * 500;

    private readonly Dictionary<(object Key, int Scale), Sprite> sprites = [];
    private int frame, lastGathered;
    private int alone;
    private double pixels;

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
        foreach (var sprite in sprites.Values) sprite.Leave();
        sprites.Clear();
        pixels = 0;
    }

    public void Dispose() => Clear();

    /// <summary>Between two frames: tidies up, when there is something to tidy.</summary>
    public void EndFrame()
    {
        if (pixels > MOST_PIXELS) MakeRoom();
        else if (frame % SWEEP_EVERY == 0) Sweep(KEPT_UNSEEN);
        frame++;
        if (alone > FEW && alone * (frame - lastGathered) > PATIENCE) Gather();
    }

    /// <param name="inKey">What is drawn; equal keys are taken for equal pictures.</param>
    /// <param name="inBounds">The room the drawing needs, in its own measures.</param>
    /// <param name="inScale">Units of the screen for one of the drawing.</param>
    internal Sprite Get(object inKey, SKRect inBounds, float inScale, Action<SKCanvas> inDraw)
    {
        var key = (inKey, (int)MathF.Round(inScale * 1024));
        if (!sprites.TryGetValue(key, out var sprite))
        {
            sprites[key] = sprite = Rasterise(inBounds, inScale * PixelScale, inDraw);
            pixels += sprite.Pixels;
            if (IsForPage(sprite)) alone++;
        }
        sprite.Seen = frame;
        return sprite;
    }

    private static Sprite Rasterise(SKRect inBounds, float inScale, Action<SKCanvas> inDraw)
    {
        const float LARGEST = 4096;
        float scale = Math.Min(inScale, LARGEST / Math.Max(1, Math.Max(inBounds.Width, inBounds.Height)));
        int left = (int)MathF.Floor(inBounds.Left * scale) - 1, top = (int)MathF.Floor(inBounds.Top * scale) - 1;
        int right = (int)MathF.Ceiling(inBounds.Right * scale) + 1, bottom = (int)MathF.Ceiling(inBounds.Bottom * scale) + 1;
        var size = new SKImageInfo(right - left, bottom - top, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(size);
        if ((float)size.Width * size.Height < WORTH_SHARING)
        {
            Draw(surface.Canvas);
        }
        else
        {
            using var notes = new SKPictureRecorder();
            Draw(notes.BeginRecording(SKRect.Create(size.Width, size.Height), useRTree: true));
            using var picture = notes.EndRecording();
            using var pixels = surface.PeekPixels();
            Strips.Paint(picture, size, pixels.GetPixels(), pixels.RowBytes);
        }
        return new Sprite(surface.Snapshot(), new SKRect(left / scale, top / scale, right / scale, bottom / scale));

        void Draw(SKCanvas inCanvas)
        {
            inCanvas.Translate(-left, -top);
            inCanvas.Scale(scale);
            inDraw(inCanvas);
        }
    }

    /// <summary>What was not seen for the longest time goes first: the player soon comes back to where he has just been.</summary>
    private void MakeRoom()
    {
        foreach (var (key, sprite) in sprites.Where(one => one.Value.Seen < frame).OrderBy(static one => one.Value.Seen).ToList())
        {
            if (pixels <= MOST_PIXELS) return;
            Drop(key, sprite);
        }
    }

    private void Sweep(int inKeptUnseen)
    {
        foreach (var (key, sprite) in sprites)
            if (frame - sprite.Seen > inKeptUnseen) Drop(key, sprite);
    }

    private void Drop((object Key, int Scale) inKey, Sprite inSprite)
    {
        pixels -= inSprite.Pixels;
        inSprite.Leave();
        sprites.Remove(inKey);
    }

    private static bool IsForPage(Sprite inSprite) => Math.Max(inSprite.Source.Width, inSprite.Source.Height) <= LARGEST_ON_PAGE;

    private void Gather()
    {
        (lastGathered, alone) = (frame, 0);
        SpritePage.Pack([.. sprites.Values.Where(static sprite => IsForPage(sprite) && (sprite.Page == null || sprite.Page.IsSparse))]);
    }
}
