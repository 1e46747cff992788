/*
 * Runs the game from its title to the lobby and checks what happens there: runs begun and refused,
 * the guided first round, waiting rewards, offers, the mode choice and leaving. Each test calls
 * ComeHome first, then brings about its state through Hub or the helpers Visit, Earn, Play and
 * CloseAll. Player.Watch lets time pass, so that popups and animations can follow. xUnit creates a
 * new instance for each test, which gives each its own GameStart, disposed afterwards.
 */
using Fair.Game.Tests.Startup;

namespace Fair.Game.Tests.Lobby;

/// <summary>The home of the lobby as a player meets it: after the title, between his runs, on the way to everything else.</summary>
public sealed class HomeTests : IDisposable
{
    private readonly GameStart start = new();

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    /// <summary>
    /// Yields NONE while there is no current scene, so a wait can poll it during a scene change.
    /// </summary>
    private static eSceneTaskType Place => ScenebaseSystem.CurrentScene?.TaskSystem.CurrentSceneTask ?? eSceneTaskType.NONE;

    private static IPopupControl Popups => ScenebaseSystem.CurrentScene!.PopupSystem;

    public void Dispose() => start.Dispose();

    [Fact]
    public void ARunBeginsAtHomeAndLeadsBackThere()
    {
        ComeHome();
        start.Player.Press("Start battle");
        start.Player.WaitUntil(static () => ScenebaseSystem.CurrentScene is BattleScene, "the run begins");
        start.Player.WaitFor(Texts.BattleSpin);
        ((BattleScene)ScenebaseSystem.CurrentScene!).GiveUp();
        start.Player.WaitUntil(static () => Place == eSceneTaskType.LOBBY_MAIN, "the player is home again");
    }

    [Fact]
    public void WhoComesForTheFirstTimeIsShownRoundOnce()
    {
        ComeHome(isShownRound: true);
        var button = start.Player.Find("Start battle");
        // A touch at the button's centre reaches something else, which shows that the round covers
        // the button.
        Assert.NotEqual(button, start.Player.Stage.Input.Find(button.StageCenter));
        start.Server.Hang(); // nobody waits for it
        // Bounds the loop by the stage clock, so a round that does not finish fails the test
        // instead of looping for good.
        double end = start.Player.Stage.Clock.RealTime + 60;
        while (Hub.Tutorial.CurrentTutorialId != 0)
        {
            Assert.True(start.Player.Stage.Clock.RealTime < end, "The round never ends.");
            start.Player.Press(new System.Numerics.Vector2(540, 400));
            start.Player.Watch(0.3);
        }
        // Checked before the server goes on: the lesson must count as cleared in the client
        // without waiting for an answer.
        Assert.Contains(HomeLesson.ID, Hub.Tutorial.Data.ClearTutorialId);
        Assert.Equal(button, start.Player.Stage.Input.Find(button.StageCenter));
        start.Server.GoOn();
    }

    /// <summary>Else the back key would stay dead in every later battle.</summary>
    [Fact]
    public void WhoeverIsCalledAwayIsShownRoundAnotherTime()
    {
        ComeHome(isShownRound: true);
        Assert.Equal(HomeLesson.ID, Hub.Tutorial.CurrentTutorialId);
        // Leaves in the middle of the round by changing the scene, without a tap that could carry
        // the lesson further.
        ScenebaseSystem.MoveScene(eSceneType.BATTLE);
        start.Player.WaitUntil(static () => ScenebaseSystem.CurrentScene is BattleScene, "the run begins");
        start.Player.Watch(0.5);
        // No lesson is running any more, yet this one is not among the cleared, so it remains to
        // be shown.
        Assert.Equal(0, Hub.Tutorial.CurrentTutorialId);
        Assert.DoesNotContain(HomeLesson.ID, Hub.Tutorial.Data.ClearTutorialId);
    }

    [Fact]
    public void ARefusedRunTellsWhyAndCanBeTriedAgain()
    {
        ComeHome();
        // Uses up the stamina through Hub until less than the price of one run is left, which
        // keeps the button's first press for the refusal.
        while (Hub.Assets.Data.AssetData.Stamina >= GameControl.GameSetting.GamePerStamina)
        {
            var run = Hub.Battle.TryBattleStart();
            start.Player.WaitUntil(() => run.IsCompleted, "the server answers");
        }
        start.Player.Press("Start battle");
        start.Player.WaitFor(Texts.RefusedStamina);
        Assert.Equal(eSceneTaskType.LOBBY_MAIN, Place);
        Assert.False(((Button)start.Player.Find("Start battle")).IsBusy);
    }

    /// <summary>A boost that is left chosen would have every run refused.</summary>
    [Fact]
    public void WithoutABoostLeftThePlayerComesHomeToAPlainRun()
    {
        ComeHome();
        Play();
        for (int boosts = 0; boosts < 2; boosts++)
        {
            // Expects 0 after the plain run and 1 after the first boosted one. The level is raised
            // only in the first pass and stays chosen for the second, so it is still 2 after the
            // loop.
            Assert.Equal(boosts, Hub.Battle.Data.UserStaminaBoostData.TodayBoostCount);
            if (boosts == 0) Hub.Battle.SetUpStaminaLevel(isUpdate: true);
            Play();
        }
        Assert.Equal(2, Hub.Battle.CurBattleData.UseStaminaLevel);
        // Going to battle and coming home is what brings the level down: 2 before, 1 after.
        ScenebaseSystem.MoveScene(eSceneType.BATTLE);
        ScenebaseSystem.MoveScene(eSceneType.LOBBY);
        start.Player.Watch(1);
        Assert.Equal(1, Hub.Battle.CurBattleData.UseStaminaLevel);
        start.Player.Press("Stamina level");
        start.Player.WaitFor(Texts.RefusedBoost);
        Assert.Equal(1, Hub.Battle.CurBattleData.UseStaminaLevel);
    }

    /// <summary>Whatever else is asked meanwhile, and however often the player comes home.</summary>
    [Fact]
    public void WhatWasWonIsShownOnceAndAddedOnce()
    {
        ComeHome();
        int gold = Hub.Assets.Data.AssetData.Gold;
        // Earn has the server grant the 300 without showing them, and the next line queues the
        // same 300 for showing. The total may therefore grow by 300, not by 600.
        Earn(eAssetType.GOLD, 300);
        Hub.Reward.AddAssetReward([AssetRewardLocalData.Of(eAssetType.GOLD, 300)]);
        Visit(eSceneTaskType.LOBBY_UNIT);
        start.Player.Press(Texts.CommonClaim);
        start.Player.Watch(2);
        // A second homecoming shows whether the claimed reward has really left the queue.
        Visit(eSceneTaskType.LOBBY_UNIT);
        Assert.False(start.Player.Sees(Texts.CommonClaim));
        Assert.Equal(gold + 300, Hub.Assets.Data.AssetData.Gold);
    }

    [Fact]
    public void TwoQuickTapsBeginOneRun()
    {
        ComeHome();
        int stamina = Hub.Assets.Data.AssetData.Stamina;
        // Only the position is kept, so the second tap hits whatever lies there after the first.
        var button = start.Player.Find("Start battle").StageCenter;
        start.Player.Press(button);
        start.Player.Press(button);
        start.Player.WaitUntil(static () => ScenebaseSystem.CurrentScene is BattleScene, "the run begins");
        // One price may be gone; a second run would have taken it twice.
        Assert.Equal(stamina - GameControl.GameSetting.GamePerStamina, Hub.Assets.Data.AssetData.Stamina);
    }

    [Fact]
    public void WhoLeavesHearsTheRestOfTheNewsWhenHeComesBack()
    {
        ComeHome();
        Hub.Reward.AddAssetReward([AssetRewardLocalData.Of(eAssetType.GOLD, 300)]);
        Hub.Reward.AddLevelUpReward(new LevelUpRewardLocalData(1, 2, [AssetRewardLocalData.Of(eAssetType.CASH, 20)]));
        Visit(eSceneTaskType.LOBBY_UNIT);
        // Leaves home while the gold is still to be claimed, so the claim happens elsewhere and
        // the level-up has to wait for the return.
        ScenebaseSystem.CurrentScene!.UpdateActiveTask(eSceneTaskType.LOBBY_UNIT);
        start.Player.Press(Texts.CommonClaim);
        start.Player.Watch(1);
        Assert.False(start.Player.Sees(Texts.LobbyLevelUpTitle));
        start.Player.Press(eKey.Escape);
        start.Player.WaitFor(Texts.LobbyLevelUpTitle);
    }

    /// <summary>Its popup stands where the goods came, or at home.</summary>
    [Theory]
    [InlineData(1, (int)eAssetType.GOLD)]
    [InlineData(2, 102001)]
    [InlineData(4, 101)]
    public void WhatShowsWhenTheGameEndsShowsAgain(int inType, int inId)
    {
        ComeHome();
        var shown = RewardHelper.ShowRewards([new GDRewardData { type = inType, itemId = inId, value = 1 }]);
        start.Player.Watch(0.5);
        // The entry is kept while its popup is open, so a game that ended now would show it again.
        // Closing the popup removes it.
        Assert.Equal(1, Kept());
        CloseAll();
        Assert.Equal((true, 0), (shown.IsCompleted, Kept()));

        // The second half fills only the queue that belongs to the type, 1 for assets, 2 for units
        // and 4 for artifacts, and leaves the showing to the homecoming.
        Hub.Reward.AddAssetReward(inType == 1 ? [new(inId, 1)] : []);
        Hub.Reward.AddUnitReward(inType == 2 ? [new(inId, 1)] : []);
        Hub.Reward.AddArtifactReward(inType == 4 ? [new(inId, 1)] : []);
        Visit(eSceneTaskType.LOBBY_UNIT);
        Assert.Equal(1, Kept());
        CloseAll();
        Assert.Equal(0, Kept());

        static int Kept()
        {
            // Imitates two restarts: one system loads the role and is marked as loaded, then
            // another loads what that left behind. An entry must survive a start that ends before
            // anything is shown.
            var next = new ContentsPartSystem();
            next.Load(Store.Role!);
            next.Reward.SetLoaded(); // it comes home, and ends there too
            next = new ContentsPartSystem();
            next.Load(Store.Role!);
            var waiting = next.Reward.Data.UserRewardData;
            return waiting.UnprocessedAssetReward.Count + waiting.UnprocessedUnitReward.Count + waiting.UnprocessedArtifactReward.Count;
        }
    }

    [Fact]
    public void AMythWhoIsHereAlreadyLeavesItsStonesOnce()
    {
        const int CAT = 105007;
        ComeHome();
        int stones = Hub.Assets.Live(eAssetType.MYTH_STONE).Value;
        // The server grants the stones here, before the units are shown. ShowUnits may tell of the
        // exchange but not add it again, so the total grows by ExchangeMyth once.
        Earn(eAssetType.MYTH_STONE, GameControl.LocalSheet.Pickup.ExchangeMyth);
        var shown = Hub.Reward.ShowUnits([new(CAT, 1), new(102001, 3)]);
        start.Player.WaitFor(Texts.LobbyMythAgain);
        Assert.True(start.Player.Sees(Texts.LobbyMythExchanged(GameControl.LocalSheet.Pickup.ExchangeMyth)));
        start.Player.Press(Texts.CommonOk);
        start.Player.WaitFor(Texts.CommonClaim);
        start.Player.Press(Texts.CommonClaim);
        start.Player.Watch(1);
        start.Player.Press(Texts.CommonOk);
        start.Player.WaitUntil(() => shown.IsCompleted, "all is told");
        Visit(eSceneTaskType.LOBBY_UNIT);
        // After another homecoming there must be nothing to claim, and the emptied dictionary
        // leaves no exchange to be told twice.
        Assert.False(start.Player.Sees(Texts.CommonClaim));
        Assert.Equal(stones + GameControl.LocalSheet.Pickup.ExchangeMyth, Hub.Assets.Live(eAssetType.MYTH_STONE).Value);
        Assert.Empty(Hub.Reward.ExchangeUnitIdDictionary);
    }

    [Fact]
    public void MythsMayWaitTheirTurnAfterTheList()
    {
        ComeHome();
        var scene = ScenebaseSystem.CurrentScene!;
        scene.Show(new UnitRewards([new(105007, 1), new(102001, 3), new(105201, 1)], IsOver: false)).Forget();
        // Two of the three units are myths, so the list comes first and then one popup for each
        // myth. The null in each pair shows that they follow one another as the main popup and do
        // not lie on top of it.
        foreach (var popup in (ePopupType[])[ePopupType.LOBBY_UNIT_REWARD, ePopupType.LOBBY_MYTH_UNIT_REWARD, ePopupType.LOBBY_MYTH_UNIT_REWARD])
        {
            start.Player.Watch(1);
            Assert.Equal((popup, null), (scene.PopupSystem.CurrentPopup?.PopupType, scene.PopupSystem.CurrentAddPopup));
            start.Player.Press(Texts.CommonOk);
        }
        start.Player.Watch(1);
        Assert.Null(scene.PopupSystem.CurrentPopup);
    }

    [Fact]
    public void AnOfferCoversNobodyWhoHasJustCome()
    {
        ComeHome();
        // This popup is still open when the offer is activated, so the offer's id must go on
        // waiting after a second has passed. Closing the popup lets it be made.
        ScenebaseSystem.CurrentScene!.ShowOver(new UnitRewards([new(102001, 3)])).Forget();
        Hub.Trigger.ActivateTriggerProductsWithResponse(new Dictionary<eTriggerType, long> { [eTriggerType.RECRUIT_HEROES] = 0 });
        start.Player.Watch(1);
        Assert.Single(Hub.Trigger.LobbyTriggerIdList);
        start.Player.Press(Texts.CommonOk);
        start.Player.WaitUntil(static () => Hub.Trigger.LobbyTriggerIdList.Count == 0, "the offer is made");
    }

    [Fact]
    public void ThePlayerIsAskedBeforeHeLeavesTheGame()
    {
        ComeHome();
        start.Player.Press("Menu");
        start.Player.WaitFor(Texts.LobbySettings);
        // The first Escape closes only the settings; the question about leaving needs another one
        // with nothing open.
        start.Player.Press(eKey.Escape);
        start.Player.Watch(1);
        Assert.Equal((false, false), (start.Player.Sees(Texts.LobbySettings), start.Player.Sees(Texts.LeaveNow)));
        start.Player.Press(eKey.Escape);
        start.Player.WaitFor(Texts.LeaveNow);
        start.Player.Press(Texts.No);
        start.Player.Watch(1);
        // No must close the question and leave the window open, and the next Escape must be able
        // to ask again.
        Assert.Equal((false, false), (start.Player.Sees(Texts.LeaveNow), start.Window.IsClosed));
        start.Player.Press(eKey.Escape);
        start.Player.WaitFor(Texts.LeaveNow);
        start.Player.Press(Texts.Yes);
        start.Player.WaitUntil(() => start.Window.IsClosed, "the game ends");
    }

    /// <summary>They hang over the lower edge of their buttons, and are read and pressed like them.</summary>
    [Fact]
    public void TheNamesUnderTheButtonsAtTheSideArePressedToo()
    {
        ComeHome();
        var sides = start.Player.Stage.Root.FindAll<SideButton>().Where(static side => side.IsLive).ToList();
        // Without this, a lobby with no live side buttons would pass the check that follows.
        Assert.NotEmpty(sides);
        Assert.All(sides, side =>
        {
            // The label is picked by its caption, then looked up by position: a touch at its
            // centre must reach the very button it names.
            var name = side.FindAll<Label>().First(label => label.Caption == side.Button.Name);
            Assert.Same(side.Button, start.Player.Stage.Input.Find(name.StageCenter));
        });
    }

    [Fact]
    public void HardRunsAreChosenOnceTheyAreOpen()
    {
        ComeHome();
        start.Player.Press("Mode");
        start.Player.WaitFor(Texts.LobbyModeTitle);
        start.Player.Press(Texts.ModeHardShort);
        start.Player.WaitFor(Texts.HardModeOpensAt);
        // A mode that is not open yet is answered with its condition, and the choice stays at
        // NORMAL.
        Assert.Equal(eBattleMode.NORMAL, Hub.Battle.CurBattleData.CurrentBattleMode);
        start.Player.Press("Close");
        start.Player.Watch(1);

        Hub.Battle.OpenHardModeContents();
        start.Player.Press("Mode");
        start.Player.WaitFor(Texts.LobbyModeTitle);
        start.Player.Press(Texts.ModeHardShort);
        start.Player.WaitUntil(() => !start.Player.Sees(Texts.LobbyModeTitle), "the popup closes");
        // The popup is gone by now, so the name must be visible at home itself.
        Assert.True(start.Player.Sees(Texts.ModeHardShort));
        Assert.Equal(eBattleMode.HARD, Hub.Battle.CurBattleData.CurrentBattleMode);
    }

    /// <summary>It flies to its place, and one tap is enough.</summary>
    [Fact]
    public void WhatHasOpenedIsToldByItsName()
    {
        ComeHome();
        // Takes the values from the enumeration, so a kind of contents added later is tested too
        // and fails here if it has no name to show.
        foreach (var contents in Enum.GetValues<eOutGameOpenWaveType>().Where(static one => one != eOutGameOpenWaveType.NONE))
        {
            var told = ScenebaseSystem.CurrentScene!.Show(new NewContents(contents));
            start.Player.WaitFor(Texts.LobbyOpenTitle);
            Assert.NotEmpty(start.Player.Find("What").Caption!);
            start.Player.Press("Send");
            // This tap falls in the time after Send; the flow must then complete without any
            // further press.
            start.Player.Press(new System.Numerics.Vector2(540, 1000));
            start.Player.WaitUntil(() => told.IsCompleted, $"{contents} is told");
        }
    }

    /// <summary>Home can be seen again while the picture flies, but a second tap must not start a run.</summary>
    [Fact]
    public void HomeTakesNoTouchBeforeThePictureHasArrived()
    {
        ComeHome();
        int stamina = Hub.Assets.Data.AssetData.Stamina;
        // The position is taken before the popup opens, because later only the spot is pressed,
        // whatever covers it.
        var play = start.Player.Find("Start battle").StageCenter;
        var told = ScenebaseSystem.CurrentScene!.Show(new NewContents(eOutGameOpenWaveType.HARD_MODE));
        start.Player.WaitFor(Texts.LobbyOpenTitle);
        start.Player.Watch(0.5);
        start.Player.Press("Send");
        // Taps the spot of the start button every 0.1 until the flow completes, which covers the
        // whole flight. The second afterwards gives a run begun by mistake time to show in the
        // place or the stamina.
        while (!told.IsCompleted)
        {
            start.Player.Press(play);
            start.Player.Watch(0.1);
        }
        start.Player.Watch(1);
        Assert.Equal((eSceneTaskType.LOBBY_MAIN, stamina), (Place, Hub.Assets.Data.AssetData.Stamina));
    }

    /// <summary>
    /// Goes to another place and returns by the back key, since coming home is what brings up
    /// waiting rewards. Nothing else may take that Escape, or the check of Place fails. The last
    /// second gives popups time to open.
    /// </summary>
    private void Visit(eSceneTaskType inPlace)
    {
        ScenebaseSystem.CurrentScene!.UpdateActiveTask(inPlace);
        start.Player.Watch(0.2);
        start.Player.Press(eKey.Escape);
        Assert.Equal(eSceneTaskType.LOBBY_MAIN, Place);
        start.Player.Watch(1);
    }

    private void CloseAll()
    {
        // Closes the popup on top before the one beneath it. The 0.5 before each look lets a
        // following popup open, so the loop does not end between two of them.
        for (start.Player.Watch(0.5); (Popups.CurrentAddPopup ?? Popups.CurrentPopup) is { } popup; start.Player.Watch(0.5)) popup.Close();
    }

    /// <summary>
    /// Plays one run through Hub alone, without the battle scene, and then confirms its rewards and
    /// takes out the opened contents, so that none of them comes up as news at home and disturbs
    /// the test.
    /// </summary>
    private void Play()
    {
        Await(Hub.Battle.TryBattleStart());
        Await(Hub.Battle.TryBattleResult(9, 500, false, new RunStatistics()));
        Hub.Reward.ConfirmAssetReward(isUpdate: true);
        Hub.Reward.ConfirmLevelUpReward(isUpdate: true);
        while (Hub.OpenedContents.TakeNext() != null) { }
    }

    /// <summary>The server gives it, and nobody has shown it yet.</summary>
    private void Earn(eAssetType inAsset, int inAmount)
    {
        // The gift travels as mail to the current role: the attachment's id is the asset's number
        // as text, and num is the amount.
        var gift = new UMailUserMail { roleId = Store.Role!.id, haveAttachments = true, attachments = [new() { type = "1", id = $"{(int)inAsset}", num = inAmount }] };
        // Starts on a pool thread, so that blocking here does not hold up a continuation that
        // needs the context of the test.
        Task.Run(() => start.Server.Server.SendMail(gift)).GetAwaiter().GetResult();
        Await(MailManager.LoadMail());
        // Relies on the mail just sent being the last in the list.
        Await(MailManager.Receive(MailManager.MailList[^1].id, ShowAnimation: false));
    }

    /// <summary>
    /// Waits through the player instead of blocking on the task, as Earn does for the sending
    /// alone.
    /// </summary>
    private void Await(Task inFlow) => start.Player.WaitUntil(() => inFlow.IsCompleted, "the server answers");

    /// <summary>
    /// Tutorial 1 is confirmed in either case, the home lesson only when no round is wanted. Both
    /// must happen before Start is pressed, because an unconfirmed lesson begins in the lobby and
    /// covers its buttons.
    /// </summary>
    private void ComeHome(bool isShownRound = false)
    {
        start.BeginAndWait();
        Hub.Tutorial.ConfirmTutorial(1);
        if (!isShownRound) Hub.Tutorial.ConfirmTutorial(HomeLesson.ID);
        start.Player.Press("Start");
        start.Player.WaitUntil(static () => Place == eSceneTaskType.LOBBY_MAIN, "the lobby opens");
        start.Player.Watch(1);
    }
}
