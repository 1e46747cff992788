/*
 * Builds the card for a fixed amount of one asset: picture, amount, title, price and, where the
 * store row grants one, a pennant for the first purchase. A press goes to the till. The card
 * listens for nothing itself; its mark and pennant ask for the purchase count while shown, and
 * PriceTag follows it on its own.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shop;

/// <summary>An amount of diamonds, gold or myth stones. The first purchase may bring more.</summary>
public sealed class ShopAssetProductItem : GoodsCard
{
    private readonly Shade shade;

    public ShopAssetProductItem(ShopInfo entry)
    {
        var asset = (eAssetType)entry.GoodsId;
        shade = asset switch { eAssetType.CASH => Shade.Of(0x8FDCFF, 0x3C8FE0), eAssetType.GOLD => Shade.Of(0xFFE27A, 0xEE9A2E), _ => Shade.Of(0xFF9EC8, 0xC2458E) };
        // The last two digits of the entry's id choose the title: 203 gives 3 and so a cartload,
        // while 204 falls through to the entry's own text. The asset's id is padded to three
        // digits for its key, so 3 becomes asset_name_003.
        string goods = Texts.Of($"asset_name_{entry.GoodsId:000}"), title = (entry.Id % 100) switch
        {
            1 => Texts.ShopAmountOf(Texts.HandfulOf, goods),
            2 => Texts.ShopAmountOf(Texts.SackfulOf, goods),
            3 => Texts.ShopAmountOf(Texts.CartloadOf, goods),
            _ => Texts.Of(entry.StringId),
        };
        Name = entry.StringId;
        (Width, Height) = (332, 284);
        OnClick = () => Till.Buy(entry);
        Add(
            new Image($"icons/shop/{entry.Id}", 124).At(26, 8),
            new Label($"{entry.GoodsValue:N0}", Lettering.Name).At(156, 36, 168, 72),
            new Label(title, Lettering.Caption.In(Colors.Brown), fit: eTextFit.Wrap).At(12, 140, 308, 62),
            new PriceTag(entry, isOnPlate: true).At(14, 204, 304, 70),
            new Mark().ShowWhile(() => Bought(entry) < entry.FreeCount).Anchored(eAlign.End, eAlign.Start, 12, -10));
        // The text is worked out once, here; what changes later is whether the pennant shows,
        // which ends with the first purchase.
        if (Bonus(entry) is { } bonus) Add(new Pennant(bonus).ShowWhile(() => Bought(entry) == 0).Anchored(eAlign.End, eAlign.Start, 10, -14));
    }

    protected override void OnDraw(Painter inPainter) => new Shelf(Size, shade).DrawWith(inPainter);

    private static int Bought(ShopInfo inEntry) => ContentsPartSystem.Instance.Shop.GetUserPurchaseData(inEntry.Id).PurchaseCount;

    /// <summary>What the first purchase brings on top.</summary>
    private static string? Bonus(ShopInfo inEntry)
    {
        // Entries bought for store money alone can have a bonus. A missing row or ratio counts as
        // 1, which means none.
        int times = inEntry.CostType == eShopCostType.IAP ? TableLoader.Table.ShopProductList.GetData(inEntry.StringId)?.FirstBuyRewardRatio ?? 1 : 1;
        if (times <= 1) return null;
        // The card already shows the plain amount, so one share is taken off: 500 at a ratio of 3
        // reads as 1,000 more. Goods that are neither asset nor unit show the ratio itself.
        return inEntry.GoodsType is eGoodsType.ASSET or eGoodsType.UNIT ? $"+{inEntry.GoodsValue * (times - 1):N0}" : $"x{times}";
    }

    /// <summary>
    /// Two square-cornered halves meet at y 136 under a clip that rounds them to the card. The ink
    /// line from 134 to 139 is drawn after both, to cover the seam; the title begins at 140, just
    /// below it.
    /// </summary>
    private sealed record Shelf(Vector2 Size, Shade Shade) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box.Moved(0, 8), 32, Colors.Night.At(0.4f));
            inCanvas.FillBox(Box, 32, Shade.Of(0xFFFBF2, 0xFFE9C4));
            inCanvas.Save();
            inCanvas.ClipRoundRect(new SKRoundRect(Box, 32), antialias: true);
            inCanvas.FillBox(new SKRect(0, 0, Size.X, 136), 0, Shade);
            inCanvas.Glow(new Vector2(Size.X / 2, 72), 150, Colors.White.At(0.7f));
            inCanvas.FillBox(new SKRect(0, 136, Size.X, Size.Y), 0, Shade.Of(0xFFF6E4, 0xFFE9C4));
            inCanvas.FillBox(new SKRect(0, 134, Size.X, 139), 0, Colors.Ink);
            inCanvas.Restore();
            inCanvas.StrokeBox(Box, 32, Colors.Ink, 5);
        }
    }
}
