using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A picture from the web, in the middle of its room. Until it is there, and if it never comes, the room stays empty.</summary>
public sealed class RemoteImage : Widget
{
    private static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly SKPaint paint = new();
    private SKImage? image;

    public RemoteImage(float size) => Width = Height = size;

    /// <summary>Ends when the picture shows; fails if it cannot be had.</summary>
    public async Task Load(string url) => image = await DownloadHelper.LoadRemoteUrl(url);

    protected override void OnDraw(Painter inPainter)
    {
        if (image == null) return;
        float scale = Math.Min(Size.X / image.Width, Size.Y / image.Height);
        var place = SKRect.Create(image.Width * scale, image.Height * scale);
        place.Offset((Size.X - place.Width) / 2, (Size.Y - place.Height) / 2);
        paint.Color = SKColors.Black.WithAlpha((byte)(inPainter.Alpha * 255));
        inPainter.Canvas.DrawImage(image, place, smooth, paint);
    }
}
