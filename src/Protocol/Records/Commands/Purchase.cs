/*
 * Claims the first-pay reward; the request adds no fields, and the answer lists what changed.
 */
namespace Fair.Protocol;

public sealed class Purchase_GetFirstPayReward : ReqBase<Purchase_GetFirstPayRewardR>;

public sealed class Purchase_GetFirstPayRewardR : RespBase
{
    public GDRole? role;
    public OChangeContainer? changeContainer;
    public List<GDAchievementUserData>? updateAchievement;
}
