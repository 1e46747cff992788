/*
 * Offers the subscription whose type is Wish.Card when the popup opens, on the stage that the
 * constructor set as its content. If a check fails, it closes without showing a card.
 */
namespace Fair.Game.Shop;

[Popup(ePopupType.LOBBY_CONDITIONAL_PACKAGE_SHOW)]
public sealed class LobbyConditionalPackagePopUp : PopupBase<ShowFirstOffer>
{
    private readonly OfferStage stage;

    public LobbyConditionalPackagePopUp() => Content = stage = new OfferStage("shopkeeper-badger", OnTouchClosePopupAsync);

    /// <summary>Whoever has bought it already needs no offer.</summary>
    protected override Task OnOpenPopup()
    {
        var product = TableLoader.Table.SubscribeProductInfo.Values.FirstOrDefault(row => row.Type == Wish.Card);
        // The order matters: entry comes from product, and the card is made last, once nothing
        // else speaks against it. Close goes along as its PurchaseAction, so a sale ends the
        // popup.
        if (product == null || TableLoader.Table.ShopInfo.GetData(product.StringId) is not { } entry
            || ContentsPartSystem.Instance.Shop.GetUserPurchaseData(entry.Id).PurchaseCount > 0
            || SubscribeProductView.Of(product, Close) is not { } card)
        {
            Close();
            return Task.CompletedTask;
        }
        GameControl.AppLog.SendAppEventShopImpression(EventLogPlacement.TriggerPopUp, Offers.StoreNumbers([product.StringId]));
        stage.Show(card);
        return Task.CompletedTask;
    }
}
