using System.Collections.ObjectModel;
using Fair.Game.Battle.Units;
using Fair.Tables;

namespace Fair.Game.Battle.Control;

/// <summary>The upgrade cards.</summary>
public interface IUpgradeControl
{
    /// <summary>What the stat cards add to every unit, in 1/10000.</summary>
    IReadOnlyDictionary<eUnitStatType, int> ActiveStatUpgradeDic { get; }

    /// <summary>The cards taken in this run, and how often.</summary>
    IReadOnlyDictionary<eUpgradeType, int> CurrentActiveUpgradeDic => ReadOnlyDictionary<eUpgradeType, int>.Empty;
}
