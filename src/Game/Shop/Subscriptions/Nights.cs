using System.Numerics;

namespace Fair.Game.Shop;

/// <summary>One moon for each night of a subscription. Past ones are blue, tonight's has a ring.</summary>
/// <param name="before">Where the ring was until now: it glides on as soon as the player can see it.</param>
public sealed class Nights(int count, int tonight = -1, int before = -1) : Widget
{
    private const float GLIDE_SECONDS = 0.3f;

    private float ring = before >= 0 ? before : tonight;

    protected override void OnStart()
    {
        if (ring != tonight) Glide().Forget("the next night");
    }

    protected override void OnDraw(Painter inPainter)
    {
        new BoxPaint(Size, Size.Y / 2, tonight < 0 ? Colors.Of(0x141A4E).At(0.8f) : Colors.Of(0x2A2F6B)).DrawWith(inPainter);
        float radius = count < 10 ? 20 : Size.X < 800 ? 9 : 13, edge = count < 10 ? 56 : 2 * radius + 5;
        for (int i = 0; i < count; i++) Draw(new MoonPaint(radius, (i + 0.5f) / count, i < ring), i, radius);
        if (ring >= 0 && ring < count) Draw(new BoxPaint(new Vector2(2 * radius + 12), radius + 6, Colors.White.At(0), Colors.Of(0xFFE14A)), ring, radius + 6);
        float gone = (ring - before) / (tonight - before);
        if (gone is > 0 and < 1) Draw(new BoxPaint(new Vector2(2 * radius + 8), radius + 4, Colors.White), before, radius + 4, 1 - gone);

        void Draw(Paint inPaint, float inNight, float inRadius, float inAlpha = 1)
        {
            var center = new Vector2(edge + inNight * (Size.X - 2 * edge) / Math.Max(1, count - 1), Size.Y / 2);
            inPainter.Push(Matrix3x2.CreateTranslation(center - new Vector2(inRadius)), inAlpha);
            inPaint.DrawWith(inPainter);
            inPainter.Pop();
        }
    }

    private async Task Glide()
    {
        await Till.WhenUncovered(this);
        this.Count(ring, tonight, GLIDE_SECONDS, at => ring = at, Ease.Out);
    }
}
