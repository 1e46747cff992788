using Fair.Protocol;

namespace Fair.Server;

/// <summary>Forgets a talk with another player, who still has their own copy.</summary>
public sealed class UIMDelConversation : Rule<UIM_DelConversation>
{
    protected override void Hear(UIM_DelConversation inAsked, Turn inTurn) => inTurn.Messages.Delete(inTurn.Role.id, inAsked.id);
}
