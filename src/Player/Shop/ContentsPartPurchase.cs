/*
 * Sells products for money and keeps the records of what the player has bought. TryPurchase asks
 * the player, keeps the order, sends it and gives the answer to ConfirmPurchase, which looks the
 * product up in the sheets and passes the changes to the shop part, where gains are shown. The
 * records are replaced whole by ConvertFromServer, and SetPurchaseInfo and SetFirstPayReward count
 * in them in between. The first-pay reward shares these records under a reserved id.
 */
using System.Globalization;

namespace Fair.Game.Player;

public sealed class ContentsPartPurchase(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartPurchase, IContentsPartPurchase.IData
{
    /// <summary>
    /// Takes the place of a product id, both in the purchase records and in the call to the shop
    /// part.
    /// </summary>
    private const int FIRST_PAY_REWARD = -10000;
    private const long NO_SUBSCRIPTION = -10;

    private DbPurchase purchases = new();

    public IContentsPartPurchase.IData Data => this;

    public IUserPurchaseData UserPurchaseData => purchases;

    public bool IsInitialized => true;

    public void ConvertFromServer(DbPurchase inPurchase) => purchases = inPurchase;

    public async Task<bool> TryPurchase(string inPurchaseStringId)
    {
        // An unknown product ends here before any question is asked, and a player who declines
        // ends here before an order exists.
        if (TableLoader.Table.ShopProductList.GetData(inPurchaseStringId) == null || !await AskAtTheTill(inPurchaseStringId)) return false;
        using var busy = Hub.Screen?.Busy();
        var order = new Shop_BuyProduct { shopStringId = inPurchaseStringId, usingCostType = (int)eShopCostType.IAP };
        OpenOrders.Keep(order); // the money is taken, even if nothing can be sent now
        var reply = await ShopService.BuyProduct(order);
        // The order was kept before sending, and this method does not withdraw it when the reply
        // fails or carries no data.
        if (reply.code != 0 || reply.GetData() is not { } answer) return false;
        ConfirmPurchase(inPurchaseStringId, ContentsPartSystem.ConvertGDtoPdContainer(answer.changeContainer), NO_SUBSCRIPTION);
        return true;
    }

    public Task<IReadOnlyList<string>> Restore() => Hub.FetchLate();

    public void SetPurchaseInfo(int inTableId)
    {
        // Each call adds one, so calling twice for one purchase counts it twice. Ids without a
        // product row are ignored.
        if (TableLoader.Table.ShopProductList.GetData(inTableId) != null) Count(inTableId);
    }

    public string GetPriceTextIso(string inStringId)
    {
        // The price is divided by 100 for display: a BuyPrice of 600 reads ¥6.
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
        if (TableLoader.Table.ShopProductList.GetData(inTableStringId) == null)
        {
            Log.Error(inTableStringId + "으로 된 데이터가 ShopProductList에 없습니다");
            return;
        }
        // Only logs: the goods are still handed over below. Packages of the TRIGGER shop type are
        // exempt from this look-up.
        if (entry is { GoodsType: eGoodsType.PACKAGE, ShopType: not eShopItemType.TRIGGER } && TableLoader.Table.PackageProductInfo.GetData(inTableStringId) == null)
            Log.Error(inTableStringId + "에 해당하는 Package가 없습니다");
        // The shop part is given the id from ShopInfo, not the one from ShopProductList.
        Hub.Shop.ConfirmPurchase(entry.Id, inChanges);
    }

    /// <summary>
    /// The record's existence decides here, whatever its count.
    /// </summary>
    public bool HasFirstPayReward => Find(FIRST_PAY_REWARD) != null;

    public async Task<bool> ClaimFirstPayReward()
    {
        var reply = await PurchaseService.GetFirstPayReward(new Purchase_GetFirstPayReward());
        if (reply.code != 0)
        {
            Hub.Screen?.Say(reply.error);
            return false;
        }
        // Goes straight to the shop part, past the sheet look-ups that ConfirmPurchase above
        // makes.
        Hub.Shop.ConfirmPurchase(FIRST_PAY_REWARD, ContentsPartSystem.ConvertGDtoPdContainer(reply.GetData()?.changeContainer));
        return true;
    }

    public void SetFirstPayReward()
    {
        // The check makes repeated calls harmless to the count, which Count alone would raise each
        // time.
        if (Find(FIRST_PAY_REWARD) == null) Count(FIRST_PAY_REWARD);
    }

    public bool HasPurchased(string inStringId)
    {
        // Records are keyed by the row's number, so the string id is translated first. With no
        // record the comparison is null > 0, which is false.
        if (TableLoader.Table.ShopProductList.GetData(inStringId) is { } row) return Find(row.Id)?.PurchaseCount > 0;
        Log.Error(inStringId + "에 해당하는 StringId가 ShopProductList에 없습니다");
        return false;
    }

    private async Task<bool> AskAtTheTill(string inStringId)
    {
        string question = $"{Texts.Of(inStringId)}  {GetPriceTextIso(inStringId)}\n\n{Texts.DesktopStoreText}";
        // Without a screen nobody can agree, so the answer is no and nothing is bought.
        return Hub.Screen is { } screen && await screen.Ask(Texts.DesktopStoreTitle, question, Texts.DesktopStoreBuy);
    }

    private UserPurchaseRecord? Find(int inId) => purchases.purchaseRecords.Find(record => record.PurchaseId == inId);

    private void Count(int inId)
    {
        var record = Find(inId);
        // The assignment inside the call keeps hold of the new record, so the increment below
        // lands on the one in the list.
        if (record == null) purchases.purchaseRecords.Add(record = new UserPurchaseRecord(inId));
        record.PurchaseCount++;
    }
}
