/*
 * Shows the gold held and a button that opens the stamina offer. Offer awaits the popup's answer
 * and says thanks only when it is true, which StaminaPopup gives by closing itself after a
 * successful purchase.
 */
using static Fair.Game.Tests.Example.Numbers;

namespace Fair.Game.Tests.Example;

[Screen(LOBBY_STALL)]
public sealed class StallScreen : UIBase
{
    private const int BY_DIAMONDS = 1002;

    public StallScreen() => Add(new ScreenBox
    {
        new AssetItemView(Icons.Gold, Hub.Assets.Live(eAssetType.GOLD)).Anchored(eAlign.Start, eAlign.Start, 24, 24),
        new FairButton(eButtonKind.Mint, Texts.StaminaTitle) { OnClick = Offer }.Marked(() => Hub.Assets.Live(eAssetType.STAMINA).Value == 0),
    });

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    private async Task Offer()
    {
        var pack = GameControl.LocalSheet.Shop.StaminaProductDic[BY_DIAMONDS];
        if (await Scene.Show(new OfferStamina(pack))) Scene.ToastSystem.Say(Texts.ThankYou);
    }
}
