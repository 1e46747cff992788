/*
 * Offers the premium pass in a popup opened by an UpgradePass wish. On opening, it fills the offer
 * with one step's free and premium amounts; a touch buys the product in the store.
 */
namespace Fair.Game.Lobby;

/// <summary>Offers the premium side of the fair's pass.</summary>
public sealed record UpgradePass : PopupWish;

[Popup(ePopupType.LOBBY_BATTLEPASS_UPGRADE)]
public sealed class LobbyBattlePassPremiumPopup : PopupBase<UpgradePass>
{
    private readonly PassOffer offer;

    public LobbyBattlePassPremiumPopup() => Content = new Overlay(align: eAlign.Start)
    {
        new Rays(1300).At(-110, -90),
        new Peeker("105207-red-panda", 3.6f, 60, isLookingRight: true).At(240, 210, 600, 440),
        (offer = new PassOffer($"{Texts.PassMoreFromLevels}\n{Texts.PassUntilEnd}", eMood.Victory, OnTouchUpgrade, Close)).At(0, 600),
        new RestorePurchaseGroupView(isOnPopUp: true).At(0, 1400, 1080, 112),
    }.Sized(Stage.Width, Stage.Height);

    protected override Task OnOpenPopup()
    {
        var now = PassState.Now;
        // With 4 premium prizes taken, the step with Id 5 is the example. After the last step it
        // falls back to the first, so there must be at least one.
        var step = PassState.Steps.Values.FirstOrDefault(step => step.Id == now.UpgradeTaken + 1) ?? PassState.Steps.Values.First();
        int free = step.GoodsValues[0], more = step.GoodsValues[1];
        offer.Show(LobbyUIBattlePass.PRODUCT, Texts.Level(step.Level), new RewardItem(step.GoodsId, free, 132), new RewardItem(step.GoodsId, more, 132), PassOffer.Sum(step.GoodsId, free + more));
        return Task.CompletedTask;
    }

    private async Task OnTouchUpgrade()
    {
        // Without a completed purchase the popup stays open.
        if (!await Till.BuyInStore(LobbyUIBattlePass.PRODUCT)) return;
        PlaySFX("outgame_relic_upgrade");
        Close();
    }
}
