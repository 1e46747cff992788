/*
 * Builds the card for one of the day's goods, a unit or an asset, and covers it when the daily
 * limit is reached. The purchase count is asked for anew each time, so the cover and the mark
 * follow a purchase without a rebuild. OnShow notes the time, and SoldOut compares it with its own
 * appearance to tell a sale just made from one made before the player came.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Shop;

/// <summary>One of the goods of the day, until it is sold out.</summary>
public sealed class ShopDailyProductView : GoodsCard
{
    /// <summary>What is sold out when the player comes was not sold before his eyes.</summary>
    private const double ARRIVAL = 0.5;

    private readonly ShopInfo entry;
    private readonly int grade;
    /// <summary>
    /// The clock's reading when the card was last shown. SoldOut reads it through a function, so it
    /// gets the present value and not the one from construction.
    /// </summary>
    private double seenSince;

    public ShopDailyProductView(ShopInfo entry, int goods)
    {
        this.entry = entry;
        Name = entry.StringId;
        (Width, Height) = (332, 276);
        OnClick = () => Till.Buy(entry, goods);
        // A unit is looked up by the goods handed in, not by entry.GoodsId, which the asset branch
        // uses. Both branches must set grade, since OnDraw paints the card's ground by it.
        if (entry.GoodsType == eGoodsType.UNIT && GameControl.LocalSheet.UnitInfo.UnitDic.TryGetValue(goods, out var unit))
        {
            grade = unit.Grade;
            Add(new FigureImage(unit.ResId, scale: 1.5f).Anchored(eAlign.Center, eAlign.Start, 0, 14), new Image(Icons.Grade(grade), 50).At(15, 15));
        }
        else
        {
            grade = AssetIcons.GradeOf((eAssetType)entry.GoodsId);
            Add(new Image(AssetIcons.Of((eAssetType)entry.GoodsId), 136).At(62, 54));
        }
        Add(
            new Label($"x{entry.GoodsValue}", Lettering.Name, eTextAlign.Right).At(140, 14, 172, 60),
            new PriceTag(entry).At(14, 198, 304, 66),
            new SoldOut(() => Clock.RealTime - seenSince > ARRIVAL).Filling().ShowWhile(() => IsSoldOut),
            new Mark().ShowWhile(() => Bought < entry.FreeCount).Anchored(eAlign.End, eAlign.Start, 12, -10));
    }

    private int Bought => ContentsPartSystem.Instance.Shop.GetUserPurchaseData(entry.Id).PurchaseCount;

    /// <summary>
    /// Every purchase counts towards the limit, the free ones included, as the mark compares the
    /// same number with FreeCount.
    /// </summary>
    private bool IsSoldOut => Bought >= entry.DailyLimit();

    protected override void OnShow() => seenSince = Clock.RealTime;

    protected override void OnDraw(Painter inPainter) => new Counter(Size, grade).DrawWith(inPainter);

    /// <summary>A slip of paper over the dark card; it takes the press.</summary>
    private sealed class SoldOut : Overlay
    {
        private readonly Func<bool> isJustSold;
        private readonly Panel slip;

        public SoldOut(Func<bool> isJustSold)
        {
            (this.isJustSold, IsTouchable) = (isJustSold, true);
            // The dark panel is added first, so that the slip lies on top. The slip is kept in a
            // field because PutDown fades and scales it apart from the panel.
            Add(
                new Panel(static size => new BoxPaint(size, 34, Colors.Night.At(0.66f))).Filling(),
                (slip = new Panel(static size => new BoxPaint(size, 20, Colors.Of(0xFFF3E2), Colors.Ink)) { new Label(Texts.CommonSoldOut, Lettering.Name.Plain().In(Colors.Rust)) { Width = 270 } }
                    .Sized(292, 76)));
            slip.Rotation = -8;
        }

        protected override void OnShow()
        {
            // A card sold out on arrival shows its cover at once, within the half second, and the
            // slip simply lies there. A sale three seconds later passes the test, and the slip is
            // put down before the player's eyes.
            if (isJustSold()) PutDown().Forget("a slip of paper");
        }

        /// <summary>As soon as the player can see it.</summary>
        private async Task PutDown()
        {
            // Hidden before the wait, or the slip would already be lying there when whatever
            // covers the card goes away. It then comes down from 1.9 times its size.
            slip.Alpha = 0;
            await Till.WhenUncovered(this);
            slip.Alpha = 1;
            slip.ScaleFrom(1.9f, Motion.Normal, Ease.Back);
        }
    }

    /// <summary>
    /// The grade chooses the ground. The darker strip from y 194 lies behind the price, which
    /// stands from 198 to 264, and the clip keeps it within the round corners; the outline follows
    /// after Restore.
    /// </summary>
    private sealed record Counter(Vector2 Size, int Grade) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box.Moved(0, 5), 34, Colors.Night.At(0.3f));
            inCanvas.FillBox(Box, 34, Shade.Grade(Grade));
            inCanvas.FillBox(Box.Inset(7), 29, Colors.White.At(0.16f));
            inCanvas.Save();
            inCanvas.ClipRoundRect(new SKRoundRect(Box, 34), antialias: true);
            inCanvas.Glow(new Vector2(166, 96), 150, Colors.White.At(0.6f));
            inCanvas.FillBox(new SKRect(0, 194, Size.X, Size.Y), 0, Colors.Ink.At(0.3f));
            inCanvas.Restore();
            inCanvas.StrokeBox(Box, 34, Colors.Ink, 5);
        }
    }
}
