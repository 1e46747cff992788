using Fair.Protocol;

namespace Fair.Server;

public sealed class RoleChangeNickName : Rule<Role_ChangeNickName, Role_ChangeNickNameR>
{
    private const int Shortest = 2;
    private const int Longest = 8;

    protected override void Answer(Role_ChangeNickName inAsked, Role_ChangeNickNameR outAnswer, Turn inTurn)
    {
        var name = inAsked.targetNickName ?? "";
        if (name.Length is < Shortest or > Longest) throw new Refusal(GameServerError.ACCOUNT_NICKNAME_LENGTH_ERROR);
        if (!name.All(letter => char.IsLetterOrDigit(letter) || letter == '_'))
            throw new Refusal(GameServerError.ACCOUNT_NICKNAME_REGEX_ERROR);
        if (name == inTurn.Role.account.userNickname) throw new Refusal(GameServerError.ACCOUNT_NICKNAME_NOT_CHANGED_ERROR);
        if (!inTurn.TakeNickname(name)) throw new Refusal(GameServerError.ACCOUNT_NICKNAME_DUPLICATED_ERROR);
    }
}
