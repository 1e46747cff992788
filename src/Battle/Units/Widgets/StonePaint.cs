/*
 * Paints one stone in layers, from the outline of a chosen stone at the back to the coloured rim
 * of a mark in front. Draw takes fill and icon from CardOf and the rim from ColorOf, and leaves
 * the engraving to Engrave. The slot decides on the mark and the card; here they only choose
 * colours and shapes.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>A moon stone of the board, about its middle. The front lines are paler; a card of its own colours it and takes the place of the moon.</summary>
public sealed record StonePaint(bool IsFront, eUpgradeType Upgrade, eStoneMark Mark, bool IsTaken) : Paint(new Vector2(240, 118))
{
    private const float RADIUS = 49;

    private static readonly Shade back = Shade.Of(0xCDEBD6, 0x9FD4BE), front = Shade.Of(0xE9F7DC, 0xBFE6C4);
    private static readonly SKColor edge = Colors.Of(0x2F8577);

    /// <summary>
    /// The box lies about 0, 0, from -120 to 120 and -59 to 59. The margin of 20 has room for the
    /// chosen outline, which reaches 14 out plus half its stroke of 4.
    /// </summary>
    protected override SKRect Bounds => Box.Moved(-Size.X / 2, -Size.Y / 2).Inset(-20);

    protected override void Draw(SKCanvas inCanvas)
    {
        var box = Box.Moved(-Size.X / 2, -Size.Y / 2);
        if (Mark == eStoneMark.Chosen)
        {
            inCanvas.FillBox(box.Inset(-14), RADIUS + 13, Colors.White);
            inCanvas.StrokeBox(box.Inset(-14), RADIUS + 13, Colors.Ink, 4);
        }
        inCanvas.FillBox(box.Moved(0, 8), RADIUS, Colors.Of(0x2C7F74).At(0.55f));
        var (fill, icon) = CardOf(Upgrade);
        inCanvas.FillBox(box, RADIUS, fill ?? (IsFront ? front : back));
        // Inset by 9, the corner radius falls from 49 to 40, so the inner line runs parallel to
        // the edge.
        inCanvas.StrokeBox(box.Inset(9), 40, Colors.White.At(0.5f), 3);
        inCanvas.StrokeBox(box, RADIUS, edge, 4);
        if (!IsTaken) Engrave(inCanvas, icon);
        // Chosen, Myth and None have no rim: the first has its outline from above, and the crown
        // of a myth is drawn by StoneSigns.
        if (ColorOf(Mark) is not { } rim) return;
        inCanvas.FillBox(box, RADIUS, rim.At(0.28f));
        inCanvas.StrokeBox(box, RADIUS, rim, 8);
    }

    private static void Engrave(SKCanvas inCanvas, string? inIcon)
    {
        if (inIcon == null)
        {
            inCanvas.Scale(2.2f);
            inCanvas.FillPath("M4-12A12 12 0 1 0 10 6 10 10 0 0 1 4-12Z", edge.At(0.35f));
            return;
        }
        using var faint = new SKPaint { Color = Colors.White.At(0.7f) };
        // The layer fades the icon as a whole, so overlapping shapes do not show through each
        // other; Restore also takes back the shift by 32.
        inCanvas.SaveLayer(faint);
        var drawing = Pictures.Get(inIcon).Drawing;
        inCanvas.Translate(-32, -32);
        drawing.Draw(inCanvas);
        inCanvas.Restore();
    }

    private static SKColor? ColorOf(eStoneMark inMark) => inMark switch
    {
        eStoneMark.Merge => Colors.Of(0xFFE14A),
        eStoneMark.Free => Colors.Mint,
        eStoneMark.Exchange => Colors.Of(0x2F9FEA),
        _ => null,
    };

    /// <summary>
    /// Fill and icon are null together, so a stone without a card gets both the plain colour of its
    /// line and the moon.
    /// </summary>
    private static (Shade? Fill, string? Icon) CardOf(eUpgradeType inUpgrade) => inUpgrade switch
    {
        eUpgradeType.BLOODY_SLOT => (Shade.Of(0xFFB3B3, 0xEE7F88), Icons.Heart),
        eUpgradeType.FORTRESS_SLOT => (Shade.Of(0xC9D6EA, 0x9BA9D0), Icons.Shield),
        eUpgradeType.HEALTHY_SLOT => (Shade.Of(0xB8F5C4, 0x8ADBA0), Icons.Plus),
        eUpgradeType.MONEY_SLOT => (Shade.Of(0xFFE9B0, 0xF2BE6A), Icons.Coin),
        eUpgradeType.WARRIORS_SLOT => (Shade.Of(0xFFC79A, 0xF09A5C), Icons.Sword),
        _ => (null, null),
    };
}
