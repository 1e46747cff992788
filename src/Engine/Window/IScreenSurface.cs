using SkiaSharp;

namespace Fair.Engine;

/// <summary>What a window's frames are drawn on.</summary>
internal interface IScreenSurface : IDisposable
{
    /// <summary>Showing a frame waits for the display by itself.</summary>
    bool IsPaced { get; }

    /// <summary>Many small pictures are drawn faster together.</summary>
    bool IsBatching { get; }

    /// <summary>Makes the surface anew after the window has changed its size.</summary>
    void Resize(int inWidth, int inHeight);

    /// <summary>What the next frame is drawn on.</summary>
    SKCanvas Begin();

    /// <summary>Has all that was drawn so far painted, while the rest is still being drawn.</summary>
    void Hasten();

    void Show();

    /// <summary>A copy of what was shown last, where that is cheap. It holds until the next one.</summary>
    SKImage? CopyShown() => null;
}
