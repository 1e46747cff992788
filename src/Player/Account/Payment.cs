namespace Fair.Game.Player;

/// <summary>
/// A price that the player pays before the server has agreed, so that the counter moves at once. It comes back at the end unless it was
/// settled. The purse may be read anew from the server in between, as at midnight: in that one the price was never missing.
/// </summary>
public sealed class Payment : IDisposable
{
    private readonly ContentsPartAssets assets;
    private readonly eAssetType asset;
    private readonly int price;
    private readonly object purse;
    private bool isSettled;

    internal Payment(ContentsPartAssets inAssets, eAssetType inAsset, int inPrice) =>
        (assets, asset, price, purse) = (inAssets, inAsset, inPrice, inAssets.AssetData);

    private bool IsMissing => purse == assets.AssetData;

    /// <summary>The server has agreed. Call it before anything else is awaited: a state that is read later knows the price already.</summary>
    public void Settle()
    {
        if (!isSettled && !IsMissing) assets.Change(asset, -price);
        isSettled = true;
    }

    public void Dispose()
    {
        if (!isSettled && IsMissing) assets.Change(asset, price);
        isSettled = true;
    }
}
