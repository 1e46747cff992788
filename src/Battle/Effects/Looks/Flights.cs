/*
 * Builds looks for things in flight and for beams, as closures that hold only their parameters and
 * work out the picture anew from the brush's age. They paint only above the units and do nothing
 * with the ground brush. Thing, Halo, Trail and Wake go by the brush's place and turn, while Laser
 * and Current follow its Line, which Start clears, so the points must be added between Start and
 * the look.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Fair.Game.Battle.Effects;

/// <summary>What projectiles and beams are put together from.</summary>
internal static class Flights
{
    /// <summary>The thing itself; with a spin it tumbles, else it points ahead.</summary>
    public static Look Thing(eEffectShape inShape, SKColor inColor, float inSize, float inSpin = 0) => brush =>
    {
        if (!brush.IsGround) brush.Shape(inShape, Vector2.Zero, inSize, inColor, inSpin == 0 ? brush.Turn : brush.Age * inSpin);
    };

    /// <summary>The light around it.</summary>
    public static Look Halo(SKColor inColor, float inSize) => brush =>
    {
        if (!brush.IsGround) brush.Shape(eEffectShape.Glow, Vector2.Zero, inSize * (1 + 0.1f * MathF.Sin(brush.Age * 40)), inColor);
    };

    /// <summary>The trace it leaves; it grows no longer than the way flown.</summary>
    public static Look Trail(SKColor inColor, float inLength = 140, float inWidth = 10) => brush =>
    {
        if (brush.IsGround) return;
        // At 900 pixels a second the default 140 is reached after about 0.16 seconds.
        float length = Math.Min(inLength, brush.Age * 900);
        // Tail first, because a tapered band is thin at its first point.
        Span<Vector2> points = [Parts.Ahead(brush.Turn, -length), Parts.Ahead(brush.Turn, -length / 2), Vector2.Zero];
        brush.Band(points, inWidth, inColor, isTapered: true);
    };

    /// <summary>Smaller things that it loses on its way.</summary>
    public static Look Wake(eEffectShape inShape, SKColor[] inColors, int inCount, float inLength, float inSize, float inSpin = 3) => brush =>
    {
        if (brush.IsGround) return;
        for (int i = 0; i < inCount; i++)
        {
            // Five rounds a second, evenly staggered: four things at age 0.1 stand at 0.5, 0.75, 1
            // and 1.25. The whole part picks a new sideways place, the fraction is the way back.
            float time = brush.Age * 5 + (float)i / inCount;
            int round = (int)time;
            float share = time - round, far = Math.Min(inLength * share, brush.Age * 900);
            var aside = Parts.Ahead(brush.Turn + MathF.PI / 2, (brush.Random(i, round) - 0.5f) * inSize);
            // Reaches zero as the round ends, which hides the jump back to the front.
            float size = inSize * (1 - 0.7f * share) * Parts.Shrinking(share);
            brush.Shape(inShape, Parts.Ahead(brush.Turn, -far) + aside, size, inColors[i % inColors.Length], inSpin * time);
        }
    };

    /// <summary>A straight beam with a lighter core, and sparks where it ends.</summary>
    public static Look Laser(SKColor inColor, float inWidth = 22) => brush =>
    {
        if (brush.IsGround || brush.Line.Count < 2) return;
        // Thins slowly, then fast: three quarters of the width remain at half time, nothing at the
        // end.
        float share = brush.Age / brush.Length, width = inWidth * (1 - share * share);
        var line = CollectionsMarshal.AsSpan(brush.Line);
        brush.Band(line, width, inColor.WithAlpha(190));
        brush.Band(line, width * 0.45f, SKColors.White);
        for (int i = 1; i < brush.Line.Count; i++) brush.Shape(eEffectShape.Burst, brush.Line[i], 3 * width, inColor, brush.Age * 6);
        brush.Shape(eEffectShape.Glow, brush.Line[0], 2.2f * width, inColor);
    };

    /// <summary>A current that jumps from one to the next and never lies still.</summary>
    public static Look Current(SKColor inColor, float inWidth = 15) => brush =>
    {
        const int BENDS = 6;
        if (brush.IsGround) return;
        float share = brush.Age / brush.Length;
        int flicker = (int)(brush.Age * 20);
        Span<Vector2> points = stackalloc Vector2[BENDS + 1];
        for (int i = 1; i < brush.Line.Count; i++)
        {
            var (from, to) = (brush.Line[i - 1], brush.Line[i]);
            // The tiny addition keeps Normalize from dividing by zero when both points coincide.
            // Bends stray at most 22 pixels to either side, less on stretches shorter than 176.
            var across = Vector2.Normalize(new Vector2(from.Y - to.Y, to.X - from.X) + new Vector2(0.001f)) * Math.Min(44, (to - from).Length() / 4);
            for (int bend = 0; bend <= BENDS; bend++)
                {
                // Both ends stay fixed so that stretches meet; the bends between change 20 times a
                // second.
                float off = bend is 0 or BENDS ? 0 : brush.Random(i * BENDS + bend, flicker) - 0.5f;
                points[bend] = Vector2.Lerp(from, to, bend / (float)BENDS) + across * off;
            }
            brush.Band(points, inWidth, Parts.Faded(inColor, share));
            brush.Band(points, inWidth * 0.4f, Parts.Faded(SKColors.White, share));
            brush.Shape(eEffectShape.Spark, to, 60 * (1 - share), SKColors.White, brush.Age * 8);
        }
    };
}
