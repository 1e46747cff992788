using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>Draws a frame: it keeps the place and the fading of the node being drawn.</summary>
/// <param name="isBatching">Gathers small pictures, which is faster with OpenGL and slower without.</param>
/// <param name="inHasten">Has the scenery painted while all that stands on it is still being drawn.</param>
/// <param name="inLastFrame">Copies the frame that is on show.</param>
public sealed partial class Painter(Matrix3x2 inView, SpriteCache inSprites, bool isBatching = false, Action? inHasten = null, Func<SKImage?>? inLastFrame = null)
{
    private readonly Stack<(Matrix3x2 Matrix, float Alpha)> stack = new();
    private readonly SpriteCache sprites = inSprites;
    private readonly SpriteBatch? batch = isBatching ? new() : null;
    private readonly float viewScale = inView.MeanScale();
    private SKCanvas canvas = null!;
    private bool isMoved = true;

    /// <summary>In the measures of the node being drawn, with everything drawn so far on it.</summary>
    public SKCanvas Canvas
    {
        get
        {
            Finish();
            if (isMoved) canvas.SetMatrix(Matrix.ToSkia());
            isMoved = false;
            return canvas;
        }
    }

    /// <summary>From the measures of the node being drawn to pixels.</summary>
    public Matrix3x2 Matrix { get; private set; } = inView;

    /// <summary>Its own fading times that of everything above.</summary>
    public float Alpha { get; private set; } = 1;

    internal bool IsThrifty => sprites.IsThrifty;

    /// <summary>Draws what was live when the node it began with was hidden.</summary>
    internal bool IsLookingBack { get; set; }

    /// <summary>A frame begins, or a picture that is kept.</summary>
    public void Begin(SKCanvas inCanvas, SKColor? inGround = null)
    {
        (canvas, isMoved) = (inCanvas, true);
        if (inGround is not { } ground) return;
        canvas.ResetMatrix();
        canvas.Clear(ground);
    }

    public void Push(Matrix3x2 inMatrix, float inAlpha)
    {
        stack.Push((Matrix, Alpha));
        Matrix = inMatrix * Matrix;
        Alpha *= inAlpha;
        isMoved = true;
    }

    public void Pop()
    {
        (Matrix, Alpha) = stack.Pop();
        isMoved = true;
    }

    /// <summary>Where a node begins to draw, to come back to if it fails half way.</summary>
    internal (int Pushed, int Saved) Mark() => (stack.Count, canvas.SaveCount);

    internal void ReturnTo((int Pushed, int Saved) inMark)
    {
        Finish();
        while (stack.Count > inMark.Pushed) Pop();
        canvas.RestoreToCount(inMark.Saved);
        isMoved = true;
    }

    /// <summary>Draws what is still gathered.</summary>
    public void Finish()
    {
        if (batch is null or { IsEmpty: true }) return;
        canvas.ResetMatrix();
        isMoved = true;
        batch.Draw(canvas);
    }
}
