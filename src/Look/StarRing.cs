/*
 * Turns a square widget a little at each update and paints a dashed circle whose short round
 * dashes look like lights.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A ring of small lights that turns slowly round a prize.</summary>
public sealed class StarRing : Widget
{
    private const float DEGREES_A_SECOND = 8;

    public StarRing(float size) => Width = Height = size;

    /// <summary>
    /// A full turn takes 45 seconds; the remainder keeps the angle small, so that it loses no
    /// precision over time.
    /// </summary>
    protected override void OnUpdate() => Rotation = (Rotation + DEGREES_A_SECOND * Clock.UnscaledDelta) % 360;

    protected override void OnDraw(Painter inPainter) => new Lights(Size).DrawWith(inPainter);

    private sealed record Lights(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // Round caps add 2.5 at both ends: a dash of 4 shows as 9, a gap of 24 as 19.
            using var dots = SKPathEffect.CreateDash([4, 24], 0);
            using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 5, StrokeCap = SKStrokeCap.Round, Color = Colors.Glow, PathEffect = dots };
            inCanvas.DrawCircle(Size.X / 2, Size.Y / 2, Size.X / 2, paint);
        }
    }
}
