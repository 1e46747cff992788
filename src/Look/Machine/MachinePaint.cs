/*
 * Paints the machine's body from back to front: shadow, frame, plate, two rows of bulbs, and the
 * dark well. The tier picks colours and the spacing of lit bulbs from a table, and the beat shifts
 * which ones are lit. Both are part of the record, so each pair is a picture of its own.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The machine's body with its bulbs. The well in its middle holds the reels.</summary>
/// <param name="Beat">Which bulbs are lit; on the finest machine the light runs.</param>
public sealed record MachinePaint(eMachineTier Tier, int Beat) : Paint(new Vector2(1036, 470))
{
    public const int BULBS = 17;

    /// <summary>
    /// Indexed by the value of eMachineTier, so the order must match the enum and a new tier needs
    /// an entry.
    /// </summary>
    private static readonly (Shade Frame, int Every, SKColor Light)[] tiers =
    [
        (Shade.Of(0xD98C4A, 0x8A4F2E), 3, Colors.Glow),
        (Shade.Of(0xFFE27A, 0xD9801F), 2, Colors.Glow),
        (Shade.Of(0xE6F1FF, 0x6F8FC4), 1, Colors.Of(0xBFF4FF)),
        (Shade.Of(0xFFF6CF, 0xFF9E4A), 1, Colors.Glow),
    ];

    protected override void Draw(SKCanvas inCanvas)
    {
        var (frame, every, light) = tiers[(int)Tier];
        inCanvas.FillBox(Box.Moved(0, 12), 54, Colors.Night.At(0.5f));
        inCanvas.FillBox(Box, 54, frame);
        inCanvas.StrokeBox(Box, 54, Colors.Ink, 6);
        var plate = SKRect.Create(14, 14, 1008, 442);
        inCanvas.FillBox(plate, 42, Shade.Of(0x7C4CD0, 0x3F2079));
        inCanvas.StrokeBox(plate, 42, Colors.Ink, 5);
        inCanvas.StrokePath("M60 7H976", Colors.White.At(0.6f), 5);
        for (int i = 0; i < BULBS; i++)
        {
            // One bulb ahead of the lower row: on Brass at beat 0 the odd places light above, the
            // even ones below.
            DrawBulb(inCanvas, new Vector2(62 + 57 * i, 44), light, IsLit(i + 1, every));
            DrawBulb(inCanvas, new Vector2(62 + 57 * i, 300), light, IsLit(i, every));
        }
        // Comes after the bulbs, since their glow reaches slightly into the well.
        inCanvas.FillBox(SKRect.Create(30, 64, 976, 218), 34, Colors.Ink);
    }

    /// <summary>
    /// Moon ignores the spacing: three of four bulbs are lit, and the dark one moves a place left
    /// with each beat.
    /// </summary>
    private bool IsLit(int inBulb, int inEvery) => Tier == eMachineTier.Moon ? (inBulb + Beat) % 4 != 0 : (inBulb + Beat) % inEvery == 0;

    private static void DrawBulb(SKCanvas inCanvas, Vector2 inAt, SKColor inLight, bool isLit)
    {
        if (isLit) inCanvas.Glow(inAt, 22, inLight.At(0.9f));
        inCanvas.FillCircle(inAt, isLit ? 9 : 8, isLit ? inLight : Colors.Of(0xFF8A5A));
        inCanvas.StrokeCircle(inAt, isLit ? 9 : 8, Colors.Ink, 3);
    }
}
