/*
 * Keeps the player's units, levels them up locally and computes a red dot for each.
 * ConvertFromServer swaps in a new list, carries listeners over from the old records and notes
 * units that were not there before. AddUserUnit does not change any counts; it uses those notes to
 * work out how many copies of a high-grade unit to report as exchanged. Level-ups and red dots
 * share TryGetNeeds, so the dot and the actual cost follow the same table.
 */
using System.Diagnostics.CodeAnalysis;

namespace Fair.Game.Player;

public sealed class ContentsPartUnit(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartUnit, IContentsPartUnit.IData
{
    private readonly ReactiveMap<int> redDots = new();
    private readonly HashSet<int> newcomers = []; // their first copy is not among those that became stones
    private List<UnitData> units = [];

    public IContentsPartUnit.IData Data => this;

    public IReadOnlyList<IUnitData> UserUnitList => units;

    public override void Reset() => redDots.Clear();

    public void ConvertFromServer(DbUnit inUnits)
    {
        // The old list must be kept until the loop is done, as it tells newcomers from known units
        // and holds the listeners to carry over.
        var before = units;
        units = inUnits.userUnitList;
        foreach (var unit in units)
        {
            var known = before.Find(one => one.unitId == unit.unitId);
            // On a first load the old list is empty, so all units flagged isNew land here until
            // WelcomeAll clears them.
            if (known == null && unit.isNew) newcomers.Add(unit.unitId);
            if (known != null) unit.Follow(known);
        }
        CheckAllRedDot();
    }

    /// <summary>Whoever is here now counts as known.</summary>
    public void WelcomeAll() => newcomers.Clear();

    public IUnitData? GetUserUnit(int inUnitId) => GetUserUnitData(inUnitId);

    public UnitData? GetUserUnitData(int inUnitId) => units.Find(unit => unit.unitId == inUnitId);

    public List<Reactive<int>> GetRedDots() => redDots.All;

    public IReadOnlyCollection<Reactive<int>> RedDotValues => redDots.Values;

    public bool TryGetReactiveRedDot(int unitId, [NotNullWhen(true)] out Reactive<int>? outValue) => redDots.TryGet(unitId, out outValue);

    public void AddUserUnit(int inNewUnitId, int inAddCount)
    {
        // Remove succeeds only once per newcomer, so just one copy is held back: 3 copies of a new
        // myth give 2 to exchange, 3 of a known one give 3. This needs ConvertFromServer to have
        // run first.
        int copies = newcomers.Remove(inNewUnitId) ? inAddCount - 1 : inAddCount;
        if (copies > 0 && TableLoader.Table.UnitInfo.GetData(inNewUnitId)?.Grade >= UnitGrowth.MYTH_GRADE) Hub.Reward.AddUnitExchangeReward(inNewUnitId, copies);
    }

    public void AddUserUnit(IReadOnlyDictionary<int, int>? addUnitDictionary)
    {
        foreach (var (unitId, count) in addUnitDictionary ?? new Dictionary<int, int>()) AddUserUnit(unitId, count);
    }

    public bool LevelUpUserUnit(int inUnitId)
    {
        if (GetUserUnitData(inUnitId) is not { } unit || !TryGetNeeds(unit, out var info, out int needs)) return false;
        // Units that are not spawnable rise without paying and end here, with no companions, quest
        // count or red dot of their own.
        if (!info.isSpawnable)
        {
            unit.level++;
            return true;
        }
        if (info.Grade >= UnitGrowth.MYTH_GRADE)
        {
            if (!Hub.Assets.UseMythUpItem(needs, isUpdate: true)) return false;
        }
        else
        {
            if (unit.count < needs) return false;
            // The setter calls UpdateCountAction at once, so listeners run while the level is
            // still the old one.
            unit.count -= needs;
        }
        unit.level++;
        // A companion that cannot rise returns false, which is ignored; the main unit keeps its
        // new level.
        foreach (int companion in UnitGrowth.CompanionsOf(inUnitId)) LevelUpUserUnit(companion);
        Hub.Quest.AddQuestSlotCount(eDailyQuestType.UPGRADE_UNIT, 1);
        CheckRedDot(inUnitId);
        return true;
    }

    public void CheckAllRedDot()
    {
        foreach (var info in TableLoader.Table.UnitInfo.Values)
            if (info.isSpawnable) CheckRedDot(info.Id);
    }

    public async Task CheckUpdatedUnit(int inUnitId)
    {
        if (GetUserUnitData(inUnitId) is not { } unit) return;
        if (unit.isNew) await UnitService.CheckUnit(new Unit_CheckUnit { targetUnitId = inUnitId });
        if (GetUserUnitData(inUnitId) is { } seen) seen.isNew = false; // the list may be another one by now
        CheckRedDot(inUnitId);
    }

    public void CheckRedDot(int unitId)
    {
        if (TableLoader.Table.UnitInfo.GetData(unitId) is not { } info || GetUserUnitData(unitId) is not { } unit
            || !GameControl.LocalSheet.UnitUpgrade.UpgradeMaterialDic.ContainsKey(info.Grade))
        {
            redDots[unitId] = 0;
            return;
        }
        // From myth grade on, the units draw on one shared stock of items instead of their own
        // copies.
        int owned = info.Grade >= UnitGrowth.MYTH_GRADE ? Hub.Assets.Data.AssetData.MythUpItem : unit.count;
        bool isNew = unit is { isNew: true, level: 1 } && info.Grade == UnitGrowth.MYTH_GRADE;
        // Gives 0 to 3: a new myth at level 1 with 5 items owned and 5 needed gets 1 + 2 = 3.
        redDots[unitId] = (isNew ? 1 : 0) + (TryGetNeeds(unit, out _, out int needs) && owned >= needs ? 2 : 0);
    }

    /// <summary>What the next level takes; false at the highest one.</summary>
    private static bool TryGetNeeds(UnitData inUnit, [NotNullWhen(true)] out UnitInfo? outInfo, out int outNeeds)
    {
        outNeeds = 0;
        if (!GameControl.LocalSheet.UnitInfo.UnitDic.TryGetValue(inUnit.unitId, out outInfo)) return false;
        var materials = GameControl.LocalSheet.UnitUpgrade.UpgradeMaterialDic;
        // The current level is the index of the next cost, so the list's length is the highest
        // level: with 5 entries, level 4 reads needs[4] and level 5 returns false.
        if (!materials.TryGetValue(outInfo.Grade, out var needs) || inUnit.level >= needs.Count) return false;
        outNeeds = needs[inUnit.level];
        return true;
    }
}
