/*
 * Typed entry points for the login commands, sent through the shared Isolate.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class LoginService
{
    /// <summary>
    /// A useHttp set in opt overrules the transport that the command table names.
    /// </summary>
    public static Task<ReceiveMsg<Login_AuthUserR>> AuthUser(Login_AuthUser data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Login_ManifestR>> Manifest(Login_Manifest data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Login_SAuthR>> SAuth(Login_SAuth data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
