/*
 * Keeps equipment by spawn id, in the order it was added, up to a fixed room.
 */
using Fair.Game.Battle.Control;

namespace Fair.Game.Battle.Arena;

/// <summary>A backpack with room for ten.</summary>
public sealed class ArenaBackpack : IEquipmentControl
{
    private const int ROOM = 10;

    private readonly OrderedDictionary<int, int> items = [];
    private int lastSpawnId;

    public IReadOnlyDictionary<int, int> InventoryEquipDic => items;

    public int LeftInventoryCount => ROOM - items.Count;

    public void AddEquipment(int inEquipmentId)
    {
        // The first item gets id 1, and ids are not reused after a removal. A full backpack
        // ignores the item and spends no id.
        if (LeftInventoryCount > 0) items.Add(++lastSpawnId, inEquipmentId);
    }

    public void RemoveEquipment(int inEquipmentSpawnId) => items.Remove(inEquipmentSpawnId);
}
