/*
 * Typed entry points for the player's role and session, sent through the shared Isolate; all but
 * Disconnect give back an answer to await.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class RoleService
{
    public static Task<ReceiveMsg<Role_ChangeNickNameR>> ChangeNickName(Role_ChangeNickName data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Role_DeleteByRoleIdR>> DeleteByRoleId(Role_DeleteByRoleId data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    /// <summary>
    /// Goes out by Send, so there is no task to await and no transport to choose.
    /// </summary>
    public static void Disconnect(Role_Disconnect data) => Isolate.Default.Send(data);

    /// <summary>
    /// Answers with the general RespSync instead of a reply type of its own.
    /// </summary>
    public static Task<ReceiveMsg<RespSync>> Login(Role_Login data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Role_PingR>> Ping(Role_Ping data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Role_RefreshUserR>> RefreshUser(Role_RefreshUser data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
