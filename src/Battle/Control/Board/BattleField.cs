using SkiaSharp;

namespace Fair.Game.Battle.Control;

/// <summary>The field of the battles. Who looks at one board does not see the other, however wide the window is; on the way between them the view opens.</summary>
public sealed class BattleField() : Field("BattleField")
{
    /// <summary>From the middle of the field to the middle of a board.</summary>
    public const float SIDE = 12;

    /// <summary>So much more is seen at both sides for each step away from a board.</summary>
    private const float OPENING = 4;

    protected override void DrawInside(Painter inPainter)
    {
        var canvas = inPainter.Canvas;
        float middle = Camera.Position.X, reach = SIDE + OPENING * (SIDE - Math.Min(MathF.Abs(middle), SIDE));
        canvas.Save();
        var seen = canvas.LocalClipBounds;
        canvas.ClipRect(new SKRect(Math.Max(seen.Left, middle - reach), seen.Top, Math.Min(seen.Right, middle + reach), seen.Bottom));
        base.DrawInside(inPainter);
        canvas.Restore();
    }
}
