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
        SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "offscreen");
        var stage = new Stage();
        stage.Root.Add(new Image("icons/coin"));
        Assert.Equal(20, GameWindow.Measure(stage, 20, isSoftware).Length);
        Assert.Empty(told);
    }
}
