namespace Fair.Game.Tests.Player;

public sealed class RunDays : IDisposable
{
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

        days.Play(30, isWatchedRewardAd: true, new RunStatistics { LuckyRankingPoint = 40, TotalSpinCount = 90, NormalUnitCount = 60, ClearChallengeIds = [1, 2] });
        Assert.Equal((30, 1), (Hub.Battle.Data.UserBattleData.NormalData.BestWave, Hub.Battle.Data.UserBattleData.TodayWatchAdCount));
        Assert.True(Hub.Battle.Data.UserBattleData.HardData.IsContentsOpen);
        days.AssertInStep();

        Hub.Battle.SetBattleMode(eBattleMode.HARD);
        Assert.True(Hub.Battle.SetUpStaminaLevel(true) && Hub.Battle.SetUpStaminaLevel(true) && !Hub.Battle.SetUpStaminaLevel(true));
        days.Play(3);
        Assert.True(Hub.Account.Data.AccountData.UserLevel > 1);
        Assert.Equal((3, 1), (Hub.Battle.Data.UserBattleData.HardData.BestWave, Hub.Battle.Data.UserStaminaBoostData.TodayBoostCount));
        days.AssertInStep();

        Assert.Null(days.Do(Hub.Battle.TryBattleStart)); // 5 + 5 + 15 of 30 are gone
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
        Assert.Equal(0, days.Do(() => Hub.Battle.TryBattleResult(9, 500, false, new RunStatistics())).Code);
        Assert.True(days.Do(Hub.RefreshUser));
        Assert.Equal([eOutGameOpenWaveType.ARTIFACT_TAB, eOutGameOpenWaveType.STAMINA_LEVEL], days.OpenContents());
        Assert.Empty(days.OpenContents());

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
            Assert.Equal(0, Claim(wave));
            Assert.True(days.Do(() => Hub.Battle.ConfirmFirstReward(wave, eBattleMode.NORMAL)));
        }
        Assert.NotEqual(0, Claim(3));
        Assert.False(days.Do(() => Hub.Battle.ConfirmFirstReward(3, eBattleMode.NORMAL)));
        days.AssertInStep();

        Assert.True(days.Do(() => Hub.Purchase.TryPurchase("shop_wave_pass_normal")));
        Assert.Equal(0, Claim(2));
        Assert.True(days.Do(() => Hub.Battle.ConfirmFirstReward(2, eBattleMode.NORMAL)));
        Assert.Equal((3, 2), (Hub.Battle.GetBiggestRewardWaveKey(eBattleMode.NORMAL), Hub.Battle.GetBiggestPremiumRewardWaveKey(eBattleMode.NORMAL)));
        days.AssertInStep();

        int Claim(int inWave) => days.Do(() => BattleService.ConfirmWaveItemFirstReward(new Battle_ConfirmWaveItemFirstReward { battleMode = 1, wave = inWave })).code;
    }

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
        Hub.Battle.SetBattleData();
        Assert.Equal(inLevel, Hub.Battle.CurBattleData.CorrectionLevel);
    }

    /// <summary>One game hears the answer. Another, that did not, sends the same result again, perhaps after a new log-in.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AResultThatIsSentAgainPaysOnce(bool isLoggedInAnew)
    {
        Assert.NotNull(days.Do(Hub.Battle.TryBattleStart));
        var deaf = new ContentsPartSystem();
        deaf.Load(days.FetchRole());
        deaf.Reward.SetLoaded();
        int gold = deaf.Assets.Data.AssetData.Gold;
        Assert.Equal(0, Finish(Hub));
        if (isLoggedInAnew) deaf.Load(days.FetchRole());
        Assert.Equal(0, Finish(deaf));
        Assert.Contains(deaf.Reward.Data.UserRewardData.UnprocessedAssetReward, static row => row.assetId == (int)eAssetType.GOLD);
        deaf.Reward.ConfirmAssetReward(isUpdate: true);
        deaf.Reward.ConfirmLevelUpReward(isUpdate: true);
        Assert.Equal(gold + 2 * deaf.Battle.WaveLocalData.NormalWaveData[4].ClearReward[1], deaf.Assets.Data.AssetData.Gold);
        days.AssertInStep(deaf);

        int Finish(ContentsPartSystem inHub) => days.Do(() => inHub.Battle.TryBattleResult(4, 200, true, new RunStatistics())).Code;
    }

    /// <summary>A new log-in brings everything that was granted; what waits is still shown, and adds nothing.</summary>
    [Fact]
    public void ARewardIsShownOnceAndAddedOnceWhateverComesBetween()
    {
        int gold = Hub.Assets.Data.AssetData.Gold;
        Assert.NotNull(days.Do(Hub.Battle.TryBattleStart));
        Assert.Equal(0, days.Do(() => Hub.Battle.TryBattleResult(4, 200, false, new RunStatistics())).Code);
        Assert.Equal(gold, Hub.Assets.Data.AssetData.Gold);
        string kept = SPlayerPrefs.GetString(nameof(PlayerPrefDefines.UNPROCESSED_REWARD_ASSET));
        Assert.True(days.Do(Hub.RefreshUser));
        int after = Hub.Assets.Data.AssetData.Gold;
        Assert.True(after > gold);
        Assert.Contains(Hub.Reward.Data.UserRewardData.UnprocessedAssetReward, static row => row.assetId == (int)eAssetType.GOLD);
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
        Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
        Assert.Equal(after, Hub.Assets.Data.AssetData.Gold);
        days.AssertInStep();

        // The game died before the reward was shown
        SPlayerPrefs.SetString(nameof(PlayerPrefDefines.UNPROCESSED_REWARD_ASSET), kept);
        var restarted = new ContentsPartSystem();
        restarted.Load(Store.Role!);
        Assert.Contains(restarted.Reward.Data.UserRewardData.UnprocessedAssetReward, static row => row.assetId == (int)eAssetType.GOLD);
        restarted.Reward.SetLoaded();
        restarted.Reward.ConfirmAssetReward(isUpdate: false);
        Assert.Equal(after, restarted.Assets.Data.AssetData.Gold);
    }
}
