/*
 * Presents newly won items in a grid and then sends them flying to one spot on the stage. Show
 * fills the grid from the wish and lets the cells pop up one after another; OnPassing starts the
 * flight and returns how long it takes. Nothing is added to the inventory here.
 */
using System.Numerics;
using Fair.Game.Battle.Hud;

namespace Fair.Game.Battle.Popups;

/// <summary>Items that were won.</summary>
public sealed record NewItems(IReadOnlyList<int> EquipmentIds) : PopupWish;

/// <summary>Shows them, and lets them fly into the bag.</summary>
[Popup(ePopupType.BATTLE_GET_EQUIPMENT)]
public sealed class BattleGetEquipPopup : PassingPopup<NewItems>
{
    /// <summary>
    /// Three full rows of three. Items beyond the ninth are not shown.
    /// </summary>
    private const int MOST = 9;
    private const float STEP = 0.08f, FLIGHT = 0.35f;
    private static readonly Vector2 bag = new(1000, 1036);

    private readonly Grid getEquipItems = new(columns: 3, gap: 48, align: eAlign.Center);

    /// <summary>The card that has brought them shows at the same time, below the first row.</summary>
    public BattleGetEquipPopup() : base(1.25f) => Content = new Overlay(align: eAlign.Start)
    {
        new Rays(2200).At(-560, -380),
        new Ribbon(Texts.BattleItemsWon, eMood.Coral, 640, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 380),
        getEquipItems.Anchored(eAlign.Center, eAlign.Start, 0, 560),
    }.Sized(Stage.Width, Stage.Height);

    protected override void Show()
    {
        PlaySFX("ingame_ui_itemsupply_open");
        getEquipItems.Clear();
        foreach (int id in Wish.EquipmentIds.Take(MOST)) getEquipItems.Add(new BattleEquipIconItemUI(id, 242));
        // The ninth cell starts at 0.1 + 0.08 * 8 = 0.74 seconds, well within the 1.25 given to
        // the base class.
        for (int i = 0; i < getEquipItems.Children.Count; i++) getEquipItems.Children[i].ScaleFrom(0, Motion.Normal, Ease.Back).Delay(0.1f + STEP * i);
    }

    protected override float OnPassing()
    {
        foreach (var cell in getEquipItems.Children.OfType<Widget>())
            cell.Over(FLIGHT).MoveBy(bag - cell.StageCenter, Ease.In).ScaleTo(0.3f, Ease.In);
        return FLIGHT;
    }
}
