namespace Fair.Game.Battle.Control;

/// <summary>The run's backpack.</summary>
public interface IEquipmentControl
{
    /// <summary>Spawn id and equipment id of what is in it.</summary>
    IReadOnlyDictionary<int, int> InventoryEquipDic { get; }

    int LeftInventoryCount { get; }

    void AddEquipment(int inEquipmentId);

    void RemoveEquipment(int inEquipmentSpawnId);
}
