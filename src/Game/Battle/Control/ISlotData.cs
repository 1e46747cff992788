using Fair.Tables;

namespace Fair.Game.Battle.Control;

public interface ISlotData
{
    IReadOnlyList<int> InUnitSpawnIdList { get; }

    /// <summary>Upgrades of the stone itself, with their levels.</summary>
    IReadOnlyDictionary<eUpgradeType, int> ActiveSlotUpgradeDic { get; }
}
