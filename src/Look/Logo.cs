/*
 * Paints the game's title and can hang a ribbon with a translated name below it. Sign has Write
 * build one outline for each of the two words, strokes their union, and then fills and decorates
 * each word inside its own outline. Nothing in Sign varies, so one static instance serves each
 * logo. Appear only starts animations on top of what OnDraw paints.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The name of the game, cut out of its own letters: a moon among them, and the stripes of the tents.</summary>
public sealed class Logo : Widget
{
    private static readonly Sign sign = new();

    private readonly Ribbon? translation;

    /// <param name="name">The same in the player's language, on a ribbon below.</param>
    public Logo(string name = "")
    {
        (Width, Height) = (sign.Size.X, sign.Size.Y + 60);
        // An empty name leaves the ribbon null, which Appear skips.
        if (name != "") Add(translation = new Ribbon(name, width: 300).Anchored(eAlign.Center, eAlign.End, 0, 24));
    }

    /// <summary>Comes with a jump.</summary>
    public void Appear()
    {
        this.FadeIn(Motion.Quick);
        this.ScaleFrom(0.6f, Motion.Slow, Ease.Back);
        // The delay equals the length of the logo's own jump, so the ribbon follows it.
        translation?.Over(Motion.Normal).ScaleFrom(0, Ease.Back).Delay(Motion.Slow);
    }

    protected override void OnDraw(Painter inPainter) => sign.DrawWith(inPainter);

    private sealed record Sign() : Paint(new Vector2(980, 560))
    {
        private const float UPPER = 236, LOWER = 316, MOON = 80;

        /// <summary>Stands for the moon among the letters.</summary>
        private const char FULL_MOON = '●';

        /// <summary>
        /// The 62 wide strokes reach 31 beyond the letters, more than the default margin of 16.
        /// </summary>
        protected override float Overhang => 60;

        protected override void Draw(SKCanvas inCanvas)
        {
            // The upper word bends more: 300 away from the middle it sinks by 0.00022 * 300² =
            // 19.8, the lower one by 9.
            using var upper = Write($"M{FULL_MOON}onlit", UPPER, 236, bend: 0.00022f, gap: 1, out var moon);
            using var lower = Write("Fair", LOWER, 500, bend: 0.0001f, gap: 2, out _);
            // Stroked one after the other, the lower word's wide ink would cover the upper word's
            // narrower rings. As one shape, both get each ring together.
            using var both = upper.Op(lower, SKPathOp.Union);
            inCanvas.Save();
            inCanvas.Translate(0, 16);
            Stroke(inCanvas, both, Colors.Night.At(0.45f), 62);
            inCanvas.Restore();
            // Strokes lie centred on the outline, so half of each shows outside: 31, 21 and 11.
            // Going from wide to narrow leaves rings of ink, violet and ink; the fills below hide
            // the inner halves.
            Stroke(inCanvas, both, Colors.Ink, 62);
            Stroke(inCanvas, both, Colors.Of(0x7A55E0), 42);
            Stroke(inCanvas, both, Colors.Ink, 22);
            Fill(inCanvas, upper, Shade.Of(0xFFF6CF, 0xFFAE2B));
            Fill(inCanvas, lower, Shade.Of(0xFFFBF2, 0xFFE3B8));
            // Has to follow the fill of the upper word, whose outline includes the moon's circle
            // and would paint over it. The light on the words comes last and so falls on the moon
            // and the stripes too.
            Shine(inCanvas, moon);
            Stripe(inCanvas, lower);
            foreach (var word in new[] { upper, lower }) Shine(inCanvas, word);
        }

        /// <summary>The outline of a word whose letters stand on a hill.</summary>
        private SKPath Write(string inWord, float inSize, float inBase, float bend, float gap, out Vector2 outMoon)
        {
            using var font = new SKFont(Fonts.Own, inSize);
            // No gap follows the last letter, so one is taken off. Three letters of 100 with a gap
            // of 2 make 304, and the word starts at (980 - 304) / 2 = 338.
            float width = inWord.Sum(letter => WidthOf(letter) + gap) - gap, x = (Size.X - width) / 2;
            outMoon = default;
            using var word = new SKPathBuilder();
            foreach (char letter in inWord)
            {
                float step = WidthOf(letter), away = x + step / 2 - Size.X / 2;
                // The steps apply in this order: the letter's middle goes to the origin, turns
                // there, then moves to its place. Turning first would swing it about its left end.
                // The angle in radians is the slope of the hill, 2 * bend * away, so letters stand
                // square to the curve.
                var place = SKMatrix.CreateTranslation(-step / 2, 0)
                    .PostConcat(SKMatrix.CreateRotation(2 * bend * away))
                    .PostConcat(SKMatrix.CreateTranslation(x + step / 2, inBase + bend * away * away));
                x += step + gap;
                if (letter == FULL_MOON)
                {
                    // Goes through the same matrix as a letter, so the moon follows the tilt. Its
                    // middle is 65.6 above the baseline, which lets its lower edge hang 14.4
                    // below.
                    var middle = place.MapPoint(step / 2, MOON * -0.82f);
                    outMoon = new Vector2(middle.X, middle.Y);
                    word.AddCircle(middle.X, middle.Y, MOON);
                    continue;
                }
                using var path = font.GetTextPath(letter.ToString(), new SKPoint(0, 0));
                word.AddPath(path, place);
            }
            // Hands the path over to the caller, who must dispose of it; the builder ends here.
            return word.Detach();

            float WidthOf(char inLetter) => inLetter == FULL_MOON ? 2 * MOON + 8 : font.MeasureText(inLetter.ToString());
        }

        private static void Stroke(SKCanvas inCanvas, SKPath inPath, SKColor inColor, float inWidth)
        {
            using var paint = new SKPaint
            {
                IsAntialias = true, IsStroke = true, StrokeWidth = inWidth, StrokeJoin = SKStrokeJoin.Round, Color = inColor,
            };
            inCanvas.DrawPath(inPath, paint);
        }

        private static void Fill(SKCanvas inCanvas, SKPath inPath, Shade inShade)
        {
            inCanvas.Save();
            inCanvas.ClipPath(inPath, antialias: true);
            // One box round the whole word lets the shade span all its letters instead of starting
            // anew in each.
            inCanvas.FillBox(inPath.TightBounds, 0, inShade);
            inCanvas.Restore();
        }

        private static void Stripe(SKCanvas inCanvas, SKPath inPath)
        {
            var box = inPath.TightBounds;
            inCanvas.Save();
            inCanvas.ClipPath(inPath, antialias: true);
            inCanvas.RotateDegrees(8, box.MidX, box.MidY);
            // Stripes of 46 with gaps of 46. The extra 60 on each side keeps the tilted stripes
            // from leaving bare corners.
            for (float x = box.Left - 60; x < box.Right + 60; x += 92)
                inCanvas.FillBox(SKRect.Create(x, box.Top - 60, 46, box.Height + 120), 0, Shade.Of(0xFF7A8C, 0xE23A56));
            inCanvas.Restore();
        }

        /// <summary>The full moon with its craters, paler than the letters beside it.</summary>
        private static void Shine(SKCanvas inCanvas, Vector2 inMoon)
        {
            inCanvas.FillCircle(inMoon, MOON, Shade.Of(0xFFFDF0, 0xFFE08A));
            // Offsets from the moon's middle. The farthest crater edge is about 63 away, within
            // the radius of 80, so no clip is needed.
            foreach (var (x, y, radius) in new[] { (-32, -22, 15), (26, 24, 22), (36, -40, 9), (-22, 42, 11) })
                inCanvas.FillCircle(inMoon + new Vector2(x, y), radius, Colors.Of(0xF3BE5C).At(0.6f));
        }

        /// <summary>Light from above on the upper part of the letters.</summary>
        private static void Shine(SKCanvas inCanvas, SKPath inPath)
        {
            inCanvas.Save();
            inCanvas.ClipPath(inPath, antialias: true);
            var box = inPath.TightBounds;
            // Starts 40 above the word, so the rounding at the top falls mostly outside the
            // letters. In a word 300 high the light ends 126 below its top.
            inCanvas.FillBox(SKRect.Create(box.Left, box.Top - 40, box.Width, 40 + box.Height * 0.42f), 60, Colors.White.At(0.28f));
            inCanvas.Restore();
        }
    }
}
