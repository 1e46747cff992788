/*
 * Builds the row and the full grid anew when the sum of active upgrades or the number of cards
 * that fit changes. A touched card clears the earlier marks, sets its own and opens a tooltip; a
 * touch of the field or hiding the view clears them again. OnShow and OnHide add and remove the
 * same two handlers, so they must stay a pair.
 */
using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Hud;

/// <summary>
/// The cards of this run, as many of the last ones as there is room for; a touch of the number beside them unfolds them all. A touched card is explained, and marks
/// every unit that it helps.
/// </summary>
public sealed class BattleUpgradeSmallItemView : Column
{
    private const int MOST = 5, IN_A_ROW = 8;
    private const float SMALL = 58, LARGE = 100, ALL_CARDS = SMALL + Space.L;

    private readonly Row row = new(gap: Space.M, pack: eAlign.End);
    private readonly Grid all = new(IN_A_ROW, Space.M);
    private readonly Panel unfolded = Panel.Plum();

    private HashSet<eUpgradeType> alreadyActiveTypeList = [];
    private int shown = MOST;

    /// <param name="room">How wide it may be at the moment.</param>
    public BattleUpgradeSmallItemView(Func<float> room) : base(gap: Space.L, align: eAlign.End)
    {
        (unfolded.IsActive, unfolded.IsTouchable) = (false, true);
        Add(row, unfolded.Holding(all));
        // The values are summed, not the entries counted, so a rise in the value of a card already
        // there refreshes the view too.
        this.Follow(static () => Battle.Upgrade.CurrentActiveUpgradeDic.Sum(static card => card.Value), _ => UpdateUpgrade());
        // The width of the number button is set aside even while it is not there. The rest is
        // divided by one card and its gap, rounded down, and kept between 1 and 5.
        this.Follow(() => Math.Clamp((int)((room() - ALL_CARDS) / (SMALL + Space.M)), 1, MOST), count =>
        {
            shown = count;
            UpdateUpgrade();
        });
    }

    private static BattleManager Battle => BattleManager.Instance;

    protected override void OnShow()
    {
        Battle.BattleTouch.GameViewTouchAction += DisableUpgradeMask;
        Input.Pressed += FoldByTouch;
    }

    protected override void OnHide()
    {
        Battle.BattleTouch.GameViewTouchAction -= DisableUpgradeMask;
        Input.Pressed -= FoldByTouch;
        // Marks must not outlive the view, and 0 passes the test for negative values that would
        // leave them on.
        DisableUpgradeMask(0);
        unfolded.IsActive = false;
    }

    /// <summary>Only those that are new hop in.</summary>
    private void UpdateUpgrade()
    {
        var held = Battle.Upgrade.PermanentUpgradeDic;
        row.Clear();
        // With 7 cards held and room for 5, the button reads +2 and the row shows the last 5.
        if (held.Count > shown)
            row.Add(new FairButton(eButtonKind.Lilac) { Name = "All cards", OnClick = () => Unfold(!unfolded.IsActive), Radius = 20 }
                .Holding(new Label($"+{held.Count - shown}", Lettering.Small)).Sized(ALL_CARDS, SMALL));
        foreach (var (type, level) in held.TakeLast(shown))
        {
            var cell = Cell(type, level, SMALL);
            row.Add(cell);
            if (!alreadyActiveTypeList.Contains(type)) cell.ScaleFrom(0, Motion.Normal, Ease.Back);
        }
        // Stored only after the row is built, because the loop above compares with the cards of
        // the call before. When just the room changes, no card is new and none hops.
        alreadyActiveTypeList = [.. held.Keys];
        all.Clear();
        all.Add(held.Select(static card => Cell(card.Key, card.Value, LARGE)));
    }

    private static GradeCell Cell(eUpgradeType inType, int inLevel, float inSize)
    {
        var cell = CardPicture.CellOf(Battle.LocalSheet.Upgrade.InfoDic[inType], inSize);
        (cell.Amount, cell.Name) = ($"{inLevel}", $"Held {inType}");
        cell.OnClick = () => ShowApplyInfoView(inType, cell);
        return cell;
    }

    private void Unfold(bool isOpen)
    {
        unfolded.IsActive = isOpen;
        if (isOpen) unfolded.ScaleFrom(0.8f, Motion.Quick, Ease.Back);
    }

    private void FoldByTouch(Widget? inTouched)
    {
        // Climbs from the touched widget through its parents, so a press on any part of this view
        // or of a tooltip keeps the cards unfolded. A press on nothing skips the loop and folds
        // them.
        for (Node? node = inTouched; node != null; node = node.Parent)
            if (node == this || node is Tooltip) return;
        Unfold(false);
    }

    private static void ShowApplyInfoView(eUpgradeType inUpgrade, Widget inCell)
    {
        DisableUpgradeMask(0);
        // The condition holds for the units alone; slots and tooltip are shown in any phase.
        if (Battle.Scene.IsReadyPhase)
            foreach (var unit in Battle.Unit.SpawnedPlayerUnits) unit.Upgrades.ShowActiveUpgradeMask(inUpgrade);
        foreach (var slot in Battle.PlayerSpawnSlotList) slot.ActiveFieldEffect(true);
        ScenebaseSystem.CurrentScene?.TooltipSystem.ShowTooltip(new TooltipShowData(eTooltipType.UPGRADE, (int)inUpgrade, inCell));
        BattleEvents.TellOnce("battle_once_view_upgrade");
    }

    private static void DisableUpgradeMask(int inTouched)
    {
        if (inTouched < 0) return; // what leaves the field alone
        foreach (var unit in Battle.Unit.SpawnedPlayerUnits) unit.UpdateMaterial(false, MaterialType.UpgradeTarget);
        foreach (var slot in Battle.PlayerSpawnSlotList) slot.ActiveFieldEffect(false);
    }
}
