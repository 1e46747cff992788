using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Fair.Engine;

/// <summary>Draws with OpenGL. Everything of it is disposed by hand, on the main thread, in the order of <see cref="Dispose"/>.</summary>
internal sealed unsafe class GlSurface : IScreenSurface
{
    private const uint RGBA8 = 0x8058;

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* context;
    private readonly GRGlInterface gl;
    private readonly GRContext gpu;
    private readonly delegate* unmanaged<void> flush;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;

    private GlSurface(SDL_Window* inWindow, SDL_GLContextState* inContext, GRGlInterface inGl, GRContext inGpu)
    {
        window = inWindow;
        context = inContext;
        gl = inGl;
        gpu = inGpu;
        flush = (delegate* unmanaged<void>)SDL_GL_GetProcAddress("glFlush");
        IsPaced = SDL_GL_SetSwapInterval(1);
    }

    public bool IsPaced { get; }

    public bool IsBatching => true;

    /// <summary>None when this machine has no OpenGL that Skia can use; the reason is told.</summary>
    public static GlSurface? TryMake(SDL_Window* inWindow, out string outReason)
    {
        var context = SDL_GL_CreateContext(inWindow);
        outReason = context == null ? SDL_GetError() ?? "" : "";
        if (context == null) return null;
        var gl = GRGlInterface.Create(static name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        var gpu = gl == null ? null : GRContext.CreateGl(gl);
        if (gpu != null) return new GlSurface(inWindow, context, gl!, gpu);
        outReason = "this OpenGL is too old";
        gl?.Dispose();
        SDL_GL_DestroyContext(context);
        return null;
    }

    public SKCanvas Resize(int inWidth, int inHeight)
    {
        surface?.Dispose();
        target?.Dispose();
        target = new GRBackendRenderTarget(inWidth, inHeight, 0, 0, new GRGlFramebufferInfo(0, RGBA8));
        surface = SKSurface.Create(gpu, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new WindowException($"No OpenGL surface of {inWidth} x {inHeight} pixels could be made.");
        return surface.Canvas;
    }

    public void Begin()
    {
        gpu.Flush();
        flush();
    }

    public void Show()
    {
        gpu.Flush();
        SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        gpu.Dispose();
        gl.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
