namespace Fair.Game.Battle.Hud;

/// <summary>What the stat cards add to every unit.</summary>
public sealed class StatUpgradeView : Row
{
    private static readonly (eUnitStatType Stat, string Icon)[] stats =
        [(eUnitStatType.ATK_VALUE, Icons.Sword), (eUnitStatType.ATK_SPEED, Icons.Speed), (eUnitStatType.CRI_PROB, Icons.Critical), (eUnitStatType.HP, Icons.Heart)];

    public StatUpgradeView() : base(gap: Space.S, pack: eAlign.Start)
    {
        foreach (var (stat, icon) in stats)
        {
            Add(new Chip("", icon).Follow(() => BattleManager.Instance.Upgrade.ActiveStatUpgradeDic.GetValueOrDefault(stat), static (chip, bonus) =>
                (chip.IsActive, chip.Text) = (bonus != 0, $"{bonus / 100f:+0.##;-0.##}%")));
        }
    }
}
