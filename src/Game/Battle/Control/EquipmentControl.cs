/*
 * Keeps the run's equipment in the order it came, each piece under a spawn id of its own.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IEquipmentControl"/>
public sealed class EquipmentControl(BattleManager inBattle) : IngameControlBase(inBattle), IEquipmentControl
{
    private readonly OrderedDictionary<int, int> items = [];
    /// <summary>
    /// Counts up and is not set back on removal, so two pieces with the same equipment id stay
    /// apart.
    /// </summary>
    private int lastSpawnId;

    public IReadOnlyDictionary<int, int> InventoryEquipDic => items;

    public Action? RefreshEquipmentAction { get; set; }

    public int LeftInventoryCount => Battle.Settings.InventoryMaxCount - items.Count;

    public void AddEquipment(IReadOnlyList<int> inEquipmentIds)
    {
        // With room for two, the first two of three ids get in.
        foreach (int id in inEquipmentIds) AddEquipment(id);
    }

    public void AddEquipment(int inEquipmentId)
    {
        // A full backpack takes nothing and uses up no spawn id.
        if (LeftInventoryCount > 0) items.Add(++lastSpawnId, inEquipmentId);
    }

    public void RemoveEquipment(int inEquipmentSpawnId) => items.Remove(inEquipmentSpawnId);

    public void CombEquipment(int inSelectId, int inTargetId) { }

    public Task OfferEquipment(IReadOnlyList<int> inEquipmentIds) => Task.CompletedTask;
}
