using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>What a player may still buy, and what a purchase does.</summary>
internal static class Purchases
{
    private const int MostQuietWeeks = 3;

    public static int CountOf(GDRole inRole, ShopInfo inEntry) =>
        inRole.shop.userPurchaseRecords.Find(record => record.shopId == inEntry.Id)?.purchaseCount ?? 0;

    /// <summary>Whether something was ever bought in the store.</summary>
    public static bool Has(Turn inTurn, string inProduct) => StoreCountOf(inTurn, inProduct) > 0;

    public static bool IsForSale(Turn inTurn, ShopInfo inEntry, int inBought)
    {
        var role = inTurn.Role;
        if (inEntry.GoodsType == eGoodsType.SUBSCRIBE)
            return inTurn.Tables.SubscribeProductInfo.GetData(inEntry.StringId) is { } product && Subscriptions.FindRunning(inTurn, product.Id) == null
                && (product.Type != eSubscribeType.AD_FREE_SPEED_TEMP || (StoreCountOf(inTurn, inEntry.StringId) < MostQuietWeeks && !IsQuietForGood(inTurn)));
        if (inEntry.StringId == "shop_battle_pass") return !role.battlePass.isUpgrade;
        return inEntry.ShopType switch
        {
            eShopItemType.DAILY => inBought < inEntry.DailyLimit(),
            eShopItemType.STAMINA => inBought < inEntry.Datas.FirstOrDefault(inEntry.CostValue),
            eShopItemType.TRIGGER => Offers.Find(role, inEntry.StringId) is { } offer && Offers.IsForSale(offer, inTurn.Clock),
            eShopItemType.PACKAGE => inBought == 0 || inTurn.Tables.PackageProductInfo.GetData(inEntry.StringId) is { CanBuyRepeat: true },
            _ => true,
        };
    }

    /// <param name="inGoods">The goods that the day's luck chose, or those of the sheet.</param>
    public static void HandOver(Turn inTurn, ShopInfo inEntry, int inGoods, bool isFirst, Basket outBasket)
    {
        var times = isFirst ? Math.Max(1, inTurn.Tables.ShopProductList.GetData(inEntry.StringId)?.FirstBuyRewardRatio ?? 1) : 1;
        if (inEntry.GoodsType is eGoodsType.ASSET or eGoodsType.UNIT) outBasket.Give(inEntry.GoodsType, inGoods, inEntry.GoodsValue * times);
        if (inEntry.GoodsType == eGoodsType.SUBSCRIBE && inTurn.Tables.SubscribeProductInfo.GetData(inEntry.StringId) is { } product)
        {
            Subscriptions.Begin(inTurn, product);
            outBasket.Give(product.StartGoodsType, product.StartGoodsIds, product.StartGoodsValues, times);
        }
        if (inEntry.GoodsType != eGoodsType.PACKAGE || inTurn.Tables.PackageProductInfo.GetData(inEntry.StringId) is not { } package) return;
        outBasket.Give(package.GoodsType, package.GoodsIds, package.GoodsValues, times);
        if (package.TriggerType == eTriggerType.RANDOM_MYTHIC_UNIT) outBasket.Give(eGoodsType.UNIT, MythVisitor.Draw(inTurn), 1);
        if (inEntry.StringId == "shop_battle_pass") inTurn.Role.battlePass.isUpgrade = true;
        if (inEntry.ShopType != eShopItemType.TRIGGER || Offers.Find(inTurn.Role, inEntry.StringId) is not { } offer) return;
        (offer.isPurchased, offer.ablePurchaseCount) = (true, Math.Max(0, offer.ablePurchaseCount - 1));
        offer.isShowing = offer.ablePurchaseCount > 0;
    }

    public static void Count(Turn inTurn, ShopInfo inEntry, Basket outBasket)
    {
        var role = inTurn.Role;
        var record = role.shop.userPurchaseRecords.Find(one => one.shopId == inEntry.Id);
        if (record == null) role.shop.userPurchaseRecords.Add(record = new GDUserPurchaseRecordData { shopId = inEntry.Id });
        record.purchaseCount++;
        outBasket.Count(eDailyQuestType.SHOP_PURCHASE);
        if (inEntry.CostType != eShopCostType.IAP || inTurn.Tables.ShopProductList.GetData(inEntry.StringId) is not { } product) return;

        var paid = role.purchase.purchaseRecords.Find(one => one.purchaseId == product.Id);
        if (paid == null) role.purchase.purchaseRecords.Add(paid = new GDUserPurchaseRecord { purchaseId = product.Id });
        paid.purchaseCount++;
        role.totalIAPCount++;
        role.totalIAP += (long)product.BuyPrice;
        outBasket.Count(eDailyQuestType.PURCHASE_IAP);
    }

    private static int StoreCountOf(Turn inTurn, string inProduct) => inTurn.Tables.ShopProductList.GetData(inProduct) is { } product
        ? inTurn.Role.purchase.purchaseRecords.Find(record => record.purchaseId == product.Id)?.purchaseCount ?? 0
        : 0;

    private static bool IsQuietForGood(Turn inTurn) => inTurn.Tables.SubscribeProductInfo.Values
        .Any(row => row.Type == eSubscribeType.AD_FREE_SPEED_PERMANENT && Subscriptions.FindRunning(inTurn, row.Id) != null);
}
