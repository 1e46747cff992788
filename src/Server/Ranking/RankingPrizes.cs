/*
 * Turns a final rank into prizes and their amounts by searching the reward sheet of the given
 * board. The caller leaves out rank 0, which would otherwise match the first band.
 */
using Fair.Tables;

namespace Fair.Server;

/// <summary>What the places on the leaderboards are worth.</summary>
internal static class RankingPrizes
{
    public static (eAssetType[] Prizes, int[] Amounts) Of(NollvikTableData inTables, eRankingType inBoard, int inRank)
    {
        // Four sheets of one shape
        (int EndRank, eAssetType[] Prizes, int[] Amounts)[] bands = inBoard switch
        {
            eRankingType.SPEED_RANKING =>
                [.. inTables.SpeedRankingReward.Values.Select(row => (row.EndRank, row.Rewards, row.RewardValue))],
            eRankingType.SPEED_RANKING_HARD =>
                [.. inTables.SpeedRankingHardReward.Values.Select(row => (row.EndRank, row.Rewards, row.RewardValue))],
            eRankingType.CONQUEROR_RANKING =>
                [.. inTables.ConquerorRankingReward.Values.Select(row => (row.EndRank, row.Rewards, row.RewardValue))],
            _ => [.. inTables.ConquerorRankingHardReward.Values.Select(row => (row.EndRank, row.Rewards, row.RewardValue))],
        };
        // The first band that reaches the rank wins, so rows must stand in ascending EndRank. With
        // ends 1, 3 and 10, rank 2 takes the second band, and rank 50 falls back to the last.
        var (_, prizes, amounts) = bands.Where(band => inRank <= band.EndRank).DefaultIfEmpty(bands[^1]).First();
        return (prizes, amounts);
    }
}
