/*
 * Shows one of two panels under the same stall: the locked one with the newcomers' basket, or the
 * one where the gift can be claimed. The constructor builds both once, and a followed condition on
 * Hub decides which is active, so nothing is rebuilt when a purchase arrives while the popup is
 * open. OnUpdate animates the gift from the clock, and GetUnit claims it and closes.
 */
using System.Numerics;

namespace Fair.Game.Events;

/// <summary>A gift waits for the player's first purchase. As long as there was none, the basket for newcomers is offered.</summary>
public sealed record FirstPurchase : PopupWish;

[Popup(ePopupType.LOBBY_FIRST_PAY)]
public sealed class LobbyFirstPayPopUp : PopupBase<FirstPurchase>
{
    private const string BASKET = "shop_newbie_1";
    private const float HOP_SECONDS = 2;

    /// <summary>
    /// The pivot is the middle of the lower edge, so the stretching in OnUpdate leaves the gift's
    /// foot where it stands.
    /// </summary>
    private readonly Image gift = new Image(Icons.Gift, 360) { Pivot = new(0.5f, 1) }.At(504, 560);
    private readonly Confetti confetti = new();
    private readonly Panel lockRewardObj = Panel.Paper(default(Sides)), thanks = Panel.Paper(default(Sides));
    private readonly Figure keeper = new("shopkeeper-badger") { Position = new Vector2(282, 930), Scale = new Vector2(-2.5f, 2.5f) };

    public LobbyFirstPayPopUp()
    {
        // Without such a row an empty Widget takes the card's place; the locked button is still
        // there.
        var basket = TableLoader.Table.ShopInfo.GetData(BASKET);
        keeper.Play("Idle");
        lockRewardObj.Add(new Overlay(align: eAlign.Start)
        {
            Line(),
            basket == null ? new Widget() : new WelcomeBasket(basket).At(30, 120),
            new FairButton(eButtonKind.Mint) { Name = "Locked", IsEnabled = false, OnRefuse = () => Scene.ToastSystem.Say(Texts.AfterFirstPurchase) }.Holding(
                new Image(Icons.Lock, 96).At(22, 28),
                new Label(Texts.CommonClaim, Lettering.Title.In(Colors.Of(0xE6E1EE))).At(130, 20, 480, 84),
                new Label(Texts.AfterFirstPurchase, Lettering.Small.In(Colors.Of(0xE6E1EE))).At(130, 104, 480, 44)).At(130, 472, 680, 184),
        }.Filling());
        thanks.Add(new Overlay(align: eAlign.Start)
        {
            Line(),
            new FairButton(eButtonKind.Mint, Texts.CommonClaim, Icons.Gift, Lettering.Title, 104) { Name = "Claim", OnClick = GetUnit }.At(110, 144, 720, 200),
            new Mark().At(808, 138),
        }.Filling());
        Content = new Overlay(align: eAlign.Start)
        {
            new Rays(3000).At(-960, -880),
            new Stall().At(40, 92),
            keeper, gift,
            new Twinkle(500, 560, 68), new Twinkle(900, 580, 88), new Twinkle(884, 840, 48),
            new Stall.Front().At(40, 180),
            new Ribbon(Texts.ShopFirstTitle, eMood.Victory, 880, Lettering.Title).At(54, 92),
            lockRewardObj.At(70, 976, 940, 700), thanks.At(70, 976, 940, 400),
            new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = Close }.At(956, 40, 96, 96),
        }.Sized(Stage.Width, Stage.Height);
        Add(confetti);
        // A gift that was already taken counts as claimable here too, so the offer does not come
        // back after the claim.
        this.Follow(static () => Hub.RedDots.FirstPay || Hub.Purchase.HasFirstPayReward,
            (_, canClaim) => (lockRewardObj.IsActive, thanks.IsActive, confetti.IsActive) = (!canClaim, canClaim, canClaim));
    }

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    protected override Task OnOpenPopup()
    {
        // The impression counts only if the offer is on view and the basket has a product row.
        if (lockRewardObj.IsActive && TableLoader.Table.ShopProductList.GetData(BASKET) is { } product)
            GameControl.AppLog.SendAppEventShopImpression(EventLogPlacement.TriggerPopUp, [$"{product.Id}"]);
        return Task.CompletedTask;
    }

    /// <summary>The present cannot wait either.</summary>
    protected override void OnUpdate()
    {
        // The beat runs from 0 to 4 in two seconds, and only the part below 1 is a hop. At 10.25
        // seconds it is 0.5, the hop is 1, and the gift stands at Y 514, scaled 0.95 by 1.05.
        float beat = (float)(Clock.RealTime % HOP_SECONDS) / 0.5f;
        float hop = thanks.IsActive && beat < 1 ? MathF.Sin(beat * MathF.PI) : 0;
        gift.Position = new Vector2(504, 560 - 46 * hop);
        gift.Scale = new Vector2(1 - 0.05f * hop, 1 + 0.05f * hop);
    }

    private static Label Line() => new Label(Texts.ShopFirstText, Lettering.Sentence.At(36).In(Colors.Ink)).At(40, 30, 860, 70);

    private async Task GetUnit()
    {
        using var busy = Scene.Busy();
        // If the claim fails, the popup stays open and the button can be pressed again.
        if (await Hub.Purchase.ClaimFirstPayReward()) Close();
    }
}
