namespace Fair.Game.Shop;

/// <summary>What something in the game has brought up for a while.</summary>
public static class Offers
{
    /// <summary>Those that can be bought now, the one that ends first on top.</summary>
    public static IReadOnlyList<PackageProductInfo> Open => [.. TableLoader.Table.PackageProductInfo.Values.Where(IsOpen).OrderBy(TriggerProductView.EndOf)];

    public static DateTime? NextEnd => Open is [var first, ..] ? TriggerProductView.EndOf(first) : null;

    /// <summary>Each is judged by itself, whatever others of its kind do.</summary>
    public static bool IsOpen(PackageProductInfo inOffer) =>
        TableLoader.Table.ShopInfo.GetData(inOffer.StringId)?.ShopType == eShopItemType.TRIGGER && ContentsPartSystem.Instance.Trigger.IsBuyAbleTrigger(inOffer.StringId);

    /// <summary>Changes when one comes, goes or is renewed.</summary>
    public static int Signature
    {
        get
        {
            var all = new HashCode();
            foreach (var offer in TableLoader.Table.PackageProductInfo.Values)
                if (IsOpen(offer)) all.Add((offer.Id, TriggerProductView.EndOf(offer)));
            return all.ToHashCode();
        }
    }

    public static string[] StoreNumbers(IEnumerable<string> inProducts) =>
        [.. inProducts.Select(static product => TableLoader.Table.ShopProductList.GetData(product)).OfType<ShopProductList>().Select(static row => $"{row.Id}")];
}
