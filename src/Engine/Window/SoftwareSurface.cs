/*
 * Records each frame as a Skia picture and paints it only in Show. Resize sets the size first;
 * then Begin opens a recording and Show closes it, so the two go in pairs. Show paints straight
 * into SDL's window surface if that fits, otherwise into a surface kept here, which SDL then
 * copies over. CopyShown reads from whichever of the two applies.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Fair.Engine;

/// <summary>Draws with the processor alone. A frame is only noted down at first; then all cores paint it together.</summary>
internal sealed unsafe class SoftwareSurface(SDL_Window* inWindow) : IScreenSurface
{
    /// <summary>
    /// On a little-endian machine its bytes lie as blue, green, red and one unused, which matches
    /// Skia's Bgra8888 in Resize.
    /// </summary>
    private const SDL_PixelFormat FORMAT = SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888;

    private readonly SDL_Window* window = inWindow;
    private readonly SKPictureRecorder notes = new();
    private SKImageInfo size;
    private SKData? copy; // asking for as much memory anew takes longer than copying
    private SDL_Surface* pixels; // where the window's own have another format

    public bool IsPaced => false;

    public bool IsBatching => false;

    public void Resize(int inWidth, int inHeight)
    {
        // Both buffers have the old size; they are made again when next needed.
        Free();
        size = new SKImageInfo(inWidth, inHeight, SKColorType.Bgra8888, SKAlphaType.Premul);
    }

    /// <summary>
    /// The tree lets a playback that is clipped to one part skip what lies outside it.
    /// </summary>
    public SKCanvas Begin() => notes.BeginRecording(SKRect.Create(size.Width, size.Height), useRTree: true);

    public void Hasten()
    {
        // nothing is painted before all is noted down
    }

    public void Show()
    {
        using var frame = notes.EndRecording();
        var screen = SDL_GetWindowSurface(window); // it changes with the window's size
        if (screen == null) return;
        var canvas = IsOurs(screen) ? screen : OwnPixels();
        Strips.Paint(frame, size, canvas->pixels, canvas->pitch);
        // The blit converts the pixels to the window's format.
        if (canvas != screen) SDL_BlitSurface(canvas, null, screen, null);
        SDL_UpdateWindowSurface(window);
    }

    public SKImage? CopyShown()
    {
        var screen = SDL_GetWindowSurface(window);
        var canvas = screen != null && IsOurs(screen) ? screen : pixels;
        if (canvas == null) return null;
        // One buffer serves all copies of this size, so the next call overwrites the pixels behind
        // the image given out before.
        copy ??= SKData.Create(size.BytesSize64);
        // Rows are copied singly because the pitch may exceed the row's own bytes: 1080 pixels
        // take 4320, but SDL may pad them.
        Parallel.For(0, size.Height, y => Buffer.MemoryCopy((byte*)canvas->pixels + y * canvas->pitch, (byte*)copy.Data + y * size.RowBytes, size.RowBytes, size.RowBytes));
        // The fourth byte holds no alpha, so the image is declared opaque.
        return SKImage.FromPixels(size.WithAlphaType(SKAlphaType.Opaque), copy, size.RowBytes);
    }

    public void Dispose()
    {
        notes.Dispose();
        Free();
    }

    /// <summary>
    /// Painting writes size.Height rows of size.Width pixels, so a smaller surface would be
    /// overrun; a larger one will do.
    /// </summary>
    private bool IsOurs(SDL_Surface* inScreen) => inScreen->format == FORMAT && inScreen->w >= size.Width && inScreen->h >= size.Height;

    private SDL_Surface* OwnPixels()
    {
        if (pixels == null) pixels = SDL_CreateSurface(size.Width, size.Height, FORMAT);
        if (pixels == null) throw new WindowException($"No surface of {size.Width} x {size.Height} pixels could be made: {SDL_GetError()}");
        return pixels;
    }

    /// <summary>
    /// Only the surface made here is destroyed; the window's surface belongs to SDL.
    /// </summary>
    private void Free()
    {
        if (pixels != null) SDL_DestroySurface(pixels);
        pixels = null;
        copy?.Dispose();
        copy = null;
    }
}
