using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The colours of the fair by their names.</summary>
public static class Colors
{
    public static readonly SKColor White = new(0xFF, 0xFF, 0xFF);

    /// <summary>Outlines and dark text; nothing is ever pure black.</summary>
    public static readonly SKColor Ink = Of(0x2A1638);

    /// <summary>Dimming, shadows, troughs.</summary>
    public static readonly SKColor Night = Of(0x1C1030);

    public static readonly SKColor Plum = Of(0x3B2461);
    public static readonly SKColor PlumLight = Of(0x51338A);
    public static readonly SKColor Lilac = Of(0x7C58C9);

    /// <summary>Rims and thin lines on plum.</summary>
    public static readonly SKColor PlumRim = Of(0x9B7BE0);

    /// <summary>The ground of the evening, between plum and night.</summary>
    public static readonly SKColor Dusk = Of(0x2A1748);

    /// <summary>Sentences on plum.</summary>
    public static readonly SKColor Mist = Of(0xE6DAFF);

    /// <summary>Quiet text on plum.</summary>
    public static readonly SKColor Haze = Of(0xB9A4E8);

    public static readonly SKColor Cream = Of(0xFFF6E6);
    public static readonly SKColor PaperRow = Of(0xF7E6C6);
    public static readonly SKColor PaperTab = Of(0xDDC08F);

    /// <summary>Hollows in paper.</summary>
    public static readonly SKColor PaperWell = Of(0xEBD7B2);

    /// <summary>Quiet text on paper.</summary>
    public static readonly SKColor Brown = Of(0x6B4A3A);

    /// <summary>Values on paper.</summary>
    public static readonly SKColor Rust = Of(0xC23A1E);

    /// <summary>The one thing to press, and prizes.</summary>
    public static readonly SKColor Gold = Of(0xFFC93C);

    /// <summary>Numbers and headings on dark ground.</summary>
    public static readonly SKColor GoldText = Of(0xFFE27A);

    /// <summary>The light of lanterns, and quieter words beside golden ones.</summary>
    public static readonly SKColor Lantern = Of(0xFFE9A8);

    /// <summary>Rays behind whoever has won, or is greeted.</summary>
    public static readonly SKColor Triumph = Of(0xFFD34A).At(0.4f);

    /// <summary>Gains, on dark ground.</summary>
    public static readonly SKColor Gain = Of(0xD8FFB8);

    public static readonly SKColor Mint = Of(0x2DBE72);

    /// <summary>Warnings, and what the player cannot afford.</summary>
    public static readonly SKColor TooLittle = Of(0xFF6B6B);

    public static readonly SKColor Glow = Of(0xFFF6CF);

    /// <summary>The number of something that the player has too little of, for use in a text.</summary>
    public static string InTooLittle(int inNumber) => $"<color=#{TooLittle.Red:X2}{TooLittle.Green:X2}{TooLittle.Blue:X2}>{inNumber}</color>";

    public static SKColor Of(uint inRgb) => new(0xFF000000 | inRgb);

    /// <summary>The same colour, seen through by this much.</summary>
    public static SKColor At(this SKColor inColor, float inOpacity) => inColor.WithAlpha((byte)MathF.Round(inColor.Alpha * Math.Clamp(inOpacity, 0, 1)));

    public static SKColor Towards(this SKColor inFrom, SKColor inTo, float inPart) => new(
        Mix(inFrom.Red, inTo.Red, inPart), Mix(inFrom.Green, inTo.Green, inPart), Mix(inFrom.Blue, inTo.Blue, inPart), Mix(inFrom.Alpha, inTo.Alpha, inPart));

    private static byte Mix(byte inFrom, byte inTo, float inPart) => (byte)MathF.Round(inFrom + (inTo - inFrom) * inPart);
}
