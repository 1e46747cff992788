/*
 * Shows one star at the start of every nine-second turn and nothing for the rest of it. The number
 * of the turn decides where the star starts, and the time within the turn how far it has flown, so
 * no state is kept. Trail paints it lying flat with its head at the right, and OnDraw rotates it
 * into the line of flight.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>Now and then one crosses the sky, each time elsewhere.</summary>
internal sealed class ShootingStar : Node
{
    private const float EVERY_SECONDS = 9, FLIGHT_SECONDS = 0.8f, WAY = 420, ANGLE = 2.7f;

    private static readonly Vector2 direction = new(MathF.Cos(ANGLE), MathF.Sin(ANGLE));

    protected override void OnDraw(Painter inPainter)
    {
        int turn = (int)(Clock.RealTime / EVERY_SECONDS);
        float flight = (float)(Clock.RealTime - turn * EVERY_SECONDS) / FLIGHT_SECONDS;
        if (flight >= 1) return;
        // The fractions scatter the starts without a random source: turn 0 starts at (420, 130),
        // turn 1 at about (816, 206).
        var start = new Vector2(420 + 640 * (turn * 0.618034f % 1), 130 + 200 * (turn * 0.381966f % 1));
        // The half sine fades the star in and out again. The angle points left and down, the same
        // way as direction.
        inPainter.Push(Matrix3x2.CreateRotation(ANGLE) * Matrix3x2.CreateTranslation(start + direction * (WAY * flight)), MathF.Sin(flight * MathF.PI));
        new Trail().DrawWith(inPainter);
        inPainter.Pop();
    }

    private sealed record Trail() : Paint(new Vector2(170, 10))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            using var light = SKShader.CreateLinearGradient(default, new SKPoint(Size.X, 0), [Colors.Glow.WithAlpha(0), Colors.Glow], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = light };
            inCanvas.DrawRoundRect(SKRect.Create(0, 3, Size.X, 4), 2, 2, paint);
            inCanvas.FillCircle(new Vector2(Size.X - 5, 5), 5, Colors.White);
        }
    }
}
