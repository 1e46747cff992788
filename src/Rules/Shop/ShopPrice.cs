using Fair.Tables;

namespace Fair.Rules;

/// <summary>How the next purchase of a shop entry is paid: the first ones free, the next by video, then at its price.</summary>
public static class ShopPrice
{
    public static eShopCostType NextCost(this ShopInfo inEntry, int inBought) =>
        inBought < inEntry.FreeCount ? eShopCostType.FREE
        : inBought < inEntry.FreeCount + inEntry.AdsCount ? eShopCostType.AD
        : inEntry.CostType;

    /// <summary>How often a good of the day or stamina can be bought each day. One that costs videos has their number for a price.</summary>
    public static int DailyLimit(this ShopInfo inEntry) => inEntry.ShopType == eShopItemType.STAMINA
        ? inEntry.Datas.FirstOrDefault(inEntry.CostValue)
        : inEntry.FreeCount + (inEntry.CostType == eShopCostType.AD ? inEntry.CostValue : inEntry.AdsCount + 1);
}
