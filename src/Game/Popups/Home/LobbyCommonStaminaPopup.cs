/*
 * Offers two packs of stamina, found in the shop sheet by their ids, one for a video and one for
 * diamonds. Both cards lead to Buy, which asks for the next cost by the number of purchases so
 * far. Free and video purchases are served while the popup is open; a price in diamonds closes it
 * and leads on to a popup that asks again.
 */
namespace Fair.Game.Popups;

/// <summary>More stamina, for a video or for diamonds, some times a day.</summary>
public sealed record MoreStamina : PopupWish;

[Popup(ePopupType.LOBBY_COMMON_STAMINA_PLUS)]
public sealed class LobbyCommonStaminaPopup : PopupBase<MoreStamina>
{
    private const int BY_VIDEO = 1001, BY_DIAMONDS = 1002;

    private readonly Image lamp = new(Icons.Stamina, 330);
    private readonly ShopInfo adsStaminaInfo = GameControl.LocalSheet.Shop.StaminaProductDic[BY_VIDEO], diaStaminaInfo = GameControl.LocalSheet.Shop.StaminaProductDic[BY_DIAMONDS];

    public LobbyCommonStaminaPopup()
    {
        Add(new ShopDay());
        // The clock row follows whole seconds, so 12.3 and 12.9 seconds left give the same value
        // and the same text; the seconds become ticks again for the formatter.
        Content = new Overlay(align: eAlign.Start)
        {
            new Rays(2200).At(-560, -700),
            lamp.At(375, 165),
            new Twinkle(330, 260, 60), new Twinkle(760, 220, 76), new Twinkle(790, 420, 44),
            Panel.Paper().At(40, 510, 1000, 1010),
            new Ribbon(Texts.StaminaTitle, eMood.Victory, 602, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 454),
            new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = Close }.At(956, 476, 96, 96),
            new StaminaPack(adsStaminaInfo, Shade.Lilac) { OnBuy = () => Buy(adsStaminaInfo) }.At(76, 640),
            new StaminaPack(diaStaminaInfo, Shade.Sky) { OnBuy = () => Buy(diaStaminaInfo) }.At(548, 640),
            new Row(gap: 12)
            {
                new Image(Icons.Clock, 60),
                new Label(Lettering.Number.In(Colors.Ink)).Follow(static () => ShopDay.Left.Ticks / TimeSpan.TicksPerSecond, static (label, rest) =>
                    label.Text = Texts.CommonRenewsIn(StringUtil.ParsingLocalizedRemainTimeToHMS(rest * TimeSpan.TicksPerSecond))),
            }.At(76, 1360, 928, 80),
        }.Sized(Stage.Width, Stage.Height);
    }

    /// <summary>Its flame flickers.</summary>
    protected override void OnUpdate()
    {
        float time = (float)Clock.RealTime;
        // Two sines of different speed, multiplied, keep the flicker uneven. The scale stays
        // between 0.988 and 1.012.
        lamp.Scale = new(1 + 0.012f * MathF.Sin(time * 7.3f) * MathF.Sin(time * 3.1f));
        lamp.Rotation = 1.6f * MathF.Sin(time * 1.1f);
    }

    /// <summary>What costs diamonds is asked for once more, and leads back here if the player thinks better of it.</summary>
    private async Task Buy(ShopInfo inPack)
    {
        // Asked for at each press, since the count of purchases, and with it the cost, can change
        // while the popup is open.
        var cost = inPack.NextCost(ContentsPartSystem.Instance.Shop.GetUserPurchaseData(inPack.Id).PurchaseCount);
        if (cost is eShopCostType.FREE or eShopCostType.AD)
        {
            // Closes only after a purchase that went through; otherwise the player can try again.
            if (await Till.Serve(() => Till.Take(inPack, cost, inGoods: 0))) Close();
        }
        else if (ContentsPartSystem.Instance.Assets.Live(cost.Currency).Value < inPack.CostValue) Scene.ToastSystem.Say(Texts.NotEnoughDiamonds);
        else
        {
            // Reached only if the purse covers the price: at a price of 100, 99 diamonds end in
            // the toast and 100 come here.
            Close();
            Scene.Show(new AssetCheckData(inPack, cost) { NeedStamina = true }).Forget("the purchase of stamina");
        }
    }
}
