/*
 * Draws one step of the lucky track and passes touches on to its owner. The constructor lays out
 * the parts once; from then on the State setter shows, hides and colours them, and OnDraw paints
 * the stone from the same State. The constructor does not run that setter, so the parts get the
 * look of a state with the first assignment. SetRewarded starts Rise, which itself sets the state
 * to Claimed and then plays the flight of the lantern on top of it.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>A step of the lucky track: its stone, its lantern with the good in it, and the points it needs. It claims by a touch.</summary>
public sealed class LuckyRankingRewardButton : Overlay
{
    public const float WIDTH = 300, HEIGHT = 470;

    /// <summary>Where the stone lies in it.</summary>
    public static readonly Vector2 Ground = new(135, 342);

    private readonly LuckyRankingReward tableData;
    private readonly Overlay lantern;
    private readonly Glass glass = new();
    private readonly Label needPoint;
    private readonly Tick tick;
    private readonly Node arrow = new Pointer { Position = new Vector2(135, 30) };
    private readonly Mark redDot = new();
    private readonly FairButton rewardInfoButton;

    public LuckyRankingRewardButton(LuckyRankingReward tableData, Func<LuckyRankingReward, Task> onClaim) : base(align: eAlign.Start)
    {
        this.tableData = tableData;
        (Width, Height) = (WIDTH, HEIGHT);
        rewardInfoButton = new FairButton(eButtonKind.Sky) { Name = $"Info {tableData.Id}", Radius = 25 };
        rewardInfoButton.OnClick = () => ScenebaseSystem.CurrentScene?.TooltipSystem.ShowTooltip(new TooltipShowData(eTooltipType.ASSET, (int)tableData.Reward, rewardInfoButton));
        // The touch area fills the whole button and calls onClaim without a look at State, so the
        // receiver has to decide whether the step may be claimed.
        Add(
            lantern = new Overlay(align: eAlign.Start)
            {
                glass.Filling(),
                new Image(AssetIcons.Of(tableData.Reward), 118).At(37, 31),
                new Label($"x{tableData.RewardValue:N0}", Lettering.Name).At(6, 146, 180, 62),
            }.At(39, 72, 192, 262),
            (tick = new Tick(54)).At(108, 311),
            arrow,
            (needPoint = new Label($"{tableData.LuckyPoint:N0}", Lettering.Heading)).OnPill(0.78f).At(57, 408, 156, 56),
            new TouchArea($"Step {tableData.Id}") { OnClick = () => onClaim(tableData) }.Filling(),
            rewardInfoButton.Holding(new Label("i", Lettering.Heading.In(Colors.White))).At(20, 67, 50, 50),
            redDot.At(208, 73));
    }

    /// <summary>How it stands to the player now.</summary>
    public eStepState State
    {
        get;
        set
        {
            field = value;
            // Far gives a dark lantern and white points; Reached lights it and turns the points
            // gold; Next adds the arrow and the red dot; Claimed leaves the tick and pale points.
            lantern.IsActive = rewardInfoButton.IsActive = value != eStepState.Claimed;
            tick.IsActive = value == eStepState.Claimed;
            arrow.IsActive = redDot.IsActive = value == eStepState.Next;
            needPoint.Color = value switch { eStepState.Claimed => Colors.Haze, eStepState.Far => Colors.White, _ => Colors.GoldText };
            glass.IsLit = value != eStepState.Far;
        }
    }

    /// <summary>Claimed: the lantern rises into the night.</summary>
    public void SetRewarded(float inDelay)
    {
        // Rise sets Claimed before the lantern takes off, so a call during or after the flight
        // ends here.
        if (State == eStepState.Claimed) return;
        Rise(inDelay).Forget("a lantern of the lucky track");
    }

    protected override void OnDraw(Painter inPainter)
    {
        // LuckyStone paints around the middle of its top, so the origin is moved to Ground first.
        inPainter.Push(Matrix3x2.CreateTranslation(Ground), 1);
        new LuckyStone(State).DrawWith(inPainter);
        inPainter.Pop();
    }

    private async Task Rise(float inDelay)
    {
        // The delay comes in seconds: 0.5 waits 500 milliseconds, and 0 does not wait.
        if (inDelay > 0) await Waits.Milliseconds(inDelay * 1000, Ended);
        // Kept because the flight moves the lantern; at the end it goes back here, opaque again,
        // and shows if State has changed from Claimed meanwhile.
        var place = lantern.Position;
        State = eStepState.Claimed;
        // The setter has just hidden the lantern, but it must be visible to fly off.
        lantern.IsActive = true;
        await lantern.Over(0.7f).MoveBy(new Vector2(0, -320), Ease.In).FadeOut(Ease.In).Done;
        (lantern.Position, lantern.Alpha, lantern.IsActive) = (place, 1, State != eStepState.Claimed);
    }

    private sealed class Glass : Widget
    {
        public bool IsLit { get; set; }

        protected override void OnDraw(Painter inPainter) => new Lantern(IsLit).DrawWith(inPainter);
    }

    private sealed record Lantern(bool IsLit) : Paint(new Vector2(192, 262))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // The cord comes first, from 222 down to 262, so that the lower cap, which spans 210
            // to 232, covers its upper end.
            inCanvas.StrokePath("M96 222v40", Colors.Ink, 7);
            Box(SKRect.Create(0, 16, 192, 204), 56, IsLit ? Shade.Of(0xFFFBE6, 0xFFD98A) : Shade.Of(0xE9E4FF, 0xB4A6EA));
            Box(SKRect.Create(46, 0, 100, 24), 12, Colors.PlumLight);
            Box(SKRect.Create(46, 210, 100, 22), 11, Colors.PlumLight);
            inCanvas.StrokePath("M24 44C12 82 12 142 24 186", Colors.White.At(0.7f), 8);

            void Box(SKRect inBox, float inRadius, Shade inShade)
            {
                inCanvas.FillBox(inBox, inRadius, inShade);
                inCanvas.StrokeBox(inBox, inRadius, Colors.Ink, 5);
            }
        }
    }

    /// <summary>Bobs over the step that comes next.</summary>
    private sealed class Pointer : Node
    {
        protected override void OnDraw(Painter inPainter)
        {
            // The shift runs from -10 to 0, so the pointer rises from its place but never sinks
            // below it.
            inPainter.Push(Matrix3x2.CreateTranslation(0, -5 + 5 * MathF.Sin((float)Clock.RealTime * 5)), 1);
            new Beak().DrawWith(inPainter);
            inPainter.Pop();
        }
    }

    private sealed record Beak() : Paint(new Vector2(1))
    {
        protected override float Overhang => 60;

        protected override void Draw(SKCanvas inCanvas) => inCanvas.FillPath("M-40-26H40L0 20Z", Colors.Gold, Colors.Ink, 5);
    }
}
