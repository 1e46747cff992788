/*
 * Follows golems through a run: when the first one comes, what a win or a loss changes, what is
 * paid, and how the player chooses one on the screen. Some tests win ordinary waves until a golem
 * appears, others set a golem directly and fight it at once. Come prepares a waiting golem without
 * any fight, and Win plays one fight to the next ready phase. What the player is shown is read
 * from the notes that HandRun keeps.
 */
using Fair.Game.Battle.Popups;

namespace Fair.Game.Tests.Run;

/// <summary>Golems between the waves, from their coming to what they guard.</summary>
public sealed class GolemTests
{
    private readonly HandRun run = new();

    private IChallengeControl Golems => run.Battle.Challenge;

    private ChallengeWaveLocalSheetData Sheet => run.Battle.LocalSheet.ChallengeWave;

    [Fact]
    public void AWonGolemPaysOpensTheNextAndComesAgainAfterAWhile()
    {
        // No step is open at first. Ordinary waves are won until one is, which has to happen
        // exactly at the first wave named in the sheet, with no waiting time left.
        Assert.Equal(0, Golems.CurChallengeLevel);
        while (Golems.CurChallengeLevel == 0) Win();
        Assert.Equal((Sheet.FirstShowWave(eBattleMode.NORMAL), 0), (run.Battle.Wave.CurrentWave, Golems.ChallengeWaveCooltime));
        Assert.InRange(Golems.CurChallengeTypeId, 1, 3);

        int wave = run.Battle.Wave.CurrentWave, coins = run.Battle.Asset.CurrentCoin;
        var row = Sheet.AssetChallengeDic[eBattleMode.NORMAL][0];
        Golems.SetChallengeWave(row);
        Assert.Equal([row.ChallengeUnitId], run.Battle.Unit.SpawnedEnemyUnits.Select(monster => monster.UnitId));
        Win();
        // The golem's fight pays its reward but does not count as a wave: the wave number stays as
        // it was.
        Assert.Equal((wave, row.RewardValue[0]), (run.Battle.Wave.CurrentWave, run.Battle.Asset.CurrentCoin - coins));
        Assert.Equal((2, Sheet.SuccessCooltimeWave(eBattleMode.NORMAL)), (Golems.CurChallengeLevel, Golems.ChallengeWaveCooltime));
        Assert.Equal([row.Id], Golems.ClearChallengeIdSet);
        // The ordinary enemies have to be back after the golem, or the next win would be one over
        // the golem again.
        Assert.NotEqual([row.ChallengeUnitId], run.Battle.Unit.SpawnedEnemyUnits.Select(monster => monster.UnitId));
        Win();
        // An ordinary win moves the wave on by one and takes one from the waiting time.
        Assert.Equal((wave + 1, Sheet.SuccessCooltimeWave(eBattleMode.NORMAL) - 1), (run.Battle.Wave.CurrentWave, Golems.ChallengeWaveCooltime));
    }

    [Fact]
    public void ALostGolemEndsNothingAndIsNotReportedAsWon()
    {
        Golems.SetChallengeWave(Sheet.AssetChallengeDic[eBattleMode.NORMAL][0]);
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        run.Wait(0.1);
        foreach (var unit in run.Battle.Unit.SpawnedPlayerUnits) unit.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        // Reaching the ready phase again is itself part of the proof: with all units fallen, an
        // ordinary fight would have ended the run. The wave is still the first, and the golem
        // counts as met but not as beaten.
        run.WaitFor(eSceneTaskType.BATTLE_READY);
        Assert.Contains("golem lost", run.Shown);
        Assert.Empty(Golems.ClearChallengeIdSet);
        Assert.Equal((1, 0), (run.Battle.BattleLog.TotalChallengeCount, run.Battle.BattleLog.SucceedChallengeCount));
        Assert.Equal(1, run.Battle.Wave.CurrentWave);
    }

    /// <summary>Coins, two kinds of items, a choice of cards; and once nothing at all is drawn, which must not hold up the run.</summary>
    [Theory]
    [InlineData(0, 0, 60, "")]
    [InlineData(1, 0, 3, "items")]
    [InlineData(1, 1, 2, "items")]
    [InlineData(2, 3, 2, "pick 3")]
    [InlineData(0, 0, 60, "", 0)]
    public void EachGolemGuardsSomething(int type, int id, int value, string shown, int chance = 10000)
    {
        // Tries both ends of the scale: a draw of 9999 must still pay at a chance of 10000, and a
        // draw of 0 must not pay at a chance of 0.
        run.Battle.Well512.Force(chance > 0 ? 9999 : 0);
        Golems.SetChallengeWave(new ChallengeWaveInfo
        {
            Id = 1, ChallengeStep = 1, ChallengeUnitId = 203001, ChallengeUnitLevel = 1,
            RewardType = [type], RewardId = [id], RewardValue = [value], RewardProb = [chance],
        });
        int coins = run.Battle.Asset.CurrentCoin;
        Win();
        bool isPaid = chance > 0;
        Assert.Equal(type == 0 && isPaid ? value : 0, run.Battle.Asset.CurrentCoin - coins);
        // The thousands of an item's number tell its kind: id 0 counts items 1000 to 1999, id 1
        // those from 2000 to 2999.
        Assert.Equal(type == 1 ? value : 0, run.Battle.Equipment.InventoryEquipDic.Values.Count(item => item / 1000 == id + 1));
        // Items are shown once, all together, but cards are picked one at a time, so a value of 2
        // gives two notes "pick 3". Coins leave no note, hence the empty text.
        if (shown.Length > 0) Assert.Equal(type == 2 ? value : 1, run.Shown.Count(what => what.StartsWith(shown, StringComparison.Ordinal)));
    }

    /// <summary>A press on what it guards is a press on the golem, too.</summary>
    [Fact]
    public void ThePlayerFacesTheGolemThatHePressesOnceItIsUnlocked()
    {
        // Two steps are open, so the reward of the third must not offer the fight. Golem 1 is
        // pressed before the reward of the second to show that the later press changes the choice.
        Come(2);
        run.Finger.Press("Golem");
        run.Wait(1.5);
        run.Finger.Press(RewardOf(3));
        Assert.False(run.Finger.Sees(Texts.BattleGolemTake));
        run.Finger.Press("Golem 1");
        run.Finger.Press(RewardOf(2));
        run.Finger.Press(Texts.BattleGolemTake);
        run.Wait(0.5);
        Assert.Equal(2, Golems.CurrentChallengeWave?.ChallengeStep);

        System.Numerics.Vector2 RewardOf(int inStep) => run.Finger.Find($"Golem {inStep}").Find<ChallengeRewardItem>()!.StageCenter;
    }

    [Fact]
    public void TheListOfAllCardsLiesOverAWaitingGolem()
    {
        // Enough cards are taken to make the list long, and eight are pressed while the golem
        // waits beneath. Once the list is closed, the golem has to answer again.
        foreach (var card in run.Battle.LocalSheet.Upgrade.InfoDic.Keys.Take(16)) run.Take(card);
        Come(1);
        run.Finger.Press("All cards");
        run.Wait(0.5);
        foreach (var card in run.Battle.Upgrade.PermanentUpgradeDic.Keys.Take(8)) run.Finger.Press($"Held {card}");
        run.Finger.Press("All cards");
        run.Finger.Press("Golem");
        run.Finger.WaitFor(Texts.BattleGolemChoose);
    }

    /// <summary>Lets a golem wait at the roadside, and so many steps be open.</summary>
    private void Come(int inLevel)
    {
        while (run.Battle.Wave.CurrentWave < Sheet.FirstShowWave(eBattleMode.NORMAL)) run.Battle.Wave.ConfirmWave();
        var golems = (ChallengeControl)Golems;
        // Has to come before the loop: the end of a wave opens the first step, and the loop takes
        // the row at level minus one. For level 2 it confirms the first row once as won, without a
        // fight.
        run.Do(golems.WaveEnd(0));
        while (golems.CurChallengeLevel < inLevel)
        {
            golems.SetChallengeWave(Sheet.AssetChallengeDic[eBattleMode.NORMAL][golems.CurChallengeLevel - 1]);
            golems.ConfirmChallenge(isWin: true);
        }
        while (golems.ChallengeWaveCooltime > 0) run.Do(golems.WaveEnd(0));
        // Comes last, when the waiting time that each confirmed win brings has run out; the second
        // after it lets the golem arrive.
        run.Battle.ReadyWave();
        run.Wait(1);
    }

    /// <summary>
    /// Wins whatever fight is next, ordinary or golem, and returns in the following ready phase.
    /// </summary>
    private void Win()
    {
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        run.Wait(0.1);
        run.WinWave();
    }
}
