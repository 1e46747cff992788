using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Fair.Engine;

/// <summary>The window on the player's desktop, and the loop that runs a stage in it.</summary>
public sealed unsafe partial class GameWindow : IWindow, IDisposable
{
    private const double FRAME = 1 / 60d;

    /// <summary>Some drivers promise to wait for the display and do not.</summary>
    private const double SHORTEST_FRAME = 1 / 250d;

    private const int MINIMISED_WAIT = 50;

    /// <summary>A millisecond, in which the server may answer.</summary>
    private const ulong SHORT_REST = 1_000_000;

    /// <summary>Pictures are made anew for another size once the player has stopped dragging the window's edge.</summary>
    private static readonly TimeSpan resizeRest = TimeSpan.FromSeconds(0.2);

    private static bool isSignalled;

    private readonly Stage stage;
    private readonly SpriteCache sprites;
    private readonly Stopwatch watch = Stopwatch.StartNew();
    private SDL_Window* window;
    private readonly IScreenSurface surface;
    private Painter? painter;
    private TimeSpan resized;
    private bool isClosing;

    private GameWindow(Stage inStage, string inTitle, bool? isSoftware)
    {
        stage = inStage;
        SpareMemory.GiveBackAtOnce();
        SDL_SetAppMetadata(inTitle, null, inTitle.Replace(" ", "", StringComparison.Ordinal)); // or the desktop calls it "dotnet"
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"u8); // a field shows the unfinished syllable itself
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new WindowException($"No window can be opened here: {SDL_GetError()}.");
        surface = isSoftware == true ? OpenPlain(inTitle) : OpenWithGl(inTitle, isImitationWelcome: isSoftware == false) ?? OpenPlain(inTitle);
        sprites = new SpriteCache(isForNotes: !surface.IsBatching);
        stage.Window = this;
        SetIcon();
    }

    /// <summary>Runs the game until the player ends it. Returns the exit code of the program.</summary>
    /// <param name="inStart">Puts the first scene on the stage.</param>
    /// <param name="isSoftware">Leaves OpenGL alone. Otherwise it is taken where there is a graphics card.</param>
    /// <param name="inSpeed">So many frames pass for each one that is drawn, as fast as the processor allows.</param>
    /// <param name="inMustWait">While this holds, a fast game passes no faster than the world outside: others have their turn.</param>
    public static int Run(string inTitle, Action<Stage> inStart, bool isSoftware = false, int inSpeed = 1, Func<bool>? inMustWait = null)
    {
        var stage = new Stage();
        TaskScheduler.UnobservedTaskException += static (_, forgotten) => Log.Fault(forgotten.Exception, "a task that nobody awaits");
        try
        {
            using var window = new GameWindow(stage, inTitle, isSoftware ? true : null);
            using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndBySignal);
            using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndBySignal);
            using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, static signal => signal.Cancel = true); // the terminal was closed, and the game has a window of its own
            using var speaker = SoundDevice.Open(stage.Sounds);
            inStart(stage);
            window.Loop(inSpeed, inMustWait ?? (static () => false));
            return 0;
        }
        catch (WindowException fault)
        {
            Log.Error(fault.Message);
            return 1;
        }
    }

    /// <summary>Draws a stage in a real window as fast as it goes, and tells the milliseconds of each frame; none where no window opens.</summary>
    /// <param name="isSoftware">Without OpenGL, or with it even where the processor imitates it; by itself as the game would.</param>
    /// <param name="inIsOver">Asked before each frame, for what ends sooner.</param>
    public static double[] Measure(Stage inStage, int inFrames, bool? isSoftware = null, Func<bool>? inIsOver = null)
    {
        try
        {
            using var window = new GameWindow(inStage, "Measuring", isSoftware);
            SDL_SetWindowSize(window.window, (int)Stage.Width, (int)Stage.Height);
            SDL_SyncWindow(window.window);
            window.Resize();
            return [.. Enumerable.Range(0, inFrames).TakeWhile(_ => inIsOver?.Invoke() != true).Select(_ => window.MeasureFrame())];
        }
        catch (WindowException fault)
        {
            Log.Error(fault.Message);
            return [];
        }
    }

    public void Close() => isClosing = true;

    public void Dispose()
    {
        sprites.Dispose();
        surface.Dispose();
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    /// <summary>The signal arrives on another thread; the event brings it to ours. A second one ends a game that no longer listens.</summary>
    private static void EndBySignal(PosixSignalContext inSignal)
    {
        inSignal.Cancel = !Interlocked.Exchange(ref isSignalled, true);
        var end = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_TERMINATING };
        SDL_PushEvent(&end);
    }

    private void Loop(int inSpeed, Func<bool> inMustWait)
    {
        Resize();
        var last = watch.Elapsed;
        while (!isClosing)
        {
            var now = watch.Elapsed;
            if (inSpeed == 1) Step((now - last).TotalSeconds);
            else Hurry(inSpeed, inMustWait);
            last = now;
            if (stage.IsMinimised) continue;
            DrawFrame();
            if (inSpeed == 1) Pace(now);
        }
        stage.TellQuitting();
        stage.Root.DestroyNow();
    }

    private void Hurry(int inSteps, Func<bool> inMustWait)
    {
        for (int i = 0; i < inSteps && !isClosing; i++)
        {
            var start = watch.Elapsed;
            bool isWaiting = inMustWait();
            if (isWaiting) SDL_DelayNS(SHORT_REST);
            Step(isWaiting ? (watch.Elapsed - start).TotalSeconds : FRAME);
        }
    }

    private void Step(double inSeconds)
    {
        ReadEvents();
        stage.Advance(inSeconds);
    }

    private void DrawFrame()
    {
        if (sprites.PixelScale != stage.Viewport.Scale && watch.Elapsed - resized > resizeRest) sprites.PixelScale = stage.Viewport.Scale;
        painter!.Begin(surface.Begin(), Viewport.Night);
        stage.Draw(painter);
        sprites.PaintNew();
        surface.Show();
        sprites.EndFrame();
    }

    private double MeasureFrame()
    {
        ReadEvents();
        stage.Advance(FRAME);
        var start = watch.Elapsed;
        DrawFrame();
        return (watch.Elapsed - start).TotalMilliseconds;
    }

    private void Pace(TimeSpan inStart)
    {
        double rest = (surface.IsPaced ? SHORTEST_FRAME : FRAME) - (watch.Elapsed - inStart).TotalSeconds;
        if (rest > 0) SDL_DelayNS((ulong)(rest * 1e9));
    }

    private void Resize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if (width <= 0 || height <= 0) return;
        stage.Viewport = new Viewport(width, height);
        if (painter == null) sprites.PixelScale = stage.Viewport.Scale;
        surface.Resize(width, height);
        painter = new Painter(stage.Viewport.Matrix, sprites, surface.IsBatching, surface.Hasten, surface.CopyShown);
        resized = watch.Elapsed;
    }
}
