using System.Numerics;

namespace Fair.Game.Shop;

/// <summary>One moon for each night of a subscription. Past ones are blue, tonight's has a ring.</summary>
public sealed class Nights(int count, int tonight = -1) : Widget
{
    protected override void OnDraw(Painter inPainter)
    {
        new BoxPaint(Size, Size.Y / 2, tonight < 0 ? Colors.Of(0x141A4E).At(0.8f) : Colors.Of(0x2A2F6B)).DrawWith(inPainter);
        float radius = count < 10 ? 20 : Size.X < 800 ? 9 : 13, edge = count < 10 ? 56 : 2 * radius + 5;
        for (int i = 0; i < count; i++)
        {
            var center = new Vector2(edge + i * (Size.X - 2 * edge) / Math.Max(1, count - 1), Size.Y / 2);
            Draw(new MoonPaint(radius, (i + 0.5f) / count, i < tonight), center, radius);
            if (i == tonight) Draw(new BoxPaint(new Vector2(2 * radius + 12), radius + 6, Colors.White.At(0), Colors.Of(0xFFE14A)), center, radius + 6);
        }

        void Draw(Paint inPaint, Vector2 inCenter, float inRadius)
        {
            inPainter.Push(Matrix3x2.CreateTranslation(inCenter - new Vector2(inRadius)), 1);
            inPaint.DrawWith(inPainter);
            inPainter.Pop();
        }
    }
}
