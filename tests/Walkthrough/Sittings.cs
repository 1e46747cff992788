using System.Collections.Concurrent;
using System.Globalization;
using System.Net;
using System.Runtime.ExceptionServices;
using Fair.Desktop;
using SDL;

namespace Fair.Walkthrough;

/// <summary>The player sits down, starts the game, plays and ends it, again and again. What was saved is there the next time.</summary>
internal sealed class Sittings(string inFolder)
{
    /// <summary>Two pictures a second are enough for somebody in a hurry, and drawn without OpenGL they share a busy machine best.</summary>
    private const int SPEED = 30;

    private static bool HasDesktop =>
        !OperatingSystem.IsLinux() || new[] { "DISPLAY", "WAYLAND_DISPLAY" }.Any(static name => Environment.GetEnvironmentVariable(name) is { Length: > 0 });

    private readonly ExecutionContext outside = ExecutionContext.Capture()!;

    /// <summary>The window needs the same thread each time.</summary>
    public static void OnOneThread(Action inSittings)
    {
        ExceptionDispatchInfo? fault = null;
        var thread = new Thread(() =>
        {
            try
            {
                inSittings();
            }
            catch (Exception thrown)
            {
                fault = ExceptionDispatchInfo.Capture(thrown);
            }
        }, 16 << 20);
        thread.Start();
        thread.Join();
        fault?.Throw();
    }

    private int count;

    public void Play(string inLanguage, Func<Stranger, Stage, Task> inPlay) => ExecutionContext.Run(outside.CreateCopy(), _ => PlayHere(inLanguage, inPlay), null);

    private void PlayHere(string inLanguage, Func<Stranger, Stage, Task> inPlay)
    {
        if (!HasDesktop) SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "offscreen"u8); // the window opens all the same, and nobody sees it
        HttpClient.DefaultProxy = new WebProxy("http://127.0.0.1:9"); // it reaches nothing, as one that is asked for another machine's own address
        count++;
        Stranger? stranger = null;
        var play = Task.CompletedTask;
        var faults = new ConcurrentQueue<string>();
        Log.Sink = text =>
        {
            if (text.StartsWith("error:", StringComparison.Ordinal)) faults.Enqueue($"{Curiosity.Place}: {text}");
        };
        int code = new FairGame("--folder", inFolder, "--software", "--fast", SPEED.ToString(CultureInfo.InvariantCulture)).Run(stage =>
        {
            stranger = new Stranger(stage, count, inLanguage);
            play = ToTheEnd(stage, stranger, inPlay);
        });
        stranger?.Hands.Forget();
        play.GetAwaiter().GetResult();
        Assert.True(faults.IsEmpty, string.Join('\n', faults));
        Assert.Equal(0, code);
    }

    private static async Task ToTheEnd(Stage inStage, Stranger inStranger, Func<Stranger, Stage, Task> inPlay)
    {
        try
        {
            await inStage.Waits.Frames();
            await inPlay(inStranger, inStage);
        }
        finally
        {
            inStranger.Hands.CloseWindow();
        }
    }
}
