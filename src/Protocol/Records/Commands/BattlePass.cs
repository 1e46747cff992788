/*
 * Declares three battle pass calls, each request tied to its answer by the type argument of
 * ReqBase, from which Command takes the reply type. Each answer carries the role and a time; only
 * the claim of a single reward needs fields, its level and track.
 */
namespace Fair.Protocol;

public sealed class BattlePass_CheckDailyUpdate : ReqBase<BattlePass_CheckDailyUpdateR>;

public sealed class BattlePass_CheckDailyUpdateR : RespBase
{
    public GDRole? role;
    public long targetUpdatedTime; // Unix seconds
}

public sealed class BattlePass_ConfirmAllReward : ReqBase<BattlePass_ConfirmAllRewardR>;

public sealed class BattlePass_ConfirmAllRewardR : RespBase
{
    public GDRole? role;
    public long targetUpdatedTime; // Unix seconds
}

public sealed class BattlePass_ConfirmReward : ReqBase<BattlePass_ConfirmRewardR>
{
    public int level;
    public bool isUpgrade; // The premium track
}

public sealed class BattlePass_ConfirmRewardR : RespBase
{
    public GDRole? role;
    public long targetUpdatedTime; // Unix seconds
}
