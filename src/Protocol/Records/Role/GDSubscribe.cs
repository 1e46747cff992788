/*
 * Lists subscriptions by table id, each with its expiry and the times at which rewards were taken.
 */
namespace Fair.Protocol;

public sealed class GDSubscribe : DataBase
{
    public List<GDUserSubscribeRecordData> userSubscribeRecords = [];
}

public sealed class GDUserSubscribeRecordData : DataBase
{
    public int tableId;
    public long subscriptionExpireTick; // Unix seconds
    public List<long> getRewardTickList = []; // Unix seconds
}
