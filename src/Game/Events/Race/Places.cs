using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>The three places that are honoured.</summary>
internal static class Places
{
    public static string Short(int inPlace) => inPlace switch { 1 => Texts.RaceFirst, 2 => Texts.RaceSecond, 3 => Texts.RaceThird, _ => "" };

    /// <summary>All places have a name.</summary>
    public static string Name(int inPlace) => Short(inPlace) is { Length: > 0 } honoured ? honoured : Texts.RacePlace(inPlace);

    public static SKColor ColorOf(int inPlace) => inPlace switch { 1 => Colors.GoldText, 2 => Colors.Of(0xE6EEFF), _ => Colors.Of(0xFFC79A) };
}
