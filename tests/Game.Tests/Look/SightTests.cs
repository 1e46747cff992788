/*
 * Drives the game into chosen states and saves pictures of its screens, popups and battles. The
 * tests run only when asked for by name, and they judge nothing about the pictures themselves.
 * Each one prepares its game first, through days of play, gifts, letters or a battle set up by
 * hand, and puts a Sights on the player who looks at it. From then on the order is to change the
 * screen, let time pass so that it settles, and save. The tests of the lobby use Days for what the
 * server knows and Grow for what only the client shows.
 */
using System.Numerics;
using Fair.Game.Battle.Popups;
using Fair.Game.Tests.Lobby;
using Fair.Game.Tests.Popups;
using Fair.Game.Tests.Run;
using Fair.Game.Tests.Shell;
using Fair.Game.Tests.Startup;
using Fair.Robots;

namespace Fair.Game.Tests.Look;

/// <summary>Everything there is to see, with the largest numbers a player can have. See <see cref="Sights"/> for the language and the windows.</summary>
public sealed class SightTests : RoomTests
{
    /// <summary>
    /// Given to six assets in OfTheFair, so that eight digits have to fit wherever an amount is
    /// shown.
    /// </summary>
    private const int MUCH = 99_999_999;

    /// <summary>
    /// Asked of the current scene at each use, because Enter can change the scene between two uses.
    /// </summary>
    private static IPopupControl Popups => ScenebaseSystem.CurrentScene!.PopupSystem;

    /// <summary>The title and the first words of the first run.</summary>
    [Fact(Explicit = true)]
    public void OfTheStart()
    {
        using var start = new GameStart();
        start.Begin();
        // Made after Begin, because its constructor already changes the language and lets the
        // player watch for half a second.
        using var sights = new Sights(start.Player, "start");
        start.WaitFor(static () => Texts.PressToStart);
        sights.Save("title");
        start.Player.Press("Start");
        // The same name six times overwrites nothing, because Sights puts a running count into
        // each file name. The tap after each picture asks for the next words.
        for (int i = 0; i < 6; i++)
        {
            start.Player.Watch(2);
            sights.Save("lesson");
            start.Player.Press(new Vector2(540, 1000));
        }
    }

    [Fact(Explicit = true)]
    public void OfTheFair()
    {
        foreach (var asset in (eAssetType[])[eAssetType.GOLD, eAssetType.CASH, eAssetType.STAMINA, eAssetType.MYTH_STONE, eAssetType.ARTIFACT_TOKEN, eAssetType.PICKUP_TOKEN]) Days.Give(asset, MUCH);
        // Played before the lobby is entered, so that its screens and the race already have
        // results to show.
        for (int i = 0; i < 5; i++) Days.Play(60, inRun: new RunStatistics { LuckyRankingPoint = 1900, TotalSpinCount = 2000 });
        Enter(eSceneTaskType.LOBBY_MAIN);
        using var sights = new Sights(Player, "fair");
        // Visited before the days pass, because the wheel fetched below takes turns with the race.
        // The loop over all places leaves this one out for the same reason.
        Visit(eSceneTaskType.LOBBY_LUCKY_RUN);
        sights.SavePopups([(ePopupType.LOBBY_LUCKY_RUN_INVITE, [new RaceInvitation()])]);
        Days.Pass(73);
        Days.Do(Hub.RotateEvent.GetSpinWheelData);
        for (int i = 0; i < 3; i++) Days.Play(60);
        // Three letters make three cases for the mailbox: six gifts, two gifts, and none at all,
        // where haveAttachments is false.
        Write("mail_event_title", "mail_event_text", 1, 10, 11, 12, 21, 22);
        Write("mail_conqueror_ranking_hard", "mail_ranking_text", 10, 21);
        Write("mail_event_title", "mail_event_text");
        Grow();
        Enter(eSceneTaskType.LOBBY_MAIN);
        Days.Do(() => Player.Stage.Waits.Seconds(4)); // what is announced at home
        // The places come from the registered tasks of the lobby, so a newly registered screen
        // gets its picture without a change here.
        foreach (var place in SceneParts.Of<TaskAttribute>(eSceneType.LOBBY).Select(static part => part.Number.Type).Where(static place => place is not (eSceneTaskType.LOBBY_INIT or eSceneTaskType.LOBBY_LUCKY_RUN)))
            Visit(place);
        Enter(eSceneTaskType.LOBBY_MAIN);
        Player.Press("Menu");
        Player.Watch(1);
        sights.Save("menu");
        Player.Press(eKey.Escape);
        foreach (string entry in (string[])[Texts.SettingsLanguage, Texts.SettingsHelp, Texts.SettingsPrivacy, Texts.SettingsTerms])
        {
            // Opened anew for each entry, since the loop below closes all popups, the settings
            // among them.
            ScenebaseSystem.CurrentScene!.Open(new ShowSettings());
            Press(entry);
            Player.Watch(0.5);
            sights.Save("setting");
            // Closes from the front: an added popup goes before the current one, until neither is
            // left. The wait lets the closing take effect before the next look.
            while ((Popups.CurrentAddPopup ?? Popups.CurrentPopup) is { } popup)
            {
                popup.Close();
                Player.Watch(0.5);
            }
        }
        sights.SavePopups([(ePopupType.COMMON_DIALOG, [new DialogContext(Texts.NotEnoughToShop) { Title = Texts.Notice }])]);
        // The rows are lazy: the sample for a popup is made when SavePopups reaches it, after the
        // popup before it has been closed.
        sights.SavePopups(EveryPopupTests.OfTheLobby.Select(static row => row.Data).Select(static popup => (popup, PopupSamples.For(popup))));

        void Visit(eSceneTaskType inPlace)
        {
            // Laid over the role again before each screen is entered, so that it shows the grown
            // numbers even if a step in between has read the server's role.
            Grow();
            Enter(inPlace);
            Player.Watch(2);
            sights.Save($"{inPlace}");
        }
    }

    [Fact(Explicit = true)]
    public void OfEachOne()
    {
        Days.Play(60);
        Enter(eSceneTaskType.LOBBY_MAIN);
        Days.Do(() => Player.Stage.Waits.Seconds(4));
        // Comes before the unit screen is entered, because both that screen and the loop below go
        // by the units in the hub.
        Grow();
        Enter(eSceneTaskType.LOBBY_UNIT);
        using var sights = new Sights(Player, "one");
        Press(Texts.CommonDetails);
        // One picture and one turn for each unit the player has. The last live arrow in the tree
        // is the one that leads on; without a live arrow Last throws.
        for (int i = 0; i < Hub.Unit.Data.UserUnitList.Count; i++)
        {
            Player.Watch(0.7);
            sights.Save("unit");
            Player.Press(Player.Stage.Root.FindAll<ArrowButton>().Last(static arrow => arrow.IsLive));
        }
        Enter(eSceneTaskType.LOBBY_MAIN);
        // Goes by the table and not by what the player owns, so each artifact gets its popup.
        sights.SavePopups(TableLoader.Table.ArtifactInfo.Values.Select(static row => (ePopupType.LOBBY_ARTIFACT_INFO, (object[])[new ShowArtifact(row.Id)])));
        sights.SavePopups(GameControl.LocalSheet.MonsterInfo.MonsterDic.Keys.Select(static id => (ePopupType.LOBBY_MONSTER_INFO, (object[])[new ShowMonster(id)])));
    }

    [Fact(Explicit = true)]
    public void OfEachCard()
    {
        var run = new HandRun(eBattleMode.HARD);
        using var sights = new Sights(run.Finger, "card");
        // Three cards share a popup to save time and pictures; ten cards would make popups of 3,
        // 3, 3 and 1.
        sights.SavePopups(run.Battle.LocalSheet.Upgrade.InfoDic.Values.Chunk(3)
            .Select(static cards => (ePopupType.BATTLE_UPGRADE, (object[])[new PickUpgrade([.. cards.Select(static card => new SelectUpgradeData(card, 1))], 3)])));
        sights.SavePopups(run.Battle.Table.BattleEffectInfo.Values.Chunk(3).Select(static rules => (ePopupType.BATTLE_SELECT_BATTLE_EFFECT, (object[])[new PickBattleEffect(rules)])));
    }

    [Theory(Explicit = true)]
    [InlineData(eBattleMode.NORMAL)]
    [InlineData(eBattleMode.HARD)]
    public void OfARun(eBattleMode inMode)
    {
        var run = new HandRun(inMode, inGrowth: Growth.DayNinety);
        using var sights = new Sights(run.Finger, $"{inMode}".ToLowerInvariant());
        // Has to come first: the cards and the second press below both use the first entry of
        // MythUnitSlot.
        run.MakeMyth();
        run.Battle.Unit.AddUnit([101005, 101005, 101005, 101007, 102001, 103003, 103003, 104003, 104007, 104007], eArrival.None);
        run.Battle.Equipment.AddEquipment([1002, 1005, 1001, 2001, 2002, 2003, 3001]);
        run.Battle.Asset.AddCoin(1_234_567);
        // Each card gets the myth as its target through DataDic before it is added.
        foreach (var card in run.Battle.LocalSheet.Upgrade.InfoDic.Values.Take(14)) run.Battle.Upgrade.AddUpgrade(new SelectUpgradeData(card, 0) { DataDic = { [CardNotes.TARGET_SPAWN_ID] = run.Battle.Unit.MythUnitSlot[0] } });
        while (run.Battle.Wave.CurrentWave < 39) run.Battle.Wave.ConfirmWave();
        run.Do(((ChallengeControl)run.Battle.Challenge).WaveEnd(0)); // a golem comes
        run.Battle.ReadyWave();
        run.Wait(3);
        sights.Save("board");
        // Any slot with this unit will do. First throws if there is none, so the unit has to be
        // among those added above.
        run.Finger.Press(run.PlaceOf(run.Battle.Slot.PlayerSlotDic.First(static slot => slot.Value.UnitId == 101005).Key));
        Save("unit", 0.5);
        run.Finger.Press(run.PlaceOf(run.Battle.Slot.GetUnitSlotId(run.Battle.Unit.MythUnitSlot[0])));
        Save("myth", 0.5);
        run.Finger.Press(new Vector2(540, 380)); // something else
        run.Wait(0.5);
        foreach (string button in (string[])["Level", "Bag", "All cards", "Menu", "Rules"])
        {
            // A button that this mode does not show is passed over and leaves no picture.
            if (!run.Finger.Sees(button)) continue;
            // The place is kept, so that the second press, which closes what the first has opened,
            // lands on the same spot without looking for the words again.
            var place = run.Finger.Find(button).StageCenter;
            run.Finger.Press(place);
            Save(button, 0.6);
            run.Finger.Press(place);
            run.Wait(0.5);
        }
        var enemies = run.Finger.Find("Enemies").StageCenter;
        // The finger stays down while the picture is taken and is lifted only afterwards.
        run.Finger.Hold(enemies);
        Save("enemies", 0.5);
        run.Finger.LetGo(enemies);
        run.Wait(0.5);
        // Relies on the order of the enum: popups numbered below BATTLE_UPGRADE are left out, and
        // so are numbers without a name.
        sights.SavePopups(SceneParts.Of<PopupAttribute>(eSceneType.BATTLE).Select(static part => part.Number.Type).Where(static popup => popup >= ePopupType.BATTLE_UPGRADE && Enum.IsDefined(popup))
            .Select(static popup => (popup, PopupSamples.For(popup))));
        run.StartWave();
        Save("wave", 1);
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        // Set once the simulation runs, so that friends with 2,147,483,647 health are still
        // standing two seconds later.
        foreach (var friend in run.Battle.Unit.SpawnedPlayerUnits) friend.statData.currentHp = int.MaxValue;
        Save("fight", 2);
        // The two modes share the work: HARD shows a run that was cleared, NORMAL one that was
        // lost.
        run.Scene.ShowResult(isEnd: true, isClear: inMode == eBattleMode.HARD);
        Save("result", 1);
        run.Finger.WaitFor(Texts.BattleResultHome);
        // The second picture of the result, taken four seconds after the way home has appeared;
        // the first catches it while it is still building up.
        Save("result", 4);
        run.Finger.Press(Texts.BattleStatistics);
        Save("numbers", 2);
        run.Finger.Press(Texts.BattleStatisticsMyths);
        Save("myths", 2);

        // Lets the run go on for so many seconds first, since Sights saves the stage as it finds
        // it.
        void Save(string inName, double inAfter)
        {
            run.Wait(inAfter);
            sights.Save(inName);
        }
    }

    /// <summary>
    /// Sends a letter to the current role and blocks until the server has it. Task.Run keeps the
    /// waiting work off the thread that is blocked here. Each gift comes 123,456 times, and the
    /// letter lasts 29 days by the game's clock.
    /// </summary>
    private void Write(string inTitle, string inText, params int[] inGifts) => Task.Run(() => Days.Server.SendMail(new UMailUserMail
    {
        roleId = Store.Role!.id, title = LetterWords.Write(inTitle), content = LetterWords.Write(inText, 100), haveAttachments = inGifts.Length > 0,
        attachments = [.. inGifts.Select(static id => new UMailAttachment { type = "1", id = $"{id}", num = 123_456 })],
        expireAt = new DateTimeOffset(TimeStandard.Utc.AddDays(29), TimeSpan.Zero).ToUnixTimeMilliseconds(),
    })).GetAwaiter().GetResult();

    /// <summary>On this side only: who reads the server's answers sees no difference.</summary>
    private void Grow()
    {
        // Takes the server's role as the base, so that everything except units and artifacts stays
        // true. Their counts are raised on this copy, and the hub shows them only after Load.
        var role = Days.FetchRole();
        role.unit = Growth.DayNinety.ToRole(TableLoader.Table).unit;
        role.artifact = Growth.DayNinety.ToRole(TableLoader.Table).artifact;
        foreach (var unit in role.unit.userUnitList) unit.count = 99_999;
        foreach (var artifact in role.artifact.userArtifactList) artifact.count = 999;
        Hub.Load(role);
    }
}
