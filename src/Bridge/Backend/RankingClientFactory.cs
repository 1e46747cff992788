namespace Fair.Game.Bridge.Backend;

/// <summary>The leaderboards by their ids, each made once.</summary>
public static class RankingClientFactory
{
    private static readonly Dictionary<string, IRankingClient> clients = [];

    public static IRankingClient CreateByRankId(string rankId) =>
        clients.TryGetValue(rankId, out var known) ? known : clients[rankId] = new DefaultRankingClient();

    public static Task<RankIdsResult> GetRankIdsAsync() => Task.FromResult(new RankIdsResult(true, []));
}
