namespace Fair.Game.Player;

/// <summary>The shop: today's goods, and how often each entry was bought.</summary>
public interface IContentsPartShop
{
    IData Data { get; }

    /// <summary>Asks the server for the new day if this one is over.</summary>
    Task CheckDailyUpdate();

    /// <summary>How often a shop entry was bought since the day began, or ever, as the server counts it.</summary>
    IUserPurchaseRecordData GetUserPurchaseData(int inShopId);

    void AddRecordCount(int inShopId, int inCount);

    /// <summary>The package for newcomers can still be bought.</summary>
    bool CheckNewbieBuyAble(string inStringId);

    /// <summary>What other goods cost in gold, as the server takes it.</summary>
    int RefreshPrice { get; }

    /// <summary>How often a day the goods can be changed.</summary>
    /// <param name="isAds">By video; otherwise for gold.</param>
    int MostRefreshes(bool isAds);

    /// <inheritdoc cref="MostRefreshes"/>
    bool CanRefreshDailyShop(bool isAds);

    /// <summary>Takes over the shop of a role, after the server changed the goods of the day.</summary>
    void ConvertFromServer(DbShop inShop);

    /// <summary>Shows what a purchase or a gift has brought, and tells of the offers that it opened.</summary>
    /// <param name="inShopId">The server has counted the purchase already.</param>
    void ConfirmPurchase(int inShopId, ChangeContainer inChanges);

    /// <summary>The end of the shop's day, in standard time.</summary>
    DateTime GetRefreshTargetTime();

    /// <summary>Buys at the server and hands over. Gold or diamonds are taken by the caller, a video is shown before.</summary>
    Task<bool> BuyProductAsync(string inStringId, eShopCostType inCostType, int inShopId);

    /// <summary>Pays, buys and hands over.</summary>
    /// <param name="inGoods">What the day chose for this entry; nothing for one that says it itself.</param>
    /// <returns>0 when it is done; otherwise what the server said against it.</returns>
    Task<(int Code, string Error)> Buy(ShopInfo inEntry, eShopCostType inCost, int inGoods = -1);

    interface IData
    {
        IUserShopData UserShopData { get; }
    }
}
