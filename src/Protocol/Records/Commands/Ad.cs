/*
 * The request adds no fields to the inherited order; the answer brings the new state.
 */
namespace Fair.Protocol;

public sealed class Ad_AddAdCompleteCount : ReqBase<Ad_AddAdCompleteCountR>;

public sealed class Ad_AddAdCompleteCountR : RespBase
{
    public GDRole? role;
    public int adCompleteCount;
    public List<GDAchievementUserData>? updateAchievement;
}
