using static Fair.Game.Tests.Example.Numbers;

namespace Fair.Game.Tests.Example;

/// <summary>Offers stamina; the answer is whether the player took it.</summary>
public sealed record OfferStamina(string Product, int Price) : PopupWish<bool>;

[Popup(LOBBY_STALL_OFFER)]
public sealed class StaminaPopup : PopupBase<OfferStamina, bool>
{
    private readonly FairButton buyButton;

    public StaminaPopup() => Content = new PopupFrame(Texts.StaminaTitle)
    {
        new Row(gap: Space.M)
        {
            new Image(Icons.Stamina, 160),
            new Label(Lettering.Name).Follow(Hub.Assets.LiveStamina, static (label, stamina) => label.Text = stamina),
        },
        (buyButton = new FairButton(eButtonKind.Mint, "", Icons.Diamond) { OnClick = Buy }),
    };

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    protected override Task OnOpenPopup()
    {
        buyButton.Text = $"{Wish.Price}";
        return Task.CompletedTask;
    }

    private async Task Buy()
    {
        using var busy = Scene.Busy();
        using var payment = Hub.Assets.Pay(eAssetType.CASH, Wish.Price); // comes back unless it is settled
        if (payment == null) return;
        var reply = await ShopService.BuyProduct(new Shop_BuyProduct { shopStringId = Wish.Product });
        if (reply.code == 0)
        {
            payment.Settle();
            Close(true);
        }
        else Scene.ToastSystem.Say(reply.error);
    }
}
