using static Fair.Game.Tests.Example.Numbers;

namespace Fair.Game.Tests.Example;

/// <summary>Offers stamina; the answer is whether the player took it.</summary>
public sealed record OfferStamina(ShopInfo Pack) : PopupWish<bool>;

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
        buyButton.Text = $"{Wish.Pack.CostValue}";
        return Task.CompletedTask;
    }

    private async Task Buy()
    {
        if (await Till.BuyPackage(Wish.Pack)) Close(true); // takes the price, asks the server and shows the goods, or says why not
    }
}
