/*
 * Tests the missions of a hard run: what moves them, when they are complete, and that they pay
 * once. A test does a deed on the battle itself and compares the mission's progress with its
 * callback and with the count in the battle log. Missions are found by their MissionFunc number,
 * not by their place in the list.
 */
namespace Fair.Game.Tests.Run;

public sealed class MissionTests
{
    /// <summary>
    /// Hard mode, because a run without a given mode has no missions, as the last test shows.
    /// </summary>
    private readonly HandRun run = new(eBattleMode.HARD);

    private IMissionControl Missions => run.Battle.Mission;

    /// <summary>Every kind of mission, from "so far of so many" before to after.</summary>
    [Theory]
    [InlineData(1, "units", "all")]
    [InlineData(2, "units", "3/3")]
    [InlineData(3, "units", "all")]
    [InlineData(4, "myth", "1/1")]
    [InlineData(5, "myth", "1/2")]
    [InlineData(6, "combine", "1/3")]
    [InlineData(7, "mount", "1/6")]
    [InlineData(8, "items", "2/3")]
    [InlineData(9, "coins", "400/400")]
    [InlineData(10, "golem", "1/2")]
    [InlineData(11, "spin", "1/50")]
    public void WhateverThePlayerDoesMovesItsMission(int function, string deed, string expected)
    {
        var battle = run.Battle;
        var mission = Missions.BattleMissionDatas.First(one => one.InfoData.MissionFunc == function);
        var complete = new List<IBattleMissionData>();
        Missions.MissionCompleteCallback = complete.Add;
        // A mount needs both a myth to wear the item and an item in the bag, so "mount" passes
        // through this line and the next.
        if (deed is "myth" or "mount") run.MakeMyth();
        // Three items of two kinds: the mission for items counts 2 of 3, so the second 1001 adds
        // nothing.
        if (deed is "combine" or "mount" or "items") battle.Equipment.AddEquipment([1001, 1002, 1001]);
        if (deed == "units") run.Take(eUpgradeType.FILL_ALL_UNIT);
        if (deed == "combine") battle.Equipment.CombEquipment(1, 2);
        if (deed == "mount") Assert.True(battle.Slot.MountEquipSlotUnit(1, battle.Slot.GetUnitSlotId(battle.Unit.MythUnitSlot[0])));
        // Progress stops at the goal: 600 more coins still read 400/400.
        if (deed == "coins") battle.Asset.AddCoin(600, 1);
        if (deed == "spin") run.Do(battle.ResultSpin());
        if (deed == "golem")
        {
            // The challenge has to be set before the wave is reported won, or the victory would
            // not belong to it.
            battle.Challenge.SetChallengeWave(battle.LocalSheet.ChallengeWave.AssetChallengeDic[eBattleMode.HARD][0]);
            battle.ResultWave(true);
        }
        if (expected == "all")
        {
            // Counted from the table, so that new units do not break the test. Function 3 wants
            // the spawnable kinds up to grade 4, function 1 just those of grade 1.
            int kinds = battle.Table.UnitInfo.Values.Count(row => row is { isSpawnable: true, Grade: <= 4 } && (function == 3 || row.Grade == 1));
            expected = $"{kinds}/{kinds}";
        }
        Assert.Equal(expected, $"{mission.ProgressValue}/{mission.MaxValue}");
        Assert.Equal(mission.ProgressValue == mission.MaxValue, mission.isComplete);
        Assert.Equal(mission.isComplete, complete.Contains(mission));
        // One deed may complete several missions, so the log is compared with the number complete
        // and not with 1.
        Assert.Equal(Missions.BattleMissionDatas.Count(one => one.isComplete), battle.BattleLog.MissionClearCount);
    }

    [Fact]
    public void AMissionPaysOnceAndItsCoinsMayFulfilAnother()
    {
        var coins = Missions.BattleMissionDatas.First(one => one.InfoData.MissionFunc == 9);
        int paid = run.Battle.Asset.CurrentCoin;
        // Stops one coin short of the goal: with a goal of 400 and 100 in hand it adds 299.
        run.Battle.Asset.AddCoin(coins.InfoData.UpgradeValues[0] - paid - 1, 1);
        Assert.False(coins.isComplete);
        // The myth completes another mission, and the coins paid for that one lift this one over
        // its goal.
        run.MakeMyth();
        Assert.True(coins.isComplete);
        int held = run.Battle.Asset.CurrentCoin;
        run.Battle.Asset.AddCoin(1, 1);
        // One coin more is just that; a second payment would show as a larger sum.
        Assert.Equal(held + 1, run.Battle.Asset.CurrentCoin);
    }

    [Fact]
    public void WhatIsFulfilledFromTheStartCounts()
    {
        var battle = run.Battle;
        // The coins are given while the run restarts, so the mission meets a goal already reached
        // and has to count it without a further deed.
        run.Restart(() => battle.Asset.AddCoin(600, 1));
        Assert.True(Missions.BattleMissionDatas.First(one => one.InfoData.MissionFunc == 9).isComplete);
        Assert.Equal(1, battle.BattleLog.MissionClearCount);
    }

    [Fact]
    public void OrdinaryRunsHaveNone() => Assert.Empty(new HandRun().Battle.Mission.BattleMissionDatas);
}
