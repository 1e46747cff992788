namespace Fair.Game.Battle.Units;

/// <summary>A modifier of the run as it acts on one unit.</summary>
public sealed class UnitBattleEffect(BattleEffectInfo inInfoData)
{
    public BattleEffectInfo InfoData => inInfoData;

    public eBattleEffectType Type => inInfoData.EffectId;

    public int StackCount { get; set; }

    /// <summary>Seconds until it acts again.</summary>
    public float CoolTime { get; set; }

    /// <summary>What it adds stands under this name.</summary>
    public string Name { get; } = $"battle_effect_{inInfoData.Id}";

    /// <summary>One of its values; a row that leaves it out means 0.</summary>
    public int V(int inIndex) => inInfoData.UpgradeValues.ElementAtOrDefault(inIndex);
}
