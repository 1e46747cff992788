/*
 * Keeps the missions of a run and pays each one once. Init fills battleMissionDatas, or leaves it
 * empty in normal mode and in the tutorial, so that reports do nothing there. UpdateMission takes
 * a report, lets Judge work out goal and progress, and hands a mission that has reached its goal
 * to GetReward. Some kinds are counted afresh from the current state, others add one for each
 * report, so those events must be reported once each.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IMissionControl"/>
public sealed class MissionControl(BattleManager inBattle) : IngameControlBase(inBattle), IMissionControl
{
    private const int ALL = 0, KINDS_OF_GRADE = 1, CERTAIN_UNITS = 2, KINDS_OF_ALL_GRADES = 3, MYTHS = 4, SAME_MYTHS = 5;
    private const int COMBINED_ITEMS = 6, MOUNTED_ITEMS = 7, SAME_ITEMS = 8, COINS = 9, WON_CHALLENGES = 10, SPINS = 11;

    private readonly List<BattleMissionData> battleMissionDatas = [];

    public IReadOnlyList<IBattleMissionData> BattleMissionDatas => battleMissionDatas;

    public Action<IBattleMissionData>? MissionCompleteCallback { get; set; }

    public override void Init()
    {
        battleMissionDatas.Clear();
        if (Battle.CurBattleMode == eBattleMode.NORMAL || Battle.Player.IsTutorialRunning) return;
        battleMissionDatas.AddRange(Battle.Table.BattleMissionInfo.Values.Where(row => row.isUse).Select(row => new BattleMissionData(row)));
    }

    /// <summary>Some are fulfilled from the start. By now whoever counts them is ready.</summary>
    public override void SetBattle() => UpdateMission(ALL);

    public void UpdateMission(int inCheckMissionFuncId, int inEquipmentId = 0)
    {
        // By index: the coins of one mission may fulfil another one
        for (int i = 0; i < battleMissionDatas.Count; i++)
        {
            var mission = battleMissionDatas[i];
            // ALL judges every open mission, another number those with the same MissionFunc. A
            // completed one is passed over, so later losses on the board cannot undo it.
            if (mission.isComplete || (inCheckMissionFuncId != ALL && inCheckMissionFuncId != mission.InfoData.MissionFunc)) continue;
            (mission.MaxValue, mission.ProgressValue) = Judge(mission, inCheckMissionFuncId, inEquipmentId);
            if (mission.ProgressValue >= mission.MaxValue) GetReward(mission);
        }
    }

    private (int Goal, int Progress) Judge(BattleMissionData inMission, int inReported, int inItem)
    {
        int[] values = inMission.InfoData.UpgradeValues;
        var board = Battle.Unit.SpawnedPlayerUnits;
        switch (inMission.InfoData.MissionFunc)
        {
            case KINDS_OF_GRADE:
                return Kinds(SpawnableOf(values[0]), values[1]);
            case CERTAIN_UNITS:
                // Note returns the 1 or 0 that it stores, so the sum is the number of wanted units
                // on the board: two of three there give 2 of 3.
                return (values.Length, values.Select((id, i) => inMission.Note(i, board.Any(unit => unit.UnitId == id) ? 1 : 0)).Sum());
            case KINDS_OF_ALL_GRADES:
                return Kinds(Enumerable.Range(1, UnitBase.MYTH_GRADE - 1).SelectMany(SpawnableOf), values[0]);
            case MYTHS:
                return (values[0], Battle.Unit.GetMythUnitCount);
            case SAME_MYTHS:
                var myths = board.Where(unit => unit.UnitGrade == UnitBase.MYTH_GRADE).CountBy(unit => unit.UnitId);
                // Myths A, A and B give 2. Without a myth on the board DefaultIfEmpty supplies a
                // 0, where Max alone would throw.
                return (values[0], myths.Select(kind => kind.Value).DefaultIfEmpty().Max());
            case SAME_ITEMS:
                // Counts each item by its own id, and the best count is the progress: a third find
                // of one item gives 3, even if another stands at 2. A report without an item adds
                // nothing.
                int found = inItem == 0 ? 0 : inMission.Note(inItem, inMission.ProgressData.GetValueOrDefault(inItem) + 1);
                return (values[0], Math.Max(inMission.ProgressValue, found));
            case COINS:
                return (values[0], Battle.Asset.CurrentCoin);
            case COMBINED_ITEMS or MOUNTED_ITEMS or WON_CHALLENGES or SPINS:
                // The check at the start of a battle comes with ALL and is no event, so it must
                // not add one.
                return (values[0], inMission.ProgressValue + (inReported == ALL ? 0 : 1));
            default:
                return (int.MaxValue, 0);
        }

        (int, int) Kinds(IEnumerable<int> inKinds, int inCount)
        {
            int[] kinds = [.. inKinds];
            // The goal is the number of kinds, and a kind counts once enough of its units stand on
            // the board: with inCount 2, boards of A, A, B reach 1.
            return (kinds.Length, kinds.Count(id => board.Count(unit => unit.UnitId == id) >= inCount));
        }
    }

    private IEnumerable<int> SpawnableOf(int inGrade) => Battle.LocalSheet.UnitInfo.GetSpawnableUnitToGrade(inGrade) ?? [];

    private void GetReward(BattleMissionData inMission)
    {
        // Set before the coins are added: a report set off by them would otherwise find this
        // mission open and pay it again.
        inMission.isComplete = true;
        // Progress may have passed the goal, as 620 coins do for a goal of 500; it is shown as
        // 500.
        inMission.ProgressValue = inMission.MaxValue;
        Battle.Asset.AddCoin(inMission.InfoData.RewardCoinValue);
        Battle.BattleLog.AddMissionClearCount(1);
        Battle.Scene.PlaySFX("ingame_ui_mission_popup");
        MissionCompleteCallback?.Invoke(inMission);
    }
}
