/*
 * Declares the chat calls and the message that the server pushes. Deleting a conversation and
 * sending a message derive from the plain ReqBase and are one-way; the two queries name their
 * answers by type argument.
 */
namespace Fair.Protocol;

public sealed class UIM_DelConversation : ReqBase
{
    public long id;
}

public sealed class UIM_GetConversationList : ReqBase<UIM_GetConversationListResp>;

public sealed class UIM_GetConversationListResp : RespBase
{
    public List<UIMConversation>? convs;
}

public sealed class UIM_GetHistory : ReqBase<UIM_GetHistoryResp>
{
    public UIMConversationType convType;
    public long id;
    public long lastId;
}

public sealed class UIM_GetHistoryResp : RespBase
{
    public List<UIMMsg>? msgs;
}

public sealed class UIM_SendMsg : ReqBase
{
    public UIMConversationType convType;
    public List<long>? toIds;
    public UIMContentType contType;
    public string? content;
    public string? extra;
}

/// <summary>Pushed by the server.</summary>
public sealed class UIM_NewMsgNotify : RespBase
{
    /// <summary>
    /// Pushed under the name uim_newmsgnotify, the record's name in lower case.
    /// </summary>
    public UIMMsg? msg;
}
