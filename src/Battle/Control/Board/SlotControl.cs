/*
 * Keeps the board as slots that hold spawn ids, and looks the units up through Battle.Unit when
 * they are needed. Init has to run first, because it builds the slots from the stones of both
 * sides. A new unit is placed in steps: the caller finds a slot with GetEnableUnitSlotId or
 * GetEmptySlotId, adds the id, and then has the slot's units positioned. Cards arrive through
 * UpdateUpgrade and are noted in the slot as well as shown on the stone.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="ISlotControl"/>
public partial class SlotControl(BattleManager inBattle) : IngameControlBase(inBattle), ISlotControl
{
    /// <summary>
    /// SlotData.MOST holds the same number for merging, so the two have to change together.
    /// </summary>
    private const int MOST_IN_SLOT = 3;

    /// <summary>Slots are always visited from the first to the last.</summary>
    private readonly OrderedDictionary<int, SlotData> playerSlotDic = [], enemySlotDic = [];

    public IReadOnlyDictionary<int, SlotData> PlayerSlotDic => playerSlotDic;

    public override void Init()
    {
        // Without this a second Init would append more player slots and throw on the enemy ids
        // that exist already.
        Dispose();
        // Player slots are numbered 0, 1, 2 and so on. The id is also used as index into
        // PlayerSpawnSlotList, and UpgradeLines looks slots up by SlotId, so a stone's SlotId must
        // equal its position in that list.
        foreach (var _ in Battle.PlayerSpawnSlotList) AddSlot();
        foreach (var stone in Battle.EnemySpawnSlotList) enemySlotDic.Add(stone.SlotId, new SlotData(Battle));
    }

    public override void Dispose()
    {
        playerSlotDic.Clear();
        enemySlotDic.Clear();
    }

    public ISlotData? GetPlayerSlotData(int inSlotId) => playerSlotDic.GetValueOrDefault(inSlotId);

    public ISlotData? GetEnemySlotData(int inSlotId) => enemySlotDic.GetValueOrDefault(inSlotId);

    /// <summary>
    /// Searches the player's side only. The -1 for a unit without a slot matches no key and so
    /// becomes null.
    /// </summary>
    public ISlotData? GetUnitSlotData(int inUnitSpawnId) => GetPlayerSlotData(GetUnitSlotId(inUnitSpawnId));

    public int GetUnitSlotId(int inUnitSpawnId) => FirstSlot(slot => slot.InUnitSpawnIdList.Contains(inUnitSpawnId));

    public int GetEmptySlotId() => FirstSlot(static slot => slot.InUnitSpawnIdList.Count == 0);

    /// <summary>
    /// An empty slot has UnitId 0 and does not match a real id, so callers try GetEmptySlotId next.
    /// Myths do not share a slot.
    /// </summary>
    public int GetEnableUnitSlotId(int inUnitId) =>
        FirstSlot(slot => slot.UnitId == inUnitId && slot.InUnitSpawnIdList.Count < MOST_IN_SLOT && slot.UnitGrade < UnitBase.MYTH_GRADE);

    /// <summary>
    /// Checks neither the limit nor the kind; the caller has to choose a fitting slot. An unknown
    /// id throws here, while the enemy's counterpart ignores it.
    /// </summary>
    public void AddSpawnPlayerUnitInSlot(int inSlotId, int inSpawnUnitId) => playerSlotDic[inSlotId].InUnitSpawnIdList.Add(inSpawnUnitId);

    public void AddSpawnEnemyUnitInSlot(int inSlotId, int inSpawnUnitId) =>
        enemySlotDic.GetValueOrDefault(inSlotId)?.InUnitSpawnIdList.Add(inSpawnUnitId);

    public void RemoveSpawnedPlayerUnitInSlot(int inRemoveUnitSpawnId)
    {
        int slotId = GetUnitSlotId(inRemoveUnitSpawnId);
        if (slotId < 0) return;
        playerSlotDic[slotId].InUnitSpawnIdList.Remove(inRemoveUnitSpawnId);
        // The places depend on the number of units, so those who remain are set anew at once.
        SetPlayerSlotUnitPosition(slotId, 0, false);
    }

    public void ClearSpawnedPlayerUnitInSlot(int inSlotId) => playerSlotDic[inSlotId].InUnitSpawnIdList.Clear();

    public void ClearSpawnedEnemyUnitInSlot()
    {
        foreach (var slot in enemySlotDic.Values) slot.InUnitSpawnIdList.Clear();
    }

    public bool MountEquipSlotUnit(int inEquipSpawnId, int inTargetSlotId)
    {
        if (!Battle.Equipment.InventoryEquipDic.ContainsKey(inEquipSpawnId)) return false;
        if (!playerSlotDic.TryGetValue(inTargetSlotId, out var slot) || slot.UnitGrade < UnitBase.MYTH_GRADE) return false;
        // A grade this high shows that the first id led to a unit, so First does not meet an empty
        // slot. Sound and log follow only once the item has been taken.
        if (!UnitsOf(slot).First().Equipment.MountEquipment(inEquipSpawnId)) return false;
        Battle.Scene.Vibrate(isHeavy: true);
        Battle.Scene.PlaySFX("ingame_ui_equip_on");
        Battle.BattleLog.AddMountEquipCount(1);
        return true;
    }

    /// <summary>Cards for a stone or a line.</summary>
    public override void UpdateUpgrade(SelectUpgradeData inUpgrade)
    {
        var type = inUpgrade.TableData.FunctionType;
        // Compares by the order of the enum, as SlotData.HasUpgrade does, so a new upgrade for
        // single stones must be declared between these two. Types that fit no branch change
        // nothing here.
        if (type is >= eUpgradeType.BLOODY_SLOT and <= eUpgradeType.WARRIORS_SLOT) UpgradeAnySlot(type, inUpgrade.Level);
        else if (type is eUpgradeType.ATKSPD_FRONT_LINE or eUpgradeType.CRIPROB_FRONT_LINE) UpgradeLines(type, inUpgrade.Level, isFront: true);
        else if (type is eUpgradeType.ATK_BACK_LINE or eUpgradeType.HP_BACK_LINE) UpgradeLines(type, inUpgrade.Level, isFront: false);
    }

    /// <summary>One stone without an upgrade of its own, drawn by the game's own generator.</summary>
    private void UpgradeAnySlot(eUpgradeType inType, int inLevel)
    {
        // Upgrades of a line do not count, so a stone can carry one of those and still be drawn.
        int[] free = [.. playerSlotDic.Where(static slot => !slot.Value.HasUpgrade).Select(static slot => slot.Key)];
        if (free.Length == 0)
        {
            Log.Warning($"[SlotControl] UpdateUpgrade({inType}) Empty Slot does not exist");
            return;
        }
        int slotId = free[Battle.Well512.Next(0, free.Length)];
        playerSlotDic[slotId].ActiveSlotUpgradeDic.Add(inType, inLevel);
        Battle.PlayerSpawnSlotList[slotId].ActiveUpgrade(inType);
    }

    private void UpgradeLines(eUpgradeType inType, int inLevel, bool isFront)
    {
        foreach (var stone in Battle.PlayerSpawnSlotList.Where(stone => stone.IsFrontLine == isFront))
        {
            // Setting instead of adding lets a later card of the same type replace the level.
            playerSlotDic[stone.SlotId].ActiveSlotUpgradeDic[inType] = inLevel;
            stone.ActiveField(inType);
        }
    }

    protected SlotData AddSlot()
    {
        var slot = new SlotData(Battle);
        // The count before adding is the next free id, which holds because slots are only ever
        // cleared together.
        playerSlotDic.Add(playerSlotDic.Count, slot);
        return slot;
    }

    private int FirstSlot(Func<SlotData, bool> inFits)
    {
        foreach (var (id, slot) in playerSlotDic)
            if (inFits(slot)) return id;
        return -1;
    }

    /// <summary>
    /// Ids without a unit are dropped. The query runs lazily over the live list, so the list must
    /// not change while it is being walked through.
    /// </summary>
    private IEnumerable<PlayerUnitBase> UnitsOf(SlotData inSlot) => inSlot.InUnitSpawnIdList.Select(Battle.Unit.GetSpawnedPlayerUnit).OfType<PlayerUnitBase>();
}
