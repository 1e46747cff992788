namespace Fair.Game.Shop;

/// <summary>The bundles that can still be had. What is bought only once goes when it is bought, and of those for newcomers one is offered at a time.</summary>
public sealed class PackageShopView : Column
{
    public PackageShopView() : base(gap: 20) => this.Follow(Signature, (_, _) => UpdateView());

    /// <summary>The store's numbers of what is offered.</summary>
    public static IEnumerable<string> PackageIds => StoreNumbers(Offered.Select(static one => one.Entry));

    private static IContentsPartShop Shop => ContentsPartSystem.Instance.Shop;

    private static IEnumerable<(ShopInfo Entry, PackageProductInfo Package)> Offered
    {
        get
        {
            bool hasNewbie = false;
            foreach (var entry in GameControl.LocalSheet.Shop.ShopProductDic.GetValueOrDefault(eShopItemType.PACKAGE) ?? [])
            {
                if (TableLoader.Table.PackageProductInfo.GetData(entry.StringId) is not { } package) continue;
                bool isNewbie = entry.StringId.Contains("newbie", StringComparison.Ordinal);
                if (!package.CanBuyRepeat && (Shop.GetUserPurchaseData(entry.Id).PurchaseCount > 0 || (isNewbie && hasNewbie))) continue;
                hasNewbie |= isNewbie;
                yield return (entry, package);
            }
        }
    }

    internal static IEnumerable<string> StoreNumbers(IEnumerable<ShopInfo> inEntries) =>
        inEntries.Select(static entry => TableLoader.Table.ShopProductList.GetData(entry.StringId)).OfType<ShopProductList>().Select(static row => $"{row.Id}");

    private static int Signature()
    {
        var all = new HashCode();
        foreach (var (entry, _) in Offered) all.Add(entry.Id);
        return all.ToHashCode();
    }

    /// <summary>The first has the whole width, the others stand in pairs, and so does an odd last one.</summary>
    private void UpdateView()
    {
        Clear();
        var rest = Offered.ToList();
        IsActive = rest.Count > 0;
        for (int i = 0; i < rest.Count; i++)
        {
            bool isPair = i > 0 && i + 1 < rest.Count;
            if (!isPair) Add(Card(i, isWide: true));
            else Add(new Row(gap: 16) { Card(i, isWide: false), Card(++i, isWide: false) });
        }

        ShopPackageProductView Card(int inPlace, bool isWide) => new(rest[inPlace].Entry, rest[inPlace].Package, inPlace, isWide);
    }
}
