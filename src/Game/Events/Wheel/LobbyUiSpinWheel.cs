/*
 * Builds the wheel's screen and keeps its numbers in step with the loaded event and the chosen
 * bet. UpdateView drops the old data and, if the screen is active, Open loads it anew, shows gauge
 * and points and resets the bet to the lowest ratio. The bet buttons go through SetRewardRatio,
 * which updates buttons, cost and panes; the spin button starts SpinWheel. OnUpdate leaves when
 * the event's time is up, but waits while a turn is under way.
 */
using System.Numerics;

namespace Fair.Game.Events;

/// <summary>The ferris wheel that comes to the fair now and then: points from runs turn it, and what it wins fills a gauge of rewards.</summary>
[Screen(eSceneTaskType.LOBBY_SPIN_WHEEL)]
public sealed partial class LobbyUiSpinWheel : UIBase
{
    private readonly FairWheel wheel = new() { Position = new Vector2(540, 842), Scale = new Vector2(0.97f) };
    private readonly WheelTiers tiers;
    private readonly FairButton divideButton, multiplyButton, maxMultiplyButton;
    private readonly Label rewardRatio = new(Lettering.Number.In(Colors.GoldText)), currentSpinPoint = new(Lettering.Title.Plain().In(Colors.GoldText)), spinCost = new(Lettering.Counter.At(36));
    /// <summary>
    /// Ascending, because curRatioIndex steps through it: index 0 is the smallest bet and the last
    /// index the one the Max button picks.
    /// </summary>
    private readonly int[] ratios = [.. TableLoader.Table.SpinWheelCost.Values.Select(static row => row.RatioValue).Order()];
    /// <summary>
    /// Only the lowest Cost is read; CurSpinCost multiplies it by the ratio, so 10 at ratio 5 asks
    /// 50. An empty table makes Min throw.
    /// </summary>
    private readonly int defaultSpinCost = TableLoader.Table.SpinWheelCost.Values.Min(static row => row.Cost);
    private int curRatioIndex;
    /// <summary>
    /// Null until Open has loaded it; OnUpdate, SpinWheel and SetTotalResource do nothing then.
    /// </summary>
    private IUserSpinWheelData? spinWheelData;

    public LobbyUiSpinWheel()
    {
        Add(new Backdrop("wheel", Shade.Of(0x150E3E, 0x1C1030)));
        Add(wheel);
        Add(
            Bystander("105203-magpie", 112, -1.35f), Bystander("105212-porcupine", 962, 1.3f),
            new Veil(1396, 530, (0, Colors.Dusk.WithAlpha(0)), (0.14f, Colors.Dusk.At(0.92f)), (1, Colors.Night)), Veil.Above());
        Add(new ScreenBox(align: eAlign.Start)
        {
            new Halo(540, 1706, 520, Colors.Of(0xFFC05A).At(0.3f)),
            new EventHead(Texts.WheelTitle, () => spinWheelData?.TargetTime ?? default, () => Scene.ShowOver(new WheelRules()).Forget("the rules of the wheel")),
            (tiers = new WheelTiers(() => Scene.Show(new WheelRewards()).Forget("the rewards of the wheel"))).At(24, 150, 1032, 160),
            (divideButton = new FairButton(eButtonKind.Lilac) { Name = "Less", OnClick = () => SetRewardRatio(curRatioIndex - 1) }.Holding(new BetSign(isMore: false))).At(24, 1456, 124, 116),
            Panel.Inset(Space.S, 36).Holding(new Column(gap: -2) { new Label(Texts.WheelBet, Lettering.Counter.In(Colors.Mist)), rewardRatio }).At(160, 1456, 236, 108),
            (multiplyButton = new FairButton(eButtonKind.Lilac) { Name = "More", OnClick = () => SetRewardRatio(curRatioIndex + 1) }.Holding(new BetSign(isMore: true))).At(408, 1456, 124, 116),
            (maxMultiplyButton = new FairButton(eButtonKind.Sky, Texts.CommonMax, style: Lettering.Name) { Name = "Most", OnClick = () => SetRewardRatio(ratios.Length - 1) }).At(544, 1456, 166, 116),
            new Panel(static size => new BoxPaint(size, 54, Colors.Night.At(0.75f), Colors.Gold.At(0.6f), 4), align: eAlign.Start)
            {
                new Image(Icons.WheelPoint, 96).At(12, 6), currentSpinPoint.At(112, 10, 196, 88),
            }.At(734, 1456, 322, 108),
            new FairButton(eButtonKind.Sun) { Name = "Spin", OnClick = SpinWheel }.Holding(
                new Label(Texts.WheelSpin, Lettering.Loud).Anchored(eAlign.Center, eAlign.Start, 0, 8),
                new Row(gap: 10, padding: new Sides(30, 0, 40, 0)) { new Image(Icons.WheelPoint, 56), spinCost }.OnPill().Anchored(eAlign.Center, eAlign.End, 0, -2)).At(120, 1604, 840, 210),
        });
    }

    /// <summary>A turn is on its way, or what it won is being shown: nobody leaves, and the event does not end.</summary>
    public bool IsWheelRotating { get; private set; }

    private static IContentsPartRotateEvent Events => ContentsPartSystem.Instance.RotateEvent;

    private int CurSpinCost => defaultSpinCost * ratios[curRatioIndex];

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        // Cleared before loading, so that neither the end check nor a new turn works on data from
        // an earlier visit.
        spinWheelData = null;
        if (IsActive) Open().Forget("the wheel");
    }

    protected override void OnUpdate()
    {
        if (spinWheelData != null && !IsWheelRotating && spinWheelData.TargetTime <= TimeStandard.Utc) EventEnd.Leave(Scene, Texts.NotOpenNow);
    }

    private static Figure Bystander(string inFigure, float inX, float inScale)
    {
        // A negative scale mirrors the figure: -1.35 gives (-1.35, 1.35), still upright through
        // Abs.
        var figure = new Figure(inFigure) { Position = new Vector2(inX, 1418), Scale = new Vector2(inScale, MathF.Abs(inScale)) };
        figure.Play("Idle");
        return figure;
    }

    private async Task Open()
    {
        using (Scene.Busy()) spinWheelData = await Events.GetSpinWheelData();
        // The screen may have been left during the request; nothing must then be shown or played.
        if (!IsActive) return;
        if (spinWheelData == null)
        {
            EventEnd.Leave(Scene, Texts.NotOpenNow);
            return;
        }
        SetTotalResource();
        // Comes after the points: the cost's colour was just set by the ratio of the last visit
        // and is now judged by the lowest.
        SetRewardRatio(0);
        PlaySFX("outgame_tavora_machine_appear");
        Scene.SoundSystem.PlayBGM("bgm_velkarun_tavora");
    }

    private void SetTotalResource()
    {
        if (spinWheelData == null) return;
        tiers.Show(spinWheelData.LastRewardedId, spinWheelData.GaugePoint);
        SetSpinPoint(spinWheelData.SpinPoint);
    }

    private void SetSpinPoint(int inPoints)
    {
        currentSpinPoint.Text = $"{inPoints:N0}";
        // Runs at each step of the countdown too: with 120 points and a cost of 100, the colour
        // changes as soon as the count falls below 100.
        spinCost.Color = inPoints >= CurSpinCost ? Colors.White : Colors.TooLittle;
    }

    private void SetRewardRatio(int inIndex)
    {
        // The buttons pass the index plus or minus one unchecked, so the clamp keeps it in range.
        // With ratios 1, 5 and 10, index 2 leaves only the lower button enabled.
        curRatioIndex = Math.Clamp(inIndex, 0, ratios.Length - 1);
        divideButton.IsEnabled = curRatioIndex > 0;
        multiplyButton.IsEnabled = maxMultiplyButton.IsEnabled = curRatioIndex < ratios.Length - 1;
        rewardRatio.Text = Texts.Times(ratios[curRatioIndex]);
        spinCost.Text = $"{CurSpinCost:N0}";
        foreach (var piece in wheel.Pieces) piece.SetRatio(ratios[curRatioIndex]);
        // The new cost may be above the points, so its colour is set again; missing data counts as
        // 0 points.
        SetSpinPoint(spinWheelData?.SpinPoint ?? 0);
    }
}
