/*
 * Announces the house rule a run starts with on a board that drops in on ropes, while a hare
 * counts down beside it. The constructor builds the widgets once, and Show fills them from the
 * wish, resets the board and starts two things side by side: the board's swing and the
 * asynchronous count. OnPassing then lifts the board away and sends the rule's icon off through
 * BattleUICommon. The count's timing and the length given to the base class come from the same two
 * constants, so they change together.
 */
using System.Numerics;
using Fair.Game.Battle.Screens;
using SkiaSharp;

namespace Fair.Game.Battle.Popups;

/// <summary>The house rule that this run begins with.</summary>
public sealed record ShowRule(BattleEffectInfo Rule) : PopupWish;

/// <summary>The hare lets down a board with the rule, knocks and counts, and pulls it up again.</summary>
[Popup(ePopupType.BATTLE_FIRST_BATTLE_EFFECT)]
public sealed class BattleActiveEffectPopup : PassingPopup<ShowRule>
{
    private const int COUNT = 3;
    private const float KNOCK_AT = 0.6f;

    private readonly Backdrop sky = new("house-rule", Shade.Of(0x1B0F33, 0x1C1030));
    /// <summary>
    /// Holds what hangs on the ropes, apart from the hare and the timer, so that moving or turning
    /// it leaves those two standing.
    /// </summary>
    private readonly Overlay board;
    private readonly GradeCell cell = new(4, 236, Icons.Crown, hasMoon: false);
    private readonly Label battleEffectTitleText = new(Lettering.Title), battleEffectDescText = new("", Lettering.Sentence.At(36).In(Colors.Ink), fit: eTextFit.Wrap), timerText = new(Lettering.Loud);
    private readonly FigureStand hare = new("judge-hare", scale: 2.4f);

    /// <summary>
    /// 0.6 + 3 + 0.4 makes 4 seconds. The zero falls at 3.6, which leaves it 0.4 seconds.
    /// </summary>
    public BattleActiveEffectPopup() : base(KNOCK_AT + COUNT + 0.4f)
    {
        (Dim, sky.DrawOrder) = (0, -1);
        Add(sky);
        Content = new Overlay(align: eAlign.Start)
        {
            new Rays(2400, Colors.Of(0xFF9C8A).At(0.1f)).At(-660, -720),
            (board = new Overlay(align: eAlign.Start)
            {
                new Rope().At(252, -600, 20, 1280), new Rope().At(808, -600, 20, 1280),
                new Panel(static size => new BoxPaint(size, 56, Shade.Of(0xF0B26A, 0xB5653A), Colors.Ink, 7, Shadow: 18)).At(77, 740, 926, 646),
                new Panel(static size => new BoxPaint(size, 36, Shade.Paper, Colors.Ink, 5), new Sides(40, 60, 40, 30))
                {
                    new Column(gap: 22) { cell, battleEffectTitleText, battleEffectDescText },
                }.At(122, 792, 836, 550),
                new Ribbon(Texts.BattleRuleStart, eMood.Coral, 860, Lettering.Name).Anchored(eAlign.Center, eAlign.Start, 0, 662),
            }).Sized(Stage.Width, 1400),
            hare.At(190, 1440),
            new Panel(static size => new BoxPaint(size, size.X / 2, Shade.Brass, Colors.Ink, 6, Shadow: 10)).At(680, 1516, 220, 220)
                .Holding(new Panel(static size => new BoxPaint(size, size.X / 2, Shade.Portrait, Colors.Ink, 4)) { timerText }.Sized(164, 164)),
        }.Sized(Stage.Width, Stage.Height);
    }

    protected override void Show()
    {
        cell.Icon!.Source = Wish.Rule.Icon;
        battleEffectTitleText.Text = Wish.Rule.Name;
        battleEffectDescText.Text = Wish.Rule.Description;
        // Turning about the middle of the upper edge makes the board swing as if from its ropes.
        board.Pivot = new Vector2(0.5f, 0);
        // Older tweens must stop before position and rotation are reset, or they would go on
        // writing over the new start.
        board.StopTweens();
        (board.Position, board.Rotation) = (Vector2.Zero, 0);
        board.Over(0.5f).MoveFrom(new Vector2(0, -1500), Ease.Back).Then(0.2f).TurnTo(1.5f).Then(0.3f).TurnTo(-1).Then(0.2f).TurnTo(0);
        StartCountdown().Forget("the count");
    }

    protected override float OnPassing()
    {
        Scene.Vibrate(isHeavy: true);
        // The board's lower edge lies at 740 + 646 = 1386, so a lift of 1500 takes it to -114,
        // past the top of the stage.
        board.Over(0.25f).MoveBy(new Vector2(0, -1500), Ease.In);
        Scene.UISystem.GetSceneControl<BattleUICommon>()?.PlayAbsorbEvent(Wish.Rule.Icon, cell.StageCenter);
        return 0.2f;
    }

    /// <summary>With each number the hare knocks once.</summary>
    private async Task StartCountdown()
    {
        timerText.Text = Texts.Countdown(COUNT);
        await Waits.Milliseconds(KNOCK_AT * 1000, Ended);
        // Zero is counted too, so COUNT = 3 gives four knocks, at 0.6, 1.6, 2.6 and 3.6 seconds.
        // The 3 already stands there during the first wait.
        for (int left = COUNT; left >= 0; left--)
        {
            timerText.Text = Texts.Countdown(left);
            timerText.ScaleFrom(1.4f, Motion.Normal, Ease.Back);
            hare.Over(0.08f).TurnTo(-7).Then(0.16f).TurnTo(0, Ease.Back);
            if (left == COUNT) battleEffectTitleText.ScaleFrom(1.3f, Motion.Normal, Ease.Back);
            await Waits.Milliseconds(1000, Ended);
        }
    }

    private sealed class Rope : Widget
    {
        protected override void OnDraw(Painter inPainter) => new Cord(Size).DrawWith(inPainter);

        private sealed record Cord(Vector2 Size) : Paint(Size)
        {
            protected override void Draw(SKCanvas inCanvas)
            {
                inCanvas.FillBox(Box, 4, Colors.Of(0xF3D29A));
                inCanvas.StrokeBox(Box, 4, Colors.Ink, 5);
                // On a rope 1280 high the last strand starts at 20 + 57 * 22 = 1274 and, being 6
                // high, ends just at the edge.
                for (float y = 20; y < Size.Y; y += 22) inCanvas.FillBox(SKRect.Create(0, y, Size.X, 6), 0, Colors.Ink);
            }
        }
    }
}
