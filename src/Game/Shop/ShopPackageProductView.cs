/*
 * Builds a package card in its constructor: title, picture, contents and a button that carries the
 * price. The isWide flag picks one of two fixed layouts. A tap goes to Till.BuyPackage, which
 * sends an IAP entry to the store and pays for others through Till.Take, one deal at a time.
 */
namespace Fair.Game.Shop;

/// <summary>A bundle of goods for one price, on a card over the whole shop or on half of it.</summary>
public sealed class ShopPackageProductView : Overlay
{
    private static readonly Shade[] shades = [Shade.Of(0xFFD873, 0xF0902E), Shade.Of(0x8BE8AE, 0x2F9E7C), Shade.Of(0xB79BFF, 0x6A46C0)];

    public ShopPackageProductView(ShopInfo entry, PackageProductInfo package, int place, bool isWide) : base(align: eAlign.Start)
    {
        // Neighbours differ in colour because the place wraps round the three shades: place 4
        // gives 4 % 3 = 1, the second. A place below zero could give a negative index, so it must
        // start at 0.
        var shade = shades[place % shades.Length];
        // Without a row the profit is 0, and then no seal is added below.
        int profit = TableLoader.Table.ShopProductList.GetData(entry.StringId)?.ProfitValue ?? 0;
        var buy = new FairButton(eButtonKind.Mint, style: Lettering.Name) { Name = entry.StringId, OnClick = () => Till.BuyPackage(entry) }.Holding(PriceOf(entry));
        string title = Texts.Of(entry.StringId), picture = $"icons/shop/{package.ResId}";
        (Width, Height) = isWide ? (1032, 250) : (508, 328);
        Add(new Panel(size => new BoxPaint(size, 40, shade, Colors.Ink, 6, Colors.Glow.At(0.45f), RimInset: 7, Shadow: 10)).Filling());
        if (isWide) Add(
            new Image(picture, 190).At(37, 54),
            new Label(title, Lettering.Name).At(250, 22, 480, 66),
            new Row(gap: 12, pack: eAlign.Start) { package.Cells(114) }.At(262, 102, 470, 114),
            buy.At(732, 124, 272, 102));
        else Add(
            new Label(title, Lettering.Button).At(40, 20, 350, 56),
            new Image(picture, 176).At(14, 114),
            new Row(gap: 8, pack: eAlign.Start) { package.Cells(90) }.At(204, 102, 290, 90),
            buy.At(204, 206, 280, 98));
        if (!package.CanBuyRepeat) Add(new Pennant(Texts.ShopOnce).At(6, 14));
        if (profit > 0) Add(new Seal($"{profit}%", isWide ? 136 : 116).Anchored(eAlign.End, eAlign.Start, 14, -26));
    }

    /// <summary>
    /// Costs outside these three are shown by the price text of the purchase system, looked up by
    /// StringId.
    /// </summary>
    private static Widget PriceOf(ShopInfo inEntry) => inEntry.CostType is eShopCostType.GOLD or eShopCostType.DIAMOND or eShopCostType.AD
        ? new PriceTag(inEntry)
        : new Label(ContentsPartSystem.Instance.Purchase.GetPriceTextIso(inEntry.StringId), Lettering.Name);
}
