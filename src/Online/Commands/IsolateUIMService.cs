/*
 * Carries conversations: the two queries go through Ask and return an answer, while deleting and
 * sending go through Tell, so the caller gets no task and no reply to check.
 */
namespace Fair.Game.Online;

public sealed class IsolateUIMService(Isolate isolate) : ServiceBase(isolate)
{
    public void DelConversation(UIM_DelConversation data, CmdOption opt = default) => Tell(data, opt);

    public Task<ReceiveMsg<UIM_GetConversationListResp>> GetConversationList(UIM_GetConversationList data, CmdOption opt = default) =>
        Ask(data, opt);

    public Task<ReceiveMsg<UIM_GetHistoryResp>> GetHistory(UIM_GetHistory data, CmdOption opt = default) => Ask(data, opt);

    public void SendMsg(UIM_SendMsg data, CmdOption opt = default) => Tell(data, opt);
}
