/*
 * Keeps the player's subscription records, tells which still run and hands out their daily goods.
 * TryReceiveDailyReward first checks the claim with CheckDaily, then asks the server, and only on
 * code 0 lets ConfirmReceiveDailyReward pass the goods to the reward part. ConfirmSubscribe adds a
 * subscription in place of ended ones for the same product. Ended records may stay in the list, so
 * having a record does not mean having a running subscription; the end is judged against
 * TimeStandard.Utc.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartSubscribe(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartSubscribe, IContentsPartSubscribe.IData
{
    private DbSubscribe subscriptions = new();

    public IContentsPartSubscribe.IData Data => this;

    public IUserSubscribeData UserSubscribeData => subscriptions;

    private List<UserSubscribeRecordData> Records => subscriptions.userSubscribeRecords;

    public void ConvertFromServer(DbSubscribe inSubscribe) => subscriptions = inSubscribe;

    public async Task<bool> HasAdsFreeProduct()
    {
        // Awaited first, so the records are read only after any request about ended subscriptions
        // is done.
        await CheckDailyUpdate();
        // A record whose product is missing from the sheet gives null, which is not true, and so
        // does not count as ad-free.
        return Records.Exists(static record => IsRunning(record)
            && TableLoader.Table.SubscribeProductInfo.GetData(record.tableId)?.StringId.Contains("adfree", StringComparison.Ordinal) == true);
    }

    public bool HasSpecificProduct(int inTableId) => Find(inTableId) is { } record && IsRunning(record);

    /// <summary>
    /// Returns ended subscriptions too, unlike HasSpecificProduct.
    /// </summary>
    public IUserSubscribeRecordData? GetUserSubscribeData(int inTableId) => Find(inTableId);

    public async Task CheckDailyUpdate()
    {
        // One ended record is enough to ask the server. An empty list passes TrueForAll, so a
        // player without subscriptions causes no request.
        if (Records.TrueForAll(IsRunning)) return;
        var reply = await SubscribeService.CheckDailyUpdate(new Subscribe_CheckDailyUpdate());
        if (reply.code == 0) Log.Info("CheckDailyUpdate 有订阅数据");
    }

    public bool CheckDaily(int inTableId)
    {
        // A missing product or record is logged and gives false. An ended subscription or a claim
        // that is not due gives false without a log.
        if (TableLoader.Table.SubscribeProductInfo.GetData(inTableId) is not { } product) Log.Error($"{inTableId}에 해당하는 데이터가 SubscribeProductInfo 테이블에 없습니다");
        else if (Find(inTableId) is not { } record) Log.Error("no user sub data");
        else return IsRunning(record) && Subscription.CanClaim(record.getRewardTickList, product.SubscribeDay, TimeStandard.Utc);
        return false;
    }

    public bool ConfirmSubscribe(string inStringId, long inExpireTicks)
    {
        var products = TableLoader.Table.SubscribeProductInfo;
        if (products.GetData(inStringId) is not { } product)
        {
            Log.Error($"ID : {inStringId}인 테이블 데이터가 SubscribeProductInfo에 없습니다");
            return false;
        }
        // Only a running subscription blocks a new one; an ended record passes and is removed
        // below.
        if (HasSpecificProduct(product.Id))
        {
            Log.Error($"{product.Id}에 해당하는 구독 상품의 경우 이미 구독이 되었습니다");
            return false;
        }
        // For ever takes the place of for a while, and a new card that of one that has ended.
        if (product.Type == eSubscribeType.AD_FREE_SPEED_PERMANENT && products.TryGetData(eSubscribeType.AD_FREE_SPEED_TEMP, out var temporary))
            Records.RemoveAll(record => record.tableId == temporary.Id);
        Records.RemoveAll(record => record.tableId == product.Id);
        // An expiry below 1, such as 0 or -10, means that none was given, and the end is worked
        // out from now and the product's SubscribeDay.
        Records.Add(new UserSubscribeRecordData
        {
            tableId = product.Id,
            subscriptionExpireTick = inExpireTicks < 1 ? Subscription.EndOf(TimeStandard.Utc, product.SubscribeDay) : inExpireTicks,
        });
        return true;
    }

    public async Task<bool> TryReceiveDailyReward(int inTableId)
    {
        // Checked here first, so a claim that cannot succeed sends no request.
        if (TableLoader.Table.SubscribeProductInfo.GetData(inTableId) is not { } product || !CheckDaily(inTableId)) return false;
        var reply = await SubscribeService.GetDailyReward(new Subscribe_GetDailyReward { tableStringId = product.StringId });
        if (reply.code != 0)
        {
            Hub.TellRefusal("TryPurchase.GetDailyReward Error", reply.error);
            return false;
        }
        return ConfirmReceiveDailyReward(inTableId);
    }

    public bool ConfirmReceiveDailyReward(int inTableId)
    {
        if (TableLoader.Table.SubscribeProductInfo.GetData(inTableId) is not { } product)
        {
            Log.Error($"{inTableId} id를 가진 테이블이 SubscribeProductInfo에 없습니다");
            return false;
        }
        // Null and empty arrays both end here. TryReceiveDailyReward passes this result on, so it
        // can be false even after the server has agreed.
        if (product.DailyGoodsType is not { Length: > 0 }) return false;
        ShopRewardHelper.GetMultipleReward(Hub.Reward, product.DailyGoodsType, product.DailyGoodsIds, product.DailyGoodsValues);
        return true;
    }

    /// <summary>
    /// The day that has begun counts as a whole one: 2.5 days left give 3.5, cut to 3. Half a day
    /// past the end gives 0.5, cut to 0, and Max stops anything lower. No record, or an expiry of 0
    /// or less, gives 0.
    /// </summary>
    public int GetMonthlyCardRemainDays(int inTableId) =>
        Find(inTableId) is { subscriptionExpireTick: > 0 } record
            ? (int)Math.Max(0, (new DateTime(record.subscriptionExpireTick) - TimeStandard.Utc).TotalDays + 1)
            : 0;

    private UserSubscribeRecordData? Find(int inTableId) => Records.Find(record => record.tableId == inTableId);

    private static bool IsRunning(UserSubscribeRecordData inRecord) => Subscription.IsRunning(inRecord.subscriptionExpireTick, TimeStandard.Utc);
}
