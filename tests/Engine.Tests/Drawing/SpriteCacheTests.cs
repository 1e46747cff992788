using System.Numerics;
using SkiaSharp;

namespace Fair.Engine.Tests.Drawing;

public sealed class SpriteCacheTests
{
    private static readonly string[] figures = ["102001-archer-fox", "103001-mage-owl", "202006-moon-moth", "105208-healer-sheep"];

    [Fact]
    public void GatheringSpritesOnPagesChangesNothingThatIsSeen()
    {
        using var view = new OffscreenView(540, 960);
        void DrawAll() => view.Draw(painter =>
        {
            for (int i = 0; i < figures.Length; i++)
            {
                painter.Push(Matrix3x2.CreateScale(i % 2 == 0 ? 3 : -3, 3) * Matrix3x2.CreateTranslation(300 + i % 2 * 480, 600 + i / 2 * 700), 1);
                painter.DrawFigure(Pictures.Get("figures/" + figures[i]).Drawing);
                painter.Pop();
            }
        });
        DrawAll();
        byte[] before = view.Pixels();
        for (int i = 0; i < 1200; i++) view.Draw(static _ => { }); // long enough to be forgotten too
        for (int i = 0; i < 20; i++) DrawAll();
        int worst = before.Zip(view.Pixels(), static (one, other) => Math.Abs(one - other)).Max();
        Assert.InRange(worst, 0, 20); // the same pixels, blended from another place on an image
    }

    [Fact]
    public void ADrawingIsMadeOnceForAPlaceAndAFewTimesWhileItGrows()
    {
        int count = 0;
        using var view = new OffscreenView();
        void DrawAt(float inScale) => view.Draw(painter =>
        {
            painter.Push(Matrix3x2.CreateScale(inScale), 1);
            painter.DrawCached("panel", SKRect.Create(100, 100), _ => count++);
            painter.Pop();
        });
        for (int i = 0; i < 10; i++) DrawAt(1);
        Assert.Equal(1, count);
        for (float scale = 0.6f; scale < 1.03f; scale += 0.005f) DrawAt(scale);
        Assert.InRange(count, 2, 5);
    }
}
