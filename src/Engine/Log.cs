namespace Fair.Engine;

/// <summary>Where the engine and the game say what went wrong. One sink, replaceable by tests and by the desktop program.</summary>
public static class Log
{
    public static Action<string> Sink { get; set; } = text => Console.Error.WriteLine(text);

    public static void Info(string text) => Sink(text);

    public static void Warning(string text) => Sink("warning: " + text);

    public static void Error(string text) => Sink("error: " + text);

    /// <summary>A fault that nobody awaits ends here: it is told, and the game goes on.</summary>
    public static void Fault(Exception fault, string where) => Sink($"error: {where}: {fault}");
}
