/*
 * Checks that keeping drawings as images changes how often they are made and not how they look.
 * Some tests draw the same things with and without the cache and compare pixels. The others count
 * how often the callback of DrawCached runs: it runs when a drawing has to be made, so a count
 * that stands still means that the kept image was used.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Engine.Tests.Drawing;

public sealed class SpriteCacheTests
{
    private static readonly string[] figures = ["102001-archer-fox", "103001-mage-owl", "202006-moon-moth", "105208-healer-sheep"];
    private static readonly SKPaint ink = new() { Color = SKColors.DarkSlateBlue };

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void GatheringSpritesChangesNothingThatIsSeen(bool isBatching)
    {
        using var plain = new OffscreenView(540, 960);
        using var view = new OffscreenView(540, 960, isBatching);
        plain.Draw(DrawAll);
        view.Draw(DrawAll);
        // The sprites were drawn once before this long pause, and the 40 draws after it let them
        // be gathered anew.
        for (int i = 0; i < 11_000; i++) view.Draw(static _ => { }); // long enough to be forgotten too
        for (int i = 0; i < 40; i++) view.Draw(DrawAll);
        int worst = plain.Pixels().Zip(view.Pixels(), static (one, other) => Math.Abs(one - other)).Max();
        Assert.InRange(worst, 0, 20); // the same pixels, blended from another place on an image

        static void DrawAll(Painter painter)
        {
            for (int i = 0; i < figures.Length; i++)
            {
                // Each figure tries another case: odd ones are mirrored by a negative scale, the
                // second is half transparent, and the third is drawn in grey below. They stand in
                // two columns, at 300 and 780, and two rows, at 600 and 1300.
                painter.Push(Matrix3x2.CreateScale(i % 2 == 0 ? 3 : -3, 3) * Matrix3x2.CreateTranslation(300 + i % 2 * 480, 600 + i / 2 * 700), i == 1 ? 0.5f : 1);
                foreach (var layer in Pictures.Get("figures/" + figures[i]).Drawing.Layers) painter.DrawPart(layer, layer.Part.Whole, i == 2 ? Tone.Grey : default);
                painter.Canvas.DrawCircle(0, -60, 20, ink); // between them, as it is told
                painter.Pop();
            }
        }
    }

    [Fact]
    public void AStillLooksLikeWhatIsInItAndKeepsThatUntilItIsRenewed()
    {
        // The same turned widget is drawn twice, first straight on the stage and then inside a
        // Still, and the two pictures may differ by half a step on average. The turn matters
        // because slanted edges are where a kept image would show.
        var stage = new Stage();
        var still = new Still { Width = 300, Height = 300 };
        var askew = new Widget { Width = 300, Height = 300, Rotation = 5 };
        var label = new Label("Moon", new TextStyle(80, SKColors.White));
        askew.Add(new Image("icons/coin", 200), label);
        stage.Root.Add(askew);
        using var view = new OffscreenView(540, 960);
        byte[] plain = Draw();
        stage.Root.Clear();
        stage.Advance(1 / 60d);
        stage.Root.Add(still);
        still.Add(askew = new Widget { Width = 300, Height = 300, Rotation = 5 });
        askew.Add(new Image("icons/coin", 200), label = new Label("Moon", new TextStyle(80, SKColors.White)));
        byte[] kept = Draw();
        Assert.InRange(plain.Zip(kept, static (one, other) => Math.Abs(one - other)).Average(), 0, 0.5);
        // The new text must stay unseen until Renew, so the picture before it has to be the same
        // to the byte.
        label.Text = "Sun";
        Assert.Equal(kept, Draw());
        still.Renew();
        Assert.NotEqual(kept, Draw());

        byte[] Draw()
        {
            stage.Advance(1 / 60d);
            view.Draw(stage);
            return view.Pixels();
        }
    }

    [Fact]
    public void TooManyPixelsMakeTheUnseenLeaveAtOnce()
    {
        // Forty panels, each as large as the stage, are more than the cache holds.
        const int PANELS = 40;
        int count = 0;
        using var view = new OffscreenView();
        void DrawPanel(int inNumber) => view.Draw(painter => painter.DrawCached($"panel {inNumber}", SKRect.Create(1080, 1920), _ => count++));
        DrawPanel(0);
        DrawPanel(1);
        // Panel 0 is still kept, so the count stays at 2.
        DrawPanel(0);
        Assert.Equal(2, count);
        // Panels 0 and 1 are still there, so this makes 38 more, 40 in all. By then panel 0 has
        // had to leave, and drawing it again makes 41.
        for (int i = 0; i < PANELS; i++) DrawPanel(i);
        DrawPanel(0);
        Assert.Equal(PANELS + 1, count);
    }

    [Fact]
    public void WhereThePlayerHasJustBeenStaysWhenThereIsTooMuch()
    {
        int count = 0;
        using var view = new OffscreenView();
        void DrawPanel(int inNumber) => view.Draw(painter => painter.DrawCached($"panel {inNumber}", SKRect.Create(1080, 1920), _ => count++));
        for (int i = 0; i < 20; i++) DrawPanel(i);
        // Panel 18 was seen just before the last one, so it must still be there although older
        // ones had to go.
        DrawPanel(18);
        Assert.Equal(20, count);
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
        // Some 86 sizes are drawn, but the count, which includes the first one, may reach 5 at
        // most: a kept image is used for sizes near its own. It must reach 2, so one image does
        // not serve the whole range.
        for (float scale = 0.6f; scale < 1.03f; scale += 0.005f) DrawAt(scale);
        Assert.InRange(count, 2, 5);
    }
}
