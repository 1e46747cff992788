/*
 * Draws one ring that grows, thins and fades over durationSec, then despawns itself and calls
 * back; a pause holds it where it is.
 */
using Fair.Game.Battle.Control;
using Fair.Game.Look;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>A ring in the colour of a grade that widens once, where a unit arrives or changes its place.</summary>
public sealed class SpawnEffectWarp(int inGrade) : Upright
{
    private static readonly SKPaint ring = new() { IsAntialias = true, IsStroke = true };

    private float playTime, durationSec;
    private Action? completeCallback;

    public void PlayEffect(float inDurationSec, Action? inCallback = null) => (durationSec, completeCallback, playTime) = (inDurationSec, inCallback, 0);

    protected override void OnUpdate()
    {
        if (BattleManager.Instance.isPause) return;
        playTime += Clock.Delta;
        if (playTime < durationSec) return;
        // The callback is taken out first, so it runs once and after the despawn.
        var done = completeCallback;
        completeCallback = null;
        BattleManager.Instance.Despawn(this);
        done?.Invoke();
    }

    protected override void OnDraw(Painter inPainter)
    {
        float share = Ease.Out.At(Math.Clamp(playTime / durationSec, 0, 1));
        ring.Color = Shade.Grade(inGrade).Top.At((1 - share) * inPainter.Alpha);
        ring.StrokeWidth = 14 * (1 - share) + 2;
        // The radii grow from 20 by 7 to 90 by 29, while the stroke thins from 16 to 2.
        inPainter.Canvas.DrawOval(0, 0, 20 + 70 * share, 7 + 22 * share, ring);
    }
}
