namespace Fair.Game.Battle.Control;

/// <summary>The run's backpack.</summary>
public interface IEquipmentControl : IIngameControlBase
{
    /// <summary>Spawn id and equipment id of what is in it.</summary>
    IReadOnlyDictionary<int, int> InventoryEquipDic { get; }

    /// <summary>Something came into it or changed.</summary>
    Action? RefreshEquipmentAction { get; set; }

    int LeftInventoryCount { get; }

    /// <summary>Rewards: each counts, also one that is sold for want of room.</summary>
    void AddEquipment(IReadOnlyList<int> inEquipmentIds);

    void AddEquipment(int inEquipmentId);

    void RemoveEquipment(int inEquipmentSpawnId);

    /// <summary>Makes one of two that fit together, both named by their spawn ids.</summary>
    void CombEquipment(int selectIdx, int targetIdx);

    /// <summary>Shows the items and adds them when the player has seen them.</summary>
    Task OfferEquipment(IReadOnlyList<int> inEquipmentIds);

    /// <summary>So many random simple items.</summary>
    IReadOnlyList<int> AnyNormal(int inCount);

    /// <summary>So many random finished items.</summary>
    IReadOnlyList<int> AnyAdvanced(int inCount);

    /// <summary>What two items make together, in any order.</summary>
    int? ResultOf(int inEquipmentId, int inOtherId);
}
