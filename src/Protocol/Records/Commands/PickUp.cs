/*
 * Picks up a number of assets as a paid call: the attribute makes Command.IsPaid true, so it
 * travels under an order.
 */
namespace Fair.Protocol;

[Paid]
public sealed class PickUp_PickUpAssets : ReqBase<PickUp_PickUpAssetsR>
{
    public int pickUpCount;
}

public sealed class PickUp_PickUpAssetsR : RespBase
{
    public GDRole? role;
    public List<GDPickupResult>? resultsList;
    public List<GDAchievementUserData>? updateAchievement;
    public OChangeContainer? changedContainer;
}
