using Fair.Tables;

namespace Fair.Server;

/// <summary>What the places on the leaderboards are worth.</summary>
internal static class RankingPrizes
{
    public static (eAssetType[] Prizes, int[] Amounts) Of(NollvikTableData inTables, eRankingType inBoard, int inRank) => inBoard switch
    {
        eRankingType.SPEED_RANKING => Band(inTables.SpeedRankingReward, inRank, static row => (row.EndRank, row.Rewards, row.RewardValue)),
        eRankingType.SPEED_RANKING_HARD => Band(inTables.SpeedRankingHardReward, inRank, static row => (row.EndRank, row.Rewards, row.RewardValue)),
        eRankingType.CONQUEROR_RANKING => Band(inTables.ConquerorRankingReward, inRank, static row => (row.EndRank, row.Rewards, row.RewardValue)),
        _ => Band(inTables.ConquerorRankingHardReward, inRank, static row => (row.EndRank, row.Rewards, row.RewardValue)),
    };

    private static (eAssetType[], int[]) Band<T>(DataContainer<T> inSheet, int inRank, Func<T, (int EndRank, eAssetType[] Prizes, int[] Amounts)> inRead)
        where T : class, ITableData
    {
        var bands = inSheet.Values.Select(inRead).ToList();
        var band = bands.Find(band => inRank <= band.EndRank);
        return band.Prizes == null ? (bands[^1].Prizes, bands[^1].Amounts) : (band.Prizes, band.Amounts);
    }
}
