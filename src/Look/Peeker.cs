using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Somebody behind a counter, seen down to the lower edge of this box.</summary>
public sealed class Peeker : Widget
{
    private readonly Figure figure;
    private readonly float feet;

    /// <param name="feet">How far below the edge the feet stand.</param>
    public Peeker(string figure, float scale, float feet, bool isLookingRight = false)
    {
        this.feet = feet;
        Add(this.figure = new Figure(figure) { Scale = new Vector2(isLookingRight ? -scale : scale, scale) });
        this.figure.Play("Idle");
    }

    public Figure Figure => figure;

    protected override void OnUpdate() => figure.LookAt(Input.Pointer);

    protected override void ArrangeContent() => figure.Position = new Vector2(Size.X / 2, Size.Y + feet);

    protected override void DrawInside(Painter inPainter)
    {
        inPainter.Canvas.Save();
        inPainter.Canvas.ClipRect(new SKRect(-Size.X, -Size.Y, 2 * Size.X, Size.Y));
        base.DrawInside(inPainter);
        inPainter.Canvas.Restore();
    }
}
