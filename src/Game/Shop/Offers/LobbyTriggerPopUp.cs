/*
 * Shows a single offer, named by the package id in the wish, on an OfferStage. An offer that is
 * unknown or no longer open closes the popup before anything is logged or shown; a purchase closes
 * it through the card's PurchaseAction.
 */
namespace Fair.Game.Shop;

[Popup(ePopupType.LOBBY_TRIGGER_SHOW)]
public sealed class LobbyTriggerPopUp : PopupBase<ShowOffer>
{
    private readonly OfferStage stage;
    private PackageProductInfo? offer;

    public LobbyTriggerPopUp() => Content = stage = new OfferStage("judge-hare", OnTouchClosePopupAsync);

    protected override Task OnOpenPopup()
    {
        offer = TableLoader.Table.PackageProductInfo.GetData(Wish.PackageId);
        if (offer == null || !Offers.IsOpen(offer))
        {
            Close();
            return Task.CompletedTask;
        }
        GameControl.AppLog.SendAppEventShopImpression(EventLogPlacement.TriggerPopUp, Offers.StoreNumbers([offer.StringId]));
        stage.Show(new TriggerProductView(offer) { PurchaseAction = Close });
        return Task.CompletedTask;
    }

    /// <summary>It goes when its offer does.</summary>
    protected override void OnUpdate()
    {
        // While the till serves, the popup stays, even if the offer stops being open in the middle
        // of a purchase. The null that OnClosePopup leaves behind ends this check.
        if (offer != null && !Till.IsServing && !Offers.IsOpen(offer)) Close();
    }

    protected override void OnClosePopup() => offer = null;
}
