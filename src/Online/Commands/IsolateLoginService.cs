/*
 * Each call sends one login request and returns its answer; httpTimeout and httpHeaders reach the
 * message only when it goes over HTTP.
 */
namespace Fair.Game.Online;

public sealed class IsolateLoginService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Login_AuthUserR>> AuthUser(Login_AuthUser data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Login_ManifestR>> Manifest(Login_Manifest data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Login_SAuthR>> SAuth(Login_SAuth data, CmdOption opt = default) => Ask(data, opt);
}
