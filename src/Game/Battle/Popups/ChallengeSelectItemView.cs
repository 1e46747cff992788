/*
 * A pressable row for one golem, with its picture, strength, rewards and a lock laid over it all.
 * The row data is fixed on construction; afterwards the popup only sets IsSelected and may call
 * Unlock. The isLocked field rules both the press and the hover frame, while lockView is just what
 * the player sees of it. The ground is painted by Frame in OnDraw from the present state, and the
 * child widgets lie on it.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Popups;

/// <summary>A golem to face: how strong it is and what it guards.</summary>
public sealed class ChallengeSelectItemView : Button
{
    /// <summary>
    /// One for each step from 1 to 5; OnDraw clamps the index, so step 6 and above keep the last.
    /// </summary>
    private static readonly Shade[] grounds =
        [Shade.Of(0xB7F0BE, 0x45B79A), Shade.Of(0xA9D8F0, 0x4C8FA6), Shade.Of(0xFFD0A0, 0xE07B52), Shade.Of(0x9A7BE8, 0x4A2C9A), Shade.Of(0xFFD48A, 0xC07F3A)];

    private readonly Label levelText;
    private readonly Widget lockView;
    private readonly Image lockImage = new(Icons.Lock, 116);
    private readonly Tick tick = new(68) { IsActive = false };
    private bool isLocked, isSelected;

    public ChallengeSelectItemView(ChallengeWaveInfo row, bool isLocked, Action<ChallengeWaveInfo> inTouchAction)
    {
        (ChallengeData, this.isLocked, Width, Height, Name) = (row, isLocked, 1016, 254, $"Golem {row.ChallengeStep}");
        OnClick = () =>
        {
            // Must read the field, not the parameter of the same name: the parameter would stay
            // true after Unlock and the row would never answer.
            if (!this.isLocked) inTouchAction(row);
        };
        // May find nothing; heart and sword then show 0.
        var golem = BattleManager.Instance.Table.MonsterInfo.GetData(row.ChallengeUnitId);
        var rewards = new Row(gap: 46, pack: eAlign.Start);
        // The four reward arrays belong together by index. RewardType sets the count, so the
        // others must be at least as long.
        for (int i = 0; i < row.RewardType.Length; i++)
            rewards.Add(new ChallengeRewardItem(row.RewardType[i], row.RewardId[i], row.RewardValue[i], row.RewardProb[i]) { IsTouchable = false }); // a press on it chooses the golem
        Add(
            new FigureImage(BattleManager.Instance.Templates.FigureOf(row.ChallengeUnitId), scale: 1.2f, isOurs: false).At(86, 90),
            (levelText = new Label(Texts.ChallengeStep(row.ChallengeStep), Lettering.Name, eTextAlign.Left)).At(338, 20),
            rewards.At(338, 96, 400, 138),
            Value(Icons.Heart, golem?.HpValue ?? 0).At(776, 28), Value(Icons.Sword, golem?.AtkValue ?? 0).At(776, 108),
            tick.At(16, 18),
            (lockView = new Overlay(align: eAlign.Start) { new Veiled().Filling(), lockImage.At(96, 72) }).Filling());
        // The cover is always built and only hidden, so Unlock has something to animate.
        lockView.IsActive = isLocked;
    }

    public ChallengeWaveInfo ChallengeData { get; }

    public bool IsSelected
    {
        set
        {
            (isSelected, tick.IsActive) = (value, value);
            levelText.Color = value ? Colors.GoldText : Colors.White;
        }
    }

    /// <summary>The lock shakes, springs open and falls out of the row.</summary>
    public void Unlock()
    {
        // Changed first, so the row can be pressed while the lock is still falling.
        isLocked = false;
        // Three shakes of 0.08 and a fall of 0.36 make 0.6, the length of the fade below. Change
        // both together, or the lock vanishes before it has fallen or hangs on after the veil.
        lockImage.Over(0.08f).TurnTo(14).Then(0.08f).TurnTo(-14).Then(0.08f).TurnTo(10).Then(0.36f).MoveBy(new Vector2(20, 260), Ease.In).TurnTo(70);
        lockView.Over(0.6f).FadeTo(0, Ease.In).Then(() => lockView.IsActive = false);
    }

    /// <summary>
    /// A locked row shows no hover frame, as a press on it would do nothing.
    /// </summary>
    protected override void OnDraw(Painter inPainter) => new Frame(
        Size, grounds[Math.Clamp(ChallengeData.ChallengeStep - 1, 0, grounds.Length - 1)], isSelected, State == eButtonState.Hovered && !isLocked).DrawWith(inPainter);

    private static Row Value(string inIcon, int inValue)
    {
        // The label has a fixed width, so numbers of different length leave the icons in line.
        var row = new Row(gap: 4, padding: new Sides(10, 0, 20, 0)) { new Image(inIcon, 56), new Label(StringUtil.ParsingNumberToString(inValue), Lettering.Button.Plain()) { Width = 130 } };
        return new Pill().Sized(216, 66).Holding(row);
    }

    private sealed class Pill : Row
    {
        /// <summary>
        /// 33 is half the height of 66, which makes the ends round.
        /// </summary>
        protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 33, Colors.Ink.At(0.92f)).DrawWith(inPainter);
    }

    /// <summary>Not reached yet.</summary>
    private sealed class Veiled : Widget
    {
        /// <summary>
        /// The same corner of 44 as the frame, so the veil does not stick out of the row.
        /// </summary>
        protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 44, Colors.Night.At(0.62f)).DrawWith(inPainter);
    }

    private sealed record Frame(Vector2 Size, Shade Ground, bool IsSelected, bool IsHovered) : Paint(Size)
    {
        /// <summary>
        /// The outermost stroke lies 9 outside the box and is 5 wide, so it reaches 11.5. A wider
        /// one needs this raised.
        /// </summary>
        protected override float Overhang => 16;

        protected override void Draw(SKCanvas inCanvas)
        {
            // White comes first and gold over it, so a selected row has a gold ring with a thin
            // white rim.
            if (IsSelected || IsHovered) inCanvas.StrokeBox(Box.Inset(-9), 52, Colors.White, 5);
            if (IsSelected) inCanvas.StrokeBox(Box.Inset(-5), 48, Colors.Gold, 8);
            inCanvas.FillBox(Box, 44, Shade.Paper);
            // Both clips below last until Restore: first the round corners, then the art on the
            // left, which keeps the rays off the paper.
            inCanvas.Save();
            using (var corners = new SKRoundRect(Box, 44)) inCanvas.ClipRoundRect(corners, antialias: true);
            var art = SKRect.Create(0, 0, 303, Size.Y);
            inCanvas.FillBox(art, 0, Ground);
            inCanvas.ClipRect(art);
            using var rays = Rays.Star(new Vector2(150, 130), 0, 260, 14);
            using var paint = new SKPaint { IsAntialias = true, Color = Colors.White.At(0.14f) };
            inCanvas.DrawPath(rays, paint);
            inCanvas.Restore();
            // Drawn after Restore, so the clip does not halve the line. The path needs a point as
            // decimal sign, hence the invariant format.
            inCanvas.StrokePath(FormattableString.Invariant($"M303 0V{Size.Y}"), Colors.Ink, 5);
            // Last, so the ink covers the edges of paper and art.
            inCanvas.StrokeBox(Box, 44, Colors.Ink, 6);
        }
    }
}
