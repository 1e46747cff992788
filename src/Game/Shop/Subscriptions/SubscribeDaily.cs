/*
 * Draws a subscription with goods at the start and on each day. Before the purchase the card shows
 * both gains, the daily total and a buy button; afterwards it shows the time left, the nights and
 * a claim button. A claim runs through Till.Serve, and when CheckDaily changes, so does the base
 * State, and Fill runs again.
 */
namespace Fair.Game.Shop;

/// <summary>Brings something at once and more every day.</summary>
public sealed class SubscribeDaily(SubscribeProductInfo product) : SubscribeProductView(product)
{
    /// <summary>
    /// Kept across redraws, as Nights is made anew each time and needs the old place to glide from.
    /// At -1 there is none yet, and the ring starts where it belongs.
    /// </summary>
    private int tonight = -1;

    protected override void Fill()
    {
        int asset = TableData.DailyGoodsIds[0], count = TableData.DailyGoodsValues[0];
        if (!IsHeld)
        {
            Add(
                Gain(TableData.StartGoodsIds[0], TableData.StartGoodsValues[0], Texts.ShopSubscriptionNow).At(250, 92),
                Gain(asset, count, Texts.ShopSubscriptionDaily).At(250, 166),
                new Nights(TableData.SubscribeDay).At(24, 252, 664, 60),
                new Panel(static size => new BoxPaint(size, 34, Colors.Ink.At(0.6f)))
                {
                    // The total is of the daily goods only: 50 a day for 30 days gives 1500,
                    // without the goods of the start.
                    new Column(gap: 6)
                    {
                        new Label(Texts.ShopSubscriptionDays(TableData.SubscribeDay), Lettering.Sentence.In(Pale)),
                        new Row(gap: 14) { new Image(AssetIcons.Of((eAssetType)asset), 66), new Label($"{count * TableData.SubscribeDay:N0}", Lettering.Name.In(Colors.GoldText)) },
                    },
                }.At(698, 40, 310, 132),
                BuyButton());
            return;
        }
        bool isWaiting = Hub.Subscribe.CheckDaily(TableData.Id);
        int before = tonight;
        // With 30 days and 30 remaining this is 0 while the goods wait and 1 once they are
        // claimed, so the claimed moon turns past and the ring moves to the next.
        tonight = TableData.SubscribeDay - Hub.Subscribe.GetMonthlyCardRemainDays(TableData.Id) + (isWaiting ? 0 : 1);
        Add(
            Gain(asset, count, Texts.ShopSubscriptionDaily).At(250, 92),
            TimeLeft(End ?? default, Colors.Ink).At(260, 168, 430, 60),
            new Nights(TableData.SubscribeDay, tonight, before).At(24, 252, 984, 60),
            (isWaiting
                ? (Widget)new FairButton(eButtonKind.Mint, Texts.CommonClaim, Icons.Gift, Lettering.Name, 70) { Name = $"Claim {TableData.StringId}", OnClick = Claim }.Marked(static () => true)
                : new FairButton(eButtonKind.Mint, Texts.CommonClaimed, style: Lettering.Name)
                {
                    IsEnabled = false,
                    OnRefuse = static () => ScenebaseSystem.CurrentScene?.ToastSystem.Say(Texts.ShopSubscriptionClaimed),
                }).At(698, 56, 310, 150));
    }

    private Task Claim() => Till.Serve(() => Hub.Subscribe.TryReceiveDailyReward(TableData.Id));
}
