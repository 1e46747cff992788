/*
 * Keeps the role's list of subscription records, each holding a product id and an end in seconds
 * or NO_END. Begin writes a record, and FindRunning checks the end by the clock itself, so its
 * answer does not depend on Clear having removed ended ones.
 */
using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>The player's subscriptions. One that has ended stays until the game asks, but gives nothing.</summary>
internal static class Subscriptions
{
    public static GDUserSubscribeRecordData? FindRunning(Turn inTurn, int inProduct) =>
        inTurn.Role.subscribe.userSubscribeRecords.Find(record => record.tableId == inProduct && IsRunning(record, inTurn.Clock));

    public static void Clear(Turn inTurn) =>
        inTurn.Role.subscribe.userSubscribeRecords.RemoveAll(record => !IsRunning(record, inTurn.Clock));

    public static void Begin(Turn inTurn, SubscribeProductInfo inProduct)
    {
        var records = inTurn.Role.subscribe.userSubscribeRecords;
        // Dropping the old record first leaves one per product; a renewal counts from now, and
        // time left is not added.
        records.RemoveAll(record => record.tableId == inProduct.Id || IsReplaced(inTurn, record, inProduct));
        long end = Subscription.EndOf(inTurn.Clock.Standard, inProduct.SubscribeDay);
        // NO_END must stay unconverted, because IsRunning compares the stored value with it.
        if (end != Subscription.NO_END) end = FairClock.SecondsOf(end);
        records.Add(new GDUserSubscribeRecordData { tableId = inProduct.Id, subscriptionExpireTick = end });
    }

    /// <summary>
    /// The end itself is already outside: a record ending at second 500 runs at 499 but not at 500.
    /// </summary>
    private static bool IsRunning(GDUserSubscribeRecordData inRecord, FairClock inClock) =>
        inRecord.subscriptionExpireTick == Subscription.NO_END || inRecord.subscriptionExpireTick > inClock.Seconds;

    /// <summary>Whoever is rid of videos for good needs no week without them.</summary>
    private static bool IsReplaced(Turn inTurn, GDUserSubscribeRecordData inRecord, SubscribeProductInfo inBy) =>
        inBy.Type == eSubscribeType.AD_FREE_SPEED_PERMANENT
        && inTurn.Tables.SubscribeProductInfo.GetData(inRecord.tableId)?.Type == eSubscribeType.AD_FREE_SPEED_TEMP;
}
