/*
 * Stores each subscription by its table id, with its end and its rewards as ticks.
 */
namespace Fair.Rules.Records;

public sealed class DbSubscribe
{
    public List<UserSubscribeRecordData> userSubscribeRecords { get; set; } = [];
}

public sealed class UserSubscribeRecordData
{
    public int tableId { get; set; }
    public long subscriptionExpireTick { get; set; }
    public List<long> getRewardTickList { get; set; } = [];
}
