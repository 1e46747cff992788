using Fair.Game.Battle.Units;

namespace Fair.Game.Battle.Control;

/// <summary>The upgrade cards.</summary>
public interface IUpgradeControl
{
    /// <summary>What the stat cards add to every unit, in 1/10000.</summary>
    IReadOnlyDictionary<eUnitStatType, int> ActiveStatUpgradeDic { get; }
}
