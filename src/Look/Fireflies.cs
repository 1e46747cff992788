/*
 * Draws eighteen lights whose place and brightness follow from their index and the clock, so
 * nothing is stored for them. One shared Spark is drawn again and again under a different
 * transform and opacity.
 */
using System.Numerics;

namespace Fair.Game.Look;

/// <summary>Small lights that wander over the meadow.</summary>
public sealed class Fireflies : Node
{
    private const int COUNT = 18;
    private static readonly Spark spark = new();

    protected override void OnDraw(Painter inPainter)
    {
        float time = (float)Clock.RealTime;
        for (int i = 0; i < COUNT; i++)
        {
            float own = i * 2.4f;
            // The fraction gives each light a fixed home and the sine lets it stray, up to 70
            // sideways and 46 up or down. Light 1 has its home at a height of about 942.
            var place = new Vector2(
                Stage.Width * (i * 0.618034f % 1) + 70 * MathF.Sin(time * 0.31f + own),
                860 + 560 * (i * 0.381966f * 3 % 1) + 46 * MathF.Sin(time * 0.47f + own * 1.7f));
            float light = 0.5f + 0.5f * MathF.Sin(time * 1.4f + own * 3);
            inPainter.Push(Matrix3x2.CreateTranslation(place), light);
            spark.DrawWith(inPainter);
            inPainter.Pop();
        }
    }

    private sealed record Spark() : Paint(new Vector2(44))
    {
        protected override void Draw(SkiaSharp.SKCanvas inCanvas)
        {
            inCanvas.Glow(Size / 2, 22, Colors.GoldText.At(0.8f));
            inCanvas.FillCircle(Size / 2, 4.5f, Colors.Glow);
        }
    }
}
