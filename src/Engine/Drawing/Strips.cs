using SkiaSharp;

namespace Fair.Engine;

/// <summary>Paints what was noted down piece by piece, so that all processors can do it at once.</summary>
internal static class Strips
{
    public const int HEIGHT = 48;

    /// <param name="inPixels">Where they lie in memory, row after row.</param>
    public static void Paint(SKPicture inPicture, SKImageInfo inSize, nint inPixels, int inRowBytes) =>
        AllCores.Each((inSize.Height + HEIGHT - 1) / HEIGHT, i => PaintRows(inPicture, inSize, inPixels, inRowBytes, i * HEIGHT, HEIGHT));

    public static void PaintRows(SKPicture inPicture, SKImageInfo inSize, nint inPixels, int inRowBytes, int inTop, int inRows)
    {
        // A surface would bring a dictionary of its own for each strip of each frame.
        using var strip = new SKBitmap();
        strip.InstallPixels(inSize.WithSize(inSize.Width, Math.Min(inRows, inSize.Height - inTop)), inPixels + inTop * inRowBytes, inRowBytes);
        using var canvas = new SKCanvas(strip);
        canvas.Translate(0, -inTop);
        canvas.DrawPicture(inPicture);
    }
}
