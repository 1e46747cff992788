/*
 * Draws a candle as tall as the part of time that remains, with a flickering flame on its wick, or
 * a rising thread of smoke once PutOut has begun. The owner sets Left, and OnDraw turns it into a
 * wax height from which the place of the wick follows. PutOut drives burnt from 0 to 1, and any
 * value above 0 makes OnDraw choose the smoke instead of the flame. Wax, Flame and Smoke are
 * paints that hold no time of their own: OnDraw places and fades them through the painter's matrix
 * and opacity.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shop;

/// <summary>Burns down with the time of an offer. Sized to its dish; the flame stands above.</summary>
public sealed class Candle : Widget
{
    /// <summary>Of a whole candle, and of the last rest.</summary>
    private const float WHOLE = 224, REST = 24;

    private readonly int phase;
    /// <summary>
    /// It is 0 while the candle is lit. PutOut alone writes it and ends at 1, so a candle that was
    /// put out stays dark.
    /// </summary>
    private float burnt;

    /// <param name="phase">No two flicker alike.</param>
    public Candle(int phase) => (this.phase, Width, Height) = (phase, 180, 330);

    /// <summary>From 1, new, to 0.</summary>
    public float Left { get; set; } = 1;

    /// <summary>The flame goes out with a thread of smoke.</summary>
    public Tween PutOut() => this.Count(0, 1, 0.6f, part => burnt = part);

    protected override void OnDraw(Painter inPainter)
    {
        // Left 0.5 gives 112, and Left 0.05 would give 11.2 but is held at 24, so a stump stays to
        // the end. Whole numbers let Wax records of neighbouring frames compare equal.
        float height = MathF.Round(MathF.Max(REST, WHOLE * Left));
        new Wax(height).DrawWith(inPainter);
        // The wax stands on y 290, so the wick moves down as it shrinks: y 66 when new, 178 at
        // half, 266 on the last rest.
        var wick = new Vector2(90, 290 - height);
        if (burnt > 0)
        {
            // At burnt 0.5 the smoke is 30 above the wick and half faded; at 1 it is 60 above and
            // gone.
            inPainter.Push(Matrix3x2.CreateTranslation(wick - new Vector2(0, 60 * burnt)), 1 - burnt);
            new Smoke().DrawWith(inPainter);
            inPainter.Pop();
            return;
        }
        // Two sines out of step keep the scale between 0.94 and 1.06; the phase shifts both.
        float flicker = 1 + 0.04f * MathF.Sin((float)((Clock.RealTime + phase) * 9)) + 0.02f * MathF.Sin((float)((Clock.RealTime + phase) * 23));
        // Scaling comes first, about the foot of the flame. In the other order the wick's place
        // would be scaled too, and the flame would jump about. The width takes 2 - flicker, so the
        // flame grows thinner as it grows taller.
        inPainter.Push(Matrix3x2.CreateScale(2 - flicker, flicker) * Matrix3x2.CreateTranslation(wick), 1);
        new Flame().DrawWith(inPainter);
        inPainter.Pop();
    }

    private sealed record Wax(float Rest) : Paint(new Vector2(180, 330))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillPath("M28 302H152L136 324H44Z", Shade.Of(0xFFE27A, 0xC9781F), Colors.Ink, 5);
            Box(SKRect.Create(54, 282, 72, 24), 8, Shade.Of(0xFFE98A, 0xD9861F));
            var body = SKRect.Create(62, 290 - Rest, 56, Rest);
            Box(body, 12, Shade.Of(0xFFF6E6, 0xF0CFA0));
            inCanvas.Save();
            // The drips hang up to 46 below the top, more than the last rest of 24 is high.
            // Without the clip they would run out below the candle.
            inCanvas.ClipRoundRect(new SKRoundRect(body.Inset(2), 10), antialias: true);
            inCanvas.FillPath(FormattableString.Invariant($"M62 {302 - Rest}q0-14 14-14h28q14 0 14 14v16q-6 12-12 0v-6q-6-8-12 0v24q-7 12-14 0v-18q-8-10-18 4Z"), Colors.White.At(0.75f));
            inCanvas.Restore();

            void Box(SKRect inBox, float inRadius, Shade inShade)
            {
                inCanvas.FillBox(inBox, inRadius, inShade);
                inCanvas.StrokeBox(inBox, inRadius, Colors.Ink, 5);
            }
        }
    }

    private sealed record Flame() : Paint(new Vector2(1))
    {
        protected override float Overhang => 130;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.Glow(new Vector2(0, -26), 120, Colors.Of(0xFFD45E).At(0.9f));
            inCanvas.StrokePath("M0 0v-12", Colors.Ink, 6);
            inCanvas.FillPath("M0-62C24-34 18-8 0-8-18-8-24-34 0-62Z", Shade.Of(0xFFE27A, 0xFF7A3C), Colors.Ink, 5);
            inCanvas.FillPath("M0-36C9-24 8-13 0-13-8-13-9-24 0-36Z", Colors.Glow);
        }
    }

    private sealed record Smoke() : Paint(new Vector2(1))
    {
        protected override float Overhang => 100;

        protected override void Draw(SKCanvas inCanvas) => inCanvas.StrokePath("M0 0C16-20-16-36 0-56 12-70 4-80-4-88", Colors.White.At(0.55f), 6);
    }
}
