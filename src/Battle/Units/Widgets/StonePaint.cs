using System.Numerics;
using Fair.Game.Look;
using Fair.Tables;
using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>A moon stone of the board, about its middle. The front lines are paler; a card of its own colours it.</summary>
public sealed record StonePaint(bool IsFront, eUpgradeType Upgrade, SKColor? Rim) : Paint(new Vector2(240, 118))
{
    private static readonly Shade back = Shade.Of(0xCDEBD6, 0x9FD4BE), front = Shade.Of(0xE9F7DC, 0xBFE6C4);
    private static readonly SKColor edge = Colors.Of(0x3E9C86);

    protected override void Draw(SKCanvas inCanvas)
    {
        var box = Box.Moved(-Size.X / 2, -Size.Y / 2);
        inCanvas.FillBox(box.Moved(0, 8), 46, edge.At(0.5f));
        inCanvas.FillBox(box, 46, ColorOf(Upgrade) ?? (IsFront ? front : back));
        inCanvas.StrokeBox(box.Inset(9), 38, Colors.White.At(0.45f), 3);
        inCanvas.StrokeBox(box, 46, Rim ?? edge, Rim == null ? 4 : 8);
    }

    protected override float Overhang => 140;

    private static Shade? ColorOf(eUpgradeType inUpgrade) => inUpgrade switch
    {
        eUpgradeType.BLOODY_SLOT => Colors.Of(0xFFB3B3),
        eUpgradeType.FORTRESS_SLOT => Colors.Of(0xC9D6EA),
        eUpgradeType.HEALTHY_SLOT => Colors.Of(0xB8F5C4),
        eUpgradeType.MONEY_SLOT => Colors.Of(0xFFE9B0),
        eUpgradeType.WARRIORS_SLOT => Colors.Of(0xFFC79A),
        _ => null,
    };
}
