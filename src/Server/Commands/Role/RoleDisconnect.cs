using Fair.Protocol;

namespace Fair.Server;

/// <summary>The game says goodbye before it closes.</summary>
public sealed class RoleDisconnect : Rule<Role_Disconnect>
{
    protected override void Hear(Role_Disconnect inAsked, Turn inTurn) => inTurn.Player.IsLeaving = true;
}
