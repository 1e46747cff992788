/*
 * Sends role requests in two ways: Disconnect goes through Tell and leaves the caller nothing to
 * await, while the others go through Ask and return an answer.
 */
namespace Fair.Game.Online;

public sealed class IsolateRoleService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Role_ChangeNickNameR>> ChangeNickName(Role_ChangeNickName data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Role_DeleteByRoleIdR>> DeleteByRoleId(Role_DeleteByRoleId data, CmdOption opt = default) => Ask(data, opt);

    public void Disconnect(Role_Disconnect data, CmdOption opt = default) => Tell(data, opt);

    /// <summary>
    /// Answers with RespSync, not with a record named after the command.
    /// </summary>
    public Task<ReceiveMsg<RespSync>> Login(Role_Login data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Role_PingR>> Ping(Role_Ping data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Role_RefreshUserR>> RefreshUser(Role_RefreshUser data, CmdOption opt = default) => Ask(data, opt);
}
