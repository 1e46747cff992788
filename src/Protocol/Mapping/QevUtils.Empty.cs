using System.Diagnostics.CodeAnalysis;

namespace Fair.Protocol;

public static partial class QevUtils
{
    /// <summary>The value says nothing: it is missing, 0 or false.</summary>
    public static bool IsQevEmpty<T>([NotNullWhen(false)] T? value) => EqualityComparer<T>.Default.Equals(value, default);

    public static bool IsQevEmpty([NotNullWhen(false)] string? value) => IsNullOrEmpty(value);

    /// <summary>Two times stand for none: the first of all, and the one from which messages count.</summary>
    public static bool IsQevEmpty(DateTime value) => value.Ticks == 0 || value == UnixTime.Epoch;

    public static bool IsNullOrEmpty([NotNullWhen(false)] string? text) => string.IsNullOrEmpty(text);
}
