/*
 * Takes a new nickname for the player once it passes Judge and differs from the current one.
 * TakeNickname comes last, so a name refused earlier is not claimed. A missing name is judged as
 * empty text.
 */
using Fair.Protocol;
using Fair.Rules;

namespace Fair.Server;

public sealed class RoleChangeNickName : Rule<Role_ChangeNickName, Role_ChangeNickNameR>
{
    protected override void Answer(Role_ChangeNickName inAsked, Role_ChangeNickNameR outAnswer, Turn inTurn)
    {
        string name = inAsked.targetNickName ?? "";
        if (Nicknames.Judge(name) is var verdict and not GameServerError.SUCCESS) throw new Refusal(verdict);
        if (name == inTurn.Role.account.userNickname) throw new Refusal(GameServerError.ACCOUNT_NICKNAME_NOT_CHANGED_ERROR);
        if (!inTurn.TakeNickname(name)) throw new Refusal(GameServerError.ACCOUNT_NICKNAME_DUPLICATED_ERROR);
    }
}
