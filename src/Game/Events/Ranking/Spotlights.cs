/*
 * Draws three swinging beams of light, with their angle taken from Clock.RealTime. Each Beam holds
 * its paths ready, cut into STEPS pieces from top to floor. OnDraw only turns them and fills each
 * piece a little fainter than the one above.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>Three beams that swing a little over the ring.</summary>
internal sealed class Spotlights : Node
{
    private const int STEPS = 8;
    private const float LONG = 760;

    /// <summary>
    /// First the X of the lamp, then where the left and right edges reach the floor, counted from
    /// that X.
    /// </summary>
    private static readonly Beam[] beams = [new(60, 38, 298), new(1020, -298, -38), new(540, -190, 190)];

    private readonly SKPaint paint = new() { IsAntialias = true };

    protected override void OnDraw(Painter inPainter)
    {
        for (int i = 0; i < beams.Length; i++)
        {
            // Swings 3 degrees to either side in 4 seconds; i * 2 keeps the beams out of step.
            float swing = 3 * MathF.Sin((float)Clock.RealTime * MathF.Tau / 4 + i * 2);
            // Turned first and moved after, so that the beam swings about its lamp.
            inPainter.Push(Matrix3x2.CreateRotation(swing * MathF.PI / 180) * Matrix3x2.CreateTranslation(beams[i].X, 120), 1);
            for (int part = 0; part < STEPS; part++)
            {
                // Runs from 0.46 in the first piece to 0.12 in the last.
                paint.Color = Colors.Glow.At(inPainter.Alpha * (0.46f - 0.34f * part / (STEPS - 1)));
                inPainter.Canvas.DrawPath(beams[i].Parts[part], paint);
            }
            inPainter.Pop();
        }
    }

    /// <summary>It fades downwards in steps: plain fills cost a tenth of a turning gradient.</summary>
    private sealed class Beam(float x, float left, float right)
    {
        public float X => x;

        public SKPath[] Parts { get; } = [.. Enumerable.Range(0, STEPS).Select(part => Part(left, right, part / (float)STEPS, (part + 1f) / STEPS))];

        private static SKPath Part(float inLeft, float inRight, float inFrom, float inTo)
        {
            using var path = new SKPathBuilder();
            path.AddPoly([At(-24, inLeft, inFrom), At(24, inRight, inFrom), At(24, inRight, inTo), At(-24, inLeft, inTo)], true);
            return path.Detach();
        }

        /// <summary>
        /// Halfway down, the left edge of the first beam is at -24 + 62 * 0.5 = 7, at a depth of
        /// 380.
        /// </summary>
        private static SKPoint At(float inTop, float inFloor, float inWay) => new(inTop + (inFloor - inTop) * inWay, LONG * inWay);
    }
}
