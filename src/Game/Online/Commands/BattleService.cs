/*
 * Typed entry points for the battle commands; the shared Isolate finds the command and sends it.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class BattleService
{
    public static Task<ReceiveMsg<Battle_ConfirmWaveItemFirstRewardR>> ConfirmWaveItemFirstReward(Battle_ConfirmWaveItemFirstReward data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    /// <summary>
    /// A refusal comes back as a code other than 0, so check it before reading the record.
    /// </summary>
    public static Task<ReceiveMsg<Battle_SetBattleResultR>> SetBattleResult(Battle_SetBattleResult data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Battle_StartBattleR>> StartBattle(Battle_StartBattle data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
