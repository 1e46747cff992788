/*
 * Sends battle requests and returns the answers. Without options the command table decides between
 * HTTP and the connection; a useHttp that is set, true or false, overrides it.
 */
namespace Fair.Game.Online;

public sealed class IsolateBattleService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Battle_ConfirmWaveItemFirstRewardR>> ConfirmWaveItemFirstReward(Battle_ConfirmWaveItemFirstReward data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<Battle_SetBattleResultR>> SetBattleResult(Battle_SetBattleResult data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<Battle_StartBattleR>> StartBattle(Battle_StartBattle data, CmdOption opt = default) => Ask(data, opt);
}
