using SkiaSharp;

namespace Fair.Game.Battle.Kinds;

/// <summary>The marbles that the pelican has left, in a row over its head; the last one is the lucky one.</summary>
public sealed class Magazine() : Upright("Magazine")
{
    private const float RADIUS = 6, STEP = 15, HEIGHT = 150;

    public int Count { get; set; }

    protected override void OnDraw(Painter inPainter)
    {
        for (int i = 0; i < Count; i++)
        {
            float x = (i - (Count - 1) / 2f) * STEP;
            Draw(inPainter, x, RADIUS + 2.5f, Colors.Ink);
            Draw(inPainter, x, RADIUS, i == 0 ? Colors.Gold : Colors.White);
        }
    }

    private static void Draw(Painter inPainter, float inX, float inRadius, SKColor inColor)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Color = inColor.At(inPainter.Alpha);
        inPainter.Canvas.DrawCircle(inX, -HEIGHT, inRadius, paint);
    }
}
