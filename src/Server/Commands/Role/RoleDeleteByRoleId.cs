using Fair.Protocol;

namespace Fair.Server;

/// <summary>Deletes the player with everything that is kept of them. The id has to be their own.</summary>
public sealed class RoleDeleteByRoleId : Rule<Role_DeleteByRoleId, Role_DeleteByRoleIdR>
{
    protected override void Answer(Role_DeleteByRoleId inAsked, Role_DeleteByRoleIdR outAnswer, Turn inTurn)
    {
        if (inAsked.roleId != inTurn.Role.id) throw new Refusal(GameServerError.UNDEFINED_ERROR);
        inTurn.Players.Delete(inTurn.Player);
    }
}
