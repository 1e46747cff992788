/*
 * Draws frames through Skia onto the window's own OpenGL framebuffer. TryMake builds the SDL
 * context, Skia's interface and Skia's context in turn, and gives null with a reason when one
 * fails. Resize must run before the first Begin, since it alone makes the Skia surface. Each frame
 * is then drawn on the canvas from Begin, and Show puts it on the display.
 */
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Fair.Engine;

/// <summary>Draws with OpenGL. Everything of it is disposed by hand, on the main thread, in the order of <see cref="Dispose"/>.</summary>
internal sealed unsafe class GlSurface : IScreenSurface
{
    private const uint RGBA8 = 0x8058, RENDERER = 0x1F01;

    /// <summary>Where there is no graphics card, one of these lets the processor do its work.</summary>
    private static readonly string[] imitations = ["llvmpipe", "softpipe", "Software", "SwiftShader", "GDI Generic", "Basic Render"];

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
        // The lookup and the swap interval below both concern the current context, which is the
        // one that TryMake has just created.
        flush = (delegate* unmanaged<void>)SDL_GL_GetProcAddress("glFlush");
        // True only if the driver accepts waiting for the display; GameWindow.Pace then enforces
        // just its shortest frame instead of a full sixtieth of a second.
        IsPaced = SDL_GL_SetSwapInterval(1);
    }

    public bool IsPaced { get; }

    public bool IsBatching => true;

    /// <summary>None when this machine has no OpenGL that Skia can use, or only an imitation of it; the reason is told.</summary>
    public static GlSurface? TryMake(SDL_Window* inWindow, bool isImitationWelcome, out string outReason)
    {
        var context = SDL_GL_CreateContext(inWindow);
        outReason = context == null ? SDL_GetError() ?? "" : "";
        if (context == null) return null;
        string renderer = Marshal.PtrToStringUTF8(((delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString"))(RENDERER)) ?? "";
        // A name counts wherever it stands in the renderer's text, in exact case: "llvmpipe (256
        // bits)" matches "llvmpipe".
        if (!isImitationWelcome && imitations.Any(renderer.Contains))
        {
            outReason = $"there is no graphics card, only {renderer}";
            SDL_GL_DestroyContext(context);
            return null;
        }
        // EGL names are answered with 0, so Skia takes those functions as absent.
        var gl = GRGlInterface.Create(static name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        var gpu = gl == null ? null : GRContext.CreateGl(gl);
        // From here the new surface owns all three; on the failing path below they are released at
        // once.
        if (gpu != null) return new GlSurface(inWindow, context, gl!, gpu);
        outReason = "this OpenGL is too old";
        gl?.Dispose();
        SDL_GL_DestroyContext(context);
        return null;
    }

    public void Resize(int inWidth, int inHeight)
    {
        surface?.Dispose();
        target?.Dispose();
        // Framebuffer 0 is the window's own, declared without multisampling or stencil bits.
        // OpenGL counts its rows from the bottom, hence the origin below.
        target = new GRBackendRenderTarget(inWidth, inHeight, 0, 0, new GRGlFramebufferInfo(0, RGBA8));
        surface = SKSurface.Create(gpu, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new WindowException($"No OpenGL surface of {inWidth} x {inHeight} pixels could be made.");
    }

    public SKCanvas Begin() => surface!.Canvas;

    public void Hasten()
    {
        // Skia's pending work must reach OpenGL first, for glFlush only pushes on commands already
        // issued.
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
        // Skia's objects go before the context, which they need to release what they hold in
        // OpenGL.
        surface?.Dispose();
        target?.Dispose();
        gpu.Dispose();
        gl.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
