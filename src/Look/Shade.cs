/*
 * Holds pairs of colours for fills that change from top to bottom, along with the named pairs and
 * the row of grades that the widgets share. The named pairs are built from two numbers by the same
 * factory, and a single colour converts to a pair by itself. A shade cannot be changed once made;
 * blending gives a new one.
 */
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A colour that goes from its light end above to its dark end below.</summary>
public readonly record struct Shade(SKColor Top, SKColor Bottom)
{
    public static readonly Shade Sun = Of(0xFFE27A, 0xFFAE2B);
    public static readonly Shade Mint = Of(0x8AF0A8, 0x2DBE72);
    public static readonly Shade Lilac = Of(0xB79BFF, 0x7A55E0);
    public static readonly Shade Sky = Of(0x8FE0FF, 0x2F9FEA);
    public static readonly Shade Coral = Of(0xFF9C93, 0xEE4258);
    public static readonly Shade Cream = Of(0xFFFDF6, 0xF0DDBB);
    public static readonly Shade Off = Of(0xB9B3C6, 0x8E879F);

    public static readonly Shade Panel = Of(0x5A3A98, 0x3B2461);
    public static readonly Shade Paper = Of(0xFFFBF2, 0xFFEFD3);
    public static readonly Shade Brass = Of(0xFFE98A, 0xF5862E);
    public static readonly Shade Wood = Of(0xC98A4E, 0x8A4F2E);
    public static readonly Shade Portrait = Of(0x7A4AC0, 0x46267E);
    public static readonly Shade Alert = Of(0xFF7A7A, 0xE8213F);

    public static readonly Shade Health = Of(0x9CF5A8, 0x25B864);
    public static readonly Shade EnemyHealth = Of(0xFF9C84, 0xE0304E);
    public static readonly Shade Progress = Of(0x8FE8FF, 0x2F9FEA);
    public static readonly Shade Experience = Of(0xB7F26B, 0x3BAA4C);

    /// <summary>
    /// Lowest grade first, so grade 1 is entry 0. The lookup clamps to the length of this row:
    /// grade 0 gets the first entry and grade 9 the last.
    /// </summary>
    private static readonly Shade[] grades =
    [
        Of(0xE4E1EE, 0x8F88A8), Of(0x36CFF2, 0x1484B8), Of(0xB968F2, 0x6F35B8), Of(0xFFC93C, 0xD07F12), Of(0xFF5566, 0xB81F44),
    ];

    /// <summary>Of a grade from 1, normal, to 5, myth.</summary>
    public static Shade Grade(int inGrade) => grades[Math.Clamp(inGrade, 1, grades.Length) - 1];

    public static Shade Of(uint inTop, uint inBottom) => new(Colors.Of(inTop), Colors.Of(inBottom));

    /// <summary>
    /// Equal ends make a flat fill. This lets a plain colour stand where a shade is expected, as
    /// with the default ground in PortraitFrame.
    /// </summary>
    public static implicit operator Shade(SKColor inColor) => new(inColor, inColor);

    public Shade Towards(SKColor inColor, float inPart) => new(Top.Towards(inColor, inPart), Bottom.Towards(inColor, inPart));
}
