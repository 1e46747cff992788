/*
 * Plays battles through the protocol and checks what a start costs, what a result pays and what
 * happens when either is told again, altered or made up. Runs are either built step by step from a
 * start and a result or played whole by Play, which pays for its own stamina. The player's state
 * is read from Role, which follows the last answer that carried one. Time moves only by shifting
 * the server's clock, on which daily limits and the growth of stamina depend.
 */
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server.Tests;

public sealed class RunTests : Visitor
{
    [Fact]
    public async Task ARunPaysOnceWhateverTheGameSaysOfIt()
    {
        await Ask(new Battle_StartBattle { battleMode = 1, useStaminaLevel = 1 });
        // A newcomer has 30 stamina and a start at level 1 takes 5.
        Assert.Equal(25, Role.asset.stamina);
        // The result claims more than the start allows: costRatio is 3 although the run was begun
        // at level 1, and the counts of spawned units add up to 39 although 30 were spun.
        var result = new Battle_SetBattleResult
        {
            battleMode = 1, clearWave = 10, playTime = 300, costRatio = 3, hasWatchedAd = true, luckyPoint = 40, totalSpinCount = 20,
            spawnedUnitCount = [30, 9, 0, 0, 0], spinUnitCount = 30, // the others came of merging
        };
        var answer = await Ask(result);

        var wave = Server.Server.Game.Waves.NormalWaveData[10];
        // ClearReward holds experience, gold and pickup tokens in this order. Gold alone is
        // doubled, for the video; the claimed costRatio multiplies nothing.
        Assert.Equal(500 + 2 * wave.ClearReward[1], Role.asset.gold);
        Assert.Equal((wave.ClearReward[0], 10 + wave.ClearReward[2], 10),
            (Role.account.userExp, Role.asset.pickupToken, Role.battlePass.passExp));
        Assert.True(answer is { rewardAdCount: 1, resultBattle: { bestWave: 10, playCount: 1, clearCount: 0 } });
        Assert.Equal(40, Role.ranking.luckyRanking.luckyPoint);
        Assert.True(Role is { artifact.isContentsOpen: true, staminaLevel.isContentsOpen: true });
        Assert.True(Role is { rotateEvent.isContentsOpen: false, battle.hardData.isContentsOpen: false });
        // The quest counts the 30 spun units, not the 39 of the list, so merged units do not help
        // it along.
        Assert.Equal((1, 1, 30), (Quest(eDailyQuestType.PLAY_BATTLE), Quest(eDailyQuestType.KILL_BOSS), Quest(eDailyQuestType.SPAWN_UNIT)));

        // The game lost the answer, logged in anew and asks once more
        await Client.Connect();
        string before = Belongings();
        // The result is told again without an order, so the server must know the finished run by
        // itself. It gives the same resultBattle and pays nothing more.
        Assert.Equal(QevUtils.O2J(answer.resultBattle), QevUtils.O2J((await Ask(result)).resultBattle));
        Assert.Equal(before, Belongings());
        // The same run with another wave is no repetition, and with no run open it is refused
        // instead of being paid as wave 60.
        result.clearWave = 60;
        await Refused(GameServerError.COMMON_NONE_CHANGE, result);
    }

    [Fact]
    public async Task ABeatenGolemIsABeatenEnemy()
    {
        await Play(3);
        int usual = Quest(eDailyQuestType.KILL_ENEMY);
        await Play(3, inChange: static result => result.clearChallengeIds = [111]);
        // The second run brings the usual number of enemies again, and the one beaten challenge
        // adds exactly one to it.
        Assert.Equal(2 * usual + 1, Quest(eDailyQuestType.KILL_ENEMY));
    }

    [Fact]
    public async Task ANewcomersFirstRunCountsThoughNobodyBeganIt()
    {
        var first = new Battle_SetBattleResult { battleMode = 1, clearWave = 3, playTime = 90 };
        // The exception holds for mode 1 alone, and this refusal must not use it up, for the next
        // request still relies on it.
        await Refused(GameServerError.BATTLE_WRONG_WAVE, new Battle_SetBattleResult { battleMode = 2, clearWave = 3 });
        Assert.Equal(3, (await Ask(first)).resultBattle!.bestWave);
        // Stamina is still the full 30, as no start was paid. The exception works once: the next
        // result without a start is refused.
        Assert.Equal(30, Role.asset.stamina);
        await Refused(GameServerError.COMMON_NONE_CHANGE, new Battle_SetBattleResult { battleMode = 1, clearWave = 4 });
    }

    [Fact]
    public async Task TheVideoDoublesTheGoldOnceADay()
    {
        int gold = Server.Server.Game.Waves.NormalWaveData[4].ClearReward[1];
        // The first video of the day pays the gold twice, the second run only once although it
        // claims a video too. Play begins a new run each time, so neither is a repetition.
        foreach (int times in (int[])[2, 1])
        {
            int before = Role.asset.gold;
            await Play(4, inChange: result => result.hasWatchedAd = true);
            Assert.Equal(times * gold, Role.asset.gold - before);
        }
        Pass(inDays: 1);
        Assert.Equal(1, (await Play(4, inChange: result => result.hasWatchedAd = true)).rewardAdCount);
    }

    /// <summary>Its answer was lost with the session; the next start is another run.</summary>
    [Fact]
    public async Task AStartThatTheGameNeverHeardOfIsPaidOnce()
    {
        var start = new Battle_StartBattle { battleMode = 1, useStaminaLevel = 1 };
        await Ask(start);
        // Two new sessions, because the start must still count as unheard after more than one of
        // them.
        for (int i = 0; i < 2; i++) await Client.Connect();
        // Still 25: the unheard start is answered again for free. The next request in the same
        // session is a new run and takes the stamina from 25 to 20.
        Assert.Equal(25, (await Ask(start)).userStaminaCount);
        Assert.Equal(20, (await Ask(start)).userStaminaCount);
    }

    /// <summary>Whoever ends the game in the middle of a run has heard of its start.</summary>
    [Fact]
    public async Task ARunThatWasLeftIsNotPlayedForNothing()
    {
        var start = new Battle_StartBattle { battleMode = 1, useStaminaLevel = 1 };
        foreach (int stamina in (int[])[25, 20, 15])
        {
            Assert.Equal(stamina, (await Ask(start)).userStaminaCount);
            // The acknowledgement makes the difference to the test above: the server learns that
            // the answer arrived, so the same start after a reconnect is a new run and costs 5
            // again.
            await Client.Send(new Request { cmd = "_sys/ack", ack = Client.Received });
            // Waits for the server's next message, so that the kill does not overtake the
            // acknowledgement.
            await Client.Read();
            await Server.Kill();
            await Server.StartAgain();
            await Client.Connect();
        }
    }

    /// <summary>The answer to a result was lost; meanwhile the player has watched the video, and tells it again.</summary>
    [Fact]
    public async Task TheVideoIsPaidWhenTheRunWasToldWithoutIt()
    {
        int gold = Server.Server.Game.Waves.NormalWaveData[4].ClearReward[1];
        Battle_SetBattleResult told = null!;
        // Keeps hold of the very object that Play sends, so that the same result can be told again
        // with changes.
        await Play(4, inChange: result => told = result);
        int before = Role.asset.gold;
        (told.hasWatchedAd, told.resultData) = (true, new GDBattleResultLogData { watchRewardAd = 1 });
        // The first repetition adds the missing half of the doubled gold, the second adds nothing,
        // and both report one rewarded video.
        for (int i = 0; i < 2; i++)
        {
            Assert.Equal(1, (await Ask(told)).rewardAdCount);
            Assert.Equal(gold, Role.asset.gold - before);
        }
        await Play(4, inChange: result => result.hasWatchedAd = true);
        // One share came from the late video and one from this run itself. A video that counted
        // again would make it three.
        Assert.Equal(2 * gold, Role.asset.gold - before); // once a day
    }

    [Theory]
    [InlineData(0, 1, 8002)]
    [InlineData(2, 1, 8002)]
    [InlineData(3, 1, 8002)]
    [InlineData(1, 0, 8003)]
    [InlineData(1, 2, 8003)]
    [InlineData(1, int.MaxValue, 8003)]
    public async Task ARunThatMayNotBeIsNotBegun(int mode, int level, int code) =>
        await Refused(code, new Battle_StartBattle { battleMode = mode, useStaminaLevel = level });

    /// <summary>
    /// The rows above vary one value at a time from the valid pair of mode 1 and level 1, so the
    /// code tells which check refused it. The highest int would overflow in any price reckoned by
    /// multiplying.
    /// </summary>
    [Fact]
    public async Task StaminaRunsOutAndGrowsAgain()
    {
        await Play(8); // Opens the higher levels
        // Level 3 costs 15, so two starts use up the 30. Play brought its own 5 and left the stock
        // as it was.
        await Ask(new Battle_StartBattle { battleMode = 1, useStaminaLevel = 3 });
        await Ask(new Battle_StartBattle { battleMode = 1, useStaminaLevel = 3 });
        Assert.Equal(0, Role.asset.stamina);
        await Refused(GameServerError.BATTLE_START_NOT_VALIDATE_STAMINA_BOOST, new Battle_StartBattle { battleMode = 1, useStaminaLevel = 2 });
        await Refused(GameServerError.BATTLE_START_NOT_ENOUGH_STAMINA, new Battle_StartBattle { battleMode = 1, useStaminaLevel = 1 });
        // Five points have grown after 55 minutes and the start takes them all.
        Pass(inMinutes: 55);
        var answer = await Ask(new Battle_StartBattle { battleMode = 1, useStaminaLevel = 1 });
        Assert.Equal((0, 2), (answer.userStaminaCount, answer.staminaBoostCount));
        Pass(inMinutes: 6);
        // The sixth point is there after 61 minutes in all. The minutes left over from the 55 must
        // therefore survive the start, for six minutes alone would not bring one.
        Assert.Equal(1, (await Ask(new Role_RefreshUser())).role!.asset.stamina);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-5)]
    [InlineData(61)]
    [InlineData(int.MaxValue)]
    public async Task AWaveThatIsNoneIsNotPaid(int wave)
    {
        await Ask(new Battle_StartBattle { battleMode = 1, useStaminaLevel = 1 });
        await Refused(GameServerError.BATTLE_WRONG_WAVE, new Battle_SetBattleResult { battleMode = 1, clearWave = wave });
        // The refused result must leave the run open, or this honest one would have nothing to
        // end.
        await Ask(new Battle_SetBattleResult { battleMode = 1, clearWave = 1 });
    }

    [Fact]
    public async Task EachWaveGivesItsFirstRewardsOnceAndInOrder()
    {
        await Play(2);
        // The code SUCCESS is zero and means that the claim has to go through; with another code,
        // Refused also checks that the belongings stay as they were.
        Task Claim(int inWave, GameServerError inCode)
        {
            var claim = new Battle_ConfirmWaveItemFirstReward { battleMode = 1, wave = inWave };
            return inCode == 0 ? Ask(claim) : Refused(inCode, claim);
        }

        // Wave 2 is beaten, but wave 1 has not been claimed yet, so the order is what forbids it.
        await Claim(2, GameServerError.BATTLE_WRONG_WAVE);
        int gold = Role.asset.gold;
        await Claim(1, GameServerError.SUCCESS);
        Assert.Equal(gold + 220, Role.asset.gold);
        await Claim(1, GameServerError.BATTLE_GET_FIRST_REWARD_ALREADY_HAS);
        await Claim(3, GameServerError.BATTLE_WRONG_WAVE);
        await Ask(new Shop_BuyProduct { shopStringId = "shop_wave_pass_normal", usingCostType = 1 });
        // The pass opens a second set of rewards, and wave 1 can be claimed anew for it: 660 gold
        // after the plain 220. After that this wave has nothing left.
        await Claim(1, GameServerError.SUCCESS);
        Assert.Equal(gold + 220 + 660, Role.asset.gold);
        await Claim(1, GameServerError.BATTLE_GET_FIRST_REWARD_ALREADY_HAS);
    }

    /// <summary>
    /// Looks up the type of each slot in the quest table, as a slot itself carries only a table id.
    /// It fails if the player's list has no quest of that type.
    /// </summary>
    private int Quest(eDailyQuestType inType) => Role.dailyQuest.dailyQuests
        .Find(slot => Server.Server.Game.Tables.DailyQuestInfo.GetData(slot.tableId)!.QuestType == inType)!.currentValue;
}
