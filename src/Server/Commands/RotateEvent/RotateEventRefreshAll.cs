/*
 * Brings the race up to the present through FindRace, which stores it in the role, before the
 * events are handed out.
 */
using Fair.Protocol;

namespace Fair.Server;

public sealed class RotateEventRefreshAll : Rule<RotateEvent_RefreshAll, RotateEvent_RefreshAllR>
{
    protected override void Answer(RotateEvent_RefreshAll inAsked, RotateEvent_RefreshAllR outAnswer, Turn inTurn)
    {
        FairEvents.FindRace(inTurn);
        outAnswer.serverData = inTurn.Role.rotateEvent;
    }
}
