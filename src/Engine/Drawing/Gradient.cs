using SkiaSharp;

namespace Fair.Engine;

/// <summary>
/// Colours that run into each other. Over a large area they are reckoned for a few pixels, which are then stretched:
/// a background is there many times sooner than if each pixel were reckoned, and no eye sees the difference.
/// </summary>
public static class Gradient
{
    private const int LENGTH = 1024, ACROSS = 256;

    /// <summary>Below this the few pixels cost more than they save.</summary>
    private const float LARGE = 150 * 150;

    /// <summary>From the upper edge of a box to its lower one, or the other way round in a box that stands on its head.</summary>
    public static SKShader Down(SKRect inBox, SKColor[] inColors, float[]? inPlaces = null)
    {
        if (!IsLarge(inBox)) return SKShader.CreateLinearGradient(new SKPoint(0, inBox.Top), new SKPoint(0, inBox.Bottom), inColors, inPlaces, SKShaderTileMode.Clamp);
        using var shader = SKShader.CreateLinearGradient(default, new SKPoint(0, LENGTH), inColors, inPlaces, SKShaderTileMode.Clamp);
        return Stretch(shader, 1, LENGTH, inBox);
    }

    /// <summary>From the middle of a box to where its edges are nearest.</summary>
    public static SKShader Outwards(SKRect inBox, SKColor[] inColors, float[]? inPlaces = null)
    {
        if (!IsLarge(inBox))
        {
            var toBox = SKMatrix.CreateScaleTranslation(inBox.Width / 2, inBox.Height / 2, inBox.MidX, inBox.MidY);
            return SKShader.CreateRadialGradient(default, 1, inColors, inPlaces, SKShaderTileMode.Clamp, toBox);
        }
        const float MIDDLE = ACROSS / 2f;
        using var shader = SKShader.CreateRadialGradient(new SKPoint(MIDDLE, MIDDLE), MIDDLE, inColors, inPlaces, SKShaderTileMode.Clamp);
        return Stretch(shader, ACROSS, ACROSS, inBox);
    }

    private static bool IsLarge(SKRect inBox) => MathF.Abs(inBox.Width * inBox.Height) >= LARGE;

    private static SKShader Stretch(SKShader inShader, int inWidth, int inHeight, SKRect inBox)
    {
        using var surface = SKSurface.Create(new SKImageInfo(inWidth, inHeight, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var paint = new SKPaint { Shader = inShader };
        surface.Canvas.DrawPaint(paint);
        using var image = surface.Snapshot();
        var toBox = SKMatrix.CreateScaleTranslation(inBox.Width / inWidth, inBox.Height / inHeight, inBox.Left, inBox.Top);
        return image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear), toBox);
    }
}
