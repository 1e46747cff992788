/*
 * Serves the battle's questions about slots from a plain list, in which a stone's index is its
 * slot id. Place appends a stone, and lookups by unit search the list for its spawn id. MakeSlots
 * stands apart from that list: it builds a linked grid of slots for its caller. The methods with
 * empty bodies are there because the interface asks for them.
 */
using Fair.Game.Battle.Control;
using Fair.Game.Battle.Units;
using Fair.Tables;

namespace Fair.Game.Battle.Arena;

/// <summary>A board of four columns where each unit has a stone to itself, in the order in which they come.</summary>
public sealed class ArenaBoard : ISlotControl
{
    private const int COLUMNS = 4, STONES = 16;

    private readonly List<Stone> stones = [];

    /// <summary>The stones know their neighbours; nobody sees them.</summary>
    public static PlayerUnitSlot[] MakeSlots()
    {
        // The second argument falls from left to right: ids 0 to 3 get 4, 3, 2, 1, and id 4 starts
        // again at 4.
        var slots = Enumerable.Range(0, STONES).Select(id => new PlayerUnitSlot(id, COLUMNS - id % COLUMNS)).ToArray();
        for (int id = 0; id < STONES; id++)
        {
            // Each pair is linked both ways from its later slot. Id 5 joins 4 on its left and 1
            // above; id 4 starts a row, so it has no left neighbour.
            if (id % COLUMNS > 0) (slots[id].LeftSlot, slots[id - 1].RightSlot) = (slots[id - 1], slots[id]);
            if (id >= COLUMNS) (slots[id].UpperSlot, slots[id - COLUMNS].BottomSlot) = (slots[id - COLUMNS], slots[id]);
        }
        return slots;
    }

    /// <summary>The stone of a unit, to put upgrades on it.</summary>
    public Dictionary<eUpgradeType, int>? UpgradesUnder(int inSpawnId) => stones.Find(stone => stone.SpawnId == inSpawnId)?.Upgrades;

    public void Place(int inSpawnId) => stones.Add(new Stone(inSpawnId));

    public ISlotData? GetPlayerSlotData(int inSlotId) => stones.ElementAtOrDefault(inSlotId);

    /// <summary>
    /// An unknown unit has slot id -1, for which ElementAtOrDefault gives null rather than
    /// throwing.
    /// </summary>
    public ISlotData? GetUnitSlotData(int inUnitSpawnId) => GetPlayerSlotData(GetUnitSlotId(inUnitSpawnId));

    public int GetUnitSlotId(int inUnitSpawnId) => stones.FindIndex(stone => stone.SpawnId == inUnitSpawnId);

    /// <summary>
    /// Later stones move up, so their slot ids change: without stone 1, stone 2 becomes 1. Look ids
    /// up again after a removal.
    /// </summary>
    public void RemoveSpawnedPlayerUnitInSlot(int inRemoveUnitSpawnId) => stones.RemoveAll(stone => stone.SpawnId == inRemoveUnitSpawnId);

    public void UpdateMergableSlot(int inSlotId) { }

    public void RefreshSortSlotUnit(bool inPlayEffect) { }

    public void AddSpawnEnemyUnitInSlot(int inSlotId, int inSpawnUnitId) { }

    public void SetEnemySlotUnitPosition(int inSlotId) { }

    public void ClearSpawnedEnemyUnitInSlot() { }

    private sealed class Stone(int inSpawnId) : ISlotData
    {
        public int SpawnId => inSpawnId;

        public Dictionary<eUpgradeType, int> Upgrades { get; } = [];

        IReadOnlyList<int> ISlotData.InUnitSpawnIdList { get; } = [inSpawnId];

        /// <summary>
        /// This is the same dictionary that UpgradesUnder hands out, so upgrades put there show
        /// here at once.
        /// </summary>
        IReadOnlyDictionary<eUpgradeType, int> ISlotData.ActiveSlotUpgradeDic => Upgrades;
    }
}
