/*
 * Presents a won chest and hands out the goods in it to look at. What a touch does follows the
 * stage: OnClick is null while something plays, OpenRewardBox once the chest has landed, and Close
 * when the goods are out. OnOpenPopup resets the parts and drops the chest in; OpenRewardBox
 * starts ShowRewards, which calls Toss for one prize after another. The goods themselves are not
 * booked here.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>The chest that the player has won in the race.</summary>
public sealed record RaceReward(int Place, IReadOnlyList<AssetRewardLocalData> Prizes) : PopupWish;

/// <summary>The chest drops in, waits to be opened, and gives out its goods one by one. The whole screen is the button.</summary>
[Popup(ePopupType.LOBBY_LUCKY_RUN_REWARD)]
public sealed class LuckyRunRewardPopUp : PopupBase<RaceReward>
{
    /// <summary>
    /// Size of a cell and distance between the middles of two; the small pair serves more than
    /// three prizes.
    /// </summary>
    private const float CELL = 236, APART = 290, SMALL = 190, SMALL_APART = 230;

    /// <summary>So much light comes out of a chest that is shut.</summary>
    private const float SHUT = 0.5f;

    private static readonly Vector2 chestPlace = new(540, 1394);

    private readonly TouchArea getRewardButton = new("Chest");
    private readonly Image medal = new(Icons.Medal1, 190);
    private readonly Ribbon ribbon = new("", eMood.Victory, 560, Lettering.Title);
    private readonly RankBox rankBox = new() { Position = chestPlace };
    private readonly Node rewardParent = new();
    private readonly Node hand = new() { Position = new Vector2(540, 1590) };
    private readonly Rays rays = new(2800);
    private readonly Halo glow = new(540, 1080, 760, Colors.Lantern.At(0.55f));
    private readonly Confetti confetti = new();
    private readonly Label hint = new(Lettering.Title.In(Colors.Lantern));
    /// <summary>
    /// True from the fall of the chest until the last prize is out; so long the back key does
    /// nothing.
    /// </summary>
    private bool isTasking;

    public LuckyRunRewardPopUp()
    {
        Dim = 0.82f;
        hand.Add(new Image(Icons.Hand, 130).Anchored(eAlign.Center, eAlign.Center));
        Content = new Overlay(align: eAlign.Start)
        {
            glow, rays.At(-860, -320),
            new Panel(static size => new DiscPaint(size)).At(140, 1338, 800, 124),
            rankBox, rewardParent,
            ribbon.Anchored(eAlign.Center, eAlign.Start, 0, 250),
            medal.At(445, 73),
            new Twinkle(250, 980, 72), new Twinkle(830, 900, 92), new Twinkle(700, 720, 52),
            hand,
            hint.Anchored(eAlign.Center, eAlign.Start, 0, 1690),
            getRewardButton.Filling(),
        }.Sized(Stage.Width, Stage.Height);
        Add(confetti);
    }

    protected override async Task OnOpenPopup()
    {
        rewardParent.Clear();
        // Left before isTasking is set, since there is nothing to open.
        if (Wish.Prizes.Count == 0)
        {
            Log.Warning("[LuckyRunRewardPopUp] an empty chest");
            Close();
            return;
        }
        (isTasking, getRewardButton.OnClick) = (true, null);
        (rankBox.Place, rankBox.IsOpen, confetti.IsActive, hand.IsActive) = (Wish.Place, false, false, false);
        rays.Alpha = glow.Alpha = SHUT;
        (ribbon.Title, medal.Source, hint.Text) = (Places.Name(Wish.Place), $"icons/medal-{Math.Clamp(Wish.Place, 1, 3)}", "");
        PlaySFX("outgame_run_reward_box");
        // A tween still running would go on writing over the position and scale set next.
        rankBox.StopTweens();
        (rankBox.Position, rankBox.Scale) = (chestPlace, new Vector2(3.1f));
        rankBox.MoveFrom(chestPlace - new Vector2(0, 400), 0.3f, Ease.Back);
        // As long as the fall of 0.3 seconds, so that hint, hand and touch come when the chest has
        // landed.
        await Waits.Milliseconds(300, Ended);
        (hint.Text, hand.IsActive, getRewardButton.OnClick) = (Texts.RaceOpenChest, true, OpenRewardBox);
    }

    /// <summary>What was won must be seen.</summary>
    protected internal override void OnTouchAndroidBackKey()
    {
        if (!isTasking) Close();
    }

    protected override void OnUpdate()
    {
        float time = (float)Clock.RealTime;
        // Shakes only where the slow sine is above 0.7, which is about 0.35 of every 1.4 seconds.
        // Less 0.7 and divided by 0.3, that stretch swells from 0 to 1 and back, so the shaking
        // starts and ends softly. The hand below shrinks to 0.9 on the same beat.
        rankBox.Rotation = hand.IsActive ? 4 * MathF.Sin(time * 40) * MathF.Max(0, MathF.Sin(time * MathF.Tau / 1.4f) - 0.7f) / 0.3f : 0;
        hand.Scale = new Vector2(1 - 0.1f * MathF.Max(0, MathF.Sin(time * MathF.Tau / 1.4f)));
    }

    /// <summary>
    /// Taking OnClick away first keeps a second touch from starting ShowRewards again.
    /// </summary>
    private void OpenRewardBox()
    {
        (getRewardButton.OnClick, hand.IsActive, hint.Text) = (null, false, "");
        PlaySFX("outgame_run_reward_open");
        ShowRewards().Forget("the goods of the chest");
    }

    private async Task ShowRewards()
    {
        // Squashed wide and flat first; the lid opens at the lowest point, and the chest then
        // springs to 2.9.
        await rankBox.Over(0.09f).ScaleTo(new Vector2(3.3f, 2.7f)).Done;
        rankBox.IsOpen = true;
        rankBox.ScaleTo(2.9f, Motion.Normal, Ease.Back);
        confetti.IsActive = true;
        this.Count(SHUT, 1, Motion.Normal, light => rays.Alpha = glow.Alpha = light);
        await Waits.Frames(30, Ended);
        await Waits.Milliseconds(100, Ended);
        // Asked anew before each prize, because the popup may have gone inactive during the wait.
        for (int i = 0; i < Wish.Prizes.Count && !IsClosed; i++)
        {
            Toss(i);
            PlayForceSFX("outgame_run_reward_item");
            await Waits.Milliseconds(150, Ended);
        }
        (hint.Text, getRewardButton.OnClick, isTasking) = (Texts.CommonTapOn, Close, false);
        hint.FadeIn(Motion.Normal);
    }

    private bool IsClosed => !IsActive;

    /// <summary>Out of the chest in an arc to its place.</summary>
    private void Toss(int inIndex)
    {
        var (prize, count) = (Wish.Prizes[inIndex], Wish.Prizes.Count);
        bool isCrowded = count > 3;
        // Up to three prizes stand in one row, more in two, the upper one taking the odd one: five
        // give 3 and 2.
        int columns = isCrowded ? (count + 1) / 2 : count, column = inIndex % columns, row = inIndex / columns;
        int inRow = Math.Min(columns, count - row * columns);
        // Steps from the middle of the row, which centres a short row too. Three prizes give -1,
        // 0, 1 and so x 250, 540, 830, the middle one 70 higher; the lower two of five give -0.5
        // and 0.5, so 425 and 655.
        float middle = column - (inRow - 1) / 2f;
        var place = new Vector2(540 + middle * (isCrowded ? SMALL_APART : APART), isCrowded ? 540 + row * SMALL_APART : 658 - (middle == 0 ? 70 : 0));
        var cell = new RewardItem(prize.AssetType, prize.rewardCount, isCrowded ? SMALL : CELL);
        // The cell is centred on the holder, so the holder's position is the middle of the prize,
        // and it grows from there.
        var holder = new Node { Position = chestPlace - new Vector2(0, 300) };
        holder.Add(cell.Anchored(eAlign.Center, eAlign.Center));
        rewardParent.Add(holder);
        // The bend of the arc: 60 percent of the way, lifted by 160.
        var top = Vector2.Lerp(holder.Position, place, 0.6f) - new Vector2(0, 160);
        holder.ScaleFrom(0.2f, 0.32f);
        holder.MoveAlong([top, place], 0.32f);
    }

    private sealed record DiscPaint(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillPath("M0 62a400 62 0 0 1 800 0a400 62 0 0 1-800 0Z", Colors.PlumLight, Colors.Ink, 7);
            inCanvas.FillPath("M28 50a372 48 0 0 1 744 0a372 48 0 0 1-744 0Z", Colors.Of(0x8A6BE8));
        }
    }
}
