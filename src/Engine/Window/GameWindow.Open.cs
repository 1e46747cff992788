using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Fair.Engine;

public sealed unsafe partial class GameWindow
{
    /// <summary>Merely to ask OpenGL loads forty megabytes when there is none.</summary>
    private static bool HasGraphicsCard =>
        !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri") || File.Exists("/dev/nvidiactl") || File.Exists("/dev/dxg");

    private IScreenSurface? OpenWithGl(string inTitle, bool isImitationWelcome)
    {
        if (!isImitationWelcome && !HasGraphicsCard) return null;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0); // nothing here needs it, and OpenGL without a GPU is faster without
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 0);
        window = Open(inTitle, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        string reason = window == null ? SDL_GetError() ?? "" : "";
        if (window != null && GlSurface.TryMake(window, isImitationWelcome, out reason) is { } made) return made;
        if (window != null) SDL_DestroyWindow(window);
        Log.Info($"Drawing without OpenGL: {reason}.");
        return null;
    }

    private IScreenSurface OpenPlain(string inTitle)
    {
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        window = Open(inTitle, 0);
        if (window != null) return new SoftwareSurface(window);
        string reason = SDL_GetError() ?? "";
        SDL_Quit();
        throw new WindowException($"No window can be opened here, neither with OpenGL nor without: {reason}.");
    }

    /// <summary>As high as the desktop allows, in the shape of the screen.</summary>
    private static SDL_Window* Open(string inTitle, SDL_WindowFlags inFlags)
    {
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"u8); // the game may ask before
        SDL_Rect desktop;
        float height = SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &desktop) ? Math.Min(Stage.Height, desktop.h * 0.92f) : 960;
        var flags = inFlags | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var opened = SDL_CreateWindow(inTitle, (int)(height * Stage.Width / Stage.Height), (int)height, flags);
        if (opened != null) SDL_SetWindowMinimumSize(opened, 270, 480);
        return opened;
    }

    /// <summary>The moon coin, for the task bar.</summary>
    private void SetIcon()
    {
        const int SIZE = 128;
        var icon = SDL_CreateSurface(SIZE, SIZE, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888);
        if (icon == null) return;
        using (var drawing = SKSurface.Create(new SKImageInfo(SIZE, SIZE, SKColorType.Bgra8888, SKAlphaType.Premul), icon->pixels, icon->pitch))
        {
            drawing.Canvas.Clear();
            drawing.Canvas.Scale(SIZE / 64f);
            Pictures.Get("icons/coin").Drawing.Draw(drawing.Canvas);
        }
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }
}
