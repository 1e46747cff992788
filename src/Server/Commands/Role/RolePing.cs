/*
 * Leaves the reply as it was created and changes nothing.
 */
using Fair.Protocol;

namespace Fair.Server;

public sealed class RolePing : Rule<Role_Ping, Role_PingR>
{
    protected override void Answer(Role_Ping inAsked, Role_PingR outAnswer, Turn inTurn) { }
}
