using SkiaSharp;

namespace Fair.Engine;

/// <summary>A drawing turned into pixels: first on an image of its own, then on a page shared with others.</summary>
internal sealed class Sprite(SKImage inImage, SKRect inBounds)
{
    private const float SMALL = 200 * 200;

    public SKImage Image { get; private set; } = inImage;

    /// <summary>Its pixels within the image.</summary>
    public SKRect Source { get; private set; } = SKRect.Create(inImage.Width, inImage.Height);

    /// <summary>Where these pixels lie in the measures of the drawing.</summary>
    public SKRect Bounds { get; } = inBounds;

    /// <summary>The page it lies on; none while it has an image of its own.</summary>
    public SpritePage? Page { get; private set; }

    public float Pixels => Source.Width * Source.Height;

    /// <summary>Worth drawing together with others of its page; a large one is faster on its own.</summary>
    public bool IsSmall => Page != null && Pixels <= SMALL;

    /// <summary>Where the cache keeps it; a snapshot has none.</summary>
    public (object Key, int Scale) Key { get; set; }

    /// <summary>When it is painted among the <see cref="NewSprites"/>; 0 once it is.</summary>
    public int Turn { get; set; }

    /// <summary>The last frame in which it was seen.</summary>
    public int Seen { get; set; }

    public void MoveTo(SpritePage inPage, SKRect inSource)
    {
        Leave();
        (Page, Image, Source) = (inPage, inPage.Image, inSource);
        inPage.Take(inSource);
    }

    /// <summary>Gives its pixels back.</summary>
    public void Leave()
    {
        if (Page == null) Image.Dispose();
        else Page.Free(Source);
    }
}
