/*
 * Declares a daily check without fields and a claim that names its subscription by a string id;
 * both answers bring the role.
 */
namespace Fair.Protocol;

public sealed class Subscribe_CheckDailyUpdate : ReqBase<Subscribe_CheckDailyUpdateR>;

public sealed class Subscribe_CheckDailyUpdateR : RespBase
{
    public GDRole? role;
}

public sealed class Subscribe_GetDailyReward : ReqBase<Subscribe_GetDailyRewardR>
{
    public string? tableStringId;
}

public sealed class Subscribe_GetDailyRewardR : RespBase
{
    public GDRole? role;
}
