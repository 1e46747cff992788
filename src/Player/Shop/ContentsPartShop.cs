/*
 * Keeps the player's shop state and carries out orders. Buy reserves the price and picks the cost
 * type to book, Order sends the request and settles the payment only on code 0, and
 * ConfirmPurchase then has the reward part show the gains. BuyProductAsync takes the same road
 * without a payment, and the purchase part joins it at ConfirmPurchase. ConvertFromServer replaces
 * the state whole, while AddRecordCount changes it in place.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartShop(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartShop, IContentsPartShop.IData
{
    /// <summary>
    /// dailyRefreshCount needs two entries, refreshes by video at 0 and by gold at 1, because
    /// CanRefreshDailyShop indexes it directly. ConvertFromServer pads shorter lists with zeros for
    /// the same reason.
    /// </summary>
    private DbShop shop = new() { dailyRefreshCount = [0, 0] };

    public IContentsPartShop.IData Data => this;

    public IUserShopData UserShopData => shop;

    public void ConvertFromServer(DbShop inShop)
    {
        while (inShop.dailyRefreshCount.Count < 2) inShop.dailyRefreshCount.Add(0);
        // The old list object survives if the ids match in order: [3, 5] against [3, 5] keeps it,
        // against [5, 3] does not.
        var goods = shop.currentDailyGoodsIdList;
        shop = inShop;
        if (goods.SequenceEqual(shop.currentDailyGoodsIdList)) shop.currentDailyGoodsIdList = goods; // whoever shows them sees nothing new
    }

    public async Task CheckDailyUpdate()
    {
        // The server is asked only once the stored time has come; the exact moment counts as come.
        if (GetRefreshTargetTime() <= TimeStandard.Utc) await ShopService.CheckDaily(new Shop_CheckDaily());
    }

    /// <summary>
    /// An unknown id gets a fresh record, so callers need no null check. It is not put into the
    /// list; AddRecordCount does that.
    /// </summary>
    public IUserPurchaseRecordData GetUserPurchaseData(int inShopId) => Find(inShopId) ?? new UserPurchaseRecordData { shopId = inShopId };

    public void AddRecordCount(int inShopId, int inCount)
    {
        var record = Find(inShopId);
        if (record == null) shop.userPurchaseRecords.Add(record = new UserPurchaseRecordData { shopId = inShopId });
        record.purchaseCount += inCount;
    }

    /// <summary>
    /// The purchase is looked up under the id from PackageProductInfo. A missing record counts as
    /// not bought, since null fails the pattern too.
    /// </summary>
    public bool CheckNewbieBuyAble(string inStringId) =>
        inStringId.Contains("newbie", StringComparison.Ordinal)
        && TableLoader.Table.PackageProductInfo.GetData(inStringId) is { } row && Find(row.Id) is not { purchaseCount: > 0 };

    public int RefreshPrice => Limit(eGameSettingType.SHOP_DAILY_REFRESH_GOLD_COST, 1000);

    public int MostRefreshes(bool isAds) => isAds ? Limit(eGameSettingType.SHOP_DAILY_REFRESH_AD_COUNT, 2) : Limit(eGameSettingType.SHOP_DAILY_REFRESH_GOLD_COUNT, 3);

    /// <summary>
    /// With a limit of 3, counts 0 to 2 pass and 3 does not. Gold matters only for a refresh
    /// without a video.
    /// </summary>
    public bool CanRefreshDailyShop(bool isAds) =>
        shop.dailyRefreshCount[isAds ? 0 : 1] < MostRefreshes(isAds) && (isAds || Hub.Assets.Data.AssetData.Gold >= RefreshPrice);

    public DateTime GetRefreshTargetTime() => new(shop.updateTimeTicks);

    public void ConfirmPurchase(int inShopId, ChangeContainer inChanges)
    {
        // Losses are left out: changes of -500 gold and +20 diamonds show only the 20.
        AssetRewardLocalData[] assets = [.. Gained(inChanges.changedAssets).Select(static row => AssetRewardLocalData.Of(row.Key, row.Value))];
        // Not awaited, so the purchase ends without waiting for the player to close the popup.
        if (assets.Length > 0) Hub.Reward.ShowAssets(assets, isOver: true).Forget("the goods of a purchase");
        UnitRewardLocalData[] units = [.. Gained(inChanges.changedUnits).Select(static row => new UnitRewardLocalData(row.Key, (uint)row.Value))];
        if (units.Length > 0) Hub.Reward.ShowUnits(units, isOver: true).Forget("the units of a purchase");
        // Runs even when nothing was gained.
        Hub.Trigger.ActivateTriggerProductsWithResponse(inChanges.changedTrigger);
    }

    public async Task<bool> BuyProductAsync(string inStringId, eShopCostType inCostType, int inShopId) =>
        await Order(new Shop_BuyProduct { shopStringId = inStringId, usingCostType = (int)inCostType }, inShopId) is (0, _);

    public async Task<(int Code, string Error)> Buy(ShopInfo inEntry, eShopCostType inCost, int inGoods = -1)
    {
        eAssetType? currency = inCost switch { eShopCostType.GOLD => eAssetType.GOLD, eShopCostType.DIAMOND => eAssetType.CASH, _ => null };
        // A null payment has two meanings: the cost type uses no currency, or Pay gave none. The
        // check below tells them apart by currency. The using disposes the payment on every way
        // out, also when the order is refused.
        using var payment = currency is { } asset ? Hub.Assets.Pay(asset, inEntry.CostValue) : null;
        if (currency != null && payment == null)
            return ((int)GameServerError.SHOP_NOT_ENOUGH_COST, inCost == eShopCostType.GOLD ? Texts.NotEnoughGold : Texts.NotEnoughDiamonds);
        // A free currency is booked like one for a video; only goods of the day are booked as free.
        var booked = inCost == eShopCostType.FREE && inEntry.ShopType != eShopItemType.DAILY ? eShopCostType.AD : inCost;
        return await Order(new Shop_BuyProduct { shopStringId = inEntry.StringId, usingCostType = (int)booked, unitId = inGoods }, inEntry.Id, payment);
    }

    private async Task<(int Code, string Error)> Order(Shop_BuyProduct inOrder, int inShopId, Payment? inPayment = null)
    {
        var reply = await ShopService.BuyProduct(inOrder);
        // A refusal leaves before Settle, so the payment stays unsettled and nothing is shown.
        if (reply.code != 0) return (reply.code, reply.error);
        inPayment?.Settle();
        ConfirmPurchase(inShopId, ContentsPartSystem.ConvertGDtoPdContainer(reply.GetData()?.changeContainer));
        return (0, "");
    }

    /// <summary>
    /// Null counts as no changes. Letting only positive amounts through is also what allows the
    /// plain cast to uint in ConfirmPurchase.
    /// </summary>
    private static IEnumerable<KeyValuePair<TKey, int>> Gained<TKey>(Dictionary<TKey, int>? inChanges) where TKey : notnull =>
        (inChanges ?? []).Where(static row => row.Value > 0);

    /// <summary>
    /// The fallback serves only when the row is missing; a row with the value 0 gives 0.
    /// </summary>
    private static int Limit(eGameSettingType inType, int inFallback) =>
        TableLoader.Table.GameConfig.TryGetData(inType, out var row) ? row.Value : inFallback;

    private UserPurchaseRecordData? Find(int inShopId) => shop.userPurchaseRecords.Find(record => record.shopId == inShopId);
}
