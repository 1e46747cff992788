/*
 * Walks through what makes a player grow: units, recruits, artifacts, the battle pass, quests,
 * achievements and the monster album. A test typically tries a step too early and expects a
 * certain refusal, then grants exactly the missing goods, takes the step and tries it once more.
 * The order therefore matters, because each grant decides which refusal comes next. Unit, Artifact
 * and Progress look things up in the Role left by the latest answer. Passing time shows how
 * seasons and days end.
 */
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server.Tests;

public sealed class GrowthTests : Visitor
{
    private const int RACCOON = 101005;

    [Fact]
    public async Task AUnitTakesCopiesAndGoldForALevel()
    {
        await Refused(GameServerError.UNIT_LEVEL_UP_NOT_ENOUGH_MATERIAL, new Unit_LevelUpUnit { targetUnitId = RACCOON });
        // Thirteen copies pay for exactly two levels, from 1 to 3, and leave none over.
        await Get(eGoodsType.UNIT, RACCOON, 13);
        await Ask(new Unit_LevelUpUnit { targetUnitId = RACCOON });
        await Ask(new Unit_LevelUpUnit { targetUnitId = RACCOON });
        Assert.Equal((3, 0, 50), (Unit(RACCOON).level, Unit(RACCOON).count, Role.asset.gold));
        // Copies are now plentiful, so the 50 gold left must be the reason for the refusal.
        await Get(eGoodsType.UNIT, RACCOON, 100_000);
        await Refused(GameServerError.UNIT_LEVEL_UP_NOT_ENOUGH_GOLD, new Unit_LevelUpUnit { targetUnitId = RACCOON });
        // Gold and copies enough to reach level 15 without another grant, after which the level
        // itself is the limit.
        await GetAsset(eAssetType.GOLD, int.MaxValue);
        while (Unit(RACCOON).level < 15) await Ask(new Unit_LevelUpUnit { targetUnitId = RACCOON });
        await Refused(GameServerError.UNIT_LEVEL_UP_ALREADY_MAX, new Unit_LevelUpUnit { targetUnitId = RACCOON });
    }

    [Fact]
    public async Task CompanionsComeAndRiseWithTheirMythUnit()
    {
        await Refused(GameServerError.UNIT_ADD_NOT_ENOUGH_DIA, new Unit_AddUnit { targetUnitId = 105201 });
        await GetAsset(eAssetType.CASH, 9000);
        // Cash is at hand now, so this refusal is about the unit: 101101 comes with 105201 and
        // cannot be bought by itself.
        await Refused(GameServerError.UNIT_NOT_FOUND, new Unit_AddUnit { targetUnitId = 101101 });
        await Ask(new Unit_AddUnit { targetUnitId = 105201 });
        // The bought unit is marked as new, its companion is not.
        Assert.Equal((6050, true, false), (Role.asset.cash, Unit(105201).isNew, Unit(101101).isNew));
        await Refused(GameServerError.COMMON_NONE_CHANGE, new Unit_AddUnit { targetUnitId = 105201 });
        await Ask(new Unit_CheckUnit { targetUnitId = 105201 });
        Assert.False(Unit(105201).isNew);

        // A companion does not rise alone; it follows when 105201 takes a level below.
        await Refused(GameServerError.UNIT_LEVEL_UP_FAIL, new Unit_LevelUpUnit { targetUnitId = 101101 });
        await GetAsset(eAssetType.MYTH_STONE, 15);
        await GetAsset(eAssetType.GOLD, 500);
        await Ask(new Unit_LevelUpUnit { targetUnitId = 105201 });
        // One level-up lifts the unit and its two companions to 2 and uses up precisely the 15
        // stones and 500 gold.
        Assert.Equal((2, 2, 2, 0, 0), (Unit(105201).level, Unit(101101).level, Unit(102101).level, Role.asset.mythUpItem, Role.asset.gold));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(10)]
    public async Task ARecruitBringsWhatItsBoardsShow(int times)
    {
        // A turn costs 10 * times tokens, so 100 turns use up exactly this amount. The last
        // request of the test is refused for that reason.
        await GetAsset(eAssetType.PICKUP_TOKEN, 1000 * times);
        int mostBoards = 0;
        for (int turn = 0; turn < 100; turn++)
        {
            var before = (Role.asset.gold, Role.asset.cash, Role.asset.pickupToken);
            var answer = await Ask(new PickUp_PickUpAssets { pickUpCount = times });
            var boards = answer.resultsList!;
            Assert.All(boards, board => Assert.Equal(10, board.successResult.Count + board.failResult.Count));
            // The first board needs 5 successes to earn another, the second 6, and so on.
            // Successes of 6, 7 and 4 earn two more, since 4 is below the 7 the third needs, which
            // gives three boards. Five is the limit.
            int earned = boards.TakeWhile((board, i) => board.successResult.Count >= 5 + i).Count();
            Assert.Equal(Math.Min(1 + earned, 5), boards.Count);
            // Amounts by type: 1 is gold, 2 is cash and 0 is units. A type that was not won gives
            // an empty group and the sum 0.
            var won = boards.SelectMany(board => board.successResult).ToLookup(thing => thing.selectTypeId, thing => thing.selectedCount);
            Assert.Equal((won[1].Sum(), won[2].Sum(), -10 * times),
                (Role.asset.gold - before.gold, Role.asset.cash - before.cash, Role.asset.pickupToken - before.pickupToken));
            // A tenfold recruit multiplies its winnings, so with times = 10 each count must divide
            // by 10.
            Assert.All(won.SelectMany(counts => counts), count => Assert.Equal(0, count % times));
            Assert.Equal(won[0].Sum(), answer.changedContainer!.changedUnits.Values.Sum());
            mostBoards = Math.Max(mostBoards, boards.Count);
        }
        // The boards are drawn by chance. At least one turn in a hundred must have gone beyond
        // two, or the rule above would hardly have been tried.
        Assert.InRange(mostBoards, 3, 5);
        await Refused(GameServerError.PICKUP_NOT_ENOUGH_TOKEN, new PickUp_PickUpAssets { pickUpCount = 10 });
    }

    [Fact]
    public async Task ArtifactsAreDrawnForKeysOrAVideoAndGrow()
    {
        await Refused(GameServerError.ARTIFACT_NOT_ENOUGH_ARTIFACT_KEY, new Artifact_AddArtifact());
        var drawn = (await Ask(new Artifact_AddArtifact { isAds = true })).rewardArtifact!;
        Assert.Equal((1, 0, true), (drawn.level, drawn.count, drawn.isNew));
        // One minute short of the four hours between two free draws; the two minutes further down
        // lead past them.
        Pass(inHours: 3, inMinutes: 59);
        await Refused(GameServerError.ARTIFACT_ADD_FAIL, new Artifact_AddArtifact { isAds = true });
        Pass(inMinutes: 2);
        await Ask(new Artifact_AddArtifact { isAds = true });
        // An unknown id in the list must not keep the known one from losing its mark.
        await Ask(new Artifact_UpdateArtifact { targetIds = [drawn.id, -1] });
        Assert.False(Artifact(drawn.id).isNew);

        // Gold first, so that the refusal below can be about the missing copies.
        await GetAsset(eAssetType.GOLD, 2_000_000);
        await Refused(GameServerError.ARTIFACT_LEVEL_UP_COUNT_FAIL, new Artifact_LevelUpArtifactReq { targetArtifactId = drawn.id });
        // More copies than the artifact can use; the surplus turns up as tokens.
        await Get(eGoodsType.ARTIFACT, drawn.id, 100);
        Assert.InRange(Role.asset.artifactToken, 1, 100); // No level needs so many
        int most = Server.Server.Game.Tables.ArtifactInfo.GetData(drawn.id)!.MaxLevel;
        while (Artifact(drawn.id).level < most) await Ask(new Artifact_LevelUpArtifactReq { targetArtifactId = drawn.id });
        await Refused(GameServerError.ARTIFACT_LEVEL_UP_MAX_FAIL, new Artifact_LevelUpArtifactReq { targetArtifactId = drawn.id });
        // Level 0 stands for an artifact in the list that the player does not own yet, and it
        // cannot be levelled.
        int missing = Role.artifact.userArtifactList.First(artifact => artifact.level == 0).id;
        await Refused(GameServerError.ARTIFACT_LEVEL_UP_MIN_FAIL, new Artifact_LevelUpArtifactReq { targetArtifactId = missing });
    }

    [Fact]
    public async Task ThePassPaysLevelByLevelOnEachTrack()
    {
        await Play(40); // 40 points: the second level is reached
        await Refused(GameServerError.BATTLEPASS_NONE_REWARD, new BattlePass_ConfirmReward { level = 2 });
        // The upgraded track stays shut until the pass is bought below.
        await Refused(GameServerError.BATTLEPASS_NONE_REWARD, new BattlePass_ConfirmReward { level = 1, isUpgrade = true });
        int gold = Role.asset.gold;
        await Ask(new BattlePass_ConfirmReward { level = 1 });
        Assert.Equal(gold + 320, Role.asset.gold);
        await Refused(GameServerError.BATTLEPASS_ALREADY_REWARDED_LEVEL, new BattlePass_ConfirmReward { level = 1 });
        await Ask(new Shop_BuyProduct { shopStringId = "shop_battle_pass", usingCostType = 1 });
        await Ask(new BattlePass_ConfirmAllReward());
        // The common reward of level 1 gave 320 and is not paid again. Claiming the rest adds 960.
        Assert.Equal(gold + 320 + 960, Role.asset.gold);
        Assert.True(Role.battlePass is { getCommonRewardIdList: [1, 2], getUpgradeRewardIdList: [1, 2] });
        await Refused(GameServerError.BATTLEPASS_ALREADY_REWARDED_ALL, new BattlePass_ConfirmAllReward());

        long end = Role.battlePass.updateTimeTicks;
        // One day past the 14-day season. The new end counts from the old one, not from the moment
        // of asking.
        Pass(inDays: 15);
        Assert.Equal(end + 14 * FairClock.DAY_SECONDS, (await Ask(new BattlePass_CheckDailyUpdate())).targetUpdatedTime);
        Assert.Equal((0, false, 0), (Role.battlePass.passExp, Role.battlePass.isUpgrade, Role.battlePass.getCommonRewardIdList.Count));
    }

    /// <summary>However long the player was away, and even if he asks for them in the night in which the pass ends.</summary>
    [Theory]
    [InlineData(false, 14, "11:320 12:3 21:5 22:3")]
    [InlineData(true, 14, "11:1280 12:12 21:20 22:12")]
    [InlineData(true, 100, "11:1280 12:12 21:20 22:12")]
    public async Task WhatThePassStillOwesAtItsEndComesByLetter(bool isPremium, int days, string goods)
    {
        // The paid pass adds three times the common goods: 320 + 960 makes the 1280 expected of
        // gift 11.
        if (isPremium) await Ask(new Shop_BuyProduct { shopStringId = "shop_battle_pass", usingCostType = (int)eShopCostType.IAP });
        await GetAsset(eAssetType.PASS_EXP, 100);
        Pass(inDays: 5);
        await Ask(new Role_RefreshUser());
        // The season is still running, so nothing may have been sent yet.
        Assert.Empty(await Letters());

        Pass(inDays: days);
        // The first request after the season's end is itself a claim. It must find nothing to
        // take, as the goods go by letter.
        Assert.Equal((int)GameServerError.BATTLEPASS_NONE_REWARD, (await Try(new BattlePass_ConfirmReward { level = 2 })).Code);
        // The second round shows that another refresh sends no second letter. With days = 100
        // several seasons have gone by, and still one letter is owed.
        for (int i = 0; i < 2; i++)
        {
            await Ask(new Role_RefreshUser());
            Assert.Equal(goods, string.Join(' ', Assert.Single(await Letters()).attachments.OrderBy(static gift => gift.id).Select(static gift => $"{gift.id}:{gift.num}")));
            Assert.True(Role.battlePass is { passExp: 0, isUpgrade: false, getCommonRewardIdList: [], getUpgradeRewardIdList: [] });
        }
    }

    [Fact]
    public async Task QuestsGivePointsAndPointsOpenChestsUntilMidnight()
    {
        await Refused(GameServerError.QUEST_GAUGE_NOT_ENOUGH, new Quest_SetQuestGauge { tableId = 2 });
        await Ask(new Quest_SetQuestGauge { tableId = 1 }); // For coming
        await Refused(GameServerError.QUEST_GAUGE_ALREADY_REWARDED, new Quest_SetQuestGauge { tableId = 1 });
        // The chest needs more points than the first quest has given.
        await Refused(GameServerError.QUEST_REWARD_NOT_ENOUGH, new Quest_GetQuestReward { tableId = 1 });
        // Watching an ad fulfils quest 10, whose points then open the chest.
        await Ask(new Ad_AddAdCompleteCount());
        await Ask(new Quest_SetQuestGauge { tableId = 10 });
        int gold = Role.asset.gold;
        await Ask(new Quest_GetQuestReward { tableId = 1 });
        Assert.Equal(gold + 300, Role.asset.gold);
        await Refused(GameServerError.QUEST_REWARD_ALREADY_REWARDED, new Quest_GetQuestReward { tableId = 1 });

        Pass(inHours: 13);
        // Try is used since a refusal is expected. Its answer must nevertheless show the quests
        // already reset for the new day.
        var (code, body) = await Try(new Quest_SetQuestGauge { tableId = 10 });
        Assert.Equal((14001, 0, 0), (code, Role.dailyQuest.totalPoint, Role.dailyQuest.rewardedIds.Count));
        Assert.Equal(TimeSpan.Zero, new DateTime(body.targetTicks).TimeOfDay);
        // targetTicks are DateTime ticks and name the next midnight by the server's standard time,
        // whereas the pass counts its end in seconds.
        Assert.Equal(Server.Clock.Standard.Date.AddDays(1), new DateTime(body.targetTicks));
    }

    [Fact]
    public async Task AchievementsAndTheAlbumPayOnce()
    {
        await Refused(GameServerError.ACHIEVEMENT_POINT_NOT_ENOUGH, new Quest_GetAchievementReward { achievementId = 101 });
        await Refused(GameServerError.ACHIEVEMENT_USER_NO_DATA, new Quest_GetAchievementReward { achievementId = 1 });
        await Refused(GameServerError.COLLECTION_MONSTER_NOT_DISCOVERED, new MonsterCollection_ConfirmReward { monsterId = 201001 });
        // The result claims an absurd number of spins and a negative count of units. The progress
        // below must stay at modest numbers and not take them over.
        var run = await Play(10, inChange: result =>
            (result.totalSpinCount, result.spawnedUnitCount) = (int.MaxValue, [-5, 10, 0, 0, 3, 9]));
        Assert.Equal((10, 10, 2200, 13, 3), (Progress(101), Progress(102), Progress(403), Progress(502), Progress(601)));
        Assert.Contains(run.updateAchievement!, one => one is { achievementId: 101, progressValue: 10 });

        int cash = Role.asset.cash;
        Assert.True((await Ask(new Quest_GetAchievementReward { achievementId = 101 })).rewardedAchievementData!.isRewarded);
        Assert.Equal(cash + 30, Role.asset.cash);
        await Refused(GameServerError.ACHIEVEMENT_REWARD_ALREADY_REWARDED, new Quest_GetAchievementReward { achievementId = 101 });

        var album = Role.monsterCollection.monsterCollectionList.Find(page => page.id == 201001)!;
        // Met in this run but not yet claimed: level 0, with the first of the two discoveries
        // made.
        Assert.True(album is { level: 0, killCount: > 10, discoverList: [true, false] });
        await Ask(new MonsterCollection_ConfirmReward { monsterId = 201001 });
        // The same page has nothing further to pay until more is reached.
        await Refused(GameServerError.COMMON_NONE_CHANGE, new MonsterCollection_ConfirmReward { monsterId = 201001 });
    }

    /// <summary>Those that nobody has opened.</summary>
    private async Task<List<UMailUserMail>> Letters() =>
        [.. (await Ask(new Mail_List())).list!.Where(static mail => mail is { category: 0, state: UMailState.newMail })];

    /// <summary>
    /// Expects the achievement to be in Role; an unknown id gives null and fails the test here.
    /// </summary>
    private int Progress(int inAchievement) =>
        Role.achievement.userAchievements.Find(one => one.achievementId == inAchievement)!.progressValue;

    /// <summary>
    /// Returns the entry of the present Role, so call it again after a request instead of keeping
    /// the result.
    /// </summary>
    private GDUnitData Unit(int inId) => Role.unit.userUnitList.Find(unit => unit.unitId == inId)!;

    private GDArtifactData Artifact(int inId) => Role.artifact.userArtifactList.Find(artifact => artifact.id == inId)!;
}
