/*
 * Shows the price of the next purchase as a plate or pill. It follows the number already bought,
 * and each change clears the tag and has Make build a new one, because NextCost can turn from free
 * to a video or to a paid price as that number grows.
 */
namespace Fair.Game.Shop;

/// <summary>What the next piece of a shop entry costs: nothing, a video, gold, diamonds or pretended money.</summary>
public sealed class PriceTag : Overlay
{
    private readonly ShopInfo entry;

    /// <param name="isOnPlate">Gold and diamonds stand on a button's face too, not on a dark pill alone.</param>
    public PriceTag(ShopInfo entry, bool isOnPlate = false)
    {
        this.entry = entry;
        this.Follow(() => Bought, (tag, bought) =>
        {
            tag.Clear();
            tag.Add(Make(bought, isOnPlate).Filling());
        });
    }

    private int Bought => ContentsPartSystem.Instance.Shop.GetUserPurchaseData(entry.Id).PurchaseCount;

    private Widget Make(int inBought, bool isOnPlate)
    {
        var cost = entry.NextCost(inBought);
        switch (cost)
        {
            case eShopCostType.FREE: return new ButtonPlate(eButtonKind.Mint) { new Label(Texts.Free, Lettering.Button) };
            case eShopCostType.IAP: return new ButtonPlate(eButtonKind.Mint) { new Label(ContentsPartSystem.Instance.Purchase.GetPriceTextIso(entry.StringId), Lettering.Button) };
            case eShopCostType.AD:
                // An entry paid in videos keeps their number in CostValue, any other in AdsCount.
                // Free pieces count as bought too, so they are added before subtracting: with 1
                // free, 3 videos and 2 bought, 2 of 3 are left.
                int videos = entry.CostType == eShopCostType.AD ? entry.CostValue : entry.AdsCount;
                int left = Math.Max(0, entry.FreeCount + videos - inBought);
                return new ButtonPlate(eButtonKind.Lilac) { new Row(gap: 12) { new Image(Icons.Ad, 46), new Label($"{Texts.Watch} {left}/{videos}", Lettering.Button) } };
            // Whatever is not free, a video or store money is paid in a currency, whose icon
            // stands before the amount.
            default:
                var price = new Row(gap: 12, padding: new Sides(isOnPlate ? 8 : 20, 0)) { new Image(AssetIcons.Of(cost.Currency), 44), new Label($"{entry.CostValue:N0}", Lettering.Counter.At(36)) };
                return isOnPlate ? new ButtonPlate(eButtonKind.Sky) { price.OnPill().Sized(136, 46) } : price.OnPill(0.85f);
        }
    }
}
