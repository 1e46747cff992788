using Fair.Protocol;

namespace Fair.Server;

/// <summary>Opens a role for a developer who kept its token.</summary>
public sealed class LoginSAuth : Rule<Login_SAuth, Login_SAuthR>
{
    protected override void Answer(Login_SAuth inAsked, Login_SAuthR outAnswer, Turn inTurn)
    {
        if (inTurn.Players.Find(inAsked.token)?.Id != inAsked.roleId) throw new Refusal(GameServerError.UNDEFINED_ERROR);
        (outAnswer.roleId, outAnswer.roleToken) = (inAsked.roleId, inAsked.token!);
    }
}
