using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Fair.Engine;

/// <summary>Draws with the processor alone. A frame is only noted down at first; then all cores paint it together.</summary>
internal sealed unsafe class SoftwareSurface(SDL_Window* inWindow) : IScreenSurface
{
    private readonly SDL_Window* window = inWindow;
    private readonly SKPictureRecorder notes = new();
    private SKImageInfo size;
    private SDL_Surface* pixels;

    public bool IsPaced => false;

    public bool IsBatching => false;

    public void Resize(int inWidth, int inHeight)
    {
        Free();
        size = new SKImageInfo(inWidth, inHeight, SKColorType.Bgra8888, SKAlphaType.Premul);
        pixels = SDL_CreateSurface(inWidth, inHeight, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        if (pixels == null) throw new WindowException($"No surface of {inWidth} x {inHeight} pixels could be made: {SDL_GetError()}");
    }

    public SKCanvas Begin() => notes.BeginRecording(SKRect.Create(size.Width, size.Height), useRTree: true);

    public void Hasten()
    {
        // nothing is painted before all is noted down
    }

    public void Show()
    {
        using (var frame = notes.EndRecording()) Strips.Paint(frame, size, pixels->pixels, pixels->pitch);
        var screen = SDL_GetWindowSurface(window); // it changes with the window's size
        if (screen == null) return;
        SDL_BlitSurface(pixels, null, screen, null);
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose()
    {
        notes.Dispose();
        Free();
    }

    private void Free()
    {
        if (pixels != null) SDL_DestroySurface(pixels);
        pixels = null;
    }
}
