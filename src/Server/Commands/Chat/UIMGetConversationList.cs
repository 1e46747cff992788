/*
 * Turns each message that Messages.Last returns for the player into a conversation entry, with the
 * opponent's nickname looked up among the players.
 */
using Fair.Protocol;

namespace Fair.Server;

/// <summary>With whom the player has talked.</summary>
public sealed class UIMGetConversationList : Rule<UIM_GetConversationList, UIM_GetConversationListResp>
{
    /// <summary>
    /// An opponent who is not found is still listed, with an empty name.
    /// </summary>
    protected override void Answer(UIM_GetConversationList inAsked, UIM_GetConversationListResp outAnswer, Turn inTurn) =>
        outAnswer.convs = [.. inTurn.Messages.Last(inTurn.Role.id).Select(message => new UIMConversation
        {
            convType = message.convType,
            oppId = message.oppId,
            oppInfo = { id = message.oppId, name = inTurn.Players.Find(message.oppId)?.Role.account.userNickname ?? "" },
            time = message.time,
        })];
}
