/*
 * Draws one row of the reward ladder as taken, next or later. CheckRewarded derives that state
 * from the last taken tier and the gauge and stores it in filled and isNext, which OnDraw reads
 * for rail, knob and card. The rail piece fills from the bottom, so rows stacked with the first
 * tier lowest form one climbing bar.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>A tier of the wheel's gauge: its piece of the rail, what it needs, and what it brings.</summary>
public sealed class SpinWheelPreviewSlot : Overlay
{
    /// <summary>
    /// The popup multiplies by it to find its scroll position, so it must stay the real height of a
    /// row.
    /// </summary>
    public const float HEIGHT = 168;

    private static readonly SKColor claimedFill = Colors.Of(0xDDF5D8), nextFill = Colors.Of(0xFFF3C4), laterFill = Colors.Of(0xFFFBF2);

    private readonly SpinWheelReward tier;
    private readonly Label progress = new("", Lettering.Number.In(Colors.Rust), eTextAlign.Right);
    private readonly Tick checkObj = new(64);
    private readonly Image star = new(Icons.Star, 64) { Alpha = 0.3f };
    private float filled;
    private bool isNext;

    public SpinWheelPreviewSlot(SpinWheelReward tier) : base(align: eAlign.Start)
    {
        this.tier = tier;
        (Width, Height) = (960, HEIGHT);
        Add(
            new Label($"+{tier.RequireValue}", Lettering.Button).Sized(88, 60).At(18, 14),
            new Row(gap: tier.RewardTypes.Length == 1 ? 28 : 12, pack: eAlign.Start) { Goods() }.At(200, 18, 540, 120),
            progress.At(700, 44, 212, 68), checkObj.At(848, 46), star.At(848, 46));
    }

    /// <summary>Shows how far it is.</summary>
    public void CheckRewarded(int inLastRewardedId, int inGaugePoint)
    {
        bool isClaimed = inLastRewardedId >= tier.Id;
        // Needs ids without gaps: after tier 3, only Id 4 is next.
        isNext = tier.Id == inLastRewardedId + 1;
        // 50 points of 200 give 0.25; the cast avoids integer division, and Min caps a gauge that
        // is over full.
        filled = isClaimed ? 1 : isNext ? Math.Min(1, inGaugePoint / (float)tier.RequireValue) : 0;
        progress.Text = isNext ? $"{inGaugePoint:N0}/{tier.RequireValue:N0}" : "";
        (checkObj.IsActive, star.IsActive) = (isClaimed, !isClaimed && !isNext);
    }

    protected override void OnDraw(Painter inPainter)
    {
        Draw(new BoxPaint(new Vector2(36, HEIGHT), 0, Colors.Ink), new Vector2(44, 0));
        // At 0.25 the bar is 42 high and starts at 126, so it ends at the row's lower edge.
        if (filled > 0) Draw(new BoxPaint(new Vector2(22, HEIGHT * filled), 0, Shade.Sun), new Vector2(51, HEIGHT * (1 - filled)));
        Draw(new BoxPaint(new Vector2(88), 44, filled >= 1 ? Shade.Sun : Shade.Lilac, Colors.Ink), new Vector2(18, 0));
        // Full comes first, so the next tier with a full gauge already has the claimed fill but
        // keeps its gold border.
        var fill = filled >= 1 ? claimedFill : isNext ? nextFill : laterFill;
        Draw(new BoxPaint(new Vector2(756, 148), 32, fill, isNext ? Colors.Gold : Colors.PaperTab, isNext ? 7 : 4), new Vector2(180, 4));

        void Draw(BoxPaint inBox, Vector2 inAt)
        {
            inPainter.Push(Matrix3x2.CreateTranslation(inAt), 1);
            inBox.DrawWith(inPainter);
            inPainter.Pop();
        }
    }

    private IEnumerable<Widget> Goods()
    {
        bool isAlone = tier.RewardTypes.Length == 1;
        foreach (var (asset, amount) in tier.RewardTypes.Zip(tier.RewardValues))
        {
            var cell = new RewardItem(asset, amount, 120);
            if (isAlone) cell.Amount = "";
            yield return cell;
        }
        if (isAlone) yield return new Label($"x {tier.RewardValues[0]:N0}", Lettering.Number.In(Colors.Ink));
    }
}
