namespace Fair.Game.Bridge.Backend;

/// <summary>One leaderboard.</summary>
public interface IRankingClient
{
    Task<RankingResult> GetRankingAsync(int offset, int limit);

    /// <summary>The player's own entry.</summary>
    Task<RankingResult> GetMyRankingAsync();

    Task<bool> UpdateScoreAsync(long score);
}
