/*
 * Maps each section of the server's role onto the record that a part keeps. Read uses these
 * converters on every answer that the hub follows, and Load adds the tutorial and the unprocessed
 * rewards; a missing section still has to give a usable record. Object lists go through Each,
 * times through Ticks if they come in seconds and through DateOfMs if they come in milliseconds,
 * while rotating events shift theirs from UTC. The converters of log data near the end go the
 * other way, from the game's record to the server's.
 */
namespace Fair.Game.Player;

/// <summary>
/// Turns what the server says into the game's own records: times become standard time, and what is missing becomes empty.
/// Every record and list is new, so that later messages change nothing behind the parts' backs.
/// </summary>
public sealed partial class ContentsPartSystem
{
    public static DbAccount ConvertToDbAccount(GDAccount? inAccount) => new(TimeStandard.Utc)
    {
        userNickname = inAccount?.userNickname ?? "",
        userExp = inAccount?.userExp ?? 0,
        createTime = DateOfMs(inAccount?.createTime ?? 0),
        lastLoginTime = DateOfMs(inAccount?.lastLoginTime ?? 0),
    };

    /// <summary>
    /// The server's adCompleteTicks is read as a stamp in seconds despite its name, as are the
    /// other fields here that go through Ticks; only the result is in ticks.
    /// </summary>
    public static DbArtifact ConvertToDbArtifact(GDArtifact? inArtifact) => new()
    {
        adCompleteTicks = Ticks(inArtifact?.adCompleteTicks),
        isContentsOpen = inArtifact?.isContentsOpen ?? false,
        userArtifactList = Each(inArtifact?.userArtifactList, ConvertToArtifactData),
    };

    public static ArtifactData ConvertToArtifactData(GDArtifactData inArtifact) =>
        new(inArtifact.id, inArtifact.level, inArtifact.isNew) { Count = inArtifact.count };

    public static DbAsset ConvertToDbAsset(GDAsset? inAsset) => new(TimeStandard.Utc)
    {
        staminaChargeTimeTicks = Ticks(inAsset?.staminaChargeTimeTicks),
        stamina = inAsset?.stamina ?? 0,
        gold = inAsset?.gold ?? 0,
        cash = inAsset?.cash ?? 0,
        mythUpItem = inAsset?.mythUpItem ?? 0,
        pickupToken = inAsset?.pickupToken ?? 0,
        artifactToken = inAsset?.artifactToken ?? 0,
    };

    public static DbStaminaLevel ConvertToDbStaminaLevel(GDStaminaLevel? inLevel) => new()
    {
        isContentsOpen = inLevel?.isContentsOpen ?? false,
        lastBoostDateTimeTicks = Ticks(inLevel?.lastBoostDateTimeTicks),
        todayBoostCount = inLevel?.todayBoostCount ?? 0,
    };

    /// <summary>
    /// A missing mode still gives a record, closed and with zeros, so the battle part gets no null.
    /// The ad count is narrowed by a plain cast and has to fit in an int.
    /// </summary>
    public static DbBattle ConvertToDbBattle(GDBattleData? inBattle) => new()
    {
        normalData = ConvertToGameBattleMode(inBattle?.normalData),
        hardData = ConvertToGameBattleMode(inBattle?.hardData),
        todayWatchAdCount = (int)(inBattle?.todayWatchAdCount ?? 0),
    };

    public static DbBattleMode ConvertToGameBattleMode(GDBattleMode? inMode) => new()
    {
        isContentsOpen = inMode?.isContentsOpen ?? false,
        bestWave = inMode?.bestWave ?? 0,
        bestPlayTime = inMode?.bestPlayTime ?? 0,
        playCount = inMode?.playCount ?? 0,
        clearCount = inMode?.clearCount ?? 0,
        getFirstRewardWave = [.. inMode?.getFirstRewardWave ?? []],
        getFirstPremiumRewardWave = [.. inMode?.getFirstPremiumRewardWave ?? []],
        correctionData = ConvertToGameUserBattleCorrection(inMode?.correctionData),
    };

    public static DbUserBattleCorrection ConvertToGameUserBattleCorrection(GDUserBattleCorrection? inCorrection) => new() { FailedCount = inCorrection?.failedCount ?? 0 };

    public static DbBattlePass ConvertToDbBattlePass(GDBattlePass? inPass) => new(TimeStandard.Utc)
    {
        updateTimeTicks = Ticks(inPass?.updateTimeTicks),
        isUpgrade = inPass?.isUpgrade ?? false,
        passExp = inPass?.passExp ?? 0,
        isUpdatedTable = inPass?.isUpdatedTable ?? false,
        getCommonRewardIdList = [.. inPass?.getCommonRewardIdList ?? []],
        getUpgradeRewardIdList = [.. inPass?.getUpgradeRewardIdList ?? []],
    };

    public static DbDailyQuest ConvertToDbDailyQuest(GDDailyQuest? inQuest) => new()
    {
        targetTimeTick = Ticks(inQuest?.targetTimeTick),
        totalPoint = inQuest?.totalPoint ?? 0,
        rewardedIds = [.. inQuest?.rewardedIds ?? []],
        dailyQuests = Each(inQuest?.dailyQuests, static slot =>
            new DailyQuestSlotData { TableId = slot.tableId, CurrentValue = slot.currentValue, IsRewarded = slot.isRewarded }),
    };

    public static DbUserAchievement ConvertToDbUserAchievement(GDUserAchievement? inAchievement) =>
        new() { userAchievements = ConvertToAchievementData(inAchievement?.userAchievements) };

    public static List<AchievementUserData> ConvertToAchievementData(List<GDAchievementUserData>? inAchievements) =>
        Each(inAchievements, static one => new AchievementUserData
        {
            ApplyValue = one.applyValue,
            isActive = one.isActive,
            achievementId = one.achievementId,
            isRewarded = one.isRewarded,
            progressValue = one.progressValue,
        });

    public static DbPurchase ConvertToDbPurchase(GDPurchase? inPurchase) => new()
    {
        purchaseRecords = Each(inPurchase?.purchaseRecords, static record => new UserPurchaseRecord(record.purchaseId, record.purchaseCount)),
    };

    /// <summary>
    /// Each of the three rankings can be missing on its own. Their times come in milliseconds; the
    /// last rank dates stay DateTime, while the previous reward times are stored as the ticks of
    /// the converted time.
    /// </summary>
    public static DbRanking ConvertToDbRanking(GDRanking? inRanking)
    {
        var (lucky, speed, conqueror) = (inRanking?.luckyRanking, inRanking?.speedRanking, inRanking?.conquerorRanking);
        // The inner braces without "new" fill records that DbRanking already holds, so these must
        // exist as soon as it is built.
        return new DbRanking(TimeStandard.Utc)
        {
            luckyRanking =
            {
                luckyPoint = lucky?.luckyPoint ?? 0,
                lastLuckyRank = lucky?.lastLuckyRank ?? 0,
                lastLuckyRankDate = DateOfMs(lucky?.lastLuckyRankDate ?? 0),
                isContentsOpen = lucky?.isContentsOpen ?? false,
            },
            speedRanking =
            {
                previousSpeedRewardTime = DateOfMs(speed?.previousSpeedRewardTime ?? 0).Ticks,
                isContentsOpen = speed?.isContentsOpen ?? false,
                previousHardRewardTime = DateOfMs(speed?.previousHardRewardTime ?? 0).Ticks,
                isHardContentsOpen = speed?.isHardContentsOpen ?? false,
            },
            conquerorRanking =
            {
                lastConquerorRankDate = DateOfMs(conqueror?.lastConquerorRankDate ?? 0),
                previousConquerorRewardTime = DateOfMs(conqueror?.previousConquerorRewardTime ?? 0).Ticks,
                lastConquerorRankClearCount = conqueror?.lastConquerorRankClearCount ?? 0,
                isContentsOpen = conqueror?.isContentsOpen ?? false,
                previousHardRewardTime = DateOfMs(conqueror?.previousHardRewardTime ?? 0).Ticks,
                lastHardRankClearCount = conqueror?.lastHardRankClearCount ?? 0,
                isHardContentsOpen = conqueror?.isHardContentsOpen ?? false,
            },
        };
    }

    /// <summary>
    /// Event data can come as documents by kind or as entries in serializedData, and the documents
    /// go first. With a readable lucky run and one unknown kind the map gets one entry and
    /// Deserialize is not called; with the unknown kind alone the map stays empty and Deserialize
    /// is called.
    /// </summary>
    public static DbRotateEvent ConvertToDbRotateEvent(GDRotateEvent? inEvents)
    {
        var events = new DbRotateEvent
        {
            tavoraCount = inEvents?.tavoraCount ?? 0,
            isContentsOpen = inEvents?.isContentsOpen ?? false,
            serializedData = Each(inEvents?.serializedData, static entry =>
                new RotateEventSerializedData((eRotateOutGameType)entry.outGameType, entry.rawData)),
        };
        foreach (var (kind, value) in inEvents?.rotateEventData ?? [])
        {
            // The kind decides which class the document is read into. A kind without a case gives
            // null and is dropped, so a new event needs its case here before its document counts.
            CommonRotateEventData? data = (eRotateOutGameType)kind switch
            {
                eRotateOutGameType.LUCKY_RUN => QevUtils.Q2O<UserLuckyRunData>(value?.AsDocument),
                eRotateOutGameType.SPIN_WHEEL => QevUtils.Q2O<SpinWheelData>(value?.AsDocument),
                _ => null,
            };
            if (data != null) events.rotateEventData[(eRotateOutGameType)kind] = data;
        }
        if (events.rotateEventData.Count == 0) events.Deserialize();
        // Stands after both ways of filling the map, so the times are shifted from UTC whichever
        // was taken. Only the objects change, not the map, so it can be walked meanwhile.
        foreach (var data in events.rotateEventData.Values)
        {
            data.targetTime = TimeStandard.FromUtc(data.targetTime);
            // The lucky run has a second time of its own; without this step it would stay in UTC
            // while targetTime is shifted.
            if (data is UserLuckyRunData race) race.lastUpdatedTime = TimeStandard.FromUtc(race.lastUpdatedTime);
        }
        return events;
    }

    /// <summary>
    /// Load reads this section and Read does not, so an answer that the hub merely follows leaves
    /// the waiting rewards alone. Without a level-up both levels are 0 and the list is empty.
    /// </summary>
    public static DbUnprocessedReward ConvertToDbUnprocessedReward(GDUnprocessedReward? inReward) => new()
    {
        unprocessedArtifactReward = Each(inReward?.unprocessedArtifactReward, static one =>
            new ArtifactRewardData { artifactId = one.artifactId, rewardCount = one.rewardCount }),
        unprocessedUnitReward = Each(inReward?.unprocessedUnitReward, static one =>
            new UnitRewardData { unitId = one.unitId, rewardCount = one.rewardCount }),
        unprocessedAssetReward = Each(inReward?.unprocessedAssetReward, ConvertToAssetReward),
        unprocessedLevelUpReward =
        {
            preLevel = inReward?.unprocessedLevelUpReward?.preLevel ?? 0,
            postLevel = inReward?.unprocessedLevelUpReward?.postLevel ?? 0,
            rewardList = Each(inReward?.unprocessedLevelUpReward?.rewardList, ConvertToAssetReward),
        },
    };

    /// <summary>
    /// A missing refresh list becomes two zeros and not an empty list, so there are still two
    /// counters to read; a list that did come is copied at its own length.
    /// </summary>
    public static DbShop ConvertToDpShop(GDShop? inShop) => new()
    {
        updateTimeTicks = Ticks(inShop?.updateTimeTicks),
        dailyRefreshCount = [.. inShop?.dailyRefreshCount ?? [0, 0]],
        currentDailyGoodsIdList = Each(inShop?.currentDailyGoodsIdList, static slot =>
            new UserDailyRecordData { shopId = slot.shopId, goodsId = slot.goodsId }),
        userPurchaseRecords = Each(inShop?.userPurchaseRecords, static one =>
            new UserPurchaseRecordData { shopId = one.shopId, purchaseCount = one.purchaseCount }),
    };

    /// <summary>
    /// NO_END is a mark and not a time, so it is compared in its raw form and passed on as it is;
    /// through Ticks it would be converted like a date and no longer match. Other ends and the
    /// claim times become ticks.
    /// </summary>
    public static DbSubscribe ConvertToDbSubscribe(GDSubscribe? inSubscribe) => new()
    {
        userSubscribeRecords = Each(inSubscribe?.userSubscribeRecords, static record => new UserSubscribeRecordData
        {
            tableId = record.tableId,
            subscriptionExpireTick = record.subscriptionExpireTick == Subscription.NO_END ? Subscription.NO_END : Ticks(record.subscriptionExpireTick),
            getRewardTickList = Each(record.getRewardTickList, static claim => Ticks(claim)),
        }),
    };

    /// <summary>
    /// The ends become ticks here, while ConvertToETriggerTypeDict leaves its ends in Unix seconds,
    /// so the two cannot be compared directly.
    /// </summary>
    public static DbTriggerProduct ConvertToDbTriggerProduct(GDTriggerProduct? inTrigger) => new()
    {
        triggerProducts = Each(inTrigger?.triggerProducts, static offer => new UserTriggerData
        {
            tableStringId = offer.tableStringId ?? "",
            targetTimeTick = Ticks(offer.targetTimeTick),
            isShowing = offer.isShowing,
            isPurchased = offer.isPurchased,
            ablePurchaseCount = offer.ablePurchaseCount,
        }),
    };

    public static DbTutorial ConvertToDbTutorial(GDTutorial? inTutorial) => new() { clearTutorialIds = [.. inTutorial?.clearTutorialIds ?? []] };

    public static DbUnit ConvertToDbUnit(GDUnit? inUnit) =>
        new() { userUnitList = Each(inUnit?.userUnitList, static one => new UnitData(one.unitId, one.level, one.count, one.isNew)) };

    /// <summary>
    /// The marks come out as exactly two, which UpdateCollection relies on. Longer lists are cut
    /// and shorter ones count as no marks: [true, false, true] gives [true, false], but [true]
    /// gives [false, false], as does null. The constructor takes id, level and kills as three ints
    /// by position, so a swap would still compile.
    /// </summary>
    public static DbMonsterCollection ConvertToDbMonsterCollection(GDMonsterCollection? inCollection) => new()
    {
        isContentsOpen = inCollection?.isContentsOpen ?? false,
        monsterCollectionList = Each(inCollection?.monsterCollectionList, static one =>
            new MonsterCollectionData(one.id, one.level, one.killCount, one.isNew)
            {
                discoverList = one.discoverList is [var isMet, var isRewarded, ..] ? [isMet, isRewarded] : [false, false],
            }),
    };

    /// <summary>Offers with their ends in Unix seconds.</summary>
    public static Dictionary<eTriggerType, long> ConvertToETriggerTypeDict(Dictionary<int, long>? inTriggers) =>
        (inTriggers ?? []).ToDictionary(static pair => (eTriggerType)pair.Key, static pair => pair.Value);

    public static List<IPickUpRpc.PickUpResult> ConvertToPickUpResults(List<GDPickupResult>? inResults) =>
        Each(inResults, static result => new IPickUpRpc.PickUpResult
        {
            isRewardSideLeft = result.isRewardSideLeft,
            successResult = ConvertToPickUpResultAssets(result.successResult),
            failResult = ConvertToPickUpResultAssets(result.failResult),
        });

    public static List<IPickUpRpc.PickUpResultAsset> ConvertToPickUpResultAssets(List<GDPickUpResultAsset>? inAssets) => Each(inAssets, static one =>
        new IPickUpRpc.PickUpResultAsset((int)one.selectTypeId, (int)one.selectIdx, one.selectedCount) { selectedUnitId = one.selectedUnitId });

    /// <summary>
    /// Unlike a container filled through the Add methods, this one has all its maps, empty if
    /// nothing changed, so readers have to treat an empty map and a missing one alike. The casts
    /// check nothing: a number that the enum lacks stays as a key. Unit counts are copied without
    /// the test in AddUnit.
    /// </summary>
    public static ChangeContainer ConvertGDtoPdContainer(OChangeContainer? inChanges) => new()
    {
        changedAssets = (inChanges?.changedAssets ?? []).ToDictionary(static pair => (eAssetType)pair.Key, static pair => pair.Value),
        changedUnits = new(inChanges?.changedUnits ?? []),
        changedQuests = (inChanges?.changedQuests ?? []).ToDictionary(static pair => (eDailyQuestType)pair.Key, static pair => pair.Value),
        changedTrigger = ConvertToETriggerTypeDict(inChanges?.changedTrigger),
    };

    public static GDBattleInfoLogData ConvertToGameInfoLogData(BattleInfoLogData inInfo) =>
        new() { battleLevel = inInfo.battle_level, battleMode = inInfo.battle_mode, staminaBoostLevel = inInfo.stamina_boost_level };

    /// <summary>
    /// The fields are copied one by one, so a counter added to the game's record reaches the
    /// server's only with a line here.
    /// </summary>
    public static GDBattleResultLogData ConvertToGameResultLogData(BattleResultLogData inResult) => new()
    {
        clearWave = inResult.clear_wave,
        resultType = inResult.result_type,
        playTime = inResult.play_time,
        watchRewardAd = inResult.watch_reward_ad,
        spinLegendCount = inResult.spin_legend_count,
        spinEpicCount = inResult.spin_epic_count,
        upgradeLegendCount = inResult.upgrade_legend_count,
        upgradeEpicCount = inResult.upgrade_epic_count,
        mythUnitCount = inResult.myth_unit_count,
        getEquipCount = inResult.get_equip_count,
        inventoryEquipCount = inResult.inventory_equip_count,
    };

    private static AssetRewardData ConvertToAssetReward(GDAssetRewardData inReward) => new(inReward.assetId, inReward.rewardCount);

    /// <summary>
    /// Builds the list at once, so later changes to the source list do not reach it. Null gives an
    /// empty list, but elements go to the converter unchecked, so the list itself must hold no
    /// null.
    /// </summary>
    private static List<TTo> Each<TFrom, TTo>(List<TFrom>? inList, Func<TFrom, TTo> inConvert) => [.. (inList ?? []).Select(inConvert)];

    /// <summary>
    /// A missing stamp is passed on as 0 and cannot be told from a real 0 afterwards.
    /// </summary>
    private static long Ticks(long? inSeconds) => TimeStandard.ConvertStampToTicks(inSeconds ?? 0, false);

    /// <summary>
    /// The same moment is 1700000000 for Ticks and 1700000000000 here. The result is already in
    /// standard time and must not be shifted again.
    /// </summary>
    private static DateTime DateOfMs(long inMilliseconds) => TimeStandard.ConvertTimestampToDateTime(inMilliseconds, true);
}
