/*
 * Plays whole runs against the services and checks what they cost, pay and open. A run is either
 * played by days.Play or taken apart into TryBattleStart, TryBattleResult and the two Confirm
 * calls of Hub.Reward, which is needed to look at the state in between. Rewards of a result wait
 * as unprocessed rows and reach the counters when they are confirmed. The tests therefore repeat,
 * interrupt or reload between these steps, and mostly close with AssertInStep.
 */
namespace Fair.Game.Tests.Player;

public sealed class RunDays : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case and disposes it afterwards, so every case has
    /// its own days although Hub is static.
    /// </summary>
    private readonly PlayerDays days = new();

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    public void Dispose() => days.Dispose();

    [Fact]
    public void RunsPayAndOpenTheFairWaveByWave()
    {
        int stamina = Hub.Assets.Data.AssetData.Stamina, gold = Hub.Assets.Data.AssetData.Gold;
        days.Play(4);
        Assert.Equal(stamina - 5, Hub.Assets.Data.AssetData.Stamina);
        Assert.Equal(gold + Hub.Battle.WaveLocalData.NormalWaveData[4].ClearReward[1], Hub.Assets.Data.AssetData.Gold);
        days.AssertInStep();

        // Wave 30 in normal mode opens the hard mode, which the next block needs, and the watched
        // video counts towards today's number.
        days.Play(30, isWatchedRewardAd: true, new RunStatistics { LuckyRankingPoint = 40, TotalSpinCount = 90, NormalUnitCount = 60, ClearChallengeIds = [1, 2] });
        Assert.Equal((30, 1), (Hub.Battle.Data.UserBattleData.NormalData.BestWave, Hub.Battle.Data.UserBattleData.TodayWatchAdCount));
        Assert.True(Hub.Battle.Data.UserBattleData.HardData.IsContentsOpen);
        days.AssertInStep();

        Hub.Battle.SetBattleMode(eBattleMode.HARD);
        // The level can be raised twice and no further. The calls depend on their order, since &&
        // stops at the first that fails.
        Assert.True(Hub.Battle.SetUpStaminaLevel(true) && Hub.Battle.SetUpStaminaLevel(true) && !Hub.Battle.SetUpStaminaLevel(true));
        days.Play(3);
        Assert.True(Hub.Account.Data.AccountData.UserLevel > 1);
        Assert.Equal((3, 1), (Hub.Battle.Data.UserBattleData.HardData.BestWave, Hub.Battle.Data.UserStaminaBoostData.TodayBoostCount));
        days.AssertInStep();

        Assert.Null(days.Do(Hub.Battle.TryBattleStart)); // 5 + 5 + 15 of 30 are gone
        // The level is put back before the day passes, so that what follows starts from an
        // ordinary run again. After 24 hours the video count is 0 and stamina is full.
        Assert.True(Hub.Battle.ResetStaminaLevel(0, true));
        Hub.Battle.SetBattleMode(eBattleMode.NORMAL);
        days.Pass(24);
        days.AssertInStep();
        Assert.Equal((0, Hub.Assets.MaxStamina), (Hub.Battle.Data.UserBattleData.TodayWatchAdCount, Hub.Assets.Data.AssetData.Stamina));
    }

    [Fact]
    public void WhatOpensIsAnnouncedOnceEvenIfTheStateIsReadAnewBefore()
    {
        Assert.NotNull(days.Do(Hub.Battle.TryBattleStart));
        // Wave 9 opens two things at once. Both must outlast RefreshUser, which reads a state in
        // which they are already open.
        Assert.Equal(0, days.Do(() => Hub.Battle.TryBattleResult(9, 500, false, new RunStatistics())).Code);
        Assert.True(days.Do(Hub.RefreshUser));
        // Taking an entry uses it up: the artifact tab is gone afterwards, while the stamina level
        // still waits for the next start.
        Assert.Equal(eOutGameOpenWaveType.ARTIFACT_TAB, Hub.OpenedContents.TakeNext()); // and the game ends
        Assert.Equal([eOutGameOpenWaveType.STAMINA_LEVEL], days.OpenContents());
        Assert.Empty(days.OpenContents());

        // Without local notes, things that have long been open must not be mistaken for new ones.
        SPlayerPrefs.DeleteAll(); // another machine
        Assert.True(days.Do(Hub.RefreshUser));
        Assert.Empty(days.OpenContents());
    }

    [Fact]
    public void AWaveGivesItsFirstRewardsOnce()
    {
        days.Play(12);
        foreach (int wave in (int[])[1, 2, 3])
        {
            Assert.True(days.Do(() => Hub.Battle.ConfirmFirstReward(wave, eBattleMode.NORMAL)));
        }
        // Wave 3 has been paid and no pass has been bought, so nothing is left to give.
        Assert.False(days.Do(() => Hub.Battle.ConfirmFirstReward(3, eBattleMode.NORMAL)));
        days.AssertInStep();

        Assert.True(days.Do(() => Hub.Purchase.TryPurchase("shop_wave_pass_normal")));
        // The pass has a progress of its own. Wave 2 can be claimed again for its premium part
        // though the ordinary rewards already stand at 3, which leaves the pair (3, 2).
        Assert.True(days.Do(() => Hub.Battle.ConfirmFirstReward(2, eBattleMode.NORMAL)));
        Assert.Equal((3, 2), (Hub.Battle.GetBiggestRewardWaveKey(eBattleMode.NORMAL), Hub.Battle.GetBiggestPremiumRewardWaveKey(eBattleMode.NORMAL)));
        days.AssertInStep();
    }

    /// <summary>Its diamonds wait while the stones of the copy show.</summary>
    [Fact]
    public void AWavesGiftsShowOnceAlsoIfItsMythIsHere()
    {
        const int CAT = 105007, WAVE = 20, DIAMONDS = 100, STONES = 30;
        // The player owns the unit beforehand, so the copy among the gifts of wave 20 turns into
        // 30 stones.
        days.Give(2, CAT, 1);
        Assert.True(days.Do(() => Hub.Purchase.TryPurchase("shop_wave_pass_normal")));
        days.Play(WAVE);
        // The earlier waves are claimed first and Shown is emptied after them, so that the amounts
        // seen below come from wave 20 alone.
        for (int wave = 1; wave < WAVE; wave++) Assert.True(days.Do(() => Hub.Battle.ConfirmFirstReward(wave, eBattleMode.NORMAL)));
        var purse = Hub.Assets.Data.AssetData;
        var (cash, stones) = (purse.Cash, purse.MythUpItem);
        days.Shown.Clear();
        Assert.True(days.Do(() => Hub.Battle.ConfirmFirstReward(WAVE, eBattleMode.NORMAL)));
        // purse is the object fetched before the claim, so the hub has to update it in place; cash
        // and stones are copies of the old numbers.
        Assert.Equal((cash + DIAMONDS, stones + STONES), (purse.Cash, purse.MythUpItem));
        Assert.Single(days.Shown, $"{DIAMONDS}");
        Assert.Single(days.Shown, $"{STONES}");
        days.AssertInStep();
    }

    /// <summary>While all of it waits to be shown, the counters stand still.</summary>
    [Fact]
    public void TwoRunsBeforeTheWayHomePayEachLevelOnce()
    {
        var before = Counters();
        for (int run = 0; run < 2; run++)
        {
            Assert.NotNull(days.Do(Hub.Battle.TryBattleStart));
            Assert.Equal(0, days.Do(() => Hub.Battle.TryBattleResult(40, 2400, false, new RunStatistics())).Code);
            // Also the second result must not push the first one's waiting reward into the
            // counters.
            Assert.Equal(before, Counters());
        }
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
        Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
        days.AssertInStep();

        static (int, int, int, long) Counters() =>
            (Hub.Assets.Data.AssetData.Gold, Hub.Assets.Data.AssetData.Cash, Hub.Assets.Data.AssetData.PickupToken, Hub.Account.Data.AccountData.UserExp);
    }

    [Fact]
    public void OnlyTheRunThatFirstClearsTheLastWaveIsCheered()
    {
        // Despite its name the key is not set at wave 55 but when 60 is first reached. It is
        // deleted after every run, or the mark of the second would still be found after the third.
        foreach (var (wave, isCheered) in ((int, bool)[])[(55, false), (60, true), (55, false), (60, false)])
        {
            days.Give(eAssetType.STAMINA, 10);
            days.Play(wave);
            Assert.Equal(isCheered, SPlayerPrefs.HasKey(nameof(PlayerPrefDefines.CLEAR_50)));
            SPlayerPrefs.DeleteKey(nameof(PlayerPrefDefines.CLEAR_50));
        }
    }

    /// <summary>
    /// Below a best wave of 20, help starts with the second failure: 1 gives 0, 2 give 8, 3 give
    /// 10. From 20 it is weaker, 2 failures give only 1, and at 40 it ends, however many there
    /// were.
    /// </summary>
    [Theory]
    [InlineData(12, 3, 10)]
    [InlineData(19, 2, 8)]
    [InlineData(19, 1, 0)]
    [InlineData(20, 2, 1)]
    [InlineData(39, 9, 5)]
    [InlineData(40, 9, 0)]
    public void WhoFailsOftenGetsQuietHelp(int inBestWave, int inFailed, int inLevel)
    {
        Hub.Load(new GDRole { battle = { normalData = { bestWave = inBestWave, correctionData = { failedCount = inFailed } } } });
        // Loading only stores the failures; the level is read from CurBattleData after
        // SetBattleData.
        Hub.Battle.SetBattleData();
        Assert.Equal(inLevel, Hub.Battle.CurBattleData.CorrectionLevel);
    }

    /// <summary>After a lost answer the same result is sent again, perhaps after a new log-in.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AResultThatIsSentAgainPaysOnce(bool isLoggedInAnew)
    {
        Assert.NotNull(days.Do(Hub.Battle.TryBattleStart));
        int gold = Hub.Assets.Data.AssetData.Gold;
        Assert.Equal(0, Finish());
        // A new log-in replaces what the game remembers, so the repeat has to be recognised
        // without that memory.
        if (isLoggedInAnew) Assert.True(days.Do(Hub.Load));
        Assert.Equal(0, Finish());
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
        Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
        // The factor 2 comes from the watched video, the true passed by Finish, and not from
        // sending twice.
        Assert.Equal(gold + 2 * Hub.Battle.WaveLocalData.NormalWaveData[4].ClearReward[1], Hub.Assets.Data.AssetData.Gold);
        days.AssertInStep();

        int Finish() => days.Do(() => Hub.Battle.TryBattleResult(4, 200, true, new RunStatistics())).Code;
    }

    /// <summary>The counters move when the player sees why, whatever comes between.</summary>
    [Fact]
    public void ARewardIsShownOnceAndCountedThen()
    {
        var purse = Hub.Assets.Data.AssetData;
        int gold = purse.Gold, after = gold + Hub.Battle.WaveLocalData.NormalWaveData[4].ClearReward[1];
        Assert.NotNull(days.Do(Hub.Battle.TryBattleStart));
        Assert.Equal(0, days.Do(() => Hub.Battle.TryBattleResult(4, 200, false, new RunStatistics())).Code);
        Assert.Equal(gold, purse.Gold);
        Assert.True(days.Do(Hub.RefreshUser));
        Assert.Equal(gold, purse.Gold);

        // The second game loads before anything is confirmed, so it holds the waiting row too. Its
        // gold must still be the old one, or the reward would be counted again on confirming.
        var restarted = new ContentsPartSystem(); // the game died before it was shown
        restarted.Load(Store.Role!);
        Assert.Equal(gold, restarted.Assets.Data.AssetData.Gold);
        foreach (var game in (ContentsPartSystem[])[Hub, restarted])
        {
            game.Reward.SetLoaded();
            Assert.Contains(game.Reward.Data.UserRewardData.UnprocessedAssetReward, static row => row.assetId == (int)eAssetType.GOLD);
            // Each game raises its own counters, and both must end at the same sum: gold plus one
            // reward.
            game.Reward.ConfirmAssetReward(isUpdate: true);
            game.Reward.ConfirmLevelUpReward(isUpdate: true);
            Assert.Equal(after, game.Assets.Data.AssetData.Gold);
        }
        days.AssertInStep();
    }
}
