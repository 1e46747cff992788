using System.Globalization;

namespace Fair.Game.Player;

public sealed class ContentsPartPurchase(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartPurchase, IContentsPartPurchase.IData
{
    private const int FIRST_PAY_REWARD = -10000;
    private const long NO_SUBSCRIPTION = -10;
    private const string BATTLE_PASS = "shop_battle_pass";

    private DbPurchase purchases = new();

    public IContentsPartPurchase.IData Data => this;

    public IUserPurchaseData UserPurchaseData => purchases;

    public bool IsInitialized => true;

    public void ConvertFromServer(DbPurchase inPurchase) => purchases = inPurchase;

    public async Task<bool> TryPurchase(string inPurchaseStringId)
    {
        if (TableLoader.Table.ShopProductList.GetData(inPurchaseStringId) == null || !await AskAtTheTill(inPurchaseStringId)) return false;
        using var busy = Hub.Screen?.Busy();
        var order = new Shop_BuyProduct { shopStringId = inPurchaseStringId, usingCostType = (int)eShopCostType.IAP };
        OpenOrders.Keep(order); // the money is taken, even if nothing can be sent now
        var reply = await ShopService.BuyProduct(order);
        if (reply.code != 0 || reply.GetData() is not { } answer) return false;
        ConfirmPurchase(inPurchaseStringId, ContentsPartSystem.ConvertGDtoPdContainer(answer.changeContainer), EndOfSubscription(inPurchaseStringId));
        Hub.Quest.UpdateAchievement(ContentsPartSystem.ConvertToAchievementData(answer.updateAchievement));
        return true;
    }

    public Task<IReadOnlyList<string>> Restore() => Hub.FetchLate();

    public void SetPurchaseInfo(int inTableId)
    {
        if (TableLoader.Table.ShopProductList.GetData(inTableId) != null) Count(inTableId);
    }

    public string GetPriceTextIso(string inStringId)
    {
        if (TableLoader.Table.ShopProductList.GetData(inStringId) is { } row) return "¥" + (row.BuyPrice / 100).ToString(CultureInfo.InvariantCulture);
        Log.Error(inStringId + "를 가진 데이터가 ShopProductList에 없습니다");
        return "";
    }

    public bool TryGetPriceTextIsoBeforeDiscount(ShopProductList? inProduct, out string outPriceText)
    {
        outPriceText = inProduct?.BuyPrice.ToString(CultureInfo.InvariantCulture) ?? "NONE";
        return false;
    }

    public void ConfirmPurchase(string inTableStringId, ChangeContainer inChanges, long inSubscribeExpireTicks)
    {
        if (TableLoader.Table.ShopInfo.GetData(inTableStringId) is not { } entry)
        {
            Log.Error(inTableStringId + "으로 된 데이터가 ShopInfo에 없습니다");
            return;
        }
        if (TableLoader.Table.ShopProductList.GetData(inTableStringId) is not { } product)
        {
            Log.Error(inTableStringId + "으로 된 데이터가 ShopProductList에 없습니다");
            return;
        }
        Hub.Shop.ConfirmPurchase(entry.Id, inChanges);
        if (entry.GoodsType == eGoodsType.SUBSCRIBE)
        {
            if (inSubscribeExpireTicks != NO_SUBSCRIPTION) Hub.Subscribe.ConfirmSubscribe(inTableStringId, inSubscribeExpireTicks);
        }
        else if (entry.ShopType == eShopItemType.TRIGGER) Hub.Trigger.ConfirmTriggerProduct(inTableStringId);
        else if (inTableStringId == BATTLE_PASS) Hub.BattlePass.ConfirmPassUpgrade();
        SetPurchaseInfo(product.Id);
    }

    public bool HasFirstPayReward => Find(FIRST_PAY_REWARD) != null;

    public async Task<bool> ClaimFirstPayReward()
    {
        var reply = await PurchaseService.GetFirstPayReward(new Purchase_GetFirstPayReward());
        if (reply.code != 0)
        {
            Hub.Screen?.Say(reply.error);
            return false;
        }
        SetFirstPayReward();
        if (reply.GetData() is { changeContainer: { } changes } answer)
        {
            Hub.Shop.HandOver(ContentsPartSystem.ConvertGDtoPdContainer(changes));
            Hub.Quest.UpdateAchievement(ContentsPartSystem.ConvertToAchievementData(answer.updateAchievement));
        }
        else await Hub.RefreshUser(); // given, but nobody said what: the server knows
        return true;
    }

    public void SetFirstPayReward()
    {
        if (Find(FIRST_PAY_REWARD) == null) Count(FIRST_PAY_REWARD);
    }

    public bool HasPurchased(string inStringId)
    {
        if (TableLoader.Table.ShopProductList.GetData(inStringId) is { } row) return Find(row.Id)?.PurchaseCount > 0;
        Log.Error(inStringId + "에 해당하는 StringId가 ShopProductList에 없습니다");
        return false;
    }

    private async Task<bool> AskAtTheTill(string inStringId)
    {
        string question = $"{Texts.Of(inStringId)}  {GetPriceTextIso(inStringId)}\n\n{Texts.DesktopStoreText}";
        return Hub.Screen is { } screen && await screen.Ask(Texts.DesktopStoreTitle, question, Texts.DesktopStoreBuy);
    }

    /// <summary>As the server's answer has put it into the role.</summary>
    private static long EndOfSubscription(string inStringId) =>
        TableLoader.Table.SubscribeProductInfo.GetData(inStringId) is { } row
        && ContentsPartSystem.ConvertToDbSubscribe(Store.Role?.subscribe).userSubscribeRecords.Find(record => record.tableId == row.Id) is { } record
            ? record.subscriptionExpireTick
            : NO_SUBSCRIPTION;

    private UserPurchaseRecord? Find(int inId) => purchases.purchaseRecords.Find(record => record.PurchaseId == inId);

    private void Count(int inId)
    {
        var record = Find(inId);
        if (record == null) purchases.purchaseRecords.Add(record = new UserPurchaseRecord(inId));
        record.PurchaseCount++;
    }
}
