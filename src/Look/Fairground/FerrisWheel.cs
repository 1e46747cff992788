/*
 * Draws the wheel from its parts at an angle taken from the clock. The constructor makes the
 * paints once, with colours passed through inLight, and OnDraw only places them: legs, rim,
 * spokes, baskets and hub, each over the one before. The local Way gives the arm from the hub to a
 * place on the rim, for spokes and baskets alike. The local Draw centres a paint on a point.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Turns once in a minute and a half. Its baskets hang straight.</summary>
internal sealed class FerrisWheel : Node
{
    private const int BASKETS = 12;
    private const float RADIUS = 150, ROUND_SECONDS = 90;

    private static readonly Vector2 hub = new(216, 710);

    private readonly Basket[] baskets;
    private readonly Rim rim;
    private readonly Legs legs;
    private readonly Hub middle;
    private readonly SKPaint spoke;

    /// <param name="inLight">A colour in the light of the evening.</param>
    public FerrisWheel(Func<SKColor, SKColor> inLight)
    {
        uint[] colors = [0xFF8A9E, 0xFFD45E, 0x7DE8C4, 0x8FCBFF];
        var edge = inLight(Colors.Of(0x5B2F78));
        // Four baskets serve all twelve places. Their glow takes the plain colour, not the one
        // passed through inLight, so it stays bright on a dark evening.
        baskets = [.. colors.Select(color => new Basket(inLight(Colors.Of(color)), edge, Colors.Of(color).At(0.5f)))];
        (rim, legs, middle) = (new Rim(inLight(Colors.Of(0x7A4AB8))), new Legs(inLight(Colors.Of(0x4A2B78))), new Hub(baskets[1].Color, edge));
        spoke = new SKPaint { IsAntialias = true, StrokeWidth = 4 };
    }

    protected override void OnDraw(Painter inPainter)
    {
        // One full turn in 90 seconds, which is 4 degrees a second.
        float turn = (float)Clock.RealTime * MathF.Tau / ROUND_SECONDS;
        // The legs are 172 high and drawn by their middle, so 86 below the hub puts their tip
        // right on it.
        Draw(legs, hub + new Vector2(0, 86));
        Draw(rim, hub);
        // The spokes go straight to the canvas, so the painter's opacity has to be put into their
        // colour here.
        spoke.Color = rim.Color.At(inPainter.Alpha);
        var canvas = inPainter.Canvas;
        // Each line runs through the hub to the opposite side, so six lines make twelve spokes.
        // This needs an even number of baskets.
        for (int i = 0; i < BASKETS / 2; i++)
        {
            var way = Way(i);
            canvas.DrawLine((hub - way).ToSkia(), (hub + way).ToSkia(), spoke);
        }
        // Only the place turns, never the basket, so it stays upright. Its body begins 12 above
        // the paint's middle (28 against 40), so the shift by 12 hangs its upper edge on the
        // spoke's end.
        for (int i = 0; i < BASKETS; i++) Draw(baskets[i % baskets.Length], hub + Way(i) + new Vector2(0, 12));
        Draw(middle, hub);

        // With y pointing down, a growing angle turns the wheel clockwise.
        Vector2 Way(int inSpoke) => RADIUS * new Vector2(MathF.Cos(turn + inSpoke * MathF.Tau / BASKETS), MathF.Sin(turn + inSpoke * MathF.Tau / BASKETS));

        void Draw(Paint inPaint, Vector2 inPlace)
        {
            inPainter.Push(Matrix3x2.CreateTranslation(inPlace - inPaint.Size / 2), 1);
            inPaint.DrawWith(inPainter);
            inPainter.Pop();
        }
    }

    private sealed record Rim(SKColor Color) : Paint(new Vector2(2 * RADIUS))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            var middle = Size / 2;
            inCanvas.StrokeCircle(middle, RADIUS, Color, 10);
            inCanvas.StrokeCircle(middle, 0.82f * RADIUS, Color, 4);
        }
    }

    private sealed record Legs(SKColor Color) : Paint(new Vector2(138, 172))
    {
        protected override void Draw(SKCanvas inCanvas) => inCanvas.StrokePath("M69 0L0 172M69 0L138 172", Color, 12);
    }

    private sealed record Hub(SKColor Color, SKColor Edge) : Paint(new Vector2(36))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillCircle(Size / 2, 18, Color);
            inCanvas.StrokeCircle(Size / 2, 18, Edge, 5);
        }
    }

    private sealed record Basket(SKColor Color, SKColor Edge, SKColor Light) : Paint(new Vector2(80))
    {
        protected override float Overhang => 0;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.Glow(Size / 2, 40, Light);
            inCanvas.FillPath("M23 28H57L53 52H27Z", Color, Edge, 4);
        }
    }
}
