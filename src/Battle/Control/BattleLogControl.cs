/*
 * Records what each player unit dealt, took and healed, by spawn id, in one log for the wave and
 * one for the run. AddUnitLogData must enter a unit before its deeds count. The three Update
 * methods all go through Add, which writes both logs and tells the listener. Best and Descending
 * read either log.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IBattleLogControl"/>
public partial class BattleLogControl(BattleManager inBattle) : IngameControlBase(inBattle), IBattleLogControl
{
    /// <summary>
    /// The first three choose a value in BattleUnitLogData and tell the listener which one changed.
    /// UNITS tells it that units were entered or removed, and IsKnown rejects it for reading.
    /// </summary>
    private const int ATTACK = 0, DAMAGED = 1, HEALED = 2, UNITS = -1;

    private readonly OrderedDictionary<int, BattleUnitLogData> unitBattleLogDic = [], unitBattleTotalLogDic = [];

    public IReadOnlyDictionary<int, BattleUnitLogData> UnitBattleLogDic => unitBattleLogDic;

    public IReadOnlyDictionary<int, BattleUnitLogData> UnitBattleTotalLogDic => unitBattleTotalLogDic;

    public Action<int>? UpdateLogValue { get; set; }

    public override void Init()
    {
        ResetCounters();
        // Drops the listener too, so it has to be attached after Init.
        Dispose();
    }

    public override void Dispose()
    {
        unitBattleLogDic.Clear();
        unitBattleTotalLogDic.Clear();
        UpdateLogValue = null;
    }

    public override Task WaveEnd(float inRunSec)
    {
        // The entries stay and only their values are reset, because Add ignores a unit without an
        // entry. The run log is untouched.
        foreach (var unit in unitBattleLogDic.Values) unit.Reset();
        return Task.CompletedTask;
    }

    public int GetBestLogValue(int inLogTypeId) => Best(unitBattleLogDic, inLogTypeId);

    public int GetBestTotalLogValue(int inLogTypeId) => Best(unitBattleTotalLogDic, inLogTypeId);

    public List<BattleUnitLogData>? GetUnitLogDataFromDescending(int inLogTypeId) => Descending(unitBattleLogDic, inLogTypeId);

    public List<BattleUnitLogData>? GetUnitLogTotalDataFromDescending(int inLogTypeId) => Descending(unitBattleTotalLogDic, inLogTypeId);

    public void AddUnitLogData(int inSpawnId)
    {
        if (Battle.Unit.GetSpawnedPlayerUnit(inSpawnId) is not { } unit) return;
        // Entering a unit again gives it an empty entry at the end of the wave log; its run total
        // remains.
        unitBattleLogDic.Remove(inSpawnId);
        unitBattleLogDic.Add(inSpawnId, new BattleUnitLogData(inSpawnId, unit.InfoData.ResId));
        UpdateLogValue?.Invoke(UNITS);
    }

    public void RemoveUnitLogData(int inSpawnId)
    {
        unitBattleLogDic.Remove(inSpawnId);
        UpdateLogValue?.Invoke(UNITS);
    }

    public virtual void UpdateAddAttackValue(int inSpawnId, int inAddValue) => Add(inSpawnId, ATTACK, inAddValue);

    public virtual void UpdateAddDamagedValue(int inSpawnId, int inAddValue) => Add(inSpawnId, DAMAGED, inAddValue);

    public virtual void UpdateAddHealedValue(int inSpawnId, int inAddValue) => Add(inSpawnId, HEALED, inAddValue);

    /// <summary>
    /// DefaultIfEmpty gives 0 for an empty log, where Max alone would throw.
    /// </summary>
    private static int Best(OrderedDictionary<int, BattleUnitLogData> inLog, int inLogTypeId) =>
        IsKnown(inLogTypeId) ? inLog.Values.Select(unit => unit[inLogTypeId]).DefaultIfEmpty().Max() : 0;

    /// <summary>
    /// An unknown type gives null, an empty log an empty list. Equal units keep the order in which
    /// they were entered.
    /// </summary>
    private static List<BattleUnitLogData>? Descending(OrderedDictionary<int, BattleUnitLogData> inLog, int inLogTypeId) =>
        IsKnown(inLogTypeId) ? [.. inLog.Values.OrderByDescending(unit => unit[inLogTypeId])] : null;

    private static bool IsKnown(int inLogTypeId) => inLogTypeId is ATTACK or DAMAGED or HEALED;

    /// <summary>What somebody does who was called into the fight, is the deed of the one who called.</summary>
    private void Add(int inSpawnId, int inLogTypeId, int inValue)
    {
        // If unit 5 called helper 12, the 100 damage of 12 is booked on 5. Other helpers keep
        // their own id.
        foreach (var helper in Battle.Unit.SpawnedConsumablePlayerUnits)
        {
            if (helper.spawnId != inSpawnId) continue;
            if (helper is PlayerSummonUnitBase summoned) inSpawnId = summoned.SummonUnitSpawnId;
            break;
        }
        if (!unitBattleLogDic.TryGetValue(inSpawnId, out var wave) || Battle.Unit.GetSpawnedPlayerUnit(inSpawnId) == null) return;
        wave.Add(inLogTypeId, inValue);
        // The run entry is made at the first deed, so a unit that did nothing is missing from the
        // run log.
        if (!unitBattleTotalLogDic.TryGetValue(inSpawnId, out var run))
            unitBattleTotalLogDic.Add(inSpawnId, run = new BattleUnitLogData(inSpawnId, wave.UnitResId));
        run.Add(inLogTypeId, inValue);
        UpdateLogValue?.Invoke(inLogTypeId);
    }
}
