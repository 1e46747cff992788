/*
 * Checks the sheets about progress and rewards, and that GameConfig agrees with the game's own
 * settings. Check runs the parts one after another; they share nothing but the Lint, to which they
 * report, so their order matters only for the order of the findings. Many rules guard lists that
 * belong together by position, such as counts and costs, or weights and grades.
 */
namespace Fair.Tables.Lint;

/// <summary>Levels, odds, rankings, quests and events.</summary>
internal static class EconomyRules
{
    public static void Check(Lint lint)
    {
        var t = lint.Tables;
        CheckLevels(lint);
        CheckPickups(lint);
        CheckBands(lint, t.SpeedRankingReward.Values, row => (row.StartRank, row.EndRank));
        CheckBands(lint, t.SpeedRankingHardReward.Values, row => (row.StartRank, row.EndRank));
        CheckBands(lint, t.ConquerorRankingReward.Values, row => (row.StartRank, row.EndRank));
        CheckBands(lint, t.ConquerorRankingHardReward.Values, row => (row.StartRank, row.EndRank));

        lint.ExpectRising(t.LuckyRankingReward.Values, row => row.LuckyPoint);
        lint.ExpectRising(t.DailyQuestRewardInfo.Values, row => row.TargetPoint);
        int points = t.DailyQuestInfo.Values.Sum(row => row.GetPoint);
        // The last row stands for the highest target, which the rising order above ensures. With
        // quests worth 10, 20 and 30 points a day has 60, so a last target of 70 could not be
        // reached. The sheet needs at least one row.
        lint.Expect(t.DailyQuestRewardInfo.Values[^1], t.DailyQuestRewardInfo.Values[^1].TargetPoint <= points, $"at most the {points} points of a day");
        // Rows keep the sheet's order within their group, so tiers of different achievements may
        // be mixed in the sheet.
        foreach (var tiers in t.AchievementInfo.Values.GroupBy(row => row.AchievementFuncId))
            lint.ExpectRising(tiers, row => row.RequiredPoint);
        foreach (var row in t.AchievementInfo.Values)
            lint.Expect(row, row.RewardId is eAssetType.STAMINA or eAssetType.CASH or eAssetType.GOLD or eAssetType.MYTH_STONE);
        foreach (var row in t.MonsterCollectionInfo.Values)
            lint.Expect(row, row.GoodsType is eAssetType.CASH or eAssetType.MYTH_STONE or eAssetType.ARTIFACT_TOKEN);

        CheckWheel(lint);
        CheckRace(lint);
        CheckSettings(lint);
    }

    private static void CheckLevels(Lint lint)
    {
        var t = lint.Tables;
        foreach (var row in t.ArtifactLevelUpInfo.Values) lint.Expect(row, row.LevelUpCount.Length == row.LevelUpCost.Length);
        // A grade without a cost row gives null, which equals no MaxLevel, so it becomes a finding
        // and not an exception.
        foreach (var row in t.ArtifactInfo.Values)
            lint.Expect(row, t.ArtifactLevelUpInfo.Values.FirstOrDefault(costs => costs.Grade == row.Grade)?.LevelUpCount.Length == row.MaxLevel,
                "a cost for each level up to MaxLevel");
        lint.Expect("ArtifactInfo", t.ArtifactInfo.GetData(404) is { isUse: true }, "artifact 404, which raises the stamina limit");
        var (gold, material) = (lint.Caches.UnitUpgrade.UpgradeCostDic, lint.Caches.UnitUpgrade.UpgradeMaterialDic);
        // A grade missing from either dictionary is reported too: the key is asked for before the
        // gold list is read, and a missing material list gives null, which equals no count.
        for (int grade = 1; grade <= 5; grade++)
            lint.Expect("UnitUpgradeSet",
                gold.ContainsKey(grade) && gold[grade].Count == material.GetValueOrDefault(grade)?.Count,
                $"equally long lists of gold and copies for grade {grade}");
    }

    private static void CheckPickups(Lint lint)
    {
        var pickup = lint.Caches.Pickup;
        foreach (string id in pickup.PickupBaseDic.Keys)
        {
            var row = lint.Tables.PickupSet.GetData(id)!;
            // The lengths are checked on their own because Zip below stops at the end of the
            // shorter list and would pass over the rest.
            lint.Expect(row, row.Probs.Length == 5 && row.PickProbs.Length == 5);
            lint.Expect(row, row.Probs.Zip(row.PickProbs).All(pair => pair.Second <= pair.First),
                "nothing to be won more often than it appears");
        }
        var artifacts = lint.Tables.PickupSet.GetData("artifact_base")!;
        lint.Expect(artifacts, artifacts.Probs.Length == 4);
        // The place in the list gives the grade: a weight above 0 at index 2 needs an artifact of
        // grade 3 that is in use. A weight of 0 needs none.
        foreach (var (index, weight) in artifacts.Probs.Index())
            lint.Expect(artifacts, weight == 0 || lint.Tables.ArtifactInfo.Values.Any(row => row.isUse && (int)row.Grade == index + 1),
                $"an artifact of grade {index + 1}");
    }

    /// <summary>
    /// Bands must start at 1 and follow each other without gap or overlap: 1 to 1, 2 to 4, 5 to 10
    /// passes. The next start is taken from the row's own end even if the row failed, so 1 to 1, 3
    /// to 5, 6 to 9 gives one finding, at the 3.
    /// </summary>
    private static void CheckBands<T>(Lint lint, IReadOnlyList<T> inRows, Func<T, (int Start, int End)> inBand) where T : ITableData
    {
        int next = 1;
        foreach (var row in inRows)
        {
            var (start, end) = inBand(row);
            // The label of a band of two would show only the first place.
            lint.Expect(row, start == next && end >= start && end != start + 1, $"a band from {next} on, not of two places");
            next = end + 1;
        }
    }

    private static void CheckWheel(Lint lint)
    {
        var t = lint.Tables;
        lint.ExpectRising(t.SpinWheelReward.Values, row => row.RequireValue);
        int cheapest = t.SpinWheelCost.Values.Min(row => row.Cost);
        // If the cheapest spin costs 100, a row with ratio 5 must cost 500. The cheapest row
        // itself therefore needs ratio 1, unless it is free.
        foreach (var row in t.SpinWheelCost.Values) lint.Expect(row, row.Cost == cheapest * row.RatioValue);
        var slices = t.SpinWheelRoulette.Values;
        lint.Expect("SpinWheelRoulette", slices.Count(row => row.Type == eGradeType.LEGENDARY) == 1);
        lint.Expect("SpinWheelRoulette", slices.Count(row => row.IsOneMore) == 1);
        // Doubling spares a division. Of a sum of 100, a slice of 49 passes and one of 50 does
        // not.
        foreach (var row in slices.Where(row => row.IsOneMore))
            lint.Expect(row, row.Probability * 2 < slices.Sum(slice => slice.Probability), "a chance below a half, or the wheel hardly stops");
    }

    private static void CheckRace(Lint lint)
    {
        var t = lint.Tables;
        foreach (var row in t.LuckyRunAiInfo.Values)
        {
            lint.Expect(row, row.Probability > 0);
            // The list patterns match exactly two values, so a list of another length is reported
            // and not read past its end.
            lint.Expect(row, row.IncreaseValue is [var least, var below] && least < below);
            lint.Expect(row, row.MaxWaveRange is [var from, var to] && from < to);
        }
        lint.Expect("LuckyRunAiInfo", t.LuckyRunAiInfo.Values.Max(row => row.MaxWaveRange[^1]) == 500,
            "the longest run to end where the track ends, at 500");
        int runners = t.RotateOutGameSystem.Values.First(row => row.SystemType == eRotateOutGameType.LUCKY_RUN).Value;
        // One runner needs no name from the sheet: 100 runners need at least 99. The row for
        // LUCKY_RUN must exist, since First throws without it.
        lint.Expect("AiFakeNickNames", t.AiFakeNickNames.Count >= runners - 1);
        lint.ExpectUnique(t.AiFakeNickNames.Values, row => row.NickName);
    }

    private static void CheckSettings(Lint lint)
    {
        var settings = lint.Settings;
        // Each setting here is kept twice, in the sheet and in the settings file. Rows of other
        // types pass.
        foreach (var row in lint.Tables.GameConfig.Values)
            lint.Expect(row, row.Type switch
            {
                eGameSettingType.SHOP_DAILY_REFRESH_AD_COUNT => row.Value == settings.ShopDailyRefreshAdsCount,
                eGameSettingType.SHOP_DAILY_REFRESH_GOLD_COUNT => row.Value == settings.ShopDailyRefreshGoldCount,
                eGameSettingType.SHOP_DAILY_REFRESH_GOLD_COST => row.Value == settings.ShopDailyRefreshGoldCost,
                _ => true,
            }, "the value of the game's settings");
        // The pattern also fails for a list that is null, so one left out of the settings file is
        // reported here.
        lint.Expect("GameConfig", settings is
        {
            SpinCoinRewardValue.Length: 4, SlotTypeProb.Length: 3, UnitSellPrice.Length: 4, RandomRewardProbs.Length: 9,
        }, "full lists in the game's settings");
    }
}
