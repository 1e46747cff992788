/*
 * Gives SKCanvas its filled and stroked shapes, and sizes and boxes a few helpers for their
 * geometry. A drawing call makes its own paint, uses it and disposes it at the end, so nothing is
 * shared between calls. Filled and Stroked prepare the paints for all shapes but the glow, which
 * brings its own gradient.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The strokes that all pieces are made of. They are for pieces that are painted once and kept, not for every frame.</summary>
public static class Brush
{
    extension(SKCanvas inCanvas)
    {
        // The gradient of a two-coloured shade spans inBox, so it moves and grows with the box. A
        // radius of 0 gives square corners.
        public void FillBox(SKRect inBox, float inRadius, Shade inShade)
        {
            using var paint = Filled(inBox, inShade);
            inCanvas.DrawRoundRect(inBox, inRadius, inRadius, paint);
        }

        // The line is centred on the edge of inBox: a width of 6 reaches 3 beyond it and covers 3
        // inside.
        public void StrokeBox(SKRect inBox, float inRadius, SKColor inColor, float inWidth)
        {
            using var paint = Stroked(inColor, inWidth);
            inCanvas.DrawRoundRect(inBox, inRadius, inRadius, paint);
        }

        // A square with sides of 2r and corners of radius r is a circle, so the shade runs from
        // its top to its bottom.
        public void FillCircle(Vector2 inCenter, float inRadius, Shade inShade) =>
            inCanvas.FillBox(SKRect.Create(inCenter.X - inRadius, inCenter.Y - inRadius, 2 * inRadius, 2 * inRadius), inRadius, inShade);

        public void StrokeCircle(Vector2 inCenter, float inRadius, SKColor inColor, float inWidth)
        {
            using var paint = Stroked(inColor, inWidth);
            inCanvas.DrawCircle(inCenter.X, inCenter.Y, inRadius, paint);
        }

        /// <summary>A shape in the words of SVG, as the art is drawn.</summary>
        public void FillPath(string inPath, Shade inShade, SKColor? inStroke = null, float inWidth = 0)
        {
            using var path = SKPath.ParseSvgPathData(inPath);
            // The tight bounds make the gradient start and end at the shape itself. The stroke has
            // to follow the fill, or the fill would hide its inner half.
            using var fill = Filled(path.TightBounds, inShade);
            inCanvas.DrawPath(path, fill);
            if (inStroke is not { } color) return;
            using var stroke = Stroked(color, inWidth);
            inCanvas.DrawPath(path, stroke);
        }

        public void StrokePath(string inPath, SKColor inColor, float inWidth)
        {
            using var path = SKPath.ParseSvgPathData(inPath);
            using var paint = Stroked(inColor, inWidth);
            inCanvas.DrawPath(path, paint);
        }

        /// <summary>Light that fades outwards.</summary>
        public void Glow(Vector2 inCenter, float inRadius, SKColor inColor)
        {
            // White at alpha 128 goes to 45 at 0.55 of the radius and to 0 at the rim. The last
            // stop keeps the colour and drops only the alpha, so the tint holds to the edge.
            SKColor[] colors = [inColor, inColor.At(0.35f), inColor.WithAlpha(0)];
            using var light = Gradient.Outwards(SKRect.Create(inCenter.X - inRadius, inCenter.Y - inRadius, 2 * inRadius, 2 * inRadius), colors, [0, 0.55f, 1]);
            using var paint = new SKPaint { Shader = light };
            inCanvas.DrawCircle(inCenter.X, inCenter.Y, inRadius, paint);
        }
    }

    public static SKRect Box(this Vector2 inSize) => SKRect.Create(inSize.X, inSize.Y);

    /// <summary>
    /// A negative value widens the box, which is how outlines around a hovered piece are placed.
    /// </summary>
    public static SKRect Inset(this SKRect inBox, float inBy) => new(inBox.Left + inBy, inBox.Top + inBy, inBox.Right - inBy, inBox.Bottom - inBy);

    public static SKRect Moved(this SKRect inBox, float inX, float inY) => new(inBox.Left + inX, inBox.Top + inY, inBox.Right + inX, inBox.Bottom + inY);

    /// <summary>
    /// The caller owns the paint and has to dispose it.
    /// </summary>
    private static SKPaint Filled(SKRect inBox, Shade inShade)
    {
        var paint = new SKPaint { IsAntialias = true, Color = inShade.Top };
        if (inShade.Top == inShade.Bottom) return paint;
        // A paint's alpha also scales its shader. Opaque black leaves the gradient as it is, while
        // a half transparent top colour would thin it a second time.
        paint.Color = SKColors.Black;
        paint.Shader = Gradient.Down(inBox, [inShade.Top, inShade.Bottom]);
        return paint;
    }

    private static SKPaint Stroked(SKColor inColor, float inWidth) =>
        new() { IsAntialias = true, IsStroke = true, Color = inColor, StrokeWidth = inWidth, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
}
