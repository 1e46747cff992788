/*
 * Draws a pole and a waving pennant above a tent, with the tent's ground as origin and y pointing
 * down. The constructor sets place, scale and paints; OnDraw builds the outline anew from the
 * clock and draws the pole, the cloth and its edge.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The flag on top of a tent, in a light wind.</summary>
internal sealed class TentFlag : Node
{
    private const int POINTS = 6;
    private const float TENT = 150, POLE = 32, LENGTH = 34, HALF = 11;

    private readonly SKPaint cloth, edge;

    /// <param name="inTent">The middle of the tent's ground.</param>
    public TentFlag(Vector2 inTent, float inScale, SKColor inColor, SKColor inEdge)
    {
        (Position, Scale) = (inTent, new Vector2(inScale));
        cloth = new SKPaint { IsAntialias = true, Color = inColor };
        edge = new SKPaint { IsAntialias = true, Color = inEdge, IsStroke = true, StrokeWidth = 4, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
    }

    protected override void OnDraw(Painter inPainter)
    {
        float time = (float)Clock.RealTime;
        // The upper edge fills the array from the front and the lower one from the back. Both meet
        // in the tip, so 6 steps need 11 points.
        Span<SKPoint> outline = stackalloc SKPoint[2 * POINTS - 1];
        for (int i = 0; i < POINTS; i++)
        {
            // The wave grows from 0 at the pole to 3 at the tip, so the cloth stays fastened.
            // Position.X keeps flags at different places out of step.
            float way = i / (POINTS - 1f), wave = 3 * way * MathF.Sin(time * 3.6f - way * 4.5f + Position.X);
            // At the pole the cloth reaches from -182, the pole's top, down to -160.
            float width = HALF * (1 - way), middle = HALF - TENT - POLE + wave;
            outline[i] = new(LENGTH * way, middle - width);
            outline[^(i + 1)] = new(LENGTH * way, middle + width);
        }
        using var path = new SKPathBuilder();
        path.AddPoly(outline.ToArray(), true);
        using var flag = path.Detach();
        // Drawing straight on the canvas passes by the painter's opacity, so both paints take it
        // here.
        byte alpha = (byte)(255 * inPainter.Alpha);
        (cloth.Color, edge.Color) = (cloth.Color.WithAlpha(alpha), edge.Color.WithAlpha(alpha));
        inPainter.Canvas.DrawLine(0, -TENT, 0, -TENT - POLE, edge);
        inPainter.Canvas.DrawPath(flag, cloth);
        inPainter.Canvas.DrawPath(flag, edge);
    }
}
