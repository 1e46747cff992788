/*
 * Compares the gradients made by Gradient with ones that Skia reckons directly from the same
 * colours and places. Both are painted over a whole view and compared byte by byte.
 */
using SkiaSharp;

namespace Fair.Engine.Tests.Drawing;

public sealed class GradientTests
{
    private static readonly SKColor[] dusk = [SKColors.MidnightBlue, SKColors.Orchid.WithAlpha(120), SKColors.Gold];
    /// <summary>
    /// One place for each colour of dusk, in the same order; the middle one lies off centre, so a
    /// swapped direction shows.
    /// </summary>
    private static readonly float[] places = [0, 0.4f, 1];

    /// <summary>Beyond its box too, where the last colour goes on.</summary>
    [Theory]
    [InlineData(false, 100, 700)]
    [InlineData(false, 700, 100)]
    [InlineData(true, 100, 700)]
    public void AStretchedGradientLooksAsIfEachPixelWasReckoned(bool isRound, float inTop, float inBottom)
    {
        var box = new SKRect(100, inTop, 800, inBottom);
        using var stretched = isRound ? Gradient.Outwards(box, dusk, places) : Gradient.Down(box, dusk, places);
        // A circle of radius 1 is stretched to the box: for 100 to 800 and 100 to 700 that gives
        // radii of 350 and 300 around (450, 400).
        using var reckoned = isRound
            ? SKShader.CreateRadialGradient(default, 1, dusk, places, SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(350, 300, 450, 400))
            : SKShader.CreateLinearGradient(new SKPoint(0, inTop), new SKPoint(0, inBottom), dusk, places, SKShaderTileMode.Clamp);
        // No channel may differ by more than 3 of 255.
        Assert.InRange(Paint(stretched).Zip(Paint(reckoned), static (one, other) => Math.Abs(one - other)).Max(), 0, 3);
    }

    private static byte[] Paint(SKShader inShader)
    {
        using var view = new OffscreenView();
        using var paint = new SKPaint { Shader = inShader };
        view.Draw(painter => painter.Canvas.DrawPaint(paint));
        return view.Pixels();
    }
}
