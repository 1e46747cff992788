/*
 * Plays a short entrance of about 1.57 seconds for a strong enemy. Play builds all parts afresh,
 * hands them tweens with their own delays, and then awaits the moments for shaking, vibrating and
 * leaving. Two clocks thus run side by side, and a changed delay usually needs a changed wait.
 * Tape draws the torn band in two halves, moved by its Open value, and carries the mask and the
 * words as children.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Screens;

/// <summary>A boss comes, or a golem: the light drops, tape tears in from both sides, and it rises behind that.</summary>
public sealed class BossEntrance : Node
{
    private const float HEIGHT = 640, SLANT = -3, TAPE_Y = 930;

    public BossEntrance() => IsActive = false;

    /// <param name="isGreat">It shakes the ground twice.</param>
    public async Task Play(string inFigure, string inName, string inWave, bool isGreat, bool isGolem)
    {
        var scene = BattleManager.Instance.Scene;
        // Takes away the parts of an earlier entrance, as Play adds a full new set.
        Clear();
        IsActive = true;
        var dark = new Dimming(0.45f) { IsTouchable = false };
        var rays = new Rays(2700, Colors.Of(0xFF7A5A).At(0.2f)) { Speed = 10 };
        var (name, wave) = (new Label(inName, Lettering.Loud.At(108)), new Label(inWave, Lettering.Title.In(Colors.GoldText)));
        var mask = new Image(Icons.Boss, 186);
        var tape = new Tape { IsGolem = isGolem, Rotation = SLANT };
        tape.Add(
            mask.Anchored(eAlign.Start, eAlign.Center, 100),
            new Column(gap: -14) { name.Sized(740, 130), wave }.Anchored(eAlign.End, eAlign.Center, -100));
        var boss = new Figure(inFigure) { IsShadowShown = false };
        var bounds = Pictures.Get("figures/" + boss.Picture).Drawing.Bounds;
        // The tighter of the two limits wins: a drawing 400 wide and 800 high gets min(0.8, 2.5) =
        // 0.8. MidX is taken off at that size, so the drawing and not its origin is centred on
        // 540.
        float size = MathF.Min(HEIGHT / bounds.Height, 1000 / bounds.Width);
        (boss.Scale, boss.Position) = (new Vector2(size), new Vector2(540 - bounds.MidX * size, TAPE_Y + 110));
        boss.Play("Idle");
        // The order is the depth: the tape comes after the boss and covers his lower end, which
        // stands at 1040 while the tape runs from 930 to 1230.
        Add(dark, new ScreenBox(align: eAlign.Start) { rays.At(540 - 1350, 560 - 1350) }, boss, new ScreenBox(align: eAlign.Start) { tape.At(-60, TAPE_Y, 1200, 300) });
        dark.FadeIn(0.15f);
        rays.FadeIn(0.3f).Delay(0.3f);
        tape.Count(0, 1, 0.18f, value => tape.Open = value).Delay(0.2f);
        boss.FadeIn(0.1f).Delay(0.35f);
        // MoveFrom starts 120 below the place set above, so Position must be final before this
        // line.
        boss.Over(0.35f).ScaleFrom(0.8f, Ease.Back).MoveFrom(boss.Position + new Vector2(0, 120), Ease.Back).Delay(0.35f);
        mask.FadeIn(0.1f).Delay(0.36f);
        foreach (var word in (Label[])[name, wave])
        {
            word.FadeIn(0.05f).Delay(0.55f);
            word.Over(0.16f).ScaleFrom(1.3f, Ease.In).Delay(0.55f);
        }
        // The tape begins to tear in at 0.2 seconds, together with this shake. The next beat, at
        // 0.6, meets the words when they have just faded in (0.55 + 0.05).
        await Wait(0.2f);
        BattleManager.Instance.BattleCamera.ShakeCamera();
        await Wait(0.4f);
        scene.Vibrate(isHeavy: true);
        if (isGreat) BattleManager.Instance.BattleCamera.ShakeCamera();
        await Wait(0.75f);
        // The tape is not in the fading list below, since it leaves by closing. The last wait of
        // 0.22 outlasts both this 0.18 and the fades of 0.2; a shorter one would cut them off.
        tape.Count(1, 0, 0.18f, value => tape.Open = value, Ease.In);
        foreach (var part in (Node[])[dark, rays, boss, mask, name, wave]) part.Over(0.2f).FadeTo(0, Ease.In);
        await Wait(0.22f);
        IsActive = false;
    }

    /// <summary>
    /// Each pause is bound to RunEnded, so the entrance is tied to the run it belongs to.
    /// </summary>
    private Task Wait(float inSeconds) => Waits.Milliseconds(1000 * inSeconds, BattleManager.Instance.RunEnded);

    private sealed class Tape : Overlay
    {
        private const float EDGE = 44, STRIPE = 66;

        private static readonly Shade red = Shade.Of(0xB3203F, 0x6A1236), violet = Shade.Of(0x6A3FC0, 0x3F2079);

        public required bool IsGolem { get; init; }

        /// <summary>From 0 to 1: it tears in from both sides.</summary>
        public float Open { get; set; }

        /// <summary>
        /// At 0 both halves are pulled aside, and the mask and words must not hang in the air
        /// without them.
        /// </summary>
        protected override void DrawInside(Painter inPainter)
        {
            if (Open > 0) base.DrawInside(inPainter);
        }

        protected override void OnDraw(Painter inPainter)
        {
            // At 0 the shift is the full 1200: the left half then ends at -600 and the right one
            // starts at 1800, both beyond the tape's box. At 1 they meet in the middle.
            float shift = (1 - Open) * Size.X;
            Half(inPainter, -shift, 0);
            Half(inPainter, shift, Size.X / 2);
        }

        private void Half(Painter inPainter, float inShift, float inFrom)
        {
            // Clip and strip move by the same shift, so each half keeps its own part of one
            // pattern and no seam shows when they meet. Without Save and Restore the second clip
            // would be cut by the first. The 10 above and below leaves room for the outline.
            inPainter.Canvas.Save();
            inPainter.Canvas.ClipRect(SKRect.Create(inFrom + inShift, -10, Size.X / 2, Size.Y + 20));
            inPainter.Push(Matrix3x2.CreateTranslation(inShift, 0), 1);
            new Strip(Size, IsGolem ? violet : red, IsGolem ? Colors.Of(0x8CFFE0) : Colors.Gold).DrawWith(inPainter);
            inPainter.Pop();
            inPainter.Canvas.Restore();
        }

        private sealed record Strip(Vector2 Size, Shade Fill, SKColor Stripe) : Paint(Size)
        {
            protected override void Draw(SKCanvas inCanvas)
            {
                inCanvas.FillBox(Box, 0, Fill);
                foreach (float top in (float[])[0, Size.Y - EDGE])
                {
                    inCanvas.FillBox(SKRect.Create(0, top, Size.X, EDGE), 0, Colors.Ink);
                    // Each stripe is 32 wide and leans by 28; a step of 66 leaves 34 of ink
                    // between two. Starting one step early and ending one late fills both ends.
                    // The path is written invariantly, because a decimal comma would spoil it.
                    for (float x = -STRIPE; x < Size.X + STRIPE; x += STRIPE)
                        inCanvas.FillPath(FormattableString.Invariant($"M{x} {top + EDGE}l28-{EDGE}h32l-28 {EDGE}Z"), Stripe);
                    inCanvas.StrokePath(FormattableString.Invariant($"M0 {top}H{Size.X}M0 {top + EDGE}H{Size.X}"), Colors.Ink, 6);
                }
            }
        }
    }
}
