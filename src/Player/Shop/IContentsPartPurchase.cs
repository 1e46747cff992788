namespace Fair.Game.Player;

/// <summary>What the player bought in the store.</summary>
public interface IContentsPartPurchase
{
    IData Data { get; }

    /// <summary>Asks the player at the till, buys and hands over; false if the player or the server says no.</summary>
    Task<bool> TryPurchase(string inPurchaseStringId);

    /// <summary>Counts a purchase of a ShopProductList row.</summary>
    void SetPurchaseInfo(int inTableId);

    string GetPriceTextIso(string inStringId);

    /// <summary>False: no product has had another price before.</summary>
    bool TryGetPriceTextIsoBeforeDiscount(ShopProductList? inProduct, out string outPriceText);

    bool IsInitialized { get; }

    /// <summary>Shows what a store purchase brought.</summary>
    /// <param name="inSubscribeExpireTicks">The server has entered a subscription already.</param>
    void ConfirmPurchase(string inTableStringId, ChangeContainer inChanges, long inSubscribeExpireTicks);

    bool HasFirstPayReward { get; }

    /// <summary>Takes the gift for the first purchase and shows it; false if the server refuses.</summary>
    Task<bool> ClaimFirstPayReward();

    /// <summary>The gift for the first purchase was taken.</summary>
    void SetFirstPayReward();

    bool HasPurchased(string inStringId);

    /// <summary>Fetches what was paid for and never arrived, and tells which products that were. Their goods show at home.</summary>
    Task<IReadOnlyList<string>> Restore();

    interface IData
    {
        IUserPurchaseData UserPurchaseData { get; }
    }
}
