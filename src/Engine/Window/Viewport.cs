using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>How the 1080 x 1920 screen lies in a window of any shape: all of it is seen, in the middle.</summary>
public sealed class Viewport
{
    public Viewport(int inPixelWidth, int inPixelHeight)
    {
        Scale = Math.Min(inPixelWidth / Stage.Width, inPixelHeight / Stage.Height);
        var corner = new Vector2(inPixelWidth - Stage.Width * Scale, inPixelHeight - Stage.Height * Scale) / 2;
        Matrix = Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateTranslation(MathF.Round(corner.X), MathF.Round(corner.Y));
        Seen = SKRect.Create(-Matrix.M31 / Scale, -Matrix.M32 / Scale, inPixelWidth / Scale, inPixelHeight / Scale);
    }

    /// <summary>What shows where no scene paints.</summary>
    public static SKColor Night { get; } = new(0x1C, 0x10, 0x30);

    /// <summary>Pixels for one unit of the screen.</summary>
    public float Scale { get; }

    /// <summary>From the screen to pixels.</summary>
    public Matrix3x2 Matrix { get; }

    /// <summary>Everything the window shows, in measures of the screen. It is never smaller than the screen.</summary>
    public SKRect Seen { get; }

    public Vector2 ToScreen(Vector2 inPixel) => (inPixel - Matrix.Translation) / Scale;
}
