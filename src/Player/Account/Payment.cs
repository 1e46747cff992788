namespace Fair.Game.Player;

/// <summary>
/// A price on its way to the server, so that the counter moves at once. When the server has answered, its own purse tells whether it was paid.
/// </summary>
public sealed class Payment : IDisposable
{
    private readonly ContentsPartAssets assets;
    private readonly eAssetType asset;
    private readonly int price;
    private bool isEnded;

    internal Payment(ContentsPartAssets inAssets, eAssetType inAsset, int inPrice) => (assets, asset, price) = (inAssets, inAsset, inPrice);

    /// <summary>The server has answered, and the flow goes on.</summary>
    public void Settle()
    {
        if (!isEnded) assets.EndPayment(asset, price);
        isEnded = true;
    }

    public void Dispose() => Settle();
}
