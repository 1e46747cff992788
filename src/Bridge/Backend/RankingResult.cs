/*
 * Serves both leaderboard queries: DefaultRankingClient fills Rankings for one and MyRanking for
 * the other.
 */
namespace Fair.Game.Bridge.Backend;

public sealed class RankingResult
{
    public bool IsSuccess { get; set; }
    public List<RankData>? Rankings { get; set; }
    public RankData? MyRanking { get; set; }
    public int TotalCount { get; set; }
}
