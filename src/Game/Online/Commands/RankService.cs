/*
 * Typed entry points for the ranking commands, sent through the shared Isolate.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class RankService
{
    /// <summary>
    /// Headers and timeout in opt count only when the command goes by HTTP.
    /// </summary>
    public static Task<ReceiveMsg<Rank_GetLuckyRankRewardR>> GetLuckyRankReward(Rank_GetLuckyRankReward data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Rank_RefreshLastRewardR>> RefreshLastReward(Rank_RefreshLastReward data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Rank_ScoreListR>> ScoreList(Rank_ScoreList data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
