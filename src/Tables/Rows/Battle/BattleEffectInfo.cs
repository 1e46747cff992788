/*
 * Carries one row of the sheet as plain data. Its properties can be set only during
 * initialization, and strings and arrays that are not set stay empty rather than null.
 */
namespace Fair.Tables;

/// <summary>A modifier that changes the rules of a run.</summary>
public sealed class BattleEffectInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool isUse { get; init; }
    public string ResId { get; init; } = "";
    public eBattleEffectType EffectId { get; init; }
    public int EffectType { get; init; }
    public int OpenWave { get; init; }
    public int CloseWave { get; init; }
    public int SelectWeight { get; init; }
    public int[] UpgradeValues { get; init; } = [];
    public string[] LocalizingValues { get; init; } = [];
}
