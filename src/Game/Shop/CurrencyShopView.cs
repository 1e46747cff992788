/*
 * Builds a heading and shelves of three for one currency, reading the shop's sheet once in the
 * constructor. LobbyUIShop makes one view for each currency, and calls LightUp after scrolling to
 * it.
 */
namespace Fair.Game.Shop;

/// <summary>The shelves with one currency.</summary>
public sealed class CurrencyShopView : Column
{
    private const int IN_A_ROW = 3;

    private readonly Panel heading;

    public CurrencyShopView(eShopItemType type, eAssetType asset) : base(gap: 24)
    {
        Add(heading = new Panel(static size => new BoxPaint(size, 30, Colors.Night.At(0.55f))) { new Row(gap: 14) { new Image(AssetIcons.Of(asset), 52),
            new Label(Texts.Of($"asset_name_{(int)asset:000}"), Lettering.Button.In(Colors.Lantern)) } }.Sized(1032, 60));
        // Seven entries give shelves of 3, 3 and 1, the last packed to the left; with no entries
        // the heading stands alone. The board ends at 278 + 26 = 304, which is 20 below its shelf
        // and still within the column's gap of 24.
        foreach (var row in Entries(type).Chunk(IN_A_ROW)) Add(new Overlay(align: eAlign.Start)
        {
            new Panel(static size => new BoxPaint(size, 6, Shade.Of(0xE0A15C, 0x8A4F2E), Colors.Ink, Shadow: 16, ShadowOpacity: 0.3f)).At(-10, 278, 1100, 26),
            new Row(gap: 18, pack: eAlign.Start) { row.Select(static entry => new ShopAssetProductItem(entry)) }.At(24, 0, 1032, 284),
        }.Sized(1080, 284));
    }

    /// <summary>The store's numbers of all currencies for sale.</summary>
    public static IEnumerable<string> PackageIds =>
        PackageShopView.StoreNumbers([.. Entries(eShopItemType.CASH), .. Entries(eShopItemType.GOLD), .. Entries(eShopItemType.MYTH_STONE)]);

    /// <summary>Whoever was sent here sees at once where to look.</summary>
    public void LightUp() => heading.Over(0.2f).ScaleTo(1.06f).Then(0.2f).ScaleTo(1);

    /// <summary>
    /// A type that is missing from the sheet counts as an empty list, so callers need no check for
    /// null.
    /// </summary>
    private static IReadOnlyList<ShopInfo> Entries(eShopItemType inType) => GameControl.LocalSheet.Shop.ShopProductDic.GetValueOrDefault(inType) ?? [];
}
