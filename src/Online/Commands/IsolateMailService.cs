/*
 * Passes mail requests to Ask, one command a call. No mail is kept here, so a caller that holds a
 * list must bring it up to date itself after a claim or a deletion.
 */
namespace Fair.Game.Online;

public sealed class IsolateMailService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Mail_ChangeStateR>> ChangeState(Mail_ChangeState data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Mail_ClaimAllAttachmentR>> ClaimAllAttachment(Mail_ClaimAllAttachment data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<Mail_ClaimAttachmentR>> ClaimAttachment(Mail_ClaimAttachment data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Mail_DeleteByIdR>> DeleteById(Mail_DeleteById data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Mail_DeleteUnreceivedR>> DeleteUnreceived(Mail_DeleteUnreceived data, CmdOption opt = default) => Ask(data, opt);

    /// <summary>
    /// Nothing is cached: each call sends a new request, even with the same data.
    /// </summary>
    public Task<ReceiveMsg<Mail_ListR>> List(Mail_List data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Mail_ReceiveMailR>> ReceiveMail(Mail_ReceiveMail data, CmdOption opt = default) => Ask(data, opt);
}
