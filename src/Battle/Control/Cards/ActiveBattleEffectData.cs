namespace Fair.Game.Battle.Control;

/// <summary>A modifier that rules the run.</summary>
public sealed class ActiveBattleEffectData(BattleEffectInfo inTableData)
{
    public BattleEffectInfo TableData { get; } = inTableData;

    /// <summary>Seconds until it strikes again; below 0 before its first frame.</summary>
    public float CoolTime { get; set; } = -1;

    public UnitDamageData? DamageData { get; set; }
}
