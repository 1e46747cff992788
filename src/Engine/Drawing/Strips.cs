using SkiaSharp;

namespace Fair.Engine;

/// <summary>Paints something large with all processors at once, each one strip after another.</summary>
internal static class Strips
{
    private const int HEIGHT = 64;

    /// <param name="inPixels">Where they lie in memory, row after row.</param>
    public static void Paint(SKPicture inPicture, SKImageInfo inSize, nint inPixels, int inRowBytes) => Parallel.For(0, (inSize.Height + HEIGHT - 1) / HEIGHT, i =>
    {
        int top = i * HEIGHT;
        using var strip = SKSurface.Create(inSize.WithSize(inSize.Width, Math.Min(HEIGHT, inSize.Height - top)), inPixels + top * inRowBytes, inRowBytes);
        strip.Canvas.Translate(0, -top);
        strip.Canvas.DrawPicture(inPicture);
    });
}
