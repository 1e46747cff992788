/*
 * Gives the effect colours short names, which ProjectileTable takes in through a static using and
 * hands to the looks it builds.
 */
using SkiaSharp;

namespace Fair.Game.Battle.Effects;

/// <summary>The colours of effects: warm and clear for ours, dull or burning for the others.</summary>
internal static class Tints
{
    /// <summary>
    /// White comes from SkiaSharp, and Gold and Ink from Colors, so a change there shows here too.
    /// Looks share these tints: another value for Lilac recolours each row that names it.
    /// </summary>
    public static readonly SKColor
        White = SKColors.White, Cream = Colors.Of(0xFFF6E6), Yellow = Colors.Of(0xFFE27A), Gold = Colors.Gold, Orange = Colors.Of(0xFF8A3C), Red = Colors.Of(0xFF5A4E),
        Crimson = Colors.Of(0xC2304E), Pink = Colors.Of(0xFF9FC6), Purple = Colors.Of(0xB968F2), Lilac = Colors.Of(0xB9A4E8), Blue = Colors.Of(0x5FC8FF),
        Ice = Colors.Of(0xC6F1FF), Mint = Colors.Of(0x8CFFA0), Green = Colors.Of(0x45D07E), Lime = Colors.Of(0xB8F06A), Moss = Colors.Of(0x7C9A4A),
        Brown = Colors.Of(0xB98A5E), Clay = Colors.Of(0xD08A62), Slate = Colors.Of(0x8E9BB5), Copper = Colors.Of(0xE09A5A), Grey = Colors.Of(0xC9C2D6),
        Dusk = Colors.Of(0x7B67A0), Soot = Colors.Of(0x55417A), Dust = Colors.Of(0xEFE3C8), Ink = Colors.Ink;
}
