using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>Draws a frame: it keeps the place and the fading of the node being drawn.</summary>
public sealed partial class Painter(SKCanvas inCanvas, Matrix3x2 inView, SpriteCache? inSprites = null)
{
    private readonly Stack<(Matrix3x2 Matrix, float Alpha)> stack = new();
    private readonly SpriteCache sprites = inSprites ?? new SpriteCache { PixelScale = inView.MeanScale() };
    private readonly float viewScale = inView.MeanScale();

    public SKCanvas Canvas { get; } = inCanvas;

    /// <summary>From the measures of the node being drawn to pixels.</summary>
    public Matrix3x2 Matrix { get; private set; } = inView;

    /// <summary>Its own fading times that of everything above.</summary>
    public float Alpha { get; private set; } = 1;

    public void Push(Matrix3x2 inMatrix, float inAlpha)
    {
        stack.Push((Matrix, Alpha));
        Matrix = inMatrix * Matrix;
        Alpha *= inAlpha;
        Canvas.SetMatrix(Matrix.ToSkia());
    }

    public void Pop()
    {
        (Matrix, Alpha) = stack.Pop();
        Canvas.SetMatrix(Matrix.ToSkia());
    }
}
