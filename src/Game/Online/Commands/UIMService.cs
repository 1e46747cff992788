/*
 * Typed entry points for conversations: the two queries await an answer, while deleting and
 * sending do not.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class UIMService
{
    public static void DelConversation(UIM_DelConversation data) => Isolate.Default.Send(data);

    public static Task<ReceiveMsg<UIM_GetConversationListResp>> GetConversationList(UIM_GetConversationList data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<UIM_GetHistoryResp>> GetHistory(UIM_GetHistory data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    /// <summary>
    /// Returns nothing, so the caller does not learn here whether the message arrived.
    /// </summary>
    public static void SendMsg(UIM_SendMsg data) => Isolate.Default.Send(data);
}
