/*
 * Announces what begins with a dark band, a word and two crossing swords. Play resets the state of
 * the parts and starts tweens whose delays fit together, and the last one switches the node off.
 * The inner Band draws itself from Length, which Play drives from 0 to 1. The constructor builds
 * the parts once, and later calls reuse them.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>The band across the meadow that says what begins: a wave, or a golem.</summary>
public sealed class WaveBand : Node
{
    private const float Y0 = 700, HEIGHT = 214, SECONDS = 1.3f;

    private readonly Label word = new("", Lettering.Loud.At(132).In(Colors.GoldText));
    private readonly Band band;
    private readonly Image left = new(Icons.Sword, 132) { Pivot = new Vector2(0.5f, 1) }, right = new(Icons.Sword, 132) { Pivot = new Vector2(0.5f, 1) };
    private readonly Twinkle spark = new(540, Y0 - 10, 130);

    public WaveBand()
    {
        band = new Band();
        Add(band, new ScreenBox(align: eAlign.Start)
        {
            left.At(474, Y0 - 76), right.At(474, Y0 - 76), spark,
            word.At(60, Y0 + 20, 960, 174),
        });
        IsActive = false;
    }

    /// <summary>The lines shoot out, the word lands, the swords cross.</summary>
    public void Play(string inText)
    {
        // Ends the closing fade of an earlier call, which would otherwise hide the new text.
        this.StopTweens();
        (word.Text, IsActive, Alpha) = (inText, true, 1);
        band.Length = 0;
        band.Count(0, 1, 0.16f, value => band.Length = value);
        word.FadeIn(0.06f).Delay(0.1f);
        word.Over(0.2f).ScaleFrom(1.4f, Ease.Back).Delay(0.1f);
        Cross(left, -1);
        Cross(right, 1);
        spark.Alpha = 0;
        // The spark lights at 0.3 s, just when the swords meet: 0.16 s of delay and 0.14 s of
        // flight.
        spark.Over(0.05f).FadeTo(1).Then(0.2f).FadeTo(0).Delay(0.3f);
        // The first step only holds for 1.1 s, then the fade takes 0.2 s, together SECONDS.
        this.Over(SECONDS - 0.2f).Then(0.2f).FadeTo(0, Ease.In).Then(() => IsActive = false);
    }

    private static void Cross(Image inSword, int inSide)
    {
        inSword.Scale = new Vector2(inSide, 1);
        inSword.Alpha = 0;
        // The left sword starts at 254, the right one at 694. Both end at 474, where the mirrored
        // scale makes them cross.
        inSword.Position = new Vector2(474 + 220 * inSide, Y0 - 130);
        inSword.Over(0.14f).FadeTo(1).MoveTo(new Vector2(474, Y0 - 76), Ease.In).Delay(0.16f);
    }

    private sealed class Band() : ScreenBox(eScreenPart.Whole)
    {
        private const int STEPS = 12;

        private readonly SKPaint fill = new(), line = new() { IsAntialias = true, StrokeWidth = 7, StrokeCap = SKStrokeCap.Round };

        public float Length { get; set; }

        protected override void OnDraw(Painter inPainter)
        {
            // The band spans the whole screen, so Y0 is shifted by half the height the screen has
            // beyond the stage.
            float middle = Size.X / 2, top = (Size.Y - Fair.Engine.Stage.Height) / 2 + Y0, edge = 130;
            var canvas = inPainter.Canvas;
            fill.Color = Colors.Night.At(0.8f * inPainter.Alpha * Length);
            canvas.DrawRect(new SKRect(edge, top, Size.X - edge, top + HEIGHT), fill);
            // Twelve strips on each side fade the band out towards the edge: their share of its
            // opacity climbs from 1/24 outside to 23/24 beside the middle.
            for (int i = 0; i < STEPS; i++)
            {
                fill.Color = Colors.Night.At(0.8f * inPainter.Alpha * Length * (i + 0.5f) / STEPS);
                float x = edge * i / STEPS, width = edge / STEPS;
                canvas.DrawRect(SKRect.Create(x, top, width, HEIGHT), fill);
                canvas.DrawRect(SKRect.Create(Size.X - x - width, top, width, HEIGHT), fill);
            }
            line.Color = Colors.Gold.At(inPainter.Alpha);
            foreach (float y in (float[])[top, top + HEIGHT]) canvas.DrawLine(middle - 420 * Length, y, middle + 420 * Length, y, line);
        }
    }
}
