namespace Fair.Game.Battle.Control;

/// <summary>A place on the board: up to three units of a kind, or a myth.</summary>
public interface ISlotData
{
    /// <summary>In the order in which they came.</summary>
    IReadOnlyList<int> InUnitSpawnIdList { get; }

    /// <summary>Upgrades of the stone itself, with their levels.</summary>
    IReadOnlyDictionary<eUpgradeType, int> ActiveSlotUpgradeDic { get; }

    /// <summary>0 when nobody is there.</summary>
    int UnitId { get; }

    /// <inheritdoc cref="UnitId"/>
    int UnitGrade { get; }

    /// <summary>Coins for one of them; -1 when there is nobody to sell.</summary>
    int UnitSellCost { get; }
}
