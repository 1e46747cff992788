namespace Fair.Robots;

/// <summary>A board where each unit has a stone to itself, in the order in which they come, and stands where it was put.</summary>
public sealed class ArenaBoard(BattleManager inBattle) : SlotControl(inBattle)
{
    private const int COLUMNS = 4, STONES = 16;

    /// <summary>The stones know their neighbours; nobody sees them.</summary>
    public static PlayerUnitSlot[] MakeSlots()
    {
        var slots = Enumerable.Range(0, STONES).Select(id => new PlayerUnitSlot(id, COLUMNS - id % COLUMNS)).ToArray();
        for (int id = 0; id < STONES; id++)
        {
            if (id % COLUMNS > 0) (slots[id].LeftSlot, slots[id - 1].RightSlot) = (slots[id - 1], slots[id]);
            if (id >= COLUMNS) (slots[id].UpperSlot, slots[id - COLUMNS].BottomSlot) = (slots[id - COLUMNS], slots[id]);
        }
        return slots;
    }

    /// <summary>The stone of a unit, to put upgrades on it.</summary>
    public Dictionary<eUpgradeType, int>? UpgradesUnder(int inSpawnId) => PlayerSlotDic.GetValueOrDefault(GetUnitSlotId(inSpawnId))?.ActiveSlotUpgradeDic;

    public void Place(int inSpawnId) => AddSlot().InUnitSpawnIdList.Add(inSpawnId);

    public override void SetPlayerSlotUnitPosition(int inSlotId, float inMoveSec, bool inPlayEffect) { }

    public override void RefreshSortSlotUnit(bool inPlayEffect) { }
}
