/*
 * Sends one request through Ask and returns the server's typed answer.
 */
namespace Fair.Game.Online;

public sealed class IsolateAdService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Ad_AddAdCompleteCountR>> AddAdCompleteCount(Ad_AddAdCompleteCount data, CmdOption opt = default) =>
        Ask(data, opt);
}
