using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>A light that flies in an arc and draws a trail behind it.</summary>
/// <param name="inHeight">How far the arc rises over the straight way; below 0 where y runs downwards.</param>
public abstract class FlyingLight(Shade inShade, float inHeight) : ShortEffect
{
    private const int PEARLS = 28;
    private const float PEARL_GAP = 0.012f, RADIUS = 22;

    private readonly SKPaint glow = new() { IsAntialias = true };

    private Vector2 startPosition, targetPosition;

    protected void Fly(Vector2 inStartPos, Vector2 inTargetPos, float inSeconds, Action? inCallback)
    {
        (startPosition, targetPosition) = (inStartPos, inTargetPos);
        WorldPosition = inStartPos;
        Play(inSeconds, inCallback);
    }

    protected override void OnPlay()
    {
        var before = WorldPosition;
        WorldPosition = PlaceAt(Share);
        Turn(before - targetPosition);
    }

    /// <summary>What it carries looks along its way.</summary>
    protected virtual void Turn(Vector2 inWay) => this.LookAt2D(inWay);

    protected override void OnDraw(Painter inPainter)
    {
        var here = PlaceAt(Share);
        for (int i = PEARLS - 1; i >= 0; i--)
        {
            var place = ToInside(Position + PlaceAt(Share - i * PEARL_GAP) - here);
            glow.Color = (i == 0 ? Colors.White : inShade.Top).At((i == 0 ? 1 : 0.5f * (1 - i / (float)PEARLS)) * inPainter.Alpha);
            inPainter.Canvas.DrawCircle(place.X, place.Y, RADIUS * (1 - i / (PEARLS + 6f)), glow);
        }
    }

    private Vector2 PlaceAt(float inShare)
    {
        float share = Ease.InQuad.At(Math.Clamp(inShare, 0, 1));
        return Vector2.Lerp(startPosition, targetPosition, share) + new Vector2(0, 4 * inHeight * share * (1 - share));
    }
}
