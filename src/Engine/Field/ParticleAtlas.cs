/*
 * Draws each shape once, in white, into its own column of a single image, so that particles of
 * different shapes can be drawn from one picture. The column is the numeric value of the shape,
 * and the drawing and the lookup of a room both count on that. The image is made on first use and
 * then kept.
 */
using SkiaSharp;

namespace Fair.Engine;

/// <summary>All particle shapes in white, side by side in one picture, to be coloured when they are drawn.</summary>
internal static class ParticleAtlas
{
    /// <summary>The room of one shape.</summary>
    public const int CELL = 64;

    private const int MARGIN = 4;

    /// <summary>
    /// Each outline is SVG path data within one cell of 64 by 64. A shape without an entry here
    /// makes the lookup in Make throw.
    /// </summary>
    private static readonly Dictionary<eParticleShape, string> outlines = new()
    {
        [eParticleShape.Dot] = "M32 4A28 28 0 1 1 31.9 4Z",
        [eParticleShape.Star] = "M32 4L40 23 60 25 45 38 50 58 32 47 14 58 19 38 4 25 24 23Z",
        [eParticleShape.Spark] = "M32 4C34 26 38 30 60 32 38 34 34 38 32 60 30 38 26 34 4 32 26 30 30 26 32 4Z",
        [eParticleShape.Ring] = "M32 4A28 28 0 1 1 31.9 4ZM32 14A18 18 0 1 0 32.1 14Z",
        [eParticleShape.Paper] = "M8 18H56V46H8Z",
        [eParticleShape.Heart] = "M32 58C8 40 4 28 6 19 10 6 26 5 32 18 38 5 54 6 58 19 60 28 56 40 32 58Z",
        [eParticleShape.Leaf] = "M6 32C16 12 42 10 58 32 42 54 16 52 6 32Z",
    };

    public static Lazy<SKImage> Image { get; } = new(Make);

    /// <summary>
    /// Leaves out 2 pixels on each side of the cell, so smoothing does not pick up the neighbour:
    /// Star, value 1, gets x from 66 to 126.
    /// </summary>
    public static SKRect RoomOf(eParticleShape inShape) => SKRect.Create((int)inShape * CELL + MARGIN / 2f, MARGIN / 2f, CELL - MARGIN, CELL - MARGIN);

    private static SKImage Make()
    {
        var shapes = Enum.GetValues<eParticleShape>();
        using var surface = SKSurface.Create(new SKImageInfo(CELL * shapes.Length, CELL, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        foreach (var shape in shapes)
        {
            // Without the reset, the shifts of all earlier shapes would add up.
            surface.Canvas.ResetMatrix();
            surface.Canvas.Translate((int)shape * CELL, 0);
            using var path = SKPath.ParseSvgPathData(outlines[shape]);
            surface.Canvas.DrawPath(path, paint);
        }
        return surface.Snapshot();
    }
}
