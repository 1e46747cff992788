/*
 * Draws eighteen small bulbs and four larger lanterns, working out their brightness from
 * Clock.RealTime on every draw, so no state is kept between frames. Both loops hand their light to
 * the local Shine, which pushes a transform and an opacity, draws the Light and pops again. The
 * phase of each light comes from its index, so reordering a table also changes which lights
 * glimmer together.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The glimmer of the coloured bulbs over the tents and of the lanterns at the path.</summary>
internal sealed class FairLights : Node
{
    private static readonly SKColor[] colors = [Colors.Of(0x8FF0D0), Colors.Of(0x9FDBFF), Colors.Of(0xFFE27A), Colors.Of(0xFF9CA8)];

    private static readonly (float X, float Y, int Color)[] bulbs =
    [
        (272, 860, 0), (308, 840, 1), (344, 815, 2), (380, 786, 3), (416, 753, 0), (452, 715, 1), (488, 673, 2), (524, 627, 3),
        (609, 618, 1), (657, 652, 2), (706, 678, 3), (754, 698, 0), (803, 709, 1), (851, 713, 2),
        (940, 733, 0), (980, 749, 1), (1020, 757, 2), (1060, 757, 3),
    ];

    private static readonly Vector2[] lanterns = [new(330, 920), new(770, 920), new(318, 1110), new(770, 1110)];

    protected override void OnDraw(Painter inPainter)
    {
        float time = (float)Clock.RealTime;
        for (int i = 0; i < bulbs.Length; i++)
        {
            var (x, y, color) = bulbs[i];
            // The opacity swings between 0.24 and 1. A step of 1.57 is about a quarter turn, so
            // every fourth bulb glimmers in step.
            Shine(new Light(colors[color], 26), new Vector2(x, y), 1, 0.62f + 0.38f * MathF.Sin(time * 2.1f - 1.57f * i));
        }
        for (int i = 0; i < lanterns.Length; i++)
        {
            // Two sines of unlike speed make an uneven flicker between -1 and 1, hence a scale of
            // 0.94 to 1.06 and an opacity of 0.25 to 0.75.
            float flicker = MathF.Sin(time * 7.3f + 2 * i) * MathF.Sin(time * 3.1f + 5 * i);
            Shine(new Light(Colors.Of(0xFFD98A), 70), lanterns[i], 1 + 0.06f * flicker, 0.5f + 0.25f * flicker);
        }

        void Shine(Light inLight, Vector2 inPlace, float inScale, float inAlpha)
        {
            // The leftmost matrix works first: the light's middle goes to the origin, so that
            // scaling leaves it in place.
            inPainter.Push(Matrix3x2.CreateTranslation(inLight.Size / -2) * Matrix3x2.CreateScale(inScale) * Matrix3x2.CreateTranslation(inPlace), inAlpha);
            inLight.DrawWith(inPainter);
            inPainter.Pop();
        }
    }

    private sealed record Light(SKColor Color, float Radius) : Paint(new Vector2(2 * Radius))
    {
        protected override float Overhang => 0;

        protected override void Draw(SKCanvas inCanvas) => inCanvas.Glow(Size / 2, Radius, Color.At(0.7f));
    }
}
