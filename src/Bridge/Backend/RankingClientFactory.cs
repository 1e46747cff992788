/*
 * Hands out leaderboard clients by id from a dictionary in the current stage's State, so stages
 * don't share clients.
 */
namespace Fair.Game.Bridge.Backend;

/// <summary>The leaderboards by their ids, each made once.</summary>
public static class RankingClientFactory
{
    private static State Own => Stage.Current.Get<State>();

    /// <summary>
    /// A miss stores the new client and returns it in one expression.
    /// </summary>
    public static IRankingClient CreateByRankId(string rankId) =>
        Own.clients.TryGetValue(rankId, out var known) ? known : Own.clients[rankId] = new DefaultRankingClient();

    public static Task<RankIdsResult> GetRankIdsAsync() => Task.FromResult(new RankIdsResult(true, []));

    private sealed class State
    {
        public Dictionary<string, IRankingClient> clients = [];
    }
}
