/*
 * Asks GameWindow.Measure for 20 measurements on SDL's offscreen driver, once for each value of
 * isSoftware, and expects 20 results and an empty log.
 */
using SDL;

namespace Fair.Engine.Tests;

public sealed class WindowTests
{
    /// <summary>A window that nobody sees, drawn by the same code as the player's.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AWindowOpensAndDrawsWithOpenGlAndWithout(bool isSoftware)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only there a window needs no desktop.");
        var told = new List<string>();
        Log.Sink = told.Add;
        // SDL reads this hint when its video starts, so it must be set before Measure.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "offscreen");
        var stage = new Stage();
        var fading = new Fading();
        stage.Root.Add(new Image("icons/coin"), fading);
        Assert.Equal(20, GameWindow.Measure(stage, 20, isSoftware).Length);
        Assert.Equal(isSoftware, fading.IsLastFrameKnown);
        Assert.Empty(told);
    }

    private sealed class Fading : Node
    {
        public bool IsLastFrameKnown { get; private set; }

        /// <summary>
        /// Overwritten with each draw, so the test sees the answer of the last one.
        /// </summary>
        protected override void OnDraw(Painter inPainter) => IsLastFrameKnown = inPainter.DrawLastFrame(this);
    }
}
