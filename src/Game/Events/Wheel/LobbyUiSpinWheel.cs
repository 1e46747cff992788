using System.Numerics;

namespace Fair.Game.Events;

/// <summary>The ferris wheel that comes to the fair now and then: points from runs turn it, and what it wins fills a gauge of rewards.</summary>
[Screen(eSceneTaskType.LOBBY_SPIN_WHEEL)]
public sealed partial class LobbyUiSpinWheel : UIBase
{
    private readonly FairWheel wheel = new() { Position = new Vector2(540, 842), Scale = new Vector2(0.97f) };
    private readonly WheelTiers tiers;
    private readonly FairButton less, more, most;
    private readonly Label ratio = new(Lettering.Number.In(Colors.GoldText)), points = new(Lettering.Title.Plain().In(Colors.GoldText)), cost = new(Lettering.Counter.At(36));
    private readonly int[] ratios = [.. TableLoader.Table.SpinWheelCost.Values.Select(static row => row.RatioValue).Order()];
    private readonly int lowestCost = TableLoader.Table.SpinWheelCost.Values.Min(static row => row.Cost);
    private int ratioIndex;
    private IUserSpinWheelData? data;

    public LobbyUiSpinWheel()
    {
        Add(new Backdrop("wheel", Shade.Of(0x150E3E, 0x1C1030)));
        Add(wheel);
        Add(
            Bystander("105203-magpie", 112, -1.35f), Bystander("105212-porcupine", 962, 1.3f),
            new Veil(1396, 530, (0, Colors.Of(0x2A1748).WithAlpha(0)), (0.14f, Colors.Of(0x2A1748).At(0.92f)), (1, Colors.Night)), Veil.Above());
        Add(new ScreenBox(align: eAlign.Start)
        {
            new Halo(540, 1706, 520, Colors.Of(0xFFC05A).At(0.3f)),
            new EventHead(Texts.WheelTitle, () => data?.TargetTime ?? default, () => Scene.ShowOver(new WheelRules()).Forget("the rules of the wheel")),
            (tiers = new WheelTiers(() => Scene.Show(new WheelRewards()).Forget("the rewards of the wheel"))).At(24, 150, 1032, 160),
            (less = new FairButton(eButtonKind.Lilac) { Name = "Less", OnClick = () => SetRewardRatio(ratioIndex - 1) }.Holding(new BetSign(isMore: false))).At(24, 1456, 124, 116),
            Panel.Inset(Space.S, 36).Holding(new Column(gap: -2) { new Label(Texts.WheelBet, Lettering.Counter.In(Colors.Of(0xD9C9FF))), ratio }).At(160, 1456, 236, 108),
            (more = new FairButton(eButtonKind.Lilac) { Name = "More", OnClick = () => SetRewardRatio(ratioIndex + 1) }.Holding(new BetSign(isMore: true))).At(408, 1456, 124, 116),
            (most = new FairButton(eButtonKind.Sky, Texts.CommonMax, style: Lettering.Name) { Name = "Most", OnClick = () => SetRewardRatio(ratios.Length - 1) }).At(544, 1456, 166, 116),
            new Panel(static size => new BoxPaint(size, 54, Colors.Night.At(0.75f), Colors.Gold.At(0.6f), 4), align: eAlign.Start)
            {
                new Image(Icons.WheelPoint, 96).At(12, 6), points.At(112, 10, 196, 88),
            }.At(734, 1456, 322, 108),
            new FairButton(eButtonKind.Sun) { Name = "Spin", OnClick = SpinWheel }.Holding(
                new Label(Texts.WheelSpin, Lettering.Loud).Anchored(eAlign.Center, eAlign.Start, 0, 8),
                new Row(gap: 10, padding: new Sides(30, 0, 40, 0)) { new Image(Icons.WheelPoint, 56), cost }.OnPill().Anchored(eAlign.Center, eAlign.End, 0, -2)).At(120, 1604, 840, 210),
        });
    }

    /// <summary>A turn is on its way, or what it won is being shown: nobody leaves, and the event does not end.</summary>
    public bool IsWheelRotating { get; private set; }

    private static IContentsPartRotateEvent Events => ContentsPartSystem.Instance.RotateEvent;

    private int SpinCost => lowestCost * ratios[ratioIndex];

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        data = null;
        if (IsActive) Open().Forget("the wheel");
    }

    protected override void OnUpdate()
    {
        if (data != null && !IsWheelRotating && data.TargetTime <= TimeStandard.Utc) EventEnd.Leave(Scene);
    }

    private static Figure Bystander(string inFigure, float inX, float inScale)
    {
        var figure = new Figure(inFigure) { Position = new Vector2(inX, 1418), Scale = new Vector2(inScale, MathF.Abs(inScale)) };
        figure.Play("Idle");
        return figure;
    }

    private async Task Open()
    {
        using (Scene.Busy()) data = await Events.GetSpinWheelData();
        if (!IsActive) return;
        if (data == null)
        {
            EventEnd.Leave(Scene);
            return;
        }
        ShowAll();
        SetRewardRatio(0);
        PlaySFX("outgame_tavora_machine_appear");
        Scene.SoundSystem.PlayBGM("bgm_velkarun_tavora");
    }

    private void ShowAll()
    {
        if (data == null) return;
        tiers.Show(data.LastRewardedId, data.GaugePoint);
        ShowPoints(data.SpinPoint);
    }

    private void ShowPoints(int inPoints)
    {
        points.Text = $"{inPoints:N0}";
        cost.Color = inPoints >= SpinCost ? Colors.White : Colors.TooLittle;
    }

    private void SetRewardRatio(int inIndex)
    {
        ratioIndex = Math.Clamp(inIndex, 0, ratios.Length - 1);
        less.IsEnabled = ratioIndex > 0;
        more.IsEnabled = most.IsEnabled = ratioIndex < ratios.Length - 1;
        ratio.Text = Texts.Times(ratios[ratioIndex]);
        cost.Text = $"{SpinCost}";
        foreach (var piece in wheel.Pieces) piece.SetRatio(ratios[ratioIndex]);
        ShowPoints(data?.SpinPoint ?? 0);
    }
}
