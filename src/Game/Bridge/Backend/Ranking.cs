/*
 * Answers leaderboard questions from memory: RankingClientFactory keeps one DefaultRankingClient
 * per rank id, whose tasks are complete when returned. Reads succeed with no rows, and a score
 * sent in is accepted but not kept, so a later read does not show it.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>One leaderboard.</summary>
public interface IRankingClient
{
    Task<RankingResult> GetRankingAsync(int offset, int limit);

    /// <summary>The player's own entry.</summary>
    Task<RankingResult> GetMyRankingAsync();

    Task<bool> UpdateScoreAsync(long score);
}

public sealed class RankingResult
{
    public bool IsSuccess { get; set; }
    /// <summary>
    /// An empty list after GetRankingAsync, but null after GetMyRankingAsync, which fills MyRanking
    /// instead.
    /// </summary>
    public List<RankData>? Rankings { get; set; }
    public RankData? MyRanking { get; set; }
    public int TotalCount { get; set; }
}

/// <summary>One row of a leaderboard.</summary>
public sealed class RankData
{
    public string? pId { get; set; }
    public string? userId { get; set; }
    public string? userName { get; set; }
    public long score { get; set; }
    public long createdAt { get; set; }
    public int rank { get; set; }
    public string? etc { get; set; }
    public Dictionary<string, string>? Metadata { get; set; }
}

public sealed record RankIdsResult(bool IsSuccess, List<string> RankIds);

/// <summary>The leaderboards by their ids, each made once.</summary>
public static class RankingClientFactory
{
    private static readonly Dictionary<string, IRankingClient> clients = [];

    /// <summary>
    /// The assignment in the last branch both stores the new client and yields it, so asking twice
    /// for one id gives the same object.
    /// </summary>
    public static IRankingClient CreateByRankId(string rankId) =>
        clients.TryGetValue(rankId, out var known) ? known : clients[rankId] = new DefaultRankingClient();

    public static Task<RankIdsResult> GetRankIdsAsync() => Task.FromResult(new RankIdsResult(true, []));
}

/// <summary>An empty leaderboard. The game's own ranks come from its server.</summary>
public sealed class DefaultRankingClient : IRankingClient
{
    public Task<RankingResult> GetRankingAsync(int offset, int limit) => Task.FromResult(new RankingResult { IsSuccess = true, Rankings = [] });

    /// <summary>
    /// The entry is a blank RankData with rank 0, score 0 and null names, so MyRanking itself is
    /// not null here.
    /// </summary>
    public Task<RankingResult> GetMyRankingAsync() => Task.FromResult(new RankingResult { IsSuccess = true, MyRanking = new RankData() });

    public Task<bool> UpdateScoreAsync(long score) => Task.FromResult(true);
}
