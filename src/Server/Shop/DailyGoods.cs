using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server;

/// <summary>The goods of the day: the one with a free sample, and others that change.</summary>
internal static class DailyGoods
{
    private const int CHANGING = 5;

    public static void Begin(Turn inTurn)
    {
        var shop = inTurn.Role.shop;
        shop.updateTimeTicks = inTurn.Clock.Tomorrow;
        shop.dailyRefreshCount = [0, 0];
        // What is bought from the store is bought once, or cheaper the first time: that is remembered
        shop.userPurchaseRecords.RemoveAll(record => inTurn.Tables.ShopInfo.GetData(record.shopId) is not { CostType: eShopCostType.IAP });
        shop.currentDailyGoodsIdList.Clear();
        Change(inTurn);
    }

    /// <summary>Puts other goods out, not yet bought by anybody.</summary>
    public static void Change(Turn inTurn)
    {
        var shop = inTurn.Role.shop;
        var rows = inTurn.Tables.ShopInfo.Values.Where(row => row is { isUse: true, ShopType: eShopItemType.DAILY }).ToList();
        var changing = rows.FindAll(row => row.FreeCount == 0);
        shop.userPurchaseRecords.RemoveAll(record => changing.Exists(row => row.Id == record.shopId));
        while (changing.Count > CHANGING) changing.RemoveAt((int)inTurn.Luck.Next(0, changing.Count));
        shop.currentDailyGoodsIdList = [.. rows.Where(row => row.FreeCount > 0).Concat(changing)
            .Select(row => new GDUserDailyRecordData { shopId = row.Id, goodsId = GoodsOf(row, inTurn) })];
    }

    /// <summary>For a unit the sheet holds the grade, and luck picks the unit.</summary>
    private static int GoodsOf(ShopInfo inRow, Turn inTurn) =>
        inRow.GoodsType == eGoodsType.UNIT ? inTurn.Sheets.UnitInfo.GetRandomSpawnableUnitId(inRow.GoodsId, 0) : inRow.GoodsId;
}
