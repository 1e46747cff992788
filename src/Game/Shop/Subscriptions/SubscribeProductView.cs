/*
 * Holds what the subscription cards share: frame, picture, title, access to the player's record,
 * and the purchase. Of picks the class by type. The constructor follows State, and a change there
 * runs SetUI, which empties the card, adds the common parts and lets Fill add the rest. A subclass
 * that shows anything beyond the base state must add it to State, or the card keeps old content.
 * BuyButton leads through TryPurchase to Till.BuyInStore.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shop;

/// <summary>
/// A subscription on its card: what it brings, and one button that first buys it and then hands over the goods of each day.
/// It draws itself anew whenever something of it changes.
/// </summary>
public abstract class SubscribeProductView : Overlay
{
    public const float HEIGHT = 336;

    protected static readonly SKColor Pale = Colors.Of(0xDCE4FF);

    /// <summary>
    /// The value from the last SetUI, so that the frame matches the content built along with it.
    /// </summary>
    private bool isHeld;

    protected SubscribeProductView(SubscribeProductInfo inProduct) : base(align: eAlign.Start)
    {
        TableData = inProduct;
        (Width, Height) = (1032, HEIGHT);
        // TableData has to be set before this, since State reads its Id. State returns tuples,
        // which are equal when their values are, so a new one with the same values is no change.
        this.Follow(State, (_, _) => SetUI());
    }

    /// <summary>Told after a purchase.</summary>
    public Action? PurchaseAction { get; init; }

    /// <summary>The player looks at something that ends then.</summary>
    public virtual DateTime? End => Record is { SubscriptionExpireTick: > 0 } record ? new DateTime(record.SubscriptionExpireTick) : null;

    protected static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    protected SubscribeProductInfo TableData { get; }

    /// <summary>
    /// May be null; End is then null too, as it is for an expiry tick of 0 or less.
    /// </summary>
    protected IUserSubscribeRecordData? Record => Hub.Subscribe.GetUserSubscribeData(TableData.Id);

    protected bool IsHeld => Hub.Subscribe.HasSpecificProduct(TableData.Id);

    /// <summary>None for a kind that nobody draws.</summary>
    public static SubscribeProductView? Of(SubscribeProductInfo inProduct, Action? inPurchaseAction = null)
    {
        switch (inProduct.Type)
        {
            case eSubscribeType.AD_FREE_SPEED_TEMP: return new SubscribeAdFree(inProduct) { PurchaseAction = inPurchaseAction };
            case eSubscribeType.AD_FREE_SPEED_PERMANENT: return new SubscribeAdFreePermanent(inProduct) { PurchaseAction = inPurchaseAction };
            case eSubscribeType.DAILY_DIAMOND or eSubscribeType.DAILY_ARTIFACT_KEY: return new SubscribeDaily(inProduct) { PurchaseAction = inPurchaseAction };
            // Callers have to cope with the null: the list leaves the card out, and the popup
            // closes.
            default:
                Log.Error($"{inProduct.Type}에 해당하는 구독 상품 뷰가 없습니다");
                return null;
        }
    }

    /// <summary>What its look depends on.</summary>
    protected virtual object State() => (IsHeld, IsHeld && Hub.Subscribe.CheckDaily(TableData.Id), Hub.Subscribe.GetMonthlyCardRemainDays(TableData.Id));

    /// <summary>Adds what is its own.</summary>
    protected abstract void Fill();

    protected override void OnDraw(Painter inPainter) => new Card(Size, isHeld).DrawWith(inPainter);

    /// <summary>An amount of goods, and when it comes.</summary>
    protected static Widget Gain(int inAsset, int inCount, string inWhen) => new Panel(static size => new BoxPaint(size, 32, Colors.Of(0x141A4E).At(0.62f)))
    {
        new Row(gap: 14, padding: new Sides(9, 0, 20, 0))
        {
            new Image(AssetIcons.Of((eAssetType)inAsset), 58),
            new Label($"{inCount:N0}", Lettering.Heading, eTextAlign.Left) { Width = 100 },
            new Label(inWhen, Lettering.Sentence.In(Pale), eTextAlign.Right).Growing(),
        }.Filling(),
    }.Sized(420, 64);

    protected FairButton BuyButton() =>
        new FairButton(eButtonKind.Mint, Hub.Purchase.GetPriceTextIso(TableData.StringId), style: Lettering.Title) { Name = TableData.StringId, OnClick = TryPurchase }.At(698, 204, 310, 108);

    /// <summary>
    /// The time is cut to whole seconds, so the text need not change with each frame: 90.7 seconds
    /// left count as 90. An end in the past stays at 0, which also covers callers that pass default
    /// for a missing End.
    /// </summary>
    protected Widget TimeLeft(DateTime inEnd, SKColor inColor) => new Row(gap: 12, pack: eAlign.Start)
    {
        new Image(Icons.Clock, 54),
        new Label("", Lettering.Sentence.In(inColor), eTextAlign.Left)
            .Follow(() => (long)Math.Max(0, (inEnd - TimeStandard.Utc).TotalSeconds), static (label, left) => label.Text = Texts.CommonEndsIn(GameControl.CloudTime.GetLeftTimeString(left, false))),
    };

    /// <summary>
    /// Till.BuyInStore gives false for a failed purchase and also while another deal is being
    /// served; PurchaseAction is skipped in both cases.
    /// </summary>
    protected virtual async Task TryPurchase()
    {
        if (await Till.BuyInStore(TableData.StringId)) PurchaseAction?.Invoke();
    }

    private void SetUI()
    {
        isHeld = IsHeld;
        Clear();
        Add(new Image($"icons/shop/{TableData.Id}", 204).At(24, 28), new Label(Texts.Of(TableData.StringId), Lettering.Name, eTextAlign.Left).At(250, 18, 440, 66));
        Fill();
    }

    private sealed record Card(Vector2 Size, bool IsGolden) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box.Moved(0, 10), 46, Colors.Night.At(0.4f));
            inCanvas.FillBox(Box, 46, IsGolden ? Shade.Of(0xFFE9A8, 0xF0A84A) : Shade.Of(0x6F86E0, 0x33409E));
            // The glow sits behind the picture, which is 204 wide at 24, 28: 24 + 102 = 126 and 28
            // + 102 = 130. Its radius of 160 reaches past the left and upper edges, so it is
            // clipped to the card, and Restore lifts the clip before the rims are drawn.
            inCanvas.Save();
            inCanvas.ClipRoundRect(new SKRoundRect(Box, 46), antialias: true);
            inCanvas.Glow(new Vector2(126, 130), 160, Colors.White.At(0.45f));
            inCanvas.Restore();
            inCanvas.StrokeBox(Box.Inset(7), 40, IsGolden ? Colors.White.At(0.45f) : Colors.Of(0xBFD0FF).At(0.45f), 3);
            inCanvas.StrokeBox(Box, 46, Colors.Ink, 6);
        }
    }
}
