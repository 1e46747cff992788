using static Fair.Game.Tests.Example.Numbers;

namespace Fair.Game.Tests.Example;

[Screen(LOBBY_STALL)]
public sealed class StallScreen : UIBase
{
    public StallScreen() => Add(new ScreenBox
    {
        new CounterPill(Icons.Gold, Hub.Assets.Live(eAssetType.GOLD)).Anchored(eAlign.Start, eAlign.Start, 24, 24),
        new FairButton(eButtonKind.Mint, Texts.StaminaTitle) { OnClick = Offer }.Marked(() => Hub.Assets.Live(eAssetType.STAMINA).Value == 0),
    });

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    private async Task Offer()
    {
        if (await Scene.Show(new OfferStamina("shop_stamina", Price: 50))) Scene.FlyReward(eAssetType.STAMINA, 10);
    }
}
