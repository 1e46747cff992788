namespace Fair.Game.Tests.Player;

public sealed class GrowthDays : IDisposable
{
    private const int RACCOON = 101005, HAMSTER = 105201;

    private readonly PlayerDays days = new();

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    public void Dispose() => days.Dispose();

    [Fact]
    public void UnitsGrowByCopiesAndMythUnitsByStones()
    {
        days.Give(eAssetType.GOLD, 100_000);
        days.Give(eAssetType.CASH, 10_000);
        days.Give(eAssetType.MYTH_STONE, 5_000);
        days.Give(2, RACCOON, 60);
        int level = Hub.Unit.GetUserUnit(RACCOON)!.Level;
        LevelUp(RACCOON);
        LevelUp(RACCOON);
        Assert.Equal(level + 2, Hub.Unit.GetUserUnit(RACCOON)!.Level);
        days.AssertInStep();

        Buy(HAMSTER);
        Hub.Unit.CheckAllRedDot();
        Assert.True(Hub.Unit.TryGetReactiveRedDot(HAMSTER, out var dot));
        Assert.Equal(3, dot.Value);
        days.AssertInStep();
        days.Do(() => Hub.Unit.CheckUpdatedUnit(HAMSTER));
        Assert.Equal(2, dot.Value);
        LevelUp(HAMSTER);
        Assert.Equal([2, 2, 2], ((int[])[HAMSTER, 101101, 102101]).Select(static id => Hub.Unit.GetUserUnit(id)!.Level));
        days.AssertInStep();

        days.Do(() => Hub.Trigger.ActivateTriggerProduct(eTriggerType.LEVEL_3_ARRIVAL, inNeedRefresh: true));
        Assert.True(Hub.Trigger.IsBuyAbleTrigger(eTriggerType.LEVEL_3_ARRIVAL) && Hub.Trigger.HasTriggerProperty.Value && Hub.Trigger.TriggerRedDot);
        days.AssertInStep();

        int stones = Hub.Assets.Data.AssetData.MythUpItem;
        days.Give(2, HAMSTER, 2);
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
        Assert.Equal(stones + 2 * GameControl.LocalSheet.Pickup.ExchangeMyth, Hub.Assets.Data.AssetData.MythUpItem);
        days.AssertInStep();
    }

    [Fact]
    public void ArtifactsGrowByCopiesAndGoldThatComesBackWhenTheServerSaysNo()
    {
        int artifact = TableLoader.Table.ArtifactInfo.GetUsableArtifacts()[0].Id;
        Assert.False(days.Do(() => Hub.Artifact.LevelUpArtifact(artifact)));
        days.Give(4, artifact, 500);
        days.Give(eAssetType.GOLD, 100_000);
        days.AssertInStep();
        Assert.True(days.Do(() => Hub.Artifact.LevelUpArtifact(artifact)));
        Assert.Equal(2, Hub.Artifact.GetUserArtifact(artifact)!.Level);
        Hub.Artifact.CheckUpdatedArtifact(artifact);
        Hub.Artifact.UpdateRedDotToServer();
        days.AssertInStep();

        int gold = Hub.Assets.Data.AssetData.Gold;
        var role = days.FetchRole(); // the game is behind and asks for what it cannot have
        while (role.artifact.userArtifactList.Find(one => one.id == artifact)!.level < TableLoader.Table.ArtifactInfo.GetData(artifact)!.MaxLevel)
        {
            var reply = days.Do(() => ArtifactService.LevelUpArtifactReq(new Artifact_LevelUpArtifactReq { targetArtifactId = artifact }));
            if (reply.code != 0) break;
            role = reply.GetData()!.role!;
        }
        Assert.False(days.Do(() => Hub.Artifact.LevelUpArtifact(artifact)));
        Assert.Equal(gold, Hub.Assets.Data.AssetData.Gold);
    }

    [Fact]
    public void ArtifactsAreDrawnForAVideoEveryFourHoursAndForKeys()
    {
        days.Give(eAssetType.ARTIFACT_TOKEN, 500);
        Draw(isAds: true, isExpected: true);
        Draw(isAds: true, isExpected: false);
        for (int i = 0; i < 10; i++) Draw(isAds: false, isExpected: true);
        Assert.True(Hub.Artifact.HasAnyArtifact());
        days.Pass(4.01);
        Draw(isAds: true, isExpected: true);
    }

    [Fact]
    public void ARecruitBringsWhatItsBoardsShow()
    {
        days.Give(eAssetType.PICKUP_TOKEN, 500);
        Assert.True(Hub.Assets.UsePickupToken(10 * GameControl.LocalSheet.Pickup.PickupCost, isUpdate: true));
        var answer = days.Do(() => PickUpService.PickUpAssets(new PickUp_PickUpAssets { pickUpCount = 10 })).GetData()!;
        var boards = ContentsPartSystem.ConvertToPickUpResults(answer.resultsList);
        Assert.InRange(boards.Count, 1, 5);
        Assert.All(boards, static board => Assert.Equal(10, board.successResult.Count + board.failResult.Count));
        var won = boards.SelectMany(static board => board.successResult).ToList();
        eAssetType[] kinds = [eAssetType.USER_EXP, eAssetType.GOLD, eAssetType.CASH, eAssetType.MYTH_STONE];
        var units = won.Where(static one => one.selectTypeId == 0).GroupBy(static one => one.selectedUnitId);
        Hub.Unit.AddUserUnit(units.ToDictionary(static rows => rows.Key, static rows => rows.Sum(static row => row.selectedCount)));
        var assets = won.Where(static one => one.selectTypeId != 0);
        Hub.Reward.AddAssetReward([.. assets.Select(one => AssetRewardLocalData.Of(kinds[one.selectTypeId], one.selectedCount))]);
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
        Hub.Quest.AddQuestSlotCount(eDailyQuestType.PICKUP_UNIT, 10);
        Hub.Quest.UpdateAchievement(ContentsPartSystem.ConvertToAchievementData(answer.updateAchievement));
        days.AssertInStep();
    }

    private void Draw(bool isAds, bool isExpected)
    {
        var reply = days.Do(() => ArtifactService.AddArtifact(new Artifact_AddArtifact { isAds = isAds }));
        Assert.Equal(isExpected, reply.code == 0);
        if (!isExpected) return;
        var answer = reply.GetData()!;
        if (!isAds) Hub.Assets.UseArtifactToken(GameControl.LocalSheet.Pickup.ArtifactTokenCost, isUpdate: true);
        Hub.Assets.AddArtifactToken(answer.addArtifactKey, isUpdate: true);
        Hub.Artifact.SetArtifact(ContentsPartSystem.ConvertToArtifactData(answer.rewardArtifact!));
        Hub.Artifact.SetAdComplete(TimeStandard.ConvertStampToTicks(answer.nextArtifactTicks, false));
        Hub.Quest.AddQuestSlotCount(eDailyQuestType.PICKUP_ARTIFACT, 1);
        Hub.Quest.UpdateAchievement(ContentsPartSystem.ConvertToAchievementData(answer.updateAchievement));
        days.AssertInStep();
    }

    private void Buy(int inUnit)
    {
        Assert.True(Hub.Assets.UseCash(GameControl.GameSetting.UnitBuyCost, isUpdate: true));
        var reply = days.Do(() => UnitService.AddUnit(new Unit_AddUnit { targetUnitId = inUnit }));
        Assert.Equal(0, reply.code);
        Hub.Unit.AddUserUnit(inUnit, 1);
        Hub.Quest.UpdateAchievement(ContentsPartSystem.ConvertToAchievementData(reply.GetData()!.updateAchievement));
    }

    private void LevelUp(int inUnit)
    {
        var unit = Hub.Unit.GetUserUnit(inUnit)!;
        int cost = GameControl.LocalSheet.UnitUpgrade.UpgradeCostDic[TableLoader.Table.UnitInfo.GetData(inUnit)!.Grade][unit.Level];
        var reply = days.Do(() => UnitService.LevelUpUnit(new Unit_LevelUpUnit { targetUnitId = inUnit }));
        Assert.Equal((0, ""), (reply.code, reply.error));
        Assert.True(Hub.Assets.UseGold(cost, isUpdate: true) && Hub.Unit.LevelUpUserUnit(inUnit));
        Hub.Quest.UpdateAchievement(ContentsPartSystem.ConvertToAchievementData(reply.GetData()!.updateAchievement));
    }
}
