/*
 * Holds subscription records, each with its table id, expiry tick and the ticks of rewards
 * received. The read-only interfaces are implemented explicitly, so names in Pascal case are
 * reached only through them.
 */
namespace Fair.Game.Player;

public sealed class DbSubscribe : IUserSubscribeData
{
    public List<UserSubscribeRecordData> userSubscribeRecords { get; set; } = [];

    /// <summary>
    /// IReadOnlyList is covariant, so the list of records serves as a list of their interface
    /// without a copy or cast.
    /// </summary>
    IReadOnlyList<IUserSubscribeRecordData> IUserSubscribeData.UserSubscribeRecords => userSubscribeRecords;
}

public sealed class UserSubscribeRecordData : IUserSubscribeRecordData
{
    public int tableId { get; set; }
    public long subscriptionExpireTick { get; set; }
    public List<long> getRewardTickList { get; set; } = [];

    int IUserSubscribeRecordData.TableId => tableId;
    long IUserSubscribeRecordData.SubscriptionExpireTick => subscriptionExpireTick;
    IReadOnlyList<long> IUserSubscribeRecordData.GetRewardTickList => getRewardTickList;
}

/// <summary>All subscriptions, to read.</summary>
public interface IUserSubscribeData
{
    IReadOnlyList<IUserSubscribeRecordData> UserSubscribeRecords { get; }
}

/// <summary>A subscription, to read.</summary>
public interface IUserSubscribeRecordData
{
    int TableId { get; }
    long SubscriptionExpireTick { get; }
    IReadOnlyList<long> GetRewardTickList { get; }
}
