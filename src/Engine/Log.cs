namespace Fair.Engine;

/// <summary>Where the engine and the game say what went wrong. One sink, replaceable by tests and by the desktop program.</summary>
public static class Log
{
    private static readonly AsyncLocal<Action<string>?> sink = new();

    /// <summary>It belongs to the flow that sets it and all that starts from there: tests that run side by side hear only themselves.</summary>
    public static Action<string> Sink
    {
        get => sink.Value ?? WriteToConsole;
        set => sink.Value = value;
    }

    public static void Info(string text) => Sink(text);

    public static void Warning(string text) => Sink("warning: " + text);

    public static void Error(string text) => Sink("error: " + text);

    /// <summary>A fault that nobody awaits ends here: it is told, and the game goes on.</summary>
    public static void Fault(Exception fault, string where) => Sink($"error: {where}: {fault}");

    /// <summary>The game goes on when its terminal has been closed or was never there, or the disk is full that its words end up on.</summary>
    private static void WriteToConsole(string inText)
    {
        try
        {
            Console.Error.WriteLine(inText);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }

    /// <summary>Does something whose fault must not keep the rest from going on; false when it failed.</summary>
    public static bool Guard(Action inAction, string where)
    {
        try
        {
            inAction();
            return true;
        }
        catch (Exception fault)
        {
            Fault(fault, where);
            return false;
        }
    }
}
