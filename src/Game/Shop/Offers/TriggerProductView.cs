/*
 * Builds the card of one offer and keeps its clock running. A label follows the whole seconds left
 * and with each change sets its text, its colour and the height of the candle. The end is read
 * anew from the trigger data through EndOf, so a renewed offer gets its new time without a new
 * card; Offers sorts by the same EndOf. Purchase runs from the price button, and Leave is for the
 * owner of a list to call when the offer is no longer open.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shop;

/// <summary>An offer that burns down: what is in it, what it costs, and the candle of its time.</summary>
public sealed class TriggerProductView : Overlay
{
    private const float HEIGHT = 420, LAST_FIFTH = 0.2f;

    /// <summary>
    /// The time that a full candle stands for. With 12 hours left it is half as high; with 30 hours
    /// the quotient 1.25 is capped at 1, so it starts to shrink at 24 hours. The colour of the
    /// label changes below a fifth, 17,280 seconds or 4 hours 48 minutes.
    /// </summary>
    private static readonly TimeSpan whole = TimeSpan.FromHours(24);
    private static readonly Shade[] shades = [Shade.Of(0xFFB56A, 0xD9563E), Shade.Of(0xA98BEF, 0x4A2C8C), Shade.Of(0x6FD3C0, 0x23708C)];

    private readonly PackageProductInfo productInfo;
    private readonly Candle candle;

    public TriggerProductView(PackageProductInfo inOffer) : base(align: eAlign.Start)
    {
        (productInfo, candle) = (inOffer, new Candle(inOffer.Id));
        var product = TableLoader.Table.ShopProductList.GetData(inOffer.StringId);
        bool isMythic = inOffer.TriggerType == eTriggerType.RANDOM_MYTHIC_UNIT;
        // The division is whole, so ids that differ in the last digit alone share a shade: 120 to
        // 129 give 12 % 3 = 0, and 130 gives 1.
        var shade = isMythic ? Shade.Of(0xFF7A94, 0x8E2450) : shades[inOffer.Id / 10 % shades.Length];
        (Width, Height) = (1032, HEIGHT);
        Add(
            new Panel(size => new Card(size, shade)).At(0, 0, 1032, HEIGHT),
            new Image($"icons/shop/{inOffer.ResId}", isMythic ? 270 : 236).At(isMythic ? 17 : 34, isMythic ? 97 : 114),
            candle.At(840, -20),
            new Label(Lettering.Counter).Follow(() => (long)Left.TotalSeconds, (label, left) =>
            {
                label.Text = GameControl.CloudTime.GetLeftTimeString(left, false);
                label.Color = left < LAST_FIFTH * whole.TotalSeconds ? Colors.Of(0xFF9C8A) : Colors.Lantern;
                candle.Left = (float)Math.Min(1, left / whole.TotalSeconds);
            }).OnPill(0.85f).At(840, 346, 180, 54),
            new FairButton(eButtonKind.Mint, ContentsPartSystem.Instance.Purchase.GetPriceTextIso(inOffer.StringId), style: Lettering.Title) { Name = inOffer.StringId, OnClick = Purchase }
                .At(310, 290, isMythic ? 380 : 484, 106));
        // A mythic offer shows figures and a button for the odds, for which its price button is
        // narrower: it ends at 690, and the odds begin at 708. Other offers show their goods in a
        // row 540 wide: four cells take 4 * 120 + 3 * 14 = 522, and five smaller ones 5 * 98 + 4 *
        // 8 = 522 as well.
        if (isMythic) Add(
            new Row(gap: 20) { Visitors().Select(static figure => new FigureImage(figure, scale: 1.12f)) }.At(300, 90, 520, 160),
            new FairButton(eButtonKind.Sky, icon: Icons.Info, iconSize: 64) { Name = "Odds", OnClick = ShowUnitInfo }.At(708, 290, 100, 100));
        else Add(
            new Label(Texts.Of(product?.StringId ?? inOffer.StringId), Lettering.Name).At(296, 32, 508, 66),
            new Row(gap: inOffer.GoodsIds.Length > 4 ? 8 : 14) { inOffer.Cells(inOffer.GoodsIds.Length > 4 ? 98 : 120) }.At(280, 112, 540, 124));
        if (!inOffer.CanBuyRepeat && !isMythic) Add(new Pennant(Texts.ShopOnce, Shade.Lilac).At(2, 346));
        // Without a store row the pattern meets null and no label is added, just as for NONE.
        if (product?.LabelType is eShopLabelType label and not eShopLabelType.NONE) Add(LabelOf(label).At(2, 20));
    }

    /// <summary>Told after a purchase.</summary>
    public Action? PurchaseAction { get; init; }

    public DateTime TargetTime => EndOf(productInfo);

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    /// <summary>
    /// Never negative: an offer past its end has zero left, which Leave takes as burnt down.
    /// </summary>
    private TimeSpan Left => TargetTime - TimeStandard.Utc is var left && left > TimeSpan.Zero ? left : TimeSpan.Zero;

    /// <summary>
    /// The ticks are set against TimeStandard.Utc, so they have to be in UTC. An offer without
    /// trigger data gets the default date in the year 1, and so no time left.
    /// </summary>
    public static DateTime EndOf(PackageProductInfo inOffer) => Hub.Trigger.TryGetTriggerProductData(inOffer.StringId, out var data) ? new DateTime(data.TargetTimeTick) : default;

    /// <summary>Its time is over, or it was bought: it goes, and the others close up.</summary>
    public async Task Leave()
    {
        IsTouchable = true;
        // With no time left the candle goes out; an offer that ends early, as by a purchase,
        // swells a little instead.
        if (Left <= TimeSpan.Zero) await candle.PutOut().Done;
        else await this.Over(Motion.Quick).ScaleTo(1.04f, Ease.In).Done;
        await this.FadeOut(Motion.Quick).Done;
        // The height shrinks after the card has faded, so the cards below move up smoothly.
        // Destroy has to come last, or they would jump.
        await this.Count(HEIGHT, 0, 0.2f, height => Height = height).Done;
        Destroy();
    }

    private async Task Purchase()
    {
        // The offer may have ended between the last refresh and the press.
        if (!Hub.Trigger.IsBuyAbleTrigger(productInfo.StringId)) return; // it is about to go
        if (await Till.BuyInStore(productInfo.StringId)) PurchaseAction?.Invoke();
    }

    private static void ShowUnitInfo() => ScenebaseSystem.CurrentScene?.ShowOver(new ShowMythOdds()).Forget("the odds of the unknown visitor");

    /// <summary>Some of those who may come.</summary>
    private static IEnumerable<string> Visitors() => ((int[])[UnitIds.WALRUS, UnitIds.BEAVER, UnitIds.SHEEP]).Select(static id => GameControl.LocalSheet.UnitInfo.UnitDic[id].ResId);

    /// <summary>
    /// Whatever is neither best value nor fast growth reads as limited time. The constructor keeps
    /// NONE away from here.
    /// </summary>
    private static Pennant LabelOf(eShopLabelType inLabel) => inLabel switch
    {
        eShopLabelType.BEST_VALUE => new Pennant(Texts.ShopBestValue, Shade.Sun),
        eShopLabelType.FAST_GROWTH => new Pennant(Texts.ShopFastGrowth, Shade.Mint),
        _ => new Pennant(Texts.ShopLimitedTime, Shade.Coral),
    };

    /// <summary>
    /// The clip keeps the dark strip behind the candle, from x 826 to the right edge, inside the
    /// round corners. The dotted line and the borders come after Restore, so that it does not cut
    /// them.
    /// </summary>
    private sealed record Card(Vector2 Size, Shade Shade) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box.Moved(0, 10), 46, Colors.Night.At(0.4f));
            inCanvas.FillBox(Box, 46, Shade);
            inCanvas.Save();
            inCanvas.ClipRoundRect(new SKRoundRect(Box, 46), antialias: true);
            inCanvas.FillBox(new SKRect(826, 0, Size.X, Size.Y), 0, Colors.Night.At(0.42f));
            inCanvas.Glow(new Vector2(150, 231), 230, Colors.White.At(0.45f));
            inCanvas.Restore();
            using var dots = new SKPaint { Color = Colors.Ink, Style = SKPaintStyle.Stroke, StrokeWidth = 4,
                StrokeCap = SKStrokeCap.Round, IsAntialias = true, PathEffect = SKPathEffect.CreateDash([2, 14], 0) };
            inCanvas.DrawLine(826, 16, 826, Size.Y - 16, dots);
            inCanvas.StrokeBox(Box.Inset(7), 40, Colors.White.At(0.45f), 3);
            inCanvas.StrokeBox(Box, 46, Colors.Ink, 6);
        }
    }
}
