/*
 * Draws the card of the temporary ad-free days, with either the time left or the purchases so far
 * and a buy button. IsOffered hides it while the permanent product is held, and after the third
 * purchase once that one is no longer held. BuyCountOf feeds this check, the counter on the card,
 * the redraw state and the limit in TryPurchase.
 */
namespace Fair.Game.Shop;

/// <summary>Some days without videos, a few times at most.</summary>
public sealed class SubscribeAdFree(SubscribeProductInfo product) : SubscribeProductView(product)
{
    private const int MOST = 3;

    private int TempBuyCount => BuyCountOf(TableData);

    /// <summary>It is of no use to whoever has the lasting one, or has had it often enough.</summary>
    public static bool IsOffered(SubscribeProductInfo inProduct) =>
        TableLoader.Table.SubscribeProductInfo.Values.All(static row => row.Type != eSubscribeType.AD_FREE_SPEED_PERMANENT || !Hub.Subscribe.HasSpecificProduct(row.Id))
        && (BuyCountOf(inProduct) < MOST || Hub.Subscribe.HasSpecificProduct(inProduct.Id));

    /// <summary>
    /// The count is shown on the card, so a change in it alone has to cause a redraw too.
    /// </summary>
    protected override object State() => (base.State(), TempBuyCount);

    protected override void Fill()
    {
        // With 7 days and 5 remaining, Nights gets 7 - 5 = 2: two moons are past and the ring is
        // on the third. When it is not held, -1 leaves out the ring.
        bool isHeld = IsHeld;
        Add(
            Gain(TableData.StartGoodsIds[0], TableData.StartGoodsValues[0], Texts.ShopSubscriptionNow).At(250, 92),
            new Label(Texts.ShopSubscriptionQuiet, Lettering.Caption.In(isHeld ? Colors.Ink : Pale), eTextAlign.Left).At(250, 168, 440, 44),
            new Nights(TableData.SubscribeDay, isHeld ? TableData.SubscribeDay - Hub.Subscribe.GetMonthlyCardRemainDays(TableData.Id) : -1).At(24, 242, 664, 60));
        if (isHeld) Add(
            TimeLeft(End ?? default, Colors.Ink).At(708, 56, 300, 60),
            new FairButton(eButtonKind.Mint, icon: Icons.Check, iconSize: 76)
            {
                IsEnabled = false,
                OnRefuse = static () => ScenebaseSystem.CurrentScene?.ToastSystem.Say(Texts.ShopSubscriptionActive),
            }.At(698, 204, 310, 108));
        else Add(
            new Label(Texts.ShopSubscriptionDays(TableData.SubscribeDay), Lettering.Sentence.In(Pale)).At(698, 38, 310, 50),
            new Label($"{Math.Clamp(TempBuyCount, 0, MOST)}/{MOST}", Lettering.Counter.At(36)).OnPill(0.82f).At(788, 100, 130, 54),
            BuyButton());
    }

    protected override Task TryPurchase() => TempBuyCount < MOST || ScenebaseSystem.CurrentScene is not { } scene
        ? base.TryPurchase()
        : scene.ShowOver(new DialogContext(Texts.ShopSubscriptionLimit) { IsUseNo = false });

    /// <summary>
    /// Purchase records are matched by the Id of the ShopProductList row, not of the subscription,
    /// so StringId leads from one to the other. A missing row or record counts as 0.
    /// </summary>
    private static int BuyCountOf(SubscribeProductInfo inProduct) => TableLoader.Table.ShopProductList.GetData(inProduct.StringId) is { } row
        ? Hub.Purchase.Data.UserPurchaseData.PurchaseRecords.FirstOrDefault(record => record.PurchaseId == row.Id)?.PurchaseCount ?? 0
        : 0;
}
