/*
 * Reports a pickup as two lists of the same record, successes and failures, plus the side of the
 * reward.
 */
namespace Fair.Protocol;

public sealed class GDPickupResult : DataBase
{
    public bool isRewardSideLeft;
    public List<GDPickUpResultAsset> successResult = [];
    public List<GDPickUpResultAsset> failResult = [];
}

public sealed class GDPickUpResultAsset : DataBase
{
    public long selectTypeId;
    public long selectIdx;
    public int selectedCount;
    public int selectedUnitId;
}
