/*
 * Typed entry points for the unit commands, sent through the shared Isolate.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class UnitService
{
    public static Task<ReceiveMsg<Unit_AddUnitR>> AddUnit(Unit_AddUnit data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Unit_CheckUnitR>> CheckUnit(Unit_CheckUnit data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    /// <summary>
    /// Nothing is changed locally here; the caller has to apply what the reply holds.
    /// </summary>
    public static Task<ReceiveMsg<Unit_LevelUpUnitR>> LevelUpUnit(Unit_LevelUpUnit data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
