/*
 * Draws falling coins without storing any of them: place, size and turn are worked out in OnDraw
 * from the coin's index and the time since OnShow.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>Gold comes down over the whole screen, once.</summary>
public sealed class GoldShower : ScreenBox
{
    private const int COINS = 46;

    private readonly Picture coin = Pictures.Get(Icons.Coin);
    private double start;

    public GoldShower() : base(eScreenPart.Whole) { }

    protected override void OnShow() => start = Clock.RealTime;

    protected override void OnDraw(Painter inPainter)
    {
        float time = (float)(Clock.RealTime - start);
        for (int i = 0; i < COINS; i++)
        {
            float late = time - 0.7f * Scatter.Of(i, 3);
            if (late < 0) continue;
            // A coin starts 80 above the edge and speeds up: after one second it is at -80 + 500 +
            // 1100 = 1520.
            var place = new Vector2(Size.X * Scatter.Of(i, 11), -80 + 500 * late + 1100 * late * late);
            // Later coins may still be falling, so the loop goes on.
            if (place.Y > Size.Y + 80) continue;
            float size = 54 + 30 * Scatter.Of(i, 5), turn = MathF.Cos(late * 9 + i);
            inPainter.Push(Matrix3x2.CreateScale(turn, 1) * Matrix3x2.CreateTranslation(place), 1);
            inPainter.DrawPicture(coin, SKRect.Create(-size / 2, -size / 2, size, size));
            inPainter.Pop();
        }
    }
}
