/*
 * Changes the daily goods after checking the limit for the chosen way of paying and taking the
 * price. Limits and price come from the GameConfig sheet.
 */
using Fair.Protocol;
using Fair.Tables;
using static Fair.Protocol.GameServerError;
using static Fair.Tables.eGameSettingType;

namespace Fair.Server;

/// <summary>Puts other goods out, for a video or for gold.</summary>
public sealed class ShopRefreshDailyShop : Rule<Shop_RefreshDailyShop, Shop_RefreshDailyShopR>
{
    protected override void Answer(Shop_RefreshDailyShop inAsked, Shop_RefreshDailyShopR outAnswer, Turn inTurn)
    {
        var counts = inTurn.Role.shop.dailyRefreshCount;
        // Place 0 counts refreshes by video and place 1 those for gold, so each way has its own
        // limit.
        var (place, most) = inAsked.isAd ? (0, SHOP_DAILY_REFRESH_AD_COUNT) : (1, SHOP_DAILY_REFRESH_GOLD_COUNT);
        if (counts[place] >= SettingOf(most, inTurn)) throw new Refusal(SHOP_REFRESH_FAIL);
        int price = inAsked.isAd ? 0 : SettingOf(SHOP_DAILY_REFRESH_GOLD_COST, inTurn);
        Goods.Pay(inTurn.Role, eAssetType.GOLD, price, SHOP_REFRESH_NOT_ENOUGH_GOLD);
        // Counted only after Pay, so a refusal for lack of gold uses up no refresh.
        counts[place]++;
        DailyGoods.Change(inTurn);
    }

    /// <summary>
    /// A setting without a row in the sheet makes First throw.
    /// </summary>
    private static int SettingOf(eGameSettingType inType, Turn inTurn) =>
        inTurn.Tables.GameConfig.Values.First(row => row.Type == inType).Value;
}
