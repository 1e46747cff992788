/*
 * Writes the platform and the time of login into the role, then counts the login towards the daily
 * LOGIN quest.
 */
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server;

public sealed class RoleLogin : Rule<Role_Login, RespSync>
{
    protected override void Answer(Role_Login inAsked, RespSync outAnswer, Turn inTurn)
    {
        inTurn.Role.loginPlatform = inAsked.platform ?? "";
        inTurn.Role.account.lastLoginTime = inTurn.Clock.Milliseconds;
        inTurn.Tally.Quest(eDailyQuestType.LOGIN, 1);
    }
}
