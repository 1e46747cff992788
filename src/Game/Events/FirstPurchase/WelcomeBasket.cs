/*
 * Fills a card from the tables, with the entry's StringId as the key to contents, name, profit and
 * price; the price button hands the entry to Till.
 */
namespace Fair.Game.Events;

/// <summary>The bundle for newcomers on a card of its own.</summary>
internal sealed class WelcomeBasket : Panel
{
    public WelcomeBasket(ShopInfo entry) : base(static size => new BoxPaint(size, 44, Shade.Of(0xFFD873, 0xF0902E), Colors.Ink, 6, Colors.Glow.At(0.45f), RimInset: 7), align: eAlign.Start)
    {
        (Width, Height) = (880, 324);
        // Without a package row the card keeps its size but stays empty, with no button to buy.
        if (TableLoader.Table.PackageProductInfo.GetData(entry.StringId) is not { } package) return;
        // A missing product counts as 0 percent, and then there is no seal.
        int profit = TableLoader.Table.ShopProductList.GetData(entry.StringId)?.ProfitValue ?? 0;
        Add(
            new Image($"icons/shop/{package.ResId}", 210).At(21, 61),
            new Label(Texts.Of(entry.StringId), Lettering.Name).At(250, 16, 440, 66),
            new Row(gap: 12, pack: eAlign.Start) { package.Cells(112) }.At(252, 92, 440, 112),
            new FairButton(eButtonKind.Mint, ContentsPartSystem.Instance.Purchase.GetPriceTextIso(entry.StringId), style: Lettering.Name)
            {
                Name = entry.StringId, OnClick = () => Till.BuyPackage(entry),
            }.At(252, 216, 596, 96));
        if (profit > 0) Add(new Seal($"{profit}%", 168).At(700, 28));
    }
}
