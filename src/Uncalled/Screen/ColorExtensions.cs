using SkiaSharp;

namespace Fair.Game.Look;

public static class ColorExtensions
{
    /// <summary>RRGGBBAA.</summary>
    public static string ToHex(this SKColor color) => $"{color.ToHexWithoutAlpha()}{color.Alpha:X2}";

    public static string ToHexWithoutAlpha(this SKColor color) => $"{color.Red:X2}{color.Green:X2}{color.Blue:X2}";

    /// <summary>The text in that colour, for a label.</summary>
    public static string ToColorText(this string text, SKColor color) => $"<color=#{color.ToHex()}>{text}</color>";

    /// <summary>The colour at a part of the way from the first to the last.</summary>
    public static SKColor InterpolateColor(this IReadOnlyList<SKColor> colors, float amount)
    {
        if (amount <= 0) return colors[0];
        if (amount >= 1) return colors[^1];
        float place = (colors.Count - 1) * amount;
        return Look.Colors.Towards(colors[(int)place], colors[(int)place + 1], place - (int)place);
    }
}
