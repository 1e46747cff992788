using Fair.Game.Bridge.Backend;

namespace Fair.Game.Events;

/// <summary>The boards of the week in the big top: speed and conqueror, each for normal and hard runs.</summary>
[Screen(eSceneTaskType.LOBBY_RANKING)]
public sealed class LobbyUIRanking : UIBase
{
    private static readonly string[] speedFriends = ["104004", "101005", "105211"], conquerorFriends = ["105202", "105205", "104003"];

    private readonly RankingPodium[] podium = [.. speedFriends.Select(static (friend, i) => new RankingPodium(i + 1, friend))];
    private readonly RankingTab speed = new(Texts.RankingSpeed, Icons.Speed), conqueror = new(Texts.RankingConqueror, Icons.Boss);
    private readonly RankingTab normal = new(Texts.ModeNormalShort), hard = new(Texts.ModeHardShort);
    private readonly LongList<RankData, RankingSlot> list = new(RankingSlot.HEIGHT, static () => new RankingSlot(), static (slot, entry) => slot.Initialize(entry), gap: 10);
    private readonly OwnRankingSlot own = new();
    private readonly Node violet = new ScreenBox(eScreenPart.Whole) { new Panel(static size => new BoxPaint(size, 0, Colors.Of(0x2A1A8E).At(0.5f))).Filling() };
    private readonly Dictionary<eRankingType, RankingLists> boards = [];
    private DateTime weekEnd;
    private bool isConqueror, isHard;

    /// <summary>Numbers of visits: this one, and the one that waits for lists.</summary>
    private int visit, loading;

    public LobbyUIRanking()
    {
        list.Padding = new Sides(0, 0, 0, 190);
        Add(new Backdrop("big-top", Shade.Of(0x8E2450, 0x2A0B30)), violet, new Spotlights());
        Add(new Twinkle(390, 330, 44), new Twinkle(700, 300, 56), new Twinkle(330, 470, 28), new Twinkle(760, 470, 32));
        Add(podium[1], podium[2], podium[0]);
        Add(new ScreenBox(align: eAlign.Start) { list.At(24, 1116, 1032, 804) });
        Add(new Veil(1640, 280, (0, Colors.Of(0x2A0B30).WithAlpha(0)), (0.4f, Colors.Of(0x2A0B30).At(0.9f)), (1, Colors.Of(0x2A0B30))), Veil.Above());
        Add(new ScreenBox(align: eAlign.Start)
        {
            new TitleBar(Texts.LobbyRankings, 460),
            new CounterPill(Icons.Clock, height: 64) { Width = 320 }.CountingDown(() => weekEnd, static (pill, text) => pill.Text = text).At(620, 44),
            new FairButton(eButtonKind.Sky, icon: Icons.Gift, iconSize: 60) { Name = "Rewards", OnClick = ShowRewards }.At(960, 26, 96, 96),
            speed, conqueror, normal.At(24, 1008, 508, 90), hard.At(548, 1008, 508, 90),
            own.At(24, 1752, 1032, 124),
        });
        speed.OnClick = () => Choose(isConqueror: false);
        conqueror.OnClick = () => Choose(isConqueror: true);
        normal.OnClick = () => ShowBoard(isHard: false);
        hard.OnClick = () => ShowBoard(isHard: true);
    }

    private static IContentsPartUserRanking Ranking => ContentsPartSystem.Instance.Ranking;

    private bool IsLoading => loading == visit;

    private eRankingType Board => isConqueror
        ? isHard ? eRankingType.CONQUEROR_RANKING_HARD : eRankingType.CONQUEROR_RANKING
        : isHard ? eRankingType.SPEED_RANKING_HARD : eRankingType.SPEED_RANKING;

    /// <summary>Each visit begins with the speed of normal runs.</summary>
    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        if (!IsActive) return;
        visit++;
        bool hasConqueror = Ranking.IsRankingContentsOpen(eOutGameOpenWaveType.CONQUEROR_RANKING);
        conqueror.At(548, 154, 508, 98).IsActive = hasConqueror;
        speed.At(24, 154, hasConqueror ? 508 : 1032, 98);
        weekEnd = TimeStandard.GetSpecificDayStandardKoreaTime(DayOfWeek.Monday, 0);
        boards.Clear();
        Choose(isConqueror: false).Forget("the boards");
    }

    protected override void OnUpdate()
    {
        if (IsLoading || TimeStandard.Now < weekEnd) return;
        weekEnd = TimeStandard.GetSpecificDayStandardKoreaTime(DayOfWeek.Monday, 0);
        BeginWeek().Forget("the new week of the boards");
    }

    private async Task Choose(bool isConqueror)
    {
        if (IsLoading) return;
        this.isConqueror = isConqueror;
        (speed.IsChosen, conqueror.IsChosen) = (!isConqueror, isConqueror);
        foreach (var (place, friend) in podium.Zip(isConqueror ? conquerorFriends : speedFriends)) place.Friend = friend;
        ShowBoard(isHard: false);
        for (int i = 0; i < podium.Length; i++) podium[i].Rise(0.12f * (podium.Length - 1 - i));
        if (!boards.ContainsKey(Board)) await Fetch();
    }

    /// <summary>Both lists of the chosen kind. Whoever leaves meanwhile finds those of his next visit.</summary>
    private async Task Fetch()
    {
        int current = loading = visit;
        try
        {
            using var busy = Scene.Busy();
            await RankingManager.Initialize();
            foreach (var board in isConqueror ? (eRankingType[])[eRankingType.CONQUEROR_RANKING, eRankingType.CONQUEROR_RANKING_HARD] : [eRankingType.SPEED_RANKING, eRankingType.SPEED_RANKING_HARD])
            {
                var lists = await RankingLists.Fetch(board);
                if (current != visit) return;
                boards[board] = lists;
            }
        }
        finally
        {
            if (loading == current) loading = 0;
        }
        ShowBoard(isHard);
    }

    /// <summary>The lists of last week are gone, whichever are shown.</summary>
    private async Task BeginWeek()
    {
        boards.Clear();
        using (Scene.Busy())
        {
            var reply = await RankService.RefreshLastReward(new Rank_RefreshLastReward());
            if (reply.code == 0) Ranking.ConvertFromServer(ContentsPartSystem.ConvertToDbRanking(Store.Role?.ranking));
            else Log.Error($"游戏中领奖成功 Error : {reply.error}");
        }
        await Fetch();
    }

    private void ShowBoard(bool isHard)
    {
        this.isHard = isHard;
        (normal.IsChosen, hard.IsChosen, violet.IsActive) = (!isHard, isHard, isHard);
        var lists = boards.GetValueOrDefault(Board, RankingLists.Empty);
        foreach (var (place, entry) in podium.Zip(lists.Podium)) place.Initialize(entry);
        list.Items = lists.Others;
        list.Offset = 0;
        own.IsActive = boards.ContainsKey(Board);
        own.Initialize(lists.Own);
        Stage!.LayOut();
        for (int i = 0; list.RowOf(i) is { } row; i++) row.FadeIn(Motion.Normal).Delay(0.03f * i);
    }

    private void ShowRewards() => (isConqueror ? Scene.ShowOver(new ConquerorRankingRewards { IsHard = isHard }) : Scene.ShowOver(new SpeedRankingRewards { IsHard = isHard })).Forget("the rewards of a board");
}
