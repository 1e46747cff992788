/*
 * Holds the shop's state: which goods stand in which daily slot, how often the slots were
 * refreshed, and purchase counts by shop id.
 */
namespace Fair.Protocol;

public sealed class GDShop : DataBase
{
    public long updateTimeTicks; // Unix seconds
    /// <summary>
    /// Starts empty, so neither position is there until filled.
    /// </summary>
    public List<int> dailyRefreshCount = []; // [0] by video, [1] by gold
    public List<GDUserDailyRecordData> currentDailyGoodsIdList = [];
    public List<GDUserPurchaseRecordData> userPurchaseRecords = [];
}

public sealed class GDUserDailyRecordData : DataBase
{
    public int shopId; // The slot
    public int goodsId;
}

public sealed class GDUserPurchaseRecordData : DataBase
{
    public int shopId;
    public int purchaseCount;
}
