namespace Fair.Game.Bridge.Backend;

/// <summary>An empty leaderboard. The game's own ranks come from its server.</summary>
public sealed class DefaultRankingClient : IRankingClient
{
    public Task<RankingResult> GetRankingAsync(int offset, int limit) =>
        Task.FromResult(new RankingResult { IsSuccess = true, Rankings = [] });

    public Task<RankingResult> GetMyRankingAsync() => Task.FromResult(new RankingResult { IsSuccess = true, MyRanking = new RankData() });

    public Task<bool> UpdateScoreAsync(long score) => Task.FromResult(true);
}
