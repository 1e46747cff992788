/*
 * Decides whether a shop entry may be bought, puts its goods into a Basket and records the
 * purchase on the role. IsForSale answers from the role, the tables and the clock without changing
 * anything; HandOver gives the goods, and Count raises the counters. Two tallies are kept: one per
 * shop entry, read by CountOf, and one per store product paid by IAP, read by Has and the
 * subscription limit. Anything judged by the earlier count, such as whether this is a first
 * purchase, must therefore be read before Count runs.
 */
using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>What a player may still buy, and what a purchase does.</summary>
internal static class Purchases
{
    private const string BATTLE_PASS = "shop_battle_pass";
    private const int MOST_QUIET_WEEKS = 3;

    public static int CountOf(GDRole inRole, ShopInfo inEntry) =>
        inRole.shop.userPurchaseRecords.Find(record => record.shopId == inEntry.Id)?.purchaseCount ?? 0;

    /// <summary>Whether something was ever bought in the store.</summary>
    public static bool Has(Turn inTurn, string inProduct) => StoreCountOf(inTurn, inProduct) > 0;

    /// <summary>
    /// The pass and subscriptions are settled before the shop type is looked at, so inBought has no
    /// bearing on them.
    /// </summary>
    public static bool IsForSale(Turn inTurn, ShopInfo inEntry, int inBought)
    {
        var role = inTurn.Role;
        if (inEntry.StringId == BATTLE_PASS) return !role.battlePass.isUpgrade;
        if (inEntry.GoodsType == eGoodsType.SUBSCRIBE) return CanSubscribe(inTurn, inEntry.StringId);
        // With a DailyLimit of 3, an inBought of 2 passes and 3 does not. A package sells once
        // unless its row allows repeats, so a missing row also means once. A trigger entry needs
        // an offer on the role that is still open by the clock.
        return inEntry.ShopType switch
        {
            eShopItemType.DAILY or eShopItemType.STAMINA => inBought < inEntry.DailyLimit(),
            eShopItemType.TRIGGER => Offers.Find(role, inEntry.StringId) is { } offer && Offers.IsForSale(offer, inTurn.Clock),
            eShopItemType.PACKAGE => inBought == 0 || inTurn.Tables.PackageProductInfo.GetData(inEntry.StringId) is { CanBuyRepeat: true },
            _ => true,
        };
    }

    /// <param name="inGoods">The goods that the day's luck chose, or those of the sheet.</param>
    public static void HandOver(Turn inTurn, ShopInfo inEntry, int inGoods, bool isFirst, Basket outBasket)
    {
        var (id, tables) = (inEntry.StringId, inTurn.Tables);
        // A missing ratio or one of 0 counts as 1, so a first purchase never gives nothing: a
        // GoodsValue of 60 gives 120 at ratio 2, and 60 at ratio 0.
        int times = isFirst ? Math.Max(1, tables.ShopProductList.GetData(id)?.FirstBuyRewardRatio ?? 1) : 1;
        // A subscription or package without a row in its table falls through to the last branch
        // and is given as plain goods.
        if (inEntry.GoodsType == eGoodsType.SUBSCRIBE && tables.SubscribeProductInfo.GetData(id) is { } product)
        {
            Subscriptions.Begin(inTurn, product);
            if (HasStartGoods(inTurn, product)) outBasket.Give(product.StartGoodsType, product.StartGoodsIds, product.StartGoodsValues, times);
        }
        else if (inEntry.GoodsType == eGoodsType.PACKAGE && tables.PackageProductInfo.GetData(id) is { } package)
        {
            outBasket.Give(package.GoodsType, package.GoodsIds, package.GoodsValues, times);
            // The drawn unit comes on top of the package and is not multiplied by the
            // first-purchase ratio.
            if (package.TriggerType == eTriggerType.RANDOM_MYTHIC_UNIT) outBasket.Give(eGoodsType.UNIT, MythVisitor.Draw(inTurn), 1);
            if (id == BATTLE_PASS) PassSeason.Pay(inTurn.Role);
            if (Offers.Find(inTurn.Role, id) is { } offer) Offers.Buy(offer);
        }
        else outBasket.Give(inEntry.GoodsType, inGoods, inEntry.GoodsValue * times);
    }

    public static void Count(Turn inTurn, ShopInfo inEntry, Basket outBasket)
    {
        var role = inTurn.Role;
        var record = role.shop.userPurchaseRecords.Find(one => one.shopId == inEntry.Id);
        if (record == null) role.shop.userPurchaseRecords.Add(record = new GDUserPurchaseRecordData { shopId = inEntry.Id });
        record.purchaseCount++;
        outBasket.Count(eDailyQuestType.SHOP_PURCHASE);
        // Other ways of paying end here, so they never reach the store tally or the totals.
        if (inEntry.CostType != eShopCostType.IAP || inTurn.Tables.ShopProductList.GetData(inEntry.StringId) is not { } product) return;

        var paid = role.purchase.purchaseRecords.Find(one => one.purchaseId == product.Id);
        if (paid == null) role.purchase.purchaseRecords.Add(paid = new GDUserPurchaseRecord { purchaseId = product.Id });
        paid.purchaseCount++;
        role.totalIAPCount++;
        role.totalIAP += (long)product.BuyPrice;
        outBasket.Count(eDailyQuestType.PURCHASE_IAP);
    }

    /// <summary>Whoever gets rid of videos for good on the first day at the fair is given something on top.</summary>
    private static bool HasStartGoods(Turn inTurn, SubscribeProductInfo inProduct) =>
        inProduct.Type != eSubscribeType.AD_FREE_SPEED_PERMANENT
        || inTurn.Clock.Milliseconds - inTurn.Role.account.createTime <= FairClock.DAY_SECONDS * 1000;

    /// <summary>
    /// An unknown product leaves id null, which matches no record, so the count is 0.
    /// </summary>
    private static int StoreCountOf(Turn inTurn, string inProduct)
    {
        int? id = inTurn.Tables.ShopProductList.GetData(inProduct)?.Id;
        return inTurn.Role.purchase.purchaseRecords.Find(record => record.purchaseId == id)?.purchaseCount ?? 0;
    }

    private static bool CanSubscribe(Turn inTurn, string inProduct)
    {
        var products = inTurn.Tables.SubscribeProductInfo;
        if (products.GetData(inProduct) is not { } product || Subscriptions.FindRunning(inTurn, product.Id) != null) return false;
        // Only the temporary kind has further limits: after three store purchases a fourth is
        // refused, and so is any while the permanent one runs.
        if (product.Type != eSubscribeType.AD_FREE_SPEED_TEMP) return true;
        var forGood = products.Values.First(row => row.Type == eSubscribeType.AD_FREE_SPEED_PERMANENT);
        return StoreCountOf(inTurn, inProduct) < MOST_QUIET_WEEKS && Subscriptions.FindRunning(inTurn, forGood.Id) == null;
    }
}
