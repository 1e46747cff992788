/*
 * Typed entry points for the battle pass commands, each a plain hand-over to the shared Isolate.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class BattlePassService
{
    /// <summary>
    /// With opt left out, the command table decides whether the request goes by HTTP.
    /// </summary>
    public static Task<ReceiveMsg<BattlePass_CheckDailyUpdateR>> CheckDailyUpdate(BattlePass_CheckDailyUpdate data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<BattlePass_ConfirmAllRewardR>> ConfirmAllReward(BattlePass_ConfirmAllReward data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<BattlePass_ConfirmRewardR>> ConfirmReward(BattlePass_ConfirmReward data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
