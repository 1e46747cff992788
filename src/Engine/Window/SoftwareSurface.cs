using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Fair.Engine;

/// <summary>Draws with the processor alone, where there is no OpenGL.</summary>
internal sealed unsafe class SoftwareSurface(SDL_Window* inWindow) : IScreenSurface
{
    private readonly SDL_Window* window = inWindow;
    private SKSurface? surface;
    private SDL_Surface* pixels;

    public bool IsPaced => false;

    public bool IsBatching => false;

    public SKCanvas Resize(int inWidth, int inHeight)
    {
        Free();
        pixels = SDL_CreateSurface(inWidth, inHeight, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        if (pixels == null) throw new WindowException($"No surface of {inWidth} x {inHeight} pixels could be made: {SDL_GetError()}");
        surface = SKSurface.Create(new SKImageInfo(inWidth, inHeight, SKColorType.Bgra8888, SKAlphaType.Premul), pixels->pixels, pixels->pitch);
        return surface.Canvas;
    }

    public void Begin()
    {
        // each stroke is painted at once
    }

    public void Show()
    {
        var screen = SDL_GetWindowSurface(window); // it changes with the window's size
        if (screen == null) return;
        SDL_BlitSurface(pixels, null, screen, null);
        SDL_UpdateWindowSurface(window);
    }

    public void Dispose() => Free();

    private void Free()
    {
        surface?.Dispose();
        if (pixels != null) SDL_DestroySurface(pixels);
        pixels = null;
    }
}
