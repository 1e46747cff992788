namespace Fair.Game.Popups;

/// <summary>More stamina, for a video or for diamonds, some times a day.</summary>
public sealed record MoreStamina : PopupWish;

[Popup(ePopupType.LOBBY_COMMON_STAMINA_PLUS)]
public sealed class LobbyCommonStaminaPopup : PopupBase<MoreStamina>
{
    private const int BY_VIDEO = 1001, BY_DIAMONDS = 1002;

    private readonly ShopInfo videoPack = GameControl.LocalSheet.Shop.StaminaProductDic[BY_VIDEO], diamondPack = GameControl.LocalSheet.Shop.StaminaProductDic[BY_DIAMONDS];
    private bool isRefreshing;

    public LobbyCommonStaminaPopup() => Content = new Overlay(align: eAlign.Start)
    {
        new Rays(2200).At(-560, -700),
        new Image(Icons.Stamina, 330).At(375, 165),
        new Twinkle(330, 260, 60), new Twinkle(760, 220, 76), new Twinkle(790, 420, 44),
        Panel.Paper().At(40, 510, 1000, 1010),
        new Ribbon(Texts.StaminaTitle, eMood.Victory, 602, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 454),
        new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = Close }.At(956, 476, 96, 96),
        new StaminaPack(videoPack, Shade.Lilac) { OnBuy = OnTouchStaminaAds }.At(76, 640),
        new StaminaPack(diamondPack, Shade.Sky) { OnBuy = OnTouchStaminaDia }.At(548, 640),
        new Row(gap: 12)
        {
            new Image(Icons.Clock, 60),
            new Label(Lettering.Number.In(Colors.Ink)).Follow(static () => Rest.Ticks / TimeSpan.TicksPerSecond, static (label, rest) =>
                label.Text = Texts.CommonRenewsIn(StringUtil.ParsingLocalizedRemainTimeToHMS(Math.Max(0, rest) * TimeSpan.TicksPerSecond))),
        }.At(76, 1360, 928, 80),
    }.Sized(Stage.Width, Stage.Height);

    private static IContentsPartShop Shop => ContentsPartSystem.Instance.Shop;

    private static TimeSpan Rest => new(Shop.Data.UserShopData.UpdateTimeTicks - TimeStandard.Utc.Ticks);

    protected override void OnUpdate()
    {
        if (!isRefreshing && !IsClosing && Rest <= TimeSpan.Zero) Renew().Forget("a new day for stamina");
    }

    /// <summary>The day is over: the next opening shows the new one.</summary>
    private async Task Renew()
    {
        isRefreshing = true;
        try
        {
            using var busy = Scene.Busy();
            await Shop.CheckDailyUpdate();
        }
        finally
        {
            isRefreshing = false;
            Close();
        }
    }

    private async Task OnTouchStaminaAds()
    {
        if (!await ContentsPartSystem.Instance.Ads.ShowRewardAds("shop_ad_get_asset")) return;
        using var busy = Scene.Busy();
        if (await Shop.BuyProductAsync(videoPack.StringId, eShopCostType.AD, videoPack.Id)) Close();
    }

    private void OnTouchStaminaDia()
    {
        if (ContentsPartSystem.Instance.Assets.Data.AssetData.Cash < diamondPack.CostValue) Scene.ToastSystem.Say(Texts.NotEnoughDiamonds);
        else
        {
            Close();
            Scene.Show(new ConfirmPurchase(diamondPack, eShopCostType.DIAMOND) { NeedStamina = true }).Forget("the purchase of stamina");
        }
    }
}
