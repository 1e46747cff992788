/*
 * Follows a run through its phases: ready, march (BATTLE_RUN_START), fight (BATTLE_SIMULATE), end
 * of the wave and exit. HandRun starts waves and lets time pass, WaitFor stops at a phase, and
 * Fell decides a fight by striking down one side. Pauses, spins and giving up are put in between
 * to see that nothing is decided too early or goes on too long. Several tests leave for the lobby
 * and come back, so they read the current scene from the static ScenebaseSystem.
 */
namespace Fair.Game.Tests.Run;

/// <summary>How a run goes from phase to phase, and how it ends.</summary>
public sealed class CourseTests
{
    private readonly HandRun run = new();

    private BattleManager Battle => run.Battle;

    [Theory]
    [InlineData(eSceneTaskType.BATTLE_READY)]
    [InlineData(eSceneTaskType.BATTLE_RUN_START)]
    [InlineData(eSceneTaskType.BATTLE_SIMULATE)]
    [InlineData(eSceneTaskType.BATTLE_RUN_END)]
    public void WhoeverGivesUpHearsNothingMoreOfTheRun(eSceneTaskType inTask)
    {
        bool isFighting = inTask != eSceneTaskType.BATTLE_READY;
        if (isFighting) run.StartWave();
        // The end of a wave is only reached when a side has fallen, so the enemies go down first.
        if (inTask == eSceneTaskType.BATTLE_RUN_END)
        {
            run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
            Fell(Battle.Unit.SpawnedEnemyUnits);
        }
        run.WaitFor(inTask);
        run.Wait(0.05);
        // An offer is left open on purpose. The count taken after it lets the test notice anything
        // shown once the run was given up.
        var reward = Battle.Upgrade.OpenUpgradePopup(3);
        int shown = run.Shown.Count;
        run.Scene.GiveUp();
        // Giving up a second time must change nothing.
        run.Scene.GiveUp();
        run.Wait(10);
        Assert.Equal(eSceneType.LOBBY, ScenebaseSystem.CurrentScene!.SceneType);
        Assert.Equal((0, shown, 1f), (Battle.Wave.ClearWave, run.Shown.Count, run.Finger.Stage.Clock.Scale));
        // The open offer has to end with the run, or whoever awaits it would hang for ever.
        Assert.True(reward.IsCompleted);
    }

    [Fact]
    public void TheLoadingPageStaysUntilEverybodyWasRehearsed()
    {
        var player = run.Finger;
        // The way through the lobby leads into a battle that is loaded by the scene system, with
        // its loading page.
        run.Scene.GiveUp();
        player.WaitUntil(static () => ScenebaseSystem.CurrentScene is LobbyScene, "the fair opens");
        ScenebaseSystem.MoveSceneAsync(eSceneType.BATTLE).Forget("the way into a run");
        player.WaitUntil(static () => ScenebaseSystem.CurrentScene is BattleScene, "the run begins");
        var page = player.Stage.Scene!.Find<LoadingPage>()!;
        while (player.Stage.Scene.FindAll<Rehearsal>().Any())
        {
            // The page must be fully opaque in every step, as long as a single rehearsal is left
            // in the scene.
            Assert.Equal((true, 1f), (page.IsActive, page.Alpha));
            player.Watch(0.02);
        }
        player.WaitUntil(() => !page.IsActive, "the view is free");
    }

    /// <summary>Otherwise a lost wave would be fought again and again.</summary>
    [Fact]
    public void WhatTheHomeExplainsLetsNoRunGoOnForEver()
    {
        var lessons = ContentsPartSystem.Instance.Tutorial;
        lessons.CheckActiveTutorial(HomeLesson.ID);
        // Makes sure that the lesson really is running when the wave is lost.
        Assert.Equal(HomeLesson.ID, lessons.CurrentTutorialId);
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        Fell(Battle.Unit.SpawnedPlayerUnits);
        run.Finger.WaitUntil(static () => ScenebaseSystem.CurrentScene is LobbyScene, "the lost run ends");
    }

    [Fact]
    public void WhatIsToldOnceInABattleIsToldAgainInTheNext()
    {
        Fair.Game.Battle.Screens.BattleEvents.TellOnce("battle_once_view_enemy");
        Assert.Single(GameControl.AppLog.SendBattleOnceAppEvent);
        run.Scene.GiveUp();
        run.Finger.WaitUntil(static () => ScenebaseSystem.CurrentScene is LobbyScene, "the fair opens");
        ScenebaseSystem.MoveSceneAsync(eSceneType.BATTLE).Forget("the way into a run");
        // Waits for the ready phase of the new battle, not just for its scene, before looking at
        // what was told.
        run.Finger.WaitUntil(static () => ScenebaseSystem.CurrentScene is BattleScene { IsReadyPhase: true }, "the next run begins");
        Assert.Empty(GameControl.AppLog.SendBattleOnceAppEvent);
    }

    [Fact]
    public void AGolemsTreasureIsNotHandedOutAfterTheEnd()
    {
        run.Seen = Battle.Wait(5); // the player looks at it
        // The offer waits for run.Seen, which takes five seconds, so it is still open when the run
        // is given up.
        var offer = Battle.Equipment.OfferEquipment([1001]);
        run.Scene.GiveUp();
        // Longer than the five seconds, so an offer that had survived would have handed out the
        // item by now.
        run.Wait(6);
        Assert.True(offer.IsCanceled);
        Assert.Empty(Battle.Equipment.InventoryEquipDic);
    }

    [Fact]
    public void NoWaveIsDecidedDuringAPauseOrASpin()
    {
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        // The spin holds the decision back: with all enemies down, the fight must still be going
        // on two seconds later.
        Battle.StartSpin();
        Fell(Battle.Unit.SpawnedEnemyUnits);
        run.Wait(2);
        Assert.True(run.Scene.IsSimulatePhase);
        // Each call gives its own handle, and the battle stands still until both are disposed.
        var (first, second) = (Battle.Pause(), Battle.Pause());
        Battle.ResetSpin();
        first.Dispose();
        // Disposing the same handle twice may count only once, or it would also lift the second
        // pause.
        first.Dispose();
        run.Wait(2);
        Assert.True(run.Scene.IsSimulatePhase && Battle.isPause); // the other popup is still open
        second.Dispose();
        run.WaitFor(eSceneTaskType.BATTLE_RUN_END);
    }

    [Fact]
    public void APauseDuringTheMarchHoldsTheFightBack()
    {
        run.StartWave();
        run.Wait(1);
        using (Battle.Pause())
        {
            run.Wait(5);
            Assert.True(run.Scene.IsMarchPhase);
            Assert.DoesNotContain(Battle.Unit.SpawnedPlayerUnits, static unit => unit.activeSimulation);
        }
        // Once the pause is over the march goes on by itself, and only with the fight do the units
        // become active.
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        Assert.All(Battle.Unit.SpawnedPlayerUnits, static unit => Assert.True(unit.activeSimulation));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALostWaveEndsTheRunWithTheOneBefore(bool isNobodyLeft)
    {
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        int coins = Battle.Asset.CurrentCoin;
        run.WinWave();
        // Winning the first wave pays its reward and moves on to the second.
        Assert.Equal((2, coins + Battle.CurBattleWaveData[1].WaveRewardCoin), (Battle.Wave.CurrentWave, Battle.Asset.CurrentCoin));
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        Fell(Battle.Unit.SpawnedPlayerUnits);
        // With both sides down the wave still counts as lost, so the last cleared wave stays 1.
        if (isNobodyLeft) Fell(Battle.Unit.SpawnedEnemyUnits);
        run.WaitFor(eSceneTaskType.BATTLE_EXIT);
        Assert.Equal(1, Battle.Wave.ClearWave);
        Assert.Equal(eSceneType.BATTLE, ScenebaseSystem.CurrentScene!.SceneType); // its result shows
    }

    [Fact]
    public void ARunWhoseNextWaveIsMissingEndsWithWhatWasWon()
    {
        ((Dictionary<int, WaveInfoData>)Battle.CurBattleWaveData).Remove(2);
        // Wave 2 has been taken out of the data, so winning the first leads to the exit instead of
        // a new ready phase, and the first still counts as cleared.
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        Fell(Battle.Unit.SpawnedEnemyUnits);
        run.WaitFor(eSceneTaskType.BATTLE_EXIT);
        Assert.Equal(1, Battle.Wave.ClearWave);
        Assert.Equal(eSceneType.BATTLE, ScenebaseSystem.CurrentScene!.SceneType);
    }

    [Fact]
    public void TheNextRunBeginsAsNearAsTheLast()
    {
        float near = Battle.Field.Camera.Size;
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        // The fight has to change the view first, or the comparison after Dispose would prove
        // nothing.
        Assert.NotEqual(near, Battle.Field.Camera.Size);
        Battle.Dispose();
        Assert.Equal(near, Battle.Field.Camera.Size);
    }

    [Fact]
    public void ALostGolemCostsNoRun()
    {
        Battle.Challenge.SetChallengeWave(Battle.LocalSheet.ChallengeWave.AssetChallengeDic[eBattleMode.NORMAL][0]);
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        Fell(Battle.Unit.SpawnedPlayerUnits);
        run.WaitFor(eSceneTaskType.BATTLE_READY);
        // The wave is still the first and its enemies, all of one kind, stand there again. The
        // player's fallen units are back as well.
        Assert.Equal((1, 1), (Battle.Wave.CurrentWave, Battle.Unit.SpawnedEnemyUnits.Select(static unit => unit.UnitId).Distinct().Count()));
        Assert.All(Battle.Unit.SpawnedPlayerUnits, static unit => Assert.True(unit.isInBattle));
        Assert.Contains("golem lost", run.Shown);
    }

    [Fact]
    public void OnlyTheFightCountsForTheTimeScore()
    {
        TimeStandard.Initialize(new DateTime(2030, 1, 7, 12, 0, 0), run.Finger.Stage.Clock.RealTime); // from now on by the clock of the stage
        // Neither this time before the fight nor the two pauses may count, only the 36 seconds
        // between them.
        run.Wait(500);
        using (Battle.Pause()) run.Wait(500);
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        // Enough health that nobody falls and ends the fight before the score is read.
        foreach (var unit in Battle.Unit.SpawnedAllUnits) unit.statData.currentHp = unit.statData.hpValue = int.MaxValue;
        run.Wait(36);
        using (Battle.Pause()) run.Wait(500);
        int score = Battle.GetTotalBattleTimePoint;
        // The clock is static, so it is put back before the assertion, which would skip it on
        // failure.
        TimeStandard.Reset();
        Assert.InRange(score, 9890, 9900);
    }

    /// <summary>
    /// The expected speeds belong to the seconds 14, 16, 21, 26, 31, 36 and 60 of the fight. The
    /// chosen speed is a lower limit: at second 16 the fight has reached 1.2, but level 2 stays at
    /// its 1.8 until 2.4 is due at second 26.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 1, 1.2f, 1.8f, 2.4f, 3, 3.6f, 3.6f })]
    [InlineData(2, new[] { 1.8f, 1.8f, 1.8f, 2.4f, 3, 3.6f, 3.6f })]
    public void ALongFightGoesFasterAndFaster(int speed, float[] expected)
    {
        GameControl.LocalServer.SettingBattleSpdLevel = speed;
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        Battle.BattleTime.RefreshTimeScale();
        var clock = run.Finger.Stage.Clock;
        double start = clock.Time;
        var speeds = new List<float>();
        foreach (int second in (int[])[14, 16, 21, 26, 31, 36, 60])
        {
            while (clock.Time < start + second)
            {
                // Health is filled up in every frame, so that the fight lasts the whole minute.
                foreach (var unit in Battle.Unit.SpawnedAllUnits) unit.statData.currentHp = unit.statData.hpValue = int.MaxValue;
                run.Finger.Stage.Advance(1 / 60d);
            }
            // Rounded because the lists are compared exactly.
            speeds.Add(MathF.Round(clock.Scale, 3));
        }
        // The setting is shared beyond this test, so it goes back to 1 before the assertion can
        // fail.
        GameControl.LocalServer.SettingBattleSpdLevel = 1;
        Assert.Equal(expected, speeds);
    }

    [Fact]
    public void TheDeedsOfThoseWhoWereCalledAreTheirCallers()
    {
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        int caller = Battle.Unit.SpawnedPlayerUnits[0].spawnId;
        var helper = (PlayerSummonUnitBase)Battle.Unit.SpawnConsumablePlayerUnit(101102, 1)!;
        helper.SetSummoner(Battle.Unit.GetSpawnedPlayerUnit(caller)!);
        int before = Battle.BattleLog.UnitBattleLogDic[caller].CurAttackValue;
        // Reported under the helper's id, but the 70 must appear in the record of its caller.
        Battle.BattleLog.UpdateAddAttackValue(helper.spawnId, 70);
        Assert.Equal(before + 70, Battle.BattleLog.UnitBattleTotalLogDic[caller].CurAttackValue);
        run.WinWave();
        int all = Battle.BattleLog.UnitBattleTotalLogDic[caller].CurAttackValue;
        Battle.UnitControl.DespawnPlayerUnit(caller);
        Assert.False(Battle.BattleLog.UnitBattleLogDic.ContainsKey(caller));
        // The caller's own log goes with it, yet its total stays in the ranking. Single also fails
        // if it is listed twice.
        Assert.Equal(all, Battle.BattleLog.GetUnitLogTotalDataFromDescending(0)!.Single(unit => unit.SpawnId == caller).CurAttackValue);
    }

    private static void Fell(IEnumerable<UnitBase> inUnits)
    {
        // Works on a copy, because a falling unit may leave the very collection that is being
        // walked through.
        foreach (var unit in inUnits.ToArray()) unit.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
    }
}
