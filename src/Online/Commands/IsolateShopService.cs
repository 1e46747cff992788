/*
 * Sends shop requests. If the table marks a command as paid, Ask gives OpenOrders the request and
 * a callback that does the actual sending.
 */
namespace Fair.Game.Online;

public sealed class IsolateShopService(Isolate isolate) : ServiceBase(isolate)
{
    public Task<ReceiveMsg<Shop_BuyProductR>> BuyProduct(Shop_BuyProduct data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Shop_CheckDailyR>> CheckDaily(Shop_CheckDaily data, CmdOption opt = default) => Ask(data, opt);

    public Task<ReceiveMsg<Shop_RefreshDailyShopR>> RefreshDailyShop(Shop_RefreshDailyShop data, CmdOption opt = default) => Ask(data, opt);
}
