/*
 * Holds two tabs, daily quests with their point track and achievements, and rebuilds the chosen
 * list at each switch. Rows and chests call back into it: FlyPoints after a claimed quest,
 * Celebrate for sound and vibration, BeginNewDay when the server reports a reset. ShownPoints is
 * the sum on display, which lags behind the real total while points fly, and the chests go by it.
 * OnUpdate closes the popup when the day's time is up.
 */
namespace Fair.Game.Popups;

public sealed record ShowQuests : PopupWish;

/// <summary>The quests of the day with the chests that their points open, and the achievements.</summary>
[Popup(ePopupType.LOBBY_DAILY_QUEST)]
public sealed class LobbyDailyQuestPopup : PopupBase<ShowQuests>
{
    private readonly Tabs tabs;
    private readonly PointTrack track;
    private readonly DailyPage questPage, achievementPage;
    /// <summary>
    /// Added last, so that flying points pass over the pages and the track.
    /// </summary>
    private readonly Node flights = new();

    public LobbyDailyQuestPopup()
    {
        Content = new PaperPage(Texts.LobbyQuests, eMood.Victory, new Area(40, 236, 1000, 1600), Close,
            PaperPage.Light(540, 200, 420), PaperPage.Friend("103005", 540, 214, 1.75f))
        {
            (tabs = new Tabs([Texts.QuestDaily, Texts.QuestAchievements], isOnPaper: true, style: Lettering.Name) { OnChoose = _ => ActivatePage() }).At(70, 328, 940, 94),
            new Mark().ShowWhile(static () => Hub.RedDots.Quests).At(505, 319),
            Mark.Counting(static () => Hub.Quest.Data.UserAchievementData.Count(Hub.Quest.CanClaim)).At(977, 315),
            (questPage = new DailyPage()).At(58, 722, 964, 1068),
            (achievementPage = new DailyPage()).At(58, 448, 964, 1342),
            PaperPage.Fade(1790),
            (track = new PointTrack(this)).At(70, 446),
            flights,
        };
    }

    /// <summary>Those that have arrived.</summary>
    public int ShownPoints { get; private set; }

    /// <summary>Until the day of the quests ends.</summary>
    public static int LeftSeconds => (int)(Hub.Quest.GetTargetTime - TimeStandard.Utc).TotalSeconds;

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    /// <summary>A quest was claimed: its points fly to the sum, and only then the gauge and the chests change.</summary>
    public void FlyPoints(Widget inFrom)
    {
        Celebrate("outgame_quest_check");
        var start = new Node();
        flights.Add(start);
        // Placed after it has joined its parent, since a world position depends on the parent.
        start.WorldPosition = inFrom.StageCenter;
        var effect = GetRewardUIEffect.Template.SpawnObject(start);
        effect.Init();
        // The callback runs on arrival: it removes the effect and its start node, then updates the
        // sum. Each claim has its own node, so several flights can overlap.
        effect.PlayEffect(eAssetType.DAILY_QUEST_TOKEN, track.Token.StageCenter, () =>
        {
            PlaySFX("outgame_quest_get_star");
            effect.DespawnObject();
            start.Destroy();
            UpdateGauge();
            track.Token.ScaleFrom(1.3f, Motion.Normal, Ease.Back);
        });
    }

    public void Celebrate(string inSound = "")
    {
        if (inSound.Length > 0) PlaySFX(inSound);
        Scene.Vibrate();
    }

    /// <summary>The server's day has turned.</summary>
    public void BeginNewDay()
    {
        Close();
        Scene.ToastSystem.Say(Texts.LobbyNewDay);
    }

    protected override Task OnOpenPopup()
    {
        // Not awaited, so the popup opens at once with the data at hand.
        Hub.Quest.Refresh().Forget("the quests of the day");
        UpdateGauge(isGliding: false);
        tabs.Chosen = 0;
        ActivatePage();
        return Task.CompletedTask;
    }

    /// <summary>The day ends under the player's eyes.</summary>
    protected override void OnUpdate()
    {
        // IsClosing keeps the steps below from running again in later frames while the popup goes
        // away.
        if (IsClosing || Hub.Quest.GetTargetTime > TimeStandard.Utc) return;
        Close();
        Hub.Quest.Refresh().Forget("the quests of the day");
        QuestService.RefreshAll(new Quest_RefreshAll()).Forget("the server's quests");
        Scene.ToastSystem.Say(Texts.LobbyNewDay);
    }

    /// <summary>
    /// The only place that sets ShownPoints, so track and chests change together. Opening passes
    /// false to show the sum without a glide.
    /// </summary>
    private void UpdateGauge(bool isGliding = true) => track.Show(ShownPoints = Hub.Quest.GetTotalPoint, isGliding);

    /// <summary>Its rows are made anew, in their order: achievements can begin while the game runs.</summary>
    private void ActivatePage()
    {
        bool isQuest = tabs.Chosen == 0;
        (questPage.IsActive, track.IsActive, achievementPage.IsActive) = (isQuest, isQuest, !isQuest);
        // Rows not in use are left out; DailyPage.Fill then refreshes and sorts the rest.
        if (isQuest) questPage.Fill(TableLoader.Table.DailyQuestInfo.Values.Where(static row => row.isUse).Select(row => new DailyQuestSlot(row, this)));
        else achievementPage.Fill(Achievements());
    }

    private IEnumerable<DailySlot> Achievements()
    {
        // Goes by the user's active records, not by the table. A record without a table row is
        // logged and skipped, so the others still appear.
        foreach (var one in Hub.Quest.Data.UserAchievementData.Where(static one => one.isActive))
            if (TableLoader.Table.AchievementInfo.GetData(one.achievementId) is { } row) yield return new DailyAchievementSlot(one, row, this);
            else Log.Warning($"Achievement ID {one.achievementId} doesn't exist!");
    }
}
