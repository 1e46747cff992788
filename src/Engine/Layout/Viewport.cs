using System.Numerics;

namespace Fair.Engine;

/// <summary>
/// How the 1080 x 1920 stage lies in a window of any shape: all of it shows, in the middle, as large as it fits.
/// What is left over at the sides belongs to the background.
/// </summary>
public sealed record Viewport(Vector2 Pixels, Sides Cutouts = default)
{
    public static readonly Viewport Whole = new(new Vector2(Stage.Width, Stage.Height));

    /// <summary>Pixels for one unit of the stage.</summary>
    public float Scale { get; } = MathF.Min(Pixels.X / Stage.Width, Pixels.Y / Stage.Height);

    /// <summary>From the stage to pixels.</summary>
    public Matrix3x2 Matrix => Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateTranslation((Pixels - Scale * Design.Size) / 2);

    /// <summary>All that the window shows, in units of the stage.</summary>
    public Area Visible => new((Design.Size - Pixels / Scale) / 2, Pixels / Scale);

    /// <summary>The part of the stage that no camera hole or round corner touches.</summary>
    public Area Safe
    {
        get
        {
            var start = Vector2.Max(Vector2.Zero, Visible.Corner + Cutouts.Corner / Scale);
            var end = Vector2.Min(Design.Size, Visible.End - new Vector2(Cutouts.Right, Cutouts.Bottom) / Scale);
            return new Area(start, end - start);
        }
    }

    private static Area Design => new(0, 0, Stage.Width, Stage.Height);

    public Vector2 ToStage(Vector2 inPixel) => (inPixel - (Pixels - Scale * Design.Size) / 2) / Scale;
}
