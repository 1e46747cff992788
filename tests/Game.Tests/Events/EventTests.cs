/*
 * Plays the lobby's events and boards through the screen and compares what the game holds with
 * what the server grants. PlayerDays supplies the player, the passing hours and the refusals. A
 * test first plays to open an event, then goes to its place with Enter or Visit, presses buttons,
 * and uses Settle to close whatever is announced until the expected place is quiet. Enter must
 * come before the first use of Scene in a test, because it moves the player to the lobby if he
 * isn't there yet. Worth gives a rough sum of goods to compare before and after.
 */
using System.Numerics;
using Fair.Game.Bridge.Backend;
using Fair.Game.Tests.Player;

namespace Fair.Game.Tests.Events;

/// <summary>The events and boards as a player visits them, against the real server.</summary>
public sealed class EventTests : IDisposable
{
    private readonly PlayerDays days = new();

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    private static ISceneBase Scene => ScenebaseSystem.CurrentScene!;

    private static eSceneTaskType Place => Scene.TaskSystem.CurrentSceneTask;

    public void Dispose() => days.Dispose();

    /// <summary>Whatever the wheel does on the screen, the game and the server agree on what it cost and brought.</summary>
    [Fact]
    public void AWheelThatEndsWhileItTurnsLosesNothing()
    {
        BeginWheel();
        Visit(eSceneTaskType.LOBBY_SPIN_WHEEL);
        // Pass takes hours, and 2 / 3600 of an hour is two seconds. The wheel is thus still open
        // when the turn begins and runs out during it.
        days.Pass((Hub.RotateEvent.CurrentSpinWheel!.TargetTime - TimeStandard.Now).TotalHours - 2 / 3600d);
        int rewards = Worth;
        for (int i = 0; i < 4; i++) days.Player.Press("Most");
        days.Player.Press("Spin");
        days.Player.Press(eKey.Escape);
        // Escape must not lead away while the wheel turns.
        Assert.Equal(eSceneTaskType.LOBBY_SPIN_WHEEL, Place);
        Settle(eSceneTaskType.LOBBY_MAIN);
        // The event is over by now, yet the goods of the last turn have to arrive.
        Assert.Null(Hub.RotateEvent.CurrentSpinWheel);
        Assert.True(Worth > rewards);
        days.AssertInStep();
    }

    [Fact]
    public void ARefusedTurnLeadsHomeAndCostsNothing()
    {
        BeginWheel();
        Visit(eSceneTaskType.LOBBY_SPIN_WHEEL);
        int points = Hub.RotateEvent.CurrentSpinWheel!.SpinPoint;
        // Names the server call that will be refused from here on.
        days.Refused = "rotateevent_spinwheel";
        days.Player.Press("Spin");
        Settle(eSceneTaskType.LOBBY_MAIN);
        Assert.Equal(points, Hub.RotateEvent.CurrentSpinWheel!.SpinPoint);
        // The event itself goes on after the refusal, so its button at home must still lead back
        // to the wheel.
        days.Player.Press(days.Player.Stage.Root.FindAll<SpinWheelButton>().Single().Button);
        Assert.Equal(eSceneTaskType.LOBBY_SPIN_WHEEL, Place);
    }

    [Fact]
    public void TheRaceStandsThereOnceAndItsChestsTellTheTruthOnEachVisit()
    {
        days.Play(12);
        Visit(eSceneTaskType.LOBBY_LUCKY_RUN);
        // Leaves and returns without a frame in between, so that work begun on one visit meets the
        // next. The racers must not be set up twice.
        Scene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN);
        Scene.UpdateActiveTask(eSceneTaskType.LOBBY_LUCKY_RUN);
        Scene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN);
        Scene.UpdateActiveTask(eSceneTaskType.LOBBY_LUCKY_RUN);
        days.Player.Watch(1);
        Assert.Equal(5, days.Player.Stage.Root.FindAll<LuckyRunPlayerSlot>().Count());
        Assert.False(IsTaken(1));

        // Another runner takes first place behind the screen's back. The chest shows it only after
        // leaving and coming again, since each visit sets the chests anew.
        Hub.RotateEvent.CurrentLuckyRun!.AllUserData.First(static runner => runner.AIType != eDummyAIType.PLAYER).ConfirmRank = 1;
        Scene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN);
        Visit(eSceneTaskType.LOBBY_LUCKY_RUN);
        Assert.True(IsTaken(1));

        // Single also fails if two chests stand for the same place.
        bool IsTaken(int inPlace) => days.Player.Stage.Root.FindAll<LuckyRunRewardBoxButton>().Single(chest => chest.Rank == inPlace).IsTaken;
    }

    [Fact]
    public void WhoWinsTheRaceGetsHisChestOnce()
    {
        days.Play(12);
        // Eighteen hours pass in nine steps, with play after each, so that the player wins.
        for (int i = 0; i < 9; i++)
        {
            days.Pass(2);
            days.Play(60);
        }
        // Taken before the chest is opened, so that only its goods can make the difference below.
        int worth = Worth;
        Enter(eSceneTaskType.LOBBY_MAIN);
        Scene.Open(new RaceInvitation());
        days.Player.WaitFor(Texts.RaceInviteChest);
        Settle(eSceneTaskType.LOBBY_MAIN);
        Enter(eSceneTaskType.LOBBY_LUCKY_RUN);
        // A hurried way out and back must not bring the chest a second time.
        Scene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN);
        Scene.UpdateActiveTask(eSceneTaskType.LOBBY_LUCKY_RUN);
        days.Player.WaitUntil(HasChest, "the chest comes");
        days.Player.Watch(1);
        var middle = new Vector2(540, 1300);
        days.Player.Press(middle);
        // A second touch and Escape come while the goods are still appearing, and none of them may
        // close the popup early.
        days.Player.Press(middle);
        days.Player.Press(eKey.Escape);
        Assert.True(Scene.PopupSystem.CurrentPopup is LuckyRunRewardPopUp, "the goods are still coming");
        days.Player.Watch(3);
        days.Player.Press(middle);
        Settle(eSceneTaskType.LOBBY_MAIN);
        Assert.True(Worth > worth);
        worth = Worth;
        // Reads the player again from the server. An unchanged sum shows that the game had booked
        // just what the server granted.
        Assert.True(days.Do(Hub.RefreshUser));
        Assert.Equal(worth, Worth);

        static bool HasChest()
        {
            // An invitation may lie over the race and would keep the chest from showing.
            if (Scene.PopupSystem.CurrentPopup is LuckyRunInvitePopUp poster) poster.Close();
            return Scene.PopupSystem.CurrentPopup is LuckyRunRewardPopUp;
        }
    }

    /// <summary>Home may invite twice when the player comes and goes in a hurry.</summary>
    [Fact]
    public void AnInvitationLeadsToItsEventAndDoesNotFollowThere()
    {
        days.Play(12);
        Visit(eSceneTaskType.LOBBY_MAIN);
        // Both are shown at once, as when home is entered twice in quick succession.
        var invitations = Task.WhenAll(Scene.Show(new RaceInvitation()), Scene.Show(new RaceInvitation()));
        days.Player.Watch(1);
        days.Player.Press(eKey.Escape);
        // Escape is pressed once, yet both invitations must end, with the player at the race and
        // no second one waiting for him there.
        days.Player.WaitUntil(() => invitations.IsCompleted, "both have closed");
        Assert.Equal(eSceneTaskType.LOBBY_LUCKY_RUN, Place);
    }

    [Fact]
    public void AnEmptyChestClosesByItself()
    {
        days.Play(12);
        Enter(eSceneTaskType.LOBBY_MAIN);
        // Without goods there is nothing to touch for, so it has to end without any press.
        var shown = Scene.Show(new RaceReward(1, []));
        days.Player.WaitUntil(() => shown.IsCompleted, "it has closed");
    }

    [Fact]
    public void TheLuckyTrackIsClaimedByOneTouchAtATimeAndOnlyAsTheServerSays()
    {
        // Enough points to reach several steps, so that claiming in the wrong order and claiming
        // all can both be tried.
        days.Play(12, inRun: new RunStatistics { LuckyRankingPoint = 1900, TotalSpinCount = 2000 });
        Visit(eSceneTaskType.LOBBY_LUCKY_RANKING);
        // The second step is within reach but may not be claimed before the first, and the player
        // is told so.
        days.Player.Press("Step 2");
        days.Player.WaitFor(Texts.ClaimEarlierFirst);
        days.Player.Press("Step 1");
        // Touches the place of the button while the claim of step 1 is still under way.
        days.Player.Press(days.Player.Find("Claim all").StageCenter);
        days.Player.WaitUntil(static () => Scene.PopupSystem.CurrentPopup is { }, "the reward shows");
        // The next step is 2, so only the first touch was carried out. Had the second one counted
        // too, the number would be higher.
        Assert.True(Hub.Ranking.TryGetLuckyRanking(out int points, out int next) && next == 2);
        Settle(eSceneTaskType.LOBBY_LUCKY_RANKING);
        days.Player.Press("Claim all");
        Settle(eSceneTaskType.LOBBY_LUCKY_RANKING);
        // After claiming all, the next step must be one that the points don't reach yet.
        Assert.Equal(eStepState.Far, LobbyUILuckyRanking.StateOf(TableLoader.Table.LuckyRankingReward.GetData(Next)!, points, Next));
        days.AssertInStep();
    }

    [Fact]
    public void ARefusedStepGrantsNothingAndLeavesTheDayAsItIs()
    {
        days.Play(12, inRun: new RunStatistics { LuckyRankingPoint = 1900, TotalSpinCount = 2000 });
        Visit(eSceneTaskType.LOBBY_LUCKY_RANKING);
        days.Refused = "rank_getluckyrankreward";
        int worth = Worth;
        days.Player.Press("Step 1");
        Settle(eSceneTaskType.LOBBY_MAIN);
        Assert.True(Hub.Ranking.TryGetLuckyRanking(out int points, out int next));
        // The next step is still 1 and no goods came in, so the game booked nothing ahead of the
        // server's answer.
        Assert.Equal((1, worth), (next, Worth));
        Assert.True(points > 0);
    }

    [Fact]
    public void TheLuckyTrackSaysAtMidnightWhyItLeadsHome()
    {
        days.Play(12);
        Visit(eSceneTaskType.LOBBY_LUCKY_RANKING);
        days.Player.Press("Info");
        // Stops two seconds before the day ends, so that midnight comes while the player is
        // looking at the track.
        days.Pass((TimeStandard.TomorrowStandardUtcTime - TimeStandard.Now).TotalHours - 2 / 3600d);
        days.Player.WaitFor(Texts.LuckyOver);
        Settle(eSceneTaskType.LOBBY_MAIN);
    }

    [Fact]
    public void TheBoardsBeginAnewWithTheWeek()
    {
        days.Play(30);
        // Six days pass before the first visit, so that the end of the week is near.
        days.Pass(6 * 24);
        Visit(eSceneTaskType.LOBBY_RANKING);
        Scene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN);
        Visit(eSceneTaskType.LOBBY_RANKING);
        Assert.NotEmpty(days.Player.Stage.Root.FindAll<RankingSlot>());
        Assert.False(days.Player.Sees(Texts.RankingUnranked));
        // Leaves 36 seconds of the twelve hours, since 0.01 of an hour is 36 seconds. The minute
        // watched next carries the open board over the change.
        days.Pass(11.99);
        days.Player.Watch(60);
        days.Player.WaitFor(Texts.RankingUnranked);
    }

    [Fact]
    public void ARefusedBoardSaysWhyAndPlacesNobody()
    {
        days.Play(30);
        days.Refused = "rank_scorelist";
        Visit(eSceneTaskType.LOBBY_RANKING);
        Assert.True(days.Player.Sees(Texts.OnlineRefused));
        // A refusal must not look like a board on which the player has no place.
        Assert.False(days.Player.Sees(Texts.RankingUnranked));
        // The server answers again, so the retry button has to fill the board without leaving it.
        days.Refused = "";
        days.Player.Press(Texts.TitleAgain);
        days.Player.Watch(1);
        Assert.NotEmpty(days.Player.Stage.Root.FindAll<RankingSlot>());
    }

    /// <summary>
    /// The list is 1, 7, 3, 7. For player 7 one entry becomes his own and three stay, the second 7
    /// among them. A player who isn't listed gets none and leaves all four.
    /// </summary>
    [Theory]
    [InlineData("7", 3, "7")]
    [InlineData("8", 4, null)]
    [InlineData("0", 4, null)]
    public void OnlyThePlayersEntryStandsInHisRow(string inPlayer, int inOthers, string? inOwn)
    {
        var lists = RankingLists.Of([.. ((string[])["1", "7", "3", "7"]).Select(static id => new RankData { pId = id })], inPlayer);
        Assert.Equal((inOthers, inOwn), (lists.Rows.Count, lists.Own?.pId));
    }

    /// <summary>
    /// Gives 0 when there is no lucky ranking to read.
    /// </summary>
    private static int Next => Hub.Ranking.TryGetLuckyRanking(out _, out int next) ? next : 0;

    /// <summary>Rough, but nothing that is won leaves it unchanged.</summary>
    private static int Worth =>
        ((eAssetType[])[eAssetType.GOLD, eAssetType.CASH, eAssetType.PICKUP_TOKEN, eAssetType.ARTIFACT_TOKEN, eAssetType.MYTH_STONE]).Sum(static one => Hub.Assets.Live(one).Value);

    /// <summary>
    /// Has to leave a wheel running, because the tests read CurrentSpinWheel right after it without
    /// looking for null.
    /// </summary>
    private void BeginWheel()
    {
        days.Play(12);
        days.Pass(73);
        days.Do(Hub.RotateEvent.GetSpinWheelData);
        for (int i = 0; i < 5; i++) days.Play(60);
    }

    /// <summary>On the server alone, as if on another device.</summary>
    private void Spend(int inPoints)
    {
        var dearest = TableLoader.Table.SpinWheelCost.Values.OrderByDescending(static row => row.RatioValue).ToList();
        int cheapest = TableLoader.Table.SpinWheelCost.Values.Min(static row => row.Cost);
        while (dearest.Find(row => row.RatioValue * cheapest <= inPoints) is { } bet)
        {
            days.Do(() => RotateEventService.SpinWheel(new RotateEvent_SpinWheel { spinRatio = bet.RatioValue }));
            inPoints -= bet.RatioValue * cheapest;
        }
    }

    private void Enter(eSceneTaskType inPlace)
    {
        if (ScenebaseSystem.CurrentScene is not LobbyScene)
        {
            // The two lessons are confirmed before the lobby opens, in the game and on the server
            // alike, so that they don't get in the way of the test and both sides agree.
            foreach (int lesson in (int[])[1, HomeLesson.ID])
            {
                Hub.Tutorial.ConfirmTutorial(lesson);
                days.Do(() => TutorialService.ConfirmTutorial(new Tutorial_ConfirmTutorial { tutorialId = lesson }));
            }
            ScenebaseSystem.MoveScene(eSceneType.LOBBY);
            days.Player.WaitUntil(static () => ScenebaseSystem.CurrentScene is LobbyScene, "the lobby opens");
            // Lets the first announcements at home pass before the player moves on.
            Settle(eSceneTaskType.LOBBY_MAIN);
        }
        // Only asks for the place and lets no frame pass, which tests of hurried moves rely on.
        Scene.UpdateActiveTask(inPlace);
    }

    /// <summary>
    /// Enters and then watches for a second, so that the place has time to build itself up. Popups
    /// stay open, unlike with Settle.
    /// </summary>
    private void Visit(eSceneTaskType inPlace)
    {
        Enter(inPlace);
        days.Player.Watch(1);
    }

    /// <summary>Looks at everything that is announced until the player stands there undisturbed.</summary>
    private void Settle(eSceneTaskType inPlace)
    {
        // The quiet has to last about a second and a half without a break, because popups can
        // follow one another with short gaps.
        for (double quiet = 0; quiet < 1.5; quiet += 0.1)
        {
            days.Player.Watch(0.1);
            // Blocked input or a request under way means that something may still appear, even if
            // no popup is open.
            bool isBusy = days.Player.Stage.Input.IsBlocked || Sender.Default.IsWaiting;
            if (!isBusy && Scene.PopupSystem.CurrentPopup == null && Place == inPlace) continue;
            quiet = 0;
            // Closes one popup for each look, so those that wait behind it get their turn.
            Scene.PopupSystem.CurrentPopup?.Close();
        }
    }
}
