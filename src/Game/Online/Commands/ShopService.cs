/*
 * Typed entry points for the shop commands, sent through the shared Isolate.
 */
using Fair.Protocol;

namespace Fair.Game.Online;

public static class ShopService
{
    /// <summary>
    /// A refused purchase is an answer with a code other than 0.
    /// </summary>
    public static Task<ReceiveMsg<Shop_BuyProductR>> BuyProduct(Shop_BuyProduct data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Shop_CheckDailyR>> CheckDaily(Shop_CheckDaily data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);

    public static Task<ReceiveMsg<Shop_RefreshDailyShopR>> RefreshDailyShop(Shop_RefreshDailyShop data, CmdOption opt = default) =>
        Isolate.Default.SendAsync(data, opt);
}
