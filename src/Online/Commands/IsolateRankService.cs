/*
 * Sends rank requests and returns their answers. All three share Ask, so a change there to naming,
 * routing or paid orders reaches each of them.
 */
namespace Fair.Game.Online;

public sealed class IsolateRankService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Rank_GetLuckyRankRewardR>> GetLuckyRankReward(Rank_GetLuckyRankReward data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<Rank_RefreshLastRewardR>> RefreshLastReward(Rank_RefreshLastReward data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<Rank_ScoreListR>> ScoreList(Rank_ScoreList data, CmdOption opt = default) => Ask(data, opt);
}
