/*
 * Shows won rewards as a grid in a scrolling frame, with a chest and two friends above and a claim
 * button below. The constructor builds this layout once. At each opening OnOpenPopup empties the
 * grid and calls SetReward, in which a subclass adds its cells through AddCell; false closes the
 * popup again. Appear animates the chest, the friends and whatever cells the grid holds by then.
 */
using System.Numerics;
using Fair.Game.Common;
using Fair.Game.Look;
using Fair.Game.Shell;

namespace Fair.Game.Popups;

/// <summary>What was won, in cells on paper, with friends who are glad about it. Which cells, the kinds of rewards say.</summary>
public abstract class RewardPopup<TWish> : PopupBase<TWish> where TWish : PopupWish
{
    private const int COLUMNS = 3;
    /// <summary>
    /// STEP is how much later each cell starts to grow than the one before it.
    /// </summary>
    private const float CELL = 236, STEP = 0.04f;

    /// <summary>Four rows fit. Of more, a part of the fourth shows that there is something to pull up.</summary>
    private const float FITS = 1090, OF_MORE = 950;

    private readonly Grid cells = new(COLUMNS, gap: 36, padding: 8, align: eAlign.Center);
    private readonly ScrollView scroll = new();

    private readonly FigureStand raccoon = new("101005", scale: 1.7f), fox = new("102001", scale: 1.7f, isOurs: false);
    private readonly Image chest = new(Icons.Chest, 290);

    protected RewardPopup()
    {
        scroll.Add(cells);
        var rays = new Rays(2200);
        Content = new Overlay
        {
            rays.Anchored(eAlign.Center, eAlign.Center, 0, -260),
            new Column(gap: 48)
            {
                new Column(gap: -34)
                {
                    new Row(gap: 60, align: eAlign.End)
                    {
                        raccoon, chest, fox,
                    },
                    new PopupFrame(Texts.CommonRewards, width: 940) { scroll },
                },
                new FairButton(eButtonKind.Mint, Texts.CommonClaim, style: Lettering.Loud) { OnClick = OnTouchConfirm }.Sized(620, 176),
            },
        }.Sized(Stage.Width, Stage.Height);
        Add(new Confetti());
    }

    /// <summary>Fills the cells; false when there is nothing to show.</summary>
    protected abstract bool SetReward();

    protected override Task OnOpenPopup()
    {
        // Cells of an earlier opening would otherwise stay and be shown along with the new ones.
        cells.Clear();
        if (SetReward())
        {
            // Measured without a limit to get the full height. Four rows of 236 with three gaps of
            // 36 and a padding of 8 come to 1068 and are shown whole; five come to 1340, so the
            // view shrinks to 950 and cuts through the fourth row. The offset of 0 brings a reused
            // view back to its top.
            var size = cells.Measure(new Vector2(float.PositiveInfinity));
            (scroll.Width, scroll.Height, scroll.Offset) = (size.X, size.Y <= FITS ? size.Y : OF_MORE, 0);
            PlaySFX("outgame_reward_pop");
        }
        else
        {
            Log.Warning($"[{GetType().Name}] OnOpenPopup() RewardData is NULL or Empty.");
            Close();
        }
        return Task.CompletedTask;
    }

    protected internal override void OnTouchAndroidBackKey() => OnTouchConfirm();

    /// <summary>
    /// The claim button and the back key both end here, so an override changes both.
    /// </summary>
    protected virtual void OnTouchConfirm() => Close();

    protected override void Appear()
    {
        base.Appear();
        // A squash broken off midway would otherwise leave its scale as the start of the next. The
        // pivot at the bottom middle keeps the chest on its ground while it is squashed.
        chest.StopTweens();
        (chest.Scale, chest.Pivot) = (Vector2.One, new(0.5f, 1));
        chest.Over(Motion.Quick).ScaleTo(new Vector2(1.12f, 0.84f), Ease.Out).Then(Motion.Normal).ScaleTo(1, Ease.Back);
        raccoon.Cheer(0.3f).Forget("a friend's joy");
        fox.Cheer(0.45f).Forget("a friend's joy");
        float wait = 0.12f;
        foreach (var cell in cells.Children)
        {
            if (cell.IsActive) cell.ScaleFrom(0, Motion.Normal, Ease.Back).Delay(wait);
            // Grows for inactive cells too, so a hidden one leaves a pause: the first cell waits
            // 0.12, the third 0.20.
            wait += STEP;
        }
    }

    /// <summary>A cell with its amount, on which its picture stands.</summary>
    protected GradeCell AddCell(int inGrade, uint inCount, string? inIcon = null)
    {
        // A single item without an icon shows no number; with an icon even a 1 is written.
        var cell = new GradeCell(inGrade, CELL, inIcon) { Amount = inCount > 1 || inIcon != null ? inCount.ToString("N0") : "" };
        cells.Add(cell);
        return cell;
    }
}
