/*
 * Draws a glow with two turning rings of dots, one round the light and one flat on the podium.
 * OnDraw works out the dots anew from the clock each time, so nothing has to be started or
 * stopped. Strength, which the owner moves from 0 to 1, governs the glow and the sparks but not
 * the studs on the podium.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>The light in which a myth appears, and the circles of sparks that turn round it.</summary>
public sealed class MythLight : Widget
{
    private const int SPARKS = 88, STUDS = 52;
    private const float ROUND_SECONDS = 12, RADIUS = 470, SPARK_RING = 420;

    /// <summary>The ring on the podium, as it is seen from before.</summary>
    private static readonly Vector2 studRing = new(296, 62), podium = new(470, 860);

    /// <summary>
    /// Kept and overwritten at each drawing, so no new arrays are needed per frame.
    /// </summary>
    private readonly SKPoint[] sparks = new SKPoint[SPARKS], studs = new SKPoint[STUDS];
    private readonly SKPaint spark = Dots(7), stud = Dots(5);

    public MythLight() => (Width, Height) = (2 * RADIUS, 2 * RADIUS);

    /// <summary>From darkness to its full size.</summary>
    public float Strength { get; set; } = 1;

    protected override void OnDraw(Painter inPainter)
    {
        var middle = Size / 2;
        // Strength is both scale and opacity: at 0.5 the glow has half its size round the middle
        // and half its opacity.
        inPainter.Push(Matrix3x2.CreateScale(Strength, middle), Strength);
        new Glow(Size).DrawWith(inPainter);
        inPainter.Pop();
        // A full turn takes 12 s, so after 3 s the ring stands a quarter further.
        float turn = (float)Clock.RealTime * MathF.Tau / ROUND_SECONDS;
        Turn(sparks, middle, new Vector2(SPARK_RING), turn);
        // The negative turn sends the studs round against the sparks.
        Turn(studs, podium, studRing, -turn);
        // The sparks only fade with Strength; their ring keeps its radius, as it is drawn outside
        // the pushed scale.
        spark.Color = Colors.Glow.At(inPainter.Alpha * Strength);
        stud.Color = Colors.White.At(0.7f * inPainter.Alpha);
        inPainter.Canvas.DrawPoints(SKPointMode.Points, sparks, spark);
        inPainter.Canvas.DrawPoints(SKPointMode.Points, studs, stud);
    }

    private static void Turn(SKPoint[] inDots, Vector2 inMiddle, Vector2 inRadius, float inTurn)
    {
        for (int i = 0; i < inDots.Length; i++)
        {
            // Spreads the dots evenly: 88 sparks stand about 4.1 degrees apart, 52 studs about
            // 6.9. Unequal radii make the circle an ellipse.
            float angle = inTurn + i * MathF.Tau / inDots.Length;
            inDots[i] = new(inMiddle.X + inRadius.X * MathF.Cos(angle), inMiddle.Y + inRadius.Y * MathF.Sin(angle));
        }
    }

    private static SKPaint Dots(float inSize) => new() { IsAntialias = true, StrokeWidth = inSize, StrokeCap = SKStrokeCap.Round };

    private sealed record Glow(Vector2 Size) : Paint(Size)
    {
        /// <summary>
        /// The circle touches the edge of the widget, so half its line of 3 falls outside.
        /// </summary>
        protected override float Overhang => 4;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.Glow(Size / 2, RADIUS, Colors.Of(0xFFF0C8).At(0.9f));
            inCanvas.StrokeCircle(Size / 2, RADIUS, Colors.Glow.At(0.5f), 3);
        }
    }
}
