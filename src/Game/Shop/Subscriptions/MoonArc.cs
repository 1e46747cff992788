using System.Numerics;

namespace Fair.Game.Shop;

/// <summary>The moons over the fair drift along their arc, growing towards its top.</summary>
public sealed class MoonArc : Widget
{
    private const float STEP = 20.7f, FAR = 620, SMALL = 40, LARGE = 70, SECONDS = 40;
    private const int SIDE = 4, AGES = 32;

    private static readonly Vector2 center = new(540, 820);

    protected override void OnDraw(Painter inPainter)
    {
        double drift = Clock.RealTime / SECONDS;
        for (int i = -SIDE; i <= SIDE; i++)
        {
            float place = i + (float)(drift - Math.Floor(drift)) - 0.5f;
            float angle = place * STEP * MathF.PI / 180;
            float radius = SMALL + (LARGE - SMALL) * MathF.Max(0, 1 - MathF.Abs(place));
            // Full at the top, new at both ends of the arc.
            float age = Math.Clamp(MathF.Round((0.5f + place / (2 * SIDE)) * AGES) / AGES, 0, 1);
            var at = center + FAR * new Vector2(MathF.Sin(angle), -MathF.Cos(angle));
            if (at.Y + radius > Size.Y) continue; // behind the cards
            inPainter.Push(Matrix3x2.CreateScale(radius / LARGE) * Matrix3x2.CreateTranslation(at - new Vector2(radius)), 1);
            new MoonPaint(LARGE, age).DrawWith(inPainter);
            inPainter.Pop();
        }
    }
}
