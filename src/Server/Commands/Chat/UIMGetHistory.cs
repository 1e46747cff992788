/*
 * Reads messages by conversation type: shared ones for world and server, those between two players
 * for peer, and an empty list for other types.
 */
using Fair.Protocol;

namespace Fair.Server;

public sealed class UIMGetHistory : Rule<UIM_GetHistory, UIM_GetHistoryResp>
{
    protected override void Answer(UIM_GetHistory inAsked, UIM_GetHistoryResp outAnswer, Turn inTurn) => outAnswer.msgs = inAsked.convType switch
    {
        UIMConversationType.world or UIMConversationType.server => inTurn.Messages.ToAll(inAsked.lastId),
        UIMConversationType.peer => inTurn.Messages.Between(inTurn.Role.id, inAsked.id, inAsked.lastId),
        _ => [],
    };
}
