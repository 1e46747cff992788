/*
 * Sends unit requests and returns the answers. No unit is changed here; the caller takes the
 * result from the message it awaits.
 */
namespace Fair.Game.Online;

public sealed class IsolateUnitService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Unit_AddUnitR>> AddUnit(Unit_AddUnit data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Unit_CheckUnitR>> CheckUnit(Unit_CheckUnit data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Unit_LevelUpUnitR>> LevelUpUnit(Unit_LevelUpUnit data, CmdOption opt = default) => Ask(data, opt);
}
