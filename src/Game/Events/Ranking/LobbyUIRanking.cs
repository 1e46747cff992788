/*
 * Shows the weekly rankings and loads them from the server. Choose picks speed or conqueror,
 * CreateRankSlots fetches the normal and the hard lists of that kind into boards, and ChangeMode
 * puts the current Board on the podium, the long list and the player's own slot. A kind already in
 * boards is shown without a new request, until the next visit or the end of the week empties them.
 * The counters visit and loading keep a late reply from an earlier visit off the screen.
 */
using Fair.Game.Bridge.Backend;

namespace Fair.Game.Events;

/// <summary>The boards of the week in the big top: speed and conqueror, each for normal and hard runs.</summary>
[Screen(eSceneTaskType.LOBBY_RANKING)]
public sealed class LobbyUIRanking : UIBase
{
    /// <summary>
    /// In order of place: Zip pairs the first name with the podium of place 1, and so on.
    /// </summary>
    private static readonly string[] speedFriends = ["104004", "101005", "105211"], conquerorFriends = ["105202", "105205", "104003"];

    private readonly RankingPodium[] topThreePodium = [.. speedFriends.Select(static (friend, i) => new RankingPodium(i + 1, friend))];
    private readonly PageButton speedRankingButton = new(Texts.RankingSpeed, Icons.Speed), conquerRankingButton = new(Texts.RankingConqueror, Icons.Boss);
    private readonly PageButton normalButton = new(Texts.ModeNormalShort), hardButton = new(Texts.ModeHardShort);
    private readonly LongList<RankData, RankingSlot> list = new(RankingSlot.HEIGHT, static () => new RankingSlot(), static (slot, entry) => slot.Initialize(entry), gap: 10);
    private readonly OwnRankingSlot myRankingSlot = new();
    private readonly Node violet = new ScreenBox(eScreenPart.Whole) { new Panel(static size => new BoxPaint(size, 0, Colors.Of(0x2A1A8E).At(0.5f))).Filling() };
    /// <summary>
    /// Only fetched boards have a key. A missing key means not loaded, while a loaded board may
    /// well have no entries.
    /// </summary>
    private readonly Dictionary<eRankingType, RankingLists> boards = [];
    private DateTime refreshTime;
    private bool isConqueror, isHard;

    /// <summary>Numbers of visits: this one, and the one that waits for lists.</summary>
    private int visit, loading;

    public LobbyUIRanking()
    {
        // The list ends at 1116 + 804 = 1920. The 190 at its lower end let the last row stop at
        // 1730, above the player's own slot at 1752.
        list.Padding = new Sides(0, 0, 0, 190);
        Add(new Backdrop("big-top", Shade.Of(0x8E2450, 0x2A0B30)), violet, new Spotlights());
        Add(new Twinkle(390, 330, 44), new Twinkle(700, 300, 56), new Twinkle(330, 470, 28), new Twinkle(760, 470, 32));
        // Place 1 goes in last, so that it is drawn over its neighbours.
        Add(topThreePodium[1], topThreePodium[2], topThreePodium[0]);
        Add(new ScreenBox(align: eAlign.Start) { list.At(24, 1116, 1032, 804) });
        Add(new Veil(1640, 280, (0, Colors.Of(0x2A0B30).WithAlpha(0)), (0.4f, Colors.Of(0x2A0B30).At(0.9f)), (1, Colors.Of(0x2A0B30))), Veil.Above());
        Add(new ScreenBox(align: eAlign.Start)
        {
            new TitleBar(Texts.LobbyRankings, 460),
            new AssetItemView(Icons.Clock, height: 64) { Width = 320 }.CountingDown(() => refreshTime, static (pill, text) => pill.Text = text).At(620, 44),
            new FairButton(eButtonKind.Sky, icon: Icons.Gift, iconSize: 60) { Name = "Rewards", OnClick = OpenGuidePopUp }.At(960, 26, 96, 96),
            speedRankingButton, conquerRankingButton, normalButton.At(24, 1008, 508, 90), hardButton.At(548, 1008, 508, 90),
            myRankingSlot.At(24, 1752, 1032, 124),
            new FairButton(eButtonKind.Sun, Texts.TitleAgain) { OnClick = CreateRankSlots }.At(340, 1380, 400, 120).ShowWhile(() => !IsLoading && !boards.ContainsKey(Board)),
        });
        speedRankingButton.OnClick = () => Choose(isConqueror: false);
        conquerRankingButton.OnClick = () => Choose(isConqueror: true);
        normalButton.OnClick = () => ChangeMode(isHard: false);
        hardButton.OnClick = () => ChangeMode(isHard: true);
    }

    private static IContentsPartUserRanking Ranking => ContentsPartSystem.Instance.Ranking;

    /// <summary>
    /// Both start at 0, so this holds before the first visit and keeps OnUpdate still. From then on
    /// visit is at least 1, and a loading of 0 means that nothing is under way.
    /// </summary>
    private bool IsLoading => loading == visit;

    private eRankingType Board => isConqueror
        ? isHard ? eRankingType.CONQUEROR_RANKING_HARD : eRankingType.CONQUEROR_RANKING
        : isHard ? eRankingType.SPEED_RANKING_HARD : eRankingType.SPEED_RANKING;

    /// <summary>Each visit begins with the speed of normal runs.</summary>
    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        if (!IsActive) return;
        // A new number makes IsLoading false even if the last visit still waits for a reply, so
        // Choose below can start afresh.
        visit++;
        bool hasConqueror = Ranking.IsRankingContentsOpen(eOutGameOpenWaveType.CONQUEROR_RANKING);
        conquerRankingButton.At(548, 154, 508, 98).IsActive = hasConqueror;
        // Alone, the speed button takes the room of both: 508 + 16 + 508 = 1032.
        speedRankingButton.At(24, 154, hasConqueror ? 508 : 1032, 98);
        refreshTime = TimeStandard.GetSpecificDayStandardKoreaTime(DayOfWeek.Monday, 0);
        boards.Clear();
        Choose(isConqueror: false).Forget("the boards");
    }

    protected override void OnUpdate()
    {
        if (IsLoading || TimeStandard.Now < refreshTime) return;
        // Asked for anew before the work starts. IsLoading doesn't hold off a second run yet, as
        // CreateRankSlots sets loading only after the reward request.
        refreshTime = TimeStandard.GetSpecificDayStandardKoreaTime(DayOfWeek.Monday, 0);
        CheckChangeToNextWeek().Forget("the new week of the boards");
    }

    private async Task Choose(bool isConqueror)
    {
        if (IsLoading) return;
        this.isConqueror = isConqueror;
        (speedRankingButton.IsChosen, conquerRankingButton.IsChosen) = (!isConqueror, isConqueror);
        foreach (var (place, friend) in topThreePodium.Zip(isConqueror ? conquerorFriends : speedFriends)) place.Friend = friend;
        // Has to come before the test of Board below, which depends on isHard.
        ChangeMode(isHard: false);
        // Place 3 rises at once, place 2 after 0.12 and place 1 after 0.24.
        for (int i = 0; i < topThreePodium.Length; i++) topThreePodium[i].Rise(0.12f * (topThreePodium.Length - 1 - i));
        if (!boards.ContainsKey(Board)) await CreateRankSlots();
    }

    /// <summary>Both lists of the chosen kind. Whoever leaves meanwhile finds those of his next visit.</summary>
    private async Task CreateRankSlots()
    {
        int current = loading = visit;
        try
        {
            using var busy = Scene.Busy();
            await RankingManager.Initialize();
            foreach (var board in isConqueror ? (eRankingType[])[eRankingType.CONQUEROR_RANKING, eRankingType.CONQUEROR_RANKING_HARD] : [eRankingType.SPEED_RANKING, eRankingType.SPEED_RANKING_HARD])
            {
                var lists = await RankingLists.Fetch(board);
                // The player has left and come back: these lists are dropped, and the newer visit
                // loads its own.
                if (current != visit) return;
                // This board stays without a key, which brings up the button to try again. A list
                // fetched before it is kept.
                if (lists == null) break;
                boards[board] = lists;
            }
        }
        finally
        {
            // Runs after a failure too, or IsLoading would stay true and block Choose. If visit 2
            // has set loading to 2 meanwhile, the end of visit 1 leaves it alone.
            if (loading == current) loading = 0;
        }
        // Reads the field after the wait, since the player may have switched modes meanwhile.
        ChangeMode(isHard);
    }

    /// <summary>The lists of last week are gone, whichever are shown.</summary>
    private async Task CheckChangeToNextWeek()
    {
        boards.Clear();
        try
        {
            using (Scene.Busy())
            {
                var reply = await RankService.RefreshLastReward(new Rank_RefreshLastReward());
                // A refusal is only logged; the lists are fetched all the same.
                if (reply.code != 0) Log.Error($"游戏中领奖成功 Error : {reply.error}");
            }
            await CreateRankSlots();
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            Log.Error($"重置排行榜失败: {fault}");
        }
    }

    private void ChangeMode(bool isHard)
    {
        this.isHard = isHard;
        (normalButton.IsChosen, hardButton.IsChosen, violet.IsActive) = (!isHard, isHard, isHard);
        // A board that isn't loaded gives Empty, whose podium still yields three nulls, so the
        // names shown before are wiped.
        var lists = boards.GetValueOrDefault(Board, RankingLists.Empty);
        foreach (var (place, entry) in topThreePodium.Zip(lists.Podium)) place.Initialize(entry);
        list.Items = lists.Others;
        list.Offset = 0;
        // Hidden until the board is loaded, so that missing lists don't read as having no rank.
        myRankingSlot.IsActive = boards.ContainsKey(Board);
        myRankingSlot.Initialize(lists.Own);
        // The rows of the new items must be laid out before RowOf is asked for them. The loop ends
        // at the first index without a row.
        Stage!.LayOut();
        for (int i = 0; list.RowOf(i) is { } row; i++) row.FadeIn(Motion.Normal).Delay(0.03f * i);
    }

    /// <summary>
    /// The type of the wish picks the popup, and IsHard picks its table.
    /// </summary>
    private void OpenGuidePopUp() =>
        (isConqueror ? Scene.ShowOver(new ConquerorRankingRewards { IsHard = isHard }) : Scene.ShowOver(new SpeedRankingRewards { IsHard = isHard })).Forget("the rewards of a board");
}
