using System.Diagnostics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Fair.Game.Common;

/// <summary>
/// Notes for whoever hunts a fault. They are left out, texts and all, unless the game is built with <c>-p:DefineConstants=GAME_NOTES</c>.
/// What players may meet goes to <see cref="Engine.Log"/> instead.
/// </summary>
public static class DebugUtil
{
    private const string NOTES = "GAME_NOTES";

    public static SKColor DefaultColor { get; } = new(179, 179, 179);

    [Conditional(NOTES)]
    public static void Log(string inMessage, SKColor? color = null) => Engine.Log.Info(Painted(inMessage, color));

    [Conditional(NOTES)]
    public static void LogWarning(
        string inMessage, SKColor? color = null, [CallerFilePath] string filePath = "", [CallerLineNumber] int lineNumber = 0) =>
        Engine.Log.Warning($"{Painted(inMessage, color)} ({filePath}:{lineNumber})");

    [Conditional(NOTES)]
    public static void LogError(
        string inMessage, SKColor? color = null, [CallerFilePath] string filePath = "", [CallerLineNumber] int lineNumber = 0) =>
        Engine.Log.Error($"{Painted(inMessage, color)} ({filePath}:{lineNumber})");

    /// <summary>In the colours of a terminal.</summary>
    private static string Painted(string inMessage, SKColor? inColor)
    {
        var color = inColor ?? DefaultColor;
        return $"\e[38;2;{color.Red};{color.Green};{color.Blue}m{inMessage}\e[0m";
    }
}
