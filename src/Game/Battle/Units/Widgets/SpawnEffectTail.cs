/*
 * Flies a light along an arc and calls back on arrival. PlayEffect fixes both ends and starts the
 * clock, and OnUpdate moves the node and ends the flight. OnDraw asks the same PlaceAt for
 * slightly earlier moments, to trail pearls behind.
 */
using System.Numerics;
using Fair.Game.Battle.Control;
using Fair.Game.Look;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>A light that flies from below the view to where a new unit will stand. A pause brings it there at once.</summary>
public sealed class SpawnEffectTail(int inGrade) : Node
{
    private const float SECONDS = 0.2f, HEIGHT = 3.2f, BELOW_VIEW = 5;
    private const int PEARLS = 8;

    private static readonly SKPaint glow = new() { IsAntialias = true };

    private Vector2 startPosition, targetPosition;
    private float playTime;
    private Action? completeCallback;

    public void PlayEffect(Vector2 inTargetPos, Action? inCallback)
    {
        startPosition = Battle.Field.Camera.Position - new Vector2(0, BELOW_VIEW);
        (targetPosition, completeCallback, playTime) = (inTargetPos, inCallback, 0);
        WorldPosition = startPosition;
    }

    private static BattleManager Battle => BattleManager.Instance;

    protected override void OnUpdate()
    {
        playTime += Clock.Delta;
        WorldPosition = PlaceAt(playTime / SECONDS);
        if (playTime < SECONDS && !Battle.isPause) return;
        // Copied and cleared before the despawn, so that the callback runs once, and only after
        // the node has been handed back.
        var arrived = completeCallback;
        completeCallback = null;
        Battle.Despawn(this);
        arrived?.Invoke();
    }

    protected override void OnDraw(Painter inPainter)
    {
        for (int i = 0; i < PEARLS; i++)
        {
            // Each pearl lags 0.04 of the flight behind the one before; those not yet under way
            // are clamped to the start. Drawing is relative to the node, hence the subtraction.
            var place = PlaceAt(playTime / SECONDS - i * 0.04f) - WorldPosition;
            glow.Color = (i == 0 ? Colors.White : Shade.Grade(inGrade).Top).At(1 - i / (float)PEARLS);
            inPainter.Canvas.DrawCircle(place.X, place.Y, 0.22f * (1 - i / (PEARLS + 2f)), glow);
        }
    }

    private Vector2 PlaceAt(float inShare)
    {
        float share = Ease.InQuad.At(Math.Clamp(inShare, 0, 1));
        // The arc adds nothing at either end and the full 3.2 at an eased share of 0.5 (4 * 3.2 *
        // 0.25).
        return Vector2.Lerp(startPosition, targetPosition, share) + new Vector2(0, 4 * HEIGHT * share * (1 - share));
    }
}
