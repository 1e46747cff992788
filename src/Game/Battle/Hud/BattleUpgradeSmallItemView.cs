using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Hud;

/// <summary>The cards of this run, the last ones at the right. A touched one is explained, and marks every unit that it helps.</summary>
public sealed class BattleUpgradeSmallItemView : Row
{
    private const int MOST = 5;

    private HashSet<eUpgradeType> alreadyActiveTypeList = [];

    public BattleUpgradeSmallItemView() : base(gap: Space.M, pack: eAlign.End) =>
        this.Follow(static () => BattleManager.Instance.Upgrade.CurrentActiveUpgradeDic.Sum(static card => card.Value), _ => UpdateUpgrade());

    private static BattleManager Battle => BattleManager.Instance;

    protected override void OnShow() => Battle.BattleTouch.GameViewTouchAction += DisableUpgradeMask;

    protected override void OnHide()
    {
        Battle.BattleTouch.GameViewTouchAction -= DisableUpgradeMask;
        DisableUpgradeMask(0);
    }

    /// <summary>Only those that are new hop in.</summary>
    private void UpdateUpgrade()
    {
        var held = Battle.Upgrade.PermanentUpgradeDic;
        Clear();
        if (held.Count > MOST) Add(new Label($"+{held.Count - MOST}", Lettering.Small));
        foreach (var (type, level) in held.TakeLast(MOST))
        {
            var cell = CardPicture.CellOf(Battle.LocalSheet.Upgrade.InfoDic[type], 58);
            (cell.Amount, cell.Name) = ($"{level}", $"Held {type}");
            cell.OnClick = () => ShowApplyInfoView(type, cell);
            Add(cell);
            if (!alreadyActiveTypeList.Contains(type)) cell.ScaleFrom(0, Motion.Normal, Ease.Back);
        }
        alreadyActiveTypeList = [.. held.Keys];
    }

    private void ShowApplyInfoView(eUpgradeType inUpgrade, Widget inCell)
    {
        DisableUpgradeMask(0);
        if (Battle.Scene.IsReadyPhase)
            foreach (var unit in Battle.Unit.SpawnedPlayerUnits) unit.Upgrades.ShowActiveUpgradeMask(inUpgrade);
        foreach (var slot in Battle.PlayerSpawnSlotList) slot.ActiveFieldEffect(true);
        ScenebaseSystem.CurrentScene?.TooltipSystem.ShowTooltip(new TooltipShowData(eTooltipType.UPGRADE, (int)inUpgrade, inCell));
        BattleEvents.TellOnce("battle_once_view_upgrade");
    }

    private void DisableUpgradeMask(int inTouched)
    {
        if (inTouched < 0) return; // what leaves the field alone
        foreach (var unit in Battle.Unit.SpawnedPlayerUnits) unit.UpdateMaterial(false, MaterialType.UpgradeTarget);
        foreach (var slot in Battle.PlayerSpawnSlotList) slot.ActiveFieldEffect(false);
    }
}
