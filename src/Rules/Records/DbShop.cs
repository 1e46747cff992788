/*
 * Keeps the state of the shop: refresh counts, the goods of the day and the purchase counts, which
 * Reset starts over together.
 */
using System.Runtime.InteropServices;

namespace Fair.Rules.Records;

public sealed class DbShop
{
    public long updateTimeTicks { get; set; }
    public List<int> dailyRefreshCount { get; set; } = []; // [0] by video, [1] by gold
    public List<UserDailyRecordData> currentDailyGoodsIdList { get; set; } = [];
    public List<UserPurchaseRecordData> userPurchaseRecords { get; set; } = [];

    public void Reset(long inUpdateTimeTicks)
    {
        updateTimeTicks = inUpdateTimeTicks;
        // Zeroes the counts in place, so the list keeps its length and its indexes stay valid;
        // List.Clear would empty it.
        CollectionsMarshal.AsSpan(dailyRefreshCount).Clear();
        currentDailyGoodsIdList.Clear();
        userPurchaseRecords.ForEach(record => record.Reset());
    }
}

public sealed class UserDailyRecordData
{
    public int shopId { get; set; }
    public int goodsId { get; set; }
}

public sealed class UserPurchaseRecordData
{
    public int shopId { get; set; }
    public int purchaseCount { get; set; }

    public void Reset() => purchaseCount = 0;
}
