using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

/// <summary>Sells whatever is for sale, for nothing, a video, gold, diamonds or, once the store has taken the money, for that.</summary>
public sealed class ShopBuyProduct : Rule<Shop_BuyProduct, Shop_BuyProductR>
{
    protected override void Answer(Shop_BuyProduct inAsked, Shop_BuyProductR outAnswer, Turn inTurn)
    {
        if (inTurn.Tables.ShopInfo.GetData(inAsked.shopStringId) is not { isUse: true } entry) throw new Refusal(COMMON_TABLE_ERROR);
        var slot = inTurn.Role.shop.currentDailyGoodsIdList.Find(one => one.shopId == entry.Id);
        bool isThere = slot != null && !inTurn.IsNewDay && (inAsked.unitId <= 0 || inAsked.unitId == slot.goodsId);
        if (entry.ShopType == eShopItemType.DAILY && !isThere) throw new Refusal(SHOP_FAIL_BUY_BY_REFRESH);

        int bought = Purchases.CountOf(inTurn.Role, entry);
        if (!Purchases.IsForSale(inTurn, entry, bought)) throw new Refusal(SHOP_NOT_PURCHASE);
        var cost = entry.NextCost(bought);
        // The game says what it believes to pay with. Free of charge is free of charge, but nobody pays a price that was not shown
        bool isPaid = cost is not (eShopCostType.FREE or eShopCostType.AD);
        if (isPaid && inAsked.usingCostType != (int)cost) throw new Refusal(SHOP_NOT_PURCHASE);
        if (cost == eShopCostType.GOLD) Goods.Pay(inTurn.Role, eAssetType.GOLD, entry.CostValue, SHOP_NOT_ENOUGH_COST);
        if (cost == eShopCostType.DIAMOND) Goods.Pay(inTurn.Role, eAssetType.CASH, entry.CostValue, SHOP_NOT_ENOUGH_COST);

        var basket = new Basket(inTurn);
        Purchases.HandOver(inTurn, entry, slot?.goodsId ?? entry.GoodsId, bought == 0, basket);
        Purchases.Count(inTurn, entry, basket);
        basket.Changes.changedTrigger = Offers.Open(inTurn);
        outAnswer.changeContainer = basket.Changes;
        outAnswer.updateAchievement = inTurn.Tally.Achievements();
    }
}
