/*
 * Shows one offer as a card, in a look for video or for diamonds. The labels follow the purse and
 * the purchases of the day, so they change without a call from outside. The owner hands in what a
 * press does through OnBuy. Once Left is 0, a dark cover and a touch area come up over the card,
 * and a press brings a toast instead of a purchase.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>One offer of stamina with its price and how often it is left today.</summary>
public sealed class StaminaPack : Overlay
{
    private readonly FairButton buy;
    private readonly ShopInfo entry;

    public StaminaPack(ShopInfo entry, Shade shade) : base(align: eAlign.Start)
    {
        this.entry = entry;
        // Decides only the look: pictures, button colour and price row. What a press really costs
        // is worked out by the owner.
        bool isVideo = entry.CostType == eShopCostType.AD;
        (Width, Height) = (456, 640);
        // The order matters: the cover and the touch area come last, so that they lie over the buy
        // button.
        Add(
            new Panel(size => new Card(size, shade)).Filling(),
            isVideo
                ? new Image(Icons.Stamina, 240).At(108, 74)
                : new Overlay(align: eAlign.Start) { new Image(Icons.Stamina, 170).At(0, 44), new Image(Icons.Stamina, 170).At(144, 44), new Image(Icons.Stamina, 226).At(44, 0) }.At(71, 73, 314, 230),
            new Label(Texts.Times(entry.GoodsValue), Lettering.Loud.In(Colors.Of(0xFFF3B8))).Anchored(eAlign.Center, eAlign.Start, 0, 306),
            (buy = new FairButton(isVideo ? eButtonKind.Mint : eButtonKind.Sun)
            {
                new Column(gap: isVideo ? 2 : 10)
                {
                    isVideo
                        ? new Row(gap: 20) { new Image(Icons.Ad, 92), new Label(Texts.Watch, Lettering.Title.At(58)).Sized(250, 76) }
                        : new Row(gap: 10, padding: new Sides(30, 0)) { new Image(Icons.Diamond, 60), new Label(Lettering.Number)
                            .Follow(Purse, (label, diamonds) => label.Text = diamonds < entry.CostValue ? Colors.InTooLittle(entry.CostValue) : $"{entry.CostValue}") }.OnPill(),
                    new Label(Lettering.Small).Follow(() => Left, (label, left) => label.Text = Texts.LeftToday($"{left}/{Limit}")),
                },
            }).At(24, 452, 408, 164),
            new Panel(static size => new BoxPaint(size, 54, Colors.Night.At(0.58f))) { new Image(Icons.Lock, 150) }.Filling().ShowWhile(() => Left == 0),
            new TouchArea("Used up") { OnClick = static () => ScenebaseSystem.CurrentScene?.ToastSystem.Say(Texts.EnoughForToday) }.Filling().ShowWhile(() => Left == 0));
    }

    /// <summary>
    /// Typed as Delegate, so an action that returns a task fits as well; LobbyCommonStaminaPopup
    /// passes such a one.
    /// </summary>
    public Delegate? OnBuy
    {
        set => buy.OnClick = value;
    }

    private static Reactive<int> Purse => ContentsPartSystem.Instance.Assets.Live(eAssetType.CASH);

    private int Limit => entry.DailyLimit();

    /// <summary>
    /// A limit of 3 with 2 purchases leaves 1. More purchases than the limit would go below 0; held
    /// at 0, they still meet the test that brings up the cover.
    /// </summary>
    private int Left => Math.Max(0, Limit - ContentsPartSystem.Instance.Shop.GetUserPurchaseData(entry.Id).PurchaseCount);

    private sealed record Card(Vector2 Size, Shade Shade) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box, 54, Shade);
            inCanvas.Glow(new Vector2(Size.X / 2, 200), 210, Colors.Glow.At(0.6f));
            // The light strip leaves 44 free on either side: at a width of 456 it is 368 long.
            inCanvas.FillBox(SKRect.Create(44, 14, Size.X - 88, 12), 6, Colors.White.At(0.4f));
            // Drawn last, so that the outline lies over the edge of the fill and the glow.
            inCanvas.StrokeBox(Box, 54, Colors.Ink, 5);
        }
    }
}
