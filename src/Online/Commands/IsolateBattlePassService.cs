/*
 * Typed entry points that differ only in their records. Each request is a ReqBase of its answer,
 * from which the compiler infers the answer type in Ask.
 */
namespace Fair.Game.Online;

public sealed class IsolateBattlePassService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<BattlePass_CheckDailyUpdateR>> CheckDailyUpdate(BattlePass_CheckDailyUpdate data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<BattlePass_ConfirmAllRewardR>> ConfirmAllReward(BattlePass_ConfirmAllReward data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<BattlePass_ConfirmRewardR>> ConfirmReward(BattlePass_ConfirmReward data, CmdOption opt = default) =>
        Ask(data, opt);
}
