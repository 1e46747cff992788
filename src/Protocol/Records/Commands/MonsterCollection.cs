/*
 * Claims the reward for one monster and brings the role back.
 */
namespace Fair.Protocol;

public sealed class MonsterCollection_ConfirmReward : ReqBase<MonsterCollection_ConfirmRewardR>
{
    public int monsterId;
}

public sealed class MonsterCollection_ConfirmRewardR : RespBase
{
    public GDRole? role;
}
