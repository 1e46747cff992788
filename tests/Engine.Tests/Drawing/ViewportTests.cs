/*
 * Checks how a Viewport fits the screen of 1080 by 1920 into windows of other shapes, and which
 * addresses OpenWeb accepts.
 */
using System.Numerics;

namespace Fair.Engine.Tests.Drawing;

public sealed class ViewportTests
{
    [Theory]
    [InlineData(1080, 1920, 1, 0, 0)]
    [InlineData(540, 1920, 0.5f, 0, 480)]
    [InlineData(3840, 1920, 1, 1380, 0)]
    public void AWindowOfAnyShapeShowsTheWholeScreenInItsMiddle(int inWidth, int inHeight, float inScale, float inLeft, float inTop)
    {
        // The tighter side sets the scale: 540 by 1920 gives 0.5, so the screen takes 960 of the
        // height and 480 stay free above and below.
        var viewport = new Viewport(inWidth, inHeight);
        Assert.Equal(inScale, viewport.Scale);
        Assert.Equal(new Vector2(inLeft, inTop), Vector2.Transform(Vector2.Zero, viewport.Matrix));
        Assert.Equal(new Vector2(540, 960), viewport.ToScreen(new Vector2(inWidth, inHeight) / 2));
        Assert.Equal(inWidth / inScale, viewport.Seen.Width);
        // Seen is in screen units: 480 pixels above become -960.
        Assert.Equal(-inTop / inScale, viewport.Seen.Top);
    }

    [Theory]
    [InlineData("https://example.com/a?b=c", true)]
    [InlineData("http://example.com", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("example.com", false)]
    [InlineData("", false)]
    public void OnlyWebPagesOpen(string inAddress, bool isOpened) => Assert.Equal(isOpened, new NoWindow().OpenWeb(inAddress));
}
