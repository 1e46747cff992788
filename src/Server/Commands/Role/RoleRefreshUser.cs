using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server;

/// <summary>Asked when a day begins, to see the role as it is now.</summary>
public sealed class RoleRefreshUser : Rule<Role_RefreshUser, Role_RefreshUserR>
{
    protected override void Answer(Role_RefreshUser inAsked, Role_RefreshUserR outAnswer, Turn inTurn) =>
        inTurn.Tally.Quest(eDailyQuestType.LOGIN, 1);
}
