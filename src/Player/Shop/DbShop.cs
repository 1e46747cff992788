/*
 * Holds the state of the shop: its time stamp, refresh counters, goods of the day and purchase
 * counts. Game code changes it through the public properties, while IUserShopData offers the same
 * lists for reading, without copies. Reset starts a new period by stamping the time and clearing
 * each list in the way its readers need.
 */
using System.Runtime.InteropServices;

namespace Fair.Game.Player;

public sealed class DbShop : IUserShopData
{
    public long updateTimeTicks { get; set; }
    public List<int> dailyRefreshCount { get; set; } = []; // [0] by video, [1] by gold
    public List<UserDailyRecordData> currentDailyGoodsIdList { get; set; } = [];
    public List<UserPurchaseRecordData> userPurchaseRecords { get; set; } = [];

    public void Reset(long inUpdateTimeTicks)
    {
        updateTimeTicks = inUpdateTimeTicks;
        // Sets the counters to 0 but keeps the length: [2, 1] becomes [0, 0]. Clearing the list
        // itself would leave no [0] and [1] to read.
        CollectionsMarshal.AsSpan(dailyRefreshCount).Clear();
        currentDailyGoodsIdList.Clear();
        // The records stay with their shopId and only the count goes to 0, unlike the goods of the
        // day, which are removed.
        userPurchaseRecords.ForEach(record => record.Reset());
    }

    long IUserShopData.UpdateTimeTicks => updateTimeTicks;
    IReadOnlyList<int> IUserShopData.DailyRefreshCount => dailyRefreshCount;
    IReadOnlyList<UserDailyRecordData> IUserShopData.CurrentDailyGoodsIdList => currentDailyGoodsIdList;
    IReadOnlyList<IUserPurchaseRecordData> IUserShopData.UserPurchaseRecords => userPurchaseRecords;
}

public sealed record UserDailyRecordData
{
    public int shopId { get; set; }
    public int goodsId { get; set; }
}

public sealed class UserPurchaseRecordData : IUserPurchaseRecordData
{
    public int shopId { get; set; }
    public int purchaseCount { get; set; }

    public void Reset() => purchaseCount = 0;

    int IUserPurchaseRecordData.ShopId => shopId;
    int IUserPurchaseRecordData.PurchaseCount => purchaseCount;
}

/// <summary>The shop, to read.</summary>
public interface IUserShopData
{
    long UpdateTimeTicks { get; }
    IReadOnlyList<int> DailyRefreshCount { get; }
    IReadOnlyList<UserDailyRecordData> CurrentDailyGoodsIdList { get; }
    IReadOnlyList<IUserPurchaseRecordData> UserPurchaseRecords { get; }
}

/// <summary>How often something was bought, to read.</summary>
public interface IUserPurchaseRecordData
{
    int ShopId { get; }
    int PurchaseCount { get; }
}
