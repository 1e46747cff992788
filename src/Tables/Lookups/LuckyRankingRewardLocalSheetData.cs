namespace Fair.Tables;

/// <summary>The steps of the lucky track.</summary>
public sealed class LuckyRankingRewardLocalSheetData(DataContainer<LuckyRankingReward> inLevels)
{
    public IReadOnlyDictionary<int, LuckyRankingReward> LuckyRewardDataPerLevelDic { get; } = inLevels.Values.ToDictionary(row => row.Id);

    /// <summary>All that the levels after the first number, up to and with the second, pay together.</summary>
    public IReadOnlyDictionary<eAssetType, int> GetRewards(int prevLevel, int nextLevel)
        => inLevels.Values.Where(row => row.Id > prevLevel && row.Id <= nextLevel)
            .GroupBy(row => row.Reward).ToDictionary(rows => rows.Key, rows => rows.Sum(row => row.RewardValue));

    public bool TryGetNeedPoint(int currentLevel, out int nextLevelCost)
    {
        bool isFound = LuckyRewardDataPerLevelDic.TryGetValue(currentLevel, out var row);
        nextLevelCost = row?.LuckyPoint ?? 0;
        return isFound;
    }
}
