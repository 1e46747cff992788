/*
 * Builds the one role on which the serializers are compared. Everything in it comes from constants
 * and list positions, with no clock and no chance, so every call gives equal content and the byte
 * counts of separate runs can be compared. Make fills the record, Mode supplies the two battle
 * modes and Many the lists. Changing a count or a value changes the sizes and times that are
 * measured.
 */
namespace Fair.Protocol.Bench;

/// <summary>A player some months into the game, with everything the sheets offer.</summary>
internal static class SampleRole
{
    /// <summary>
    /// Members written as name = { ... } without new set values on an object that GDRole has
    /// already created, so a member left null there would throw. The lists vary by position:
    /// artifact levels run 0 to 5 and start again, the first 40 of 70 achievements are rewarded,
    /// and only the last of 30 units is new. Each subscription's reward ticks go back by 86,400 per
    /// entry, from 1,766,620,800 to 1,766,534,400 and on. The dictionaries need distinct keys,
    /// which counter_0 to counter_29 are.
    /// </summary>
    public static GDRole Make() => new()
    {
        id = 4_300_127, uId = 9_120_455, sId = 1, uKey = "u-9120455", platform = "desktop", platformUId = "desktop-77120",
        loginPlatform = "desktop", loginType = "guest",
        account = { userNickname = "달토끼", img = "rabbit", createTime = 1_760_000_000, lastLoginTime = 1_766_620_800_123, userExp = 48_200 },
        userAd = { adCompletedCount = 112 },
        artifact = { adCompleteTicks = 1_766_620_800, isContentsOpen = true, userArtifactList = Many(28, i => new GDArtifactData { id = 1001 + i, level = i % 6, count = i * 3 }) },
        asset = { staminaChargeTimeTicks = 1_766_620_800, stamina = 22, gold = 184_350, cash = 2_310, mythUpItem = 14, pickupToken = 37, artifactToken = 5 },
        battle = { normalData = Mode(60), hardData = Mode(34), todayWatchAdCount = 2 },
        battlePass = { updateTimeTicks = 1_767_200_000, isUpgrade = true, passExp = 2_150, getCommonRewardIdList = Many(31, i => i + 1), getUpgradeRewardIdList = Many(31, i => i + 1) },
        dailyQuest = { targetTimeTick = 1_766_678_400, totalPoint = 60, rewardedIds = [1, 2],
            dailyQuests = Many(11, i => new GDDailyQuestSlotData { tableId = 10 + i, currentValue = i, isRewarded = i < 6 }) },
        monsterCollection = { isContentsOpen = true,
            monsterCollectionList = Many(44, i => new GDMonsterCollectionData { id = 20001 + i, level = i % 5, killCount = i * 97, discoverList = [true, i % 2 == 0] }) },
        purchase = { purchaseRecords = Many(12, i => new GDUserPurchaseRecord { purchaseId = 300 + i, purchaseCount = 1 }) },
        ranking = { luckyRanking = { luckyPoint = 820, lastLuckyRank = 4, lastLuckyRankDate = 1_766_620_800_000, isContentsOpen = true } },
        rotateEvent = { tavoraCount = 9, isContentsOpen = true, serializedData = [new() { outGameType = 2,
            rawData = """{"spinPoint":120,"gaugePoint":30,"lastRewardedId":3,"targetTime":1766700000000,"isNew":false,"outGameType":2}""" }] },
        shop =
        {
            updateTimeTicks = 1_766_678_400, dailyRefreshCount = [1, 2],
            currentDailyGoodsIdList = Many(6, i => new GDUserDailyRecordData { shopId = 500 + i, goodsId = 105_001 + i }),
            userPurchaseRecords = Many(40, i => new GDUserPurchaseRecordData { shopId = 400 + i, purchaseCount = i % 3 }),
        },
        subscribe = { userSubscribeRecords = Many(2,
            i => new GDUserSubscribeRecordData { tableId = i + 1, subscriptionExpireTick = 1_768_000_000, getRewardTickList = Many(20, d => 1_766_620_800L - d * 86_400) }) },
        triggerProduct = { triggerProducts = Many(15,
            i => new GDUserTriggerData { tableStringId = $"package_trigger_{i}", targetTimeTick = 1_766_700_000, isShowing = i < 2, ablePurchaseCount = 1 }) },
        tutorial = { clearTutorialIds = Many(18, i => i + 1) },
        unit = { userUnitList = Many(30, i => new GDUnitData { unitId = 101_001 + i * 100, level = i % 15 + 1, count = i * 7, isNew = i == 29 }) },
        achievement = { userAchievements = Many(70, i => new GDAchievementUserData { isActive = true, achievementId = 1 + i, isRewarded = i < 40, progressValue = i * 13 }) },
        totalGameCount = 412, lastResetTime = 1_766_592_000,
        statistics = Many(30, i => i).ToDictionary(i => $"counter_{i}", i => i * 1_000L),
        statisticsTime = Many(30, i => i).ToDictionary(i => $"counter_{i}", i => 1_766_000_000L + i),
        pickUpSeed = 8_812_345_901,
    };

    /// <summary>
    /// The number of waves sets the best wave and the length of both reward lists; play and clear
    /// counts are the same for both modes. Mode(60) gives first rewards 1 to 60 and premium rewards
    /// 1 to 30, Mode(34) gives 1 to 34 and 1 to 17. An odd number would be halved downwards.
    /// </summary>
    private static GDBattleMode Mode(int waves) => new()
    {
        isContentsOpen = true, bestWave = waves, bestPlayTime = 1_240, playCount = 206, clearCount = 31,
        getFirstRewardWave = Many(waves, i => i + 1), getFirstPremiumRewardWave = Many(waves / 2, i => i + 1),
    };

    /// <summary>
    /// Calls make with 0 to count - 1 in order, so Many(3, i =&gt; i + 1) is 1, 2, 3. A count of 0
    /// gives an empty list, a negative one throws.
    /// </summary>
    private static List<T> Many<T>(int count, Func<int, T> make) => [.. Enumerable.Range(0, count).Select(make)];
}
