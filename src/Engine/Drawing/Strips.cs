using SkiaSharp;

namespace Fair.Engine;

/// <summary>Paints what was noted down piece by piece, so that all processors can do it at once.</summary>
internal static class Strips
{
    public const int HEIGHT = 64;

    /// <param name="inPixels">Where they lie in memory, row after row.</param>
    public static void Paint(SKPicture inPicture, SKImageInfo inSize, nint inPixels, int inRowBytes) =>
        Parallel.For(0, (inSize.Height + HEIGHT - 1) / HEIGHT, i => PaintRows(inPicture, inSize, inPixels, inRowBytes, i * HEIGHT, HEIGHT));

    public static void PaintRows(SKPicture inPicture, SKImageInfo inSize, nint inPixels, int inRowBytes, int inTop, int inRows)
    {
        using var strip = SKSurface.Create(inSize.WithSize(inSize.Width, Math.Min(inRows, inSize.Height - inTop)), inPixels + inTop * inRowBytes, inRowBytes);
        strip.Canvas.Translate(0, -inTop);
        strip.Canvas.DrawPicture(inPicture);
    }
}
