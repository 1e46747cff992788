/*
 * Stores a chat message and queues a notice for its receivers. A world or server message is stored
 * once under NOBODY and pushed to the other players present. A peer message is stored twice, once
 * for each side, and pushed to the receiver.
 */
using Fair.Protocol;

namespace Fair.Server;

/// <summary>Says something to everybody, or to some players. Whoever says nothing, too much, or something to nobody is not heard.</summary>
public sealed class UIMSendMsg : Rule<UIM_SendMsg>
{
    private const int LONGEST = 500;
    private const int MOST_RECEIVERS = 20;

    protected override void Hear(UIM_SendMsg inAsked, Turn inTurn)
    {
        // A null content fails the pattern, while a null extra passes and is later stored as an
        // empty text.
        if (inAsked.content is not { Length: > 0 and <= LONGEST } || inAsked.extra?.Length > LONGEST) return;
        long me = inTurn.Role.id;
        if (inAsked.convType is UIMConversationType.world or UIMConversationType.server)
        {
            var message = Write(inAsked, inTurn);
            inTurn.Messages.Add(MessageRows.NOBODY, me, message);
            foreach (var player in inTurn.Players.Present.Where(player => player.Id != me)) Tell(player.Id, message);
        }
        if (inAsked.convType != UIMConversationType.peer) return;
        // The limit applies before the filter, so the sender's own id and unknown ids use up
        // places among the 20.
        foreach (long other in (inAsked.toIds ?? []).Distinct().Take(MOST_RECEIVERS).Where(id => id != me && inTurn.Players.Find(id) != null))
        {
            // Each copy names the other side as its opponent: the sender's names the receiver, the
            // receiver's names the sender.
            inTurn.Messages.Add(me, other, Write(inAsked, inTurn, other));
            var message = Write(inAsked, inTurn, me);
            inTurn.Messages.Add(other, me, message);
            Tell(other, message);
        }

        void Tell(long inPlayer, UIMMsg inMessage) => inTurn.Pushes.Add((inPlayer, new UIM_NewMsgNotify { msg = inMessage }));
    }

    private static UIMMsg Write(UIM_SendMsg inAsked, Turn inTurn, long inOpponent = 0) => new()
    {
        from = { id = inTurn.Role.id, name = inTurn.Role.account.userNickname },
        oppId = inOpponent,
        time = inTurn.Clock.Milliseconds,
        convType = inAsked.convType,
        contType = inAsked.contType,
        content = inAsked.content!,
        extra = inAsked.extra ?? "",
    };
}
