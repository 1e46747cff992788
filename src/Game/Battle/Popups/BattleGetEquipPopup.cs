using System.Numerics;
using Fair.Game.Battle.Hud;

namespace Fair.Game.Battle.Popups;

/// <summary>Items that were won.</summary>
public sealed record NewItems(IReadOnlyList<int> EquipmentIds) : PopupWish;

/// <summary>Shows them, and lets them fly into the bag.</summary>
[Popup(ePopupType.BATTLE_GET_EQUIPMENT)]
public sealed class BattleGetEquipPopup : PassingPopup<NewItems>
{
    private const int MOST = 9;
    private const float STEP = 0.08f, FLIGHT = 0.35f;
    private static readonly Vector2 bag = new(1000, 1036);

    private readonly Grid cells = new(columns: 3, gap: 48, align: eAlign.Center);

    public BattleGetEquipPopup() : base(1.25f) => Content = new Overlay(align: eAlign.Start)
    {
        new Rays(2200).At(-560, -200),
        new Ribbon(Texts.BattleItemsWon, eMood.Coral, 640, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 560),
        cells.Anchored(eAlign.Center, eAlign.Start, 0, 740),
    }.Sized(Stage.Width, Stage.Height);

    protected override void Show()
    {
        PlaySFX("ingame_ui_itemsupply_open");
        cells.Clear();
        foreach (int id in Wish.EquipmentIds.Take(MOST)) cells.Add(new ItemCell(id, 242));
        for (int i = 0; i < cells.Children.Count; i++) cells.Children[i].ScaleFrom(0, Motion.Normal, Ease.Back).Delay(0.1f + STEP * i);
    }

    protected override float OnPassing()
    {
        foreach (var cell in cells.Children.OfType<Widget>())
            cell.Over(FLIGHT).MoveBy(bag - cell.StageCenter, Ease.In).ScaleTo(0.3f, Ease.In);
        return FLIGHT;
    }
}
