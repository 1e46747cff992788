/*
 * Shows a waiting screen only after 0.3 seconds: the dimmed ground fades in, and a moon runs
 * through its phases. OnShow stores the real time and OnDraw derives everything from the time
 * since then, so nothing has to be advanced between frames. The phase is the moon's whole state,
 * so only 24 different pictures can arise.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The whole screen waits: it darkens a little, and a moon waxes and wanes. Short waits never show it.</summary>
public sealed class LoadingUI : Dimming
{
    private const double SHOWS_AFTER = 0.3;
    private const double ROUND_SECONDS = 1.8;
    private const int PHASES = 24;

    private double start;

    public LoadingUI() : base(0.4f) { }

    protected override void OnShow() => start = Clock.RealTime;

    protected override void OnDraw(Painter inPainter)
    {
        double time = Clock.RealTime - start - SHOWS_AFTER;
        if (time < 0) return;
        inPainter.Push(Matrix3x2.Identity, (float)Math.Min(1, time / 0.16));
        base.OnDraw(inPainter);
        inPainter.Push(Matrix3x2.CreateTranslation(Size / 2 - new Vector2(70)), 1);
        // After 0.9 seconds this is 0.9 / 1.8 * 24 = 12, the full moon; at 1.8 it wraps to 0.
        new Moon((int)(time / ROUND_SECONDS * PHASES) % PHASES).DrawWith(inPainter);
        inPainter.Pop();
        inPainter.Pop();
    }

    private sealed record Moon(int Phase) : Paint(new Vector2(140))
    {
        protected override float Overhang => 60;

        protected override void Draw(SKCanvas inCanvas)
        {
            const float R = 70;
            float turn = Phase / (float)PHASES * 2; // 0 new, 1 full, 2 new again
            float light = turn <= 1 ? turn : 2 - turn;
            inCanvas.Glow(Size / 2, 126, Colors.GoldText.At(0.7f * light));
            inCanvas.FillCircle(Size / 2, R, Colors.Of(0x3A2558));
            if (turn > 1) inCanvas.Scale(-1, 1, R, R);
            // Half the width of the curve between light and dark. Light 0.25 and 0.75 both give
            // 35; the sweep then bends it right for a crescent or left for a fuller moon.
            float inner = MathF.Abs(1 - 2 * light) * R;
            int sweep = light < 0.5f ? 0 : 1;
            if (light > 0) inCanvas.FillPath(FormattableString.Invariant($"M{R} 0A{R} {R} 0 0 1 {R} {2 * R}A{inner} {R} 0 0 {sweep} {R} 0Z"), Shade.Of(0xFFFBE6, 0xFFD772));
            inCanvas.StrokeCircle(Size / 2, R, Colors.Ink, 5);
        }
    }
}
