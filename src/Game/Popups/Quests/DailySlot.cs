using System.Numerics;

namespace Fair.Game.Popups;

/// <summary>
/// Something to do, how much of it is done, and what it brings. It follows the player's state: once it can be claimed it comes to the top
/// of its list, once it is claimed it sinks to the end.
/// </summary>
public abstract class DailySlot : Overlay
{
    private const float SINK = 0.26f;

    private readonly Gauge slider = new(Shade.Of(0x8AF0A8, 0x1FA968), 40);
    private readonly FairButton rewardButton;
    private readonly Tick tick = new(72);

    protected DailySlot(eAssetType reward, int amount, string title, LobbyDailyQuestPopup popUp) : base(align: eAlign.Start)
    {
        (PopUp, RewardImage) = (popUp, new RewardItem(reward, amount, 104));
        this.Sized(940, 132);
        Add(
            RewardImage.At(16, 14),
            new Label(title, Lettering.Heading.In(Colors.Ink), eTextAlign.Left).At(142, 16, 506, 50),
            slider.At(142, 72, 506, 40),
            (rewardButton = new FairButton(eButtonKind.Mint, Texts.CommonClaim, style: Lettering.Name) { Name = $"Claim {title}", IsSilent = true, OnClick = GetReward }).At(682, 18, 236, 100),
            tick.At(764, 30),
            new Mark().ShowWhile(() => Status == DailySlotStatus.REWARD_ABLE).At(907, -5));
        rewardButton.OnRefuse = () => Say(Texts.NotReachedYet);
    }

    public DailySlotStatus Status { get; private set; }

    public abstract int Target { get; }

    /// <summary>How much is done, and whether its reward was taken.</summary>
    public abstract (int Value, bool IsRewarded) Progress { get; }

    /// <summary>From here rewards fly.</summary>
    protected RewardItem RewardImage { get; }

    protected LobbyDailyQuestPopup PopUp { get; }

    protected static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    /// <summary>Asks the server for the reward.</summary>
    protected abstract Task Claim();

    protected static void Say(string inText) => ScenebaseSystem.CurrentScene?.ToastSystem.Say(inText);

    /// <summary>Where it belongs in its list: what can be claimed, what is on its way, what is done.</summary>
    internal int Order => Status switch { DailySlotStatus.REWARD_ABLE => 0, DailySlotStatus.NONE => 1, _ => 2 };

    protected override void OnAwake() => this.Follow(() => Progress, _ => Refresh());

    protected override void OnDraw(Painter inPainter)
    {
        bool isReady = Status == DailySlotStatus.REWARD_ABLE;
        new BoxPaint(Size, 34, isReady ? Colors.Of(0xFFF1B8) : Colors.PaperRow, isReady ? Colors.Of(0xF5A524) : null, 6).DrawWith(inPainter);
    }

    /// <summary>Shows the state as it is.</summary>
    internal void Refresh()
    {
        var (value, isRewarded) = Progress;
        var before = Status;
        Status = isRewarded ? DailySlotStatus.ALREADY_REWARD : value >= Target ? DailySlotStatus.REWARD_ABLE : DailySlotStatus.NONE;
        slider.Reset(Math.Min(1, value / (float)Math.Max(1, Target)));
        slider.Text = $"{value:N0}/{Target:N0}";
        (rewardButton.IsActive, rewardButton.IsEnabled) = (!isRewarded, Status == DailySlotStatus.REWARD_ABLE);
        (tick.IsActive, Alpha) = (isRewarded, isRewarded ? 0.62f : 1);
        if (Status != before && IsLive && Status != DailySlotStatus.NONE) TakePlace();
    }

    private async Task GetReward()
    {
        if (Status == DailySlotStatus.REWARD_ABLE) await Claim();
        else Say(Status == DailySlotStatus.NONE ? Texts.NotReachedYet : Texts.AlreadyClaimed);
    }

    /// <summary>The others close the gap.</summary>
    private void TakePlace()
    {
        var rows = Parent!.Children.OfType<DailySlot>().Select(static row => (Row: row, From: row.Bounds.Corner)).ToArray();
        if (Status == DailySlotStatus.REWARD_ABLE) MoveToBack();
        else MoveToFront();
        Stage!.LayOut();
        foreach (var (row, from) in rows)
        {
            row.StopTweens();
            row.Position += from - row.Bounds.Corner;
            if (row.Position != Vector2.Zero) row.MoveTo(Vector2.Zero, SINK, Ease.Out);
        }
    }
}
