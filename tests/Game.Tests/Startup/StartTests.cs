/*
 * Takes the game from its first scene to the title and beyond, with trouble at each step of the
 * way. GameStart brings the stage, the player and a server that can be shut, hung or made to
 * refuse, and a test must set its trouble before Begin. Most of the tests then wait for a text,
 * press an answer and wait for the title, which shows that the start went through. Players,
 * content folder, network and web client are static and outlive a test, so each trouble has a mend
 * that puts them back.
 */
using System.Globalization;
using Fair.Game.Tests.Online;

namespace Fair.Game.Tests.Startup;

public sealed class StartTests : IDisposable
{
    /// <summary>What goes wrong, what the player reads, what he presses once it is mended.</summary>
    private static readonly Dictionary<string, (Func<string> Message, Func<string> Yes, Action<GameStart> Break, Action<GameStart> Mend)> troubles = new()
    {
        ["no network"] = (static () => Texts.NoConnectionTryAgain, static () => Texts.Yes,
            static _ => Device.IsNetworkReachable = static () => false, static _ => Device.IsNetworkReachable = static () => true),
        ["the server did not start"] = (static () => Texts.NoConnectionTryAgain, static () => Texts.TitleAgain,
            static _ => PlatformController.ProductionServer = static () => throw new IOException("no room"),
            static start => PlatformController.ProductionServer = () => Task.FromResult(start.Server.Url)),
        ["a second copy of the game"] = (static () => Texts.SavedInUse, static () => Texts.TitleAgain,
            static _ => PlatformController.ProductionServer = static () => throw new KnownTrouble(Texts.SavedInUse),
            static start => PlatformController.ProductionServer = () => Task.FromResult(start.Server.Url)),
        ["a full disk"] = (static () => Texts.SavedNotWritable, static () => Texts.TitleAgain,
            static start => start.Server.Refuse<Login_AuthUser>(GameServerError.COMMON_DB_ERROR), static start => start.Server.RefuseNothing()),
        ["no version file"] = (static () => Texts.TitleVersionFailed, static () => Texts.TitleAgain, static start => start.Server.Shut(), static start => start.Server.Open()),
        ["a broken version file"] = (static () => Texts.TitleVersionFailed, static () => Texts.TitleAgain,
            static _ => VersionCheck.Client = new HttpClient(new FixedAnswer("""{"taptap":{"latestVersion":"1.1.6"}}""")),
            static _ => VersionCheck.Client = new HttpClient()),
        ["no settings"] = (static () => Texts.TitleSettingsMissing, static () => Texts.TitleAgain,
            static start => start.ChangeContent("settings/GameSettings.json", "{}"), static start => start.RepairContent()),
        ["broken sheets"] = (static () => Texts.GameDataDamaged, static () => Texts.TitleAgain,
            static start =>
            {
                // Sheets already in memory would hide the broken file, so they are dropped first.
                TableLoader.Unload();
                start.ChangeContent("sheets/UnitInfo.csv", "nothing that anybody can read");
            },
            static start => start.RepairContent()),
        ["the server is gone"] = (static () => Texts.NoConnectionTryAgain, static () => Texts.Yes,
            static start => VersionCheck.Client = new HttpClient(new FixedAnswer("""{"taptap":{"latestVersion":"1.0"},"ios":{"latestVersion":"1.0"}}""", start.Server.Shut)),
            static start => start.Server.Open()),
        ["a refused log-in"] = (static () => Texts.NoConnectionTryAgain, static () => Texts.Yes,
            static start => start.Server.Refuse<Login_AuthUser>(GameServerError.UNDEFINED_ERROR), static start => start.Server.RefuseNothing()),
        ["a refused role"] = (static () => Texts.NoConnectionTryAgain, static () => Texts.Yes,
            static start => start.Server.Refuse<Role_Login>(GameServerError.UNDEFINED_ERROR), static start => start.Server.RefuseNothing()),
        ["no state"] = (static () => Texts.TitleStateFailed, static () => Texts.TitleAgain, static _ => Thief.IsAbout = true, static _ => Thief.IsAbout = false),
    };

    private readonly GameStart start = new();

    /// <summary>
    /// Only the names go to the test runner, and each test looks up the actions by name. A new
    /// entry in the table is thus tried by both theories at once.
    /// </summary>
    public static TheoryData<string> Troubles => [.. troubles.Keys];

    public void Dispose() => start.Dispose();

    [Fact]
    public void ANewPlayerIsLedToTheFirstBattleAndLaterToTheLobby()
    {
        start.BeginAndWait();
        Assert.Equal("ver.1.1.6", start.Player.Find("ver.1.1.6").Caption);
        start.Player.Press("Start");
        // A second touch, without a release, comes while the title is already on its way out. The
        // battle has to open all the same.
        start.Player.Stage.Input.Post(new PointerPressed(new(500, 900)));
        start.Player.WaitUntil(static () => ScenebaseSystem.CurrentScene?.SceneType == eSceneType.BATTLE, "the first battle opens");
        Assert.Equal(1, ContentsPartSystem.Instance.Tutorial.CurrentTutorialId);

        start.Player.WaitFor(Texts.BattleSpin);
        ScenebaseSystem.BackToTitle();
        start.Player.Watch(0.05);
        Assert.Equal(0, ContentsPartSystem.Instance.Tutorial.CurrentTutorialId); // it would take the back key from the title's questions
        start.WaitFor(static () => Texts.PressToStart);
        // With the first tutorial confirmed, the same press on "Start" leads to the lobby instead
        // of the battle.
        ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(1);
        start.Player.Press("Start");
        start.Player.WaitUntil(static () => ScenebaseSystem.CurrentScene?.SceneType == eSceneType.LOBBY, "the lobby opens");
        Assert.DoesNotContain(start.Told, static line => line.Contains("Exception"));
    }

    [Theory]
    [MemberData(nameof(Troubles))]
    public void EveryTroubleIsToldAndHasAWayOn(string inTrouble)
    {
        // The trouble comes before Begin, as it may strike at the very first step. The first press
        // is made while it lasts and must bring the same message again, and only the press after
        // the mend may lead to the title.
        var (message, yes, spoil, mend) = troubles[inTrouble];
        spoil(start);
        start.Begin();
        start.WaitFor(message);
        start.Player.Watch(0.5);
        start.Player.Press(yes()); // once in vain
        start.Player.Watch(0.5);
        start.WaitFor(message);
        start.Player.Watch(0.5);
        mend(start);
        start.Player.Press(yes());
        start.WaitFor(static () => Texts.PressToStart);
        Assert.False(start.Window.IsClosed);
    }

    [Theory]
    [MemberData(nameof(Troubles))]
    public void WhoeverGivesUpEndsTheGame(string inTrouble)
    {
        var (message, _, spoil, mend) = troubles[inTrouble];
        spoil(start);
        start.Begin();
        start.WaitFor(message);
        start.Player.Watch(0.5);
        start.Player.Press(eKey.Escape);
        start.Player.WaitUntil(() => start.Window.IsClosed, "the game ends");
        // Mended after the end, to show that a game given up does not go on by itself once the way
        // is free. It also puts back the statics that the trouble has changed.
        mend(start);
        start.Player.Watch(3);
        Assert.False(start.Player.Sees(Texts.PressToStart));
        // The broken sheets were unloaded and this game has ended without reading them again, so
        // they are loaded here for the tests that follow. It has to come after the mend, which
        // restores the right folder.
        TableLoader.Load();
    }

    [Theory]
    [InlineData("ui_102", "https://store.example/fair")]
    [InlineData("ui_101", null)]
    public void ANewerVersionIsOffered(string inAnswer, string? inOpened)
    {
        // The entry to compare with is chosen here, so that the test does not depend on the system
        // it runs on. Its 1.1.7 is newer than the running 1.1.6.
        VersionCheck.Store = static config => config.taptap!;
        VersionCheck.Client = new HttpClient(new FixedAnswer("""{"taptap":{"latestVersion":"1.1.7","url":"https://store.example/fair"},"ios":{"latestVersion":"1.0"}}"""));
        start.Begin();
        start.WaitFor(static () => Texts.NewVersionOut);
        start.Player.Watch(0.5);
        start.Player.Press(Texts.Of(inAnswer));
        start.Player.Watch(0.2);
        Assert.Equal(inOpened, start.Window.OpenedAddress);
        Assert.Equal(inOpened == null, start.Window.IsClosed);
        // The player who declines has ended the game, so there is nothing more to see. For the
        // other one the address was opened, but the old version still gets no further than the
        // question.
        if (inOpened == null) return;
        Assert.Equal(eSceneType.SPLASH, ScenebaseSystem.CurrentScene?.SceneType);
        start.WaitFor(static () => Texts.NewVersionOut);
    }

    /// <summary>
    /// The first part that differs decides: 1.0.9 is older than 1.1.6, as 0 is less than 1 and the
    /// 9 no longer matters. If one version runs out of parts, the longer one is newer, even if it
    /// only adds a 0.
    /// </summary>
    [Theory]
    [InlineData("1.1.7", true)]
    [InlineData("1.1.6.0", true)]
    [InlineData("2.0", true)]
    [InlineData("1.1.6", false)]
    [InlineData("1.0.9", false)]
    [InlineData("1.1", false)]
    public void VersionsAreComparedPartByPart(string inOther, bool isNewer) => Assert.Equal(isNewer, VersionCheck.CompareVersion(inOther, "1.1.6"));

    [Fact]
    public void ADeletedPlayerBeginsAnewWithAnother()
    {
        start.BeginAndWait();
        // Noted before the deletion, as the new player is known only by his different id.
        string first = Store.RoleId;
        LoginManager.DeleteAccount().Forget("the deletion");
        start.Player.WaitUntil(() => Store.RoleId != first, "another player has come");
        start.WaitFor(static () => Texts.PressToStart);
        Assert.DoesNotContain(start.Told, static line => line.Contains("Exception"));
    }

    [Fact]
    public void TheSamePlayerComesBackAndAnotherOneMayPlay()
    {
        // GameStart has added a player without a name, with whom the game starts unasked. Once he
        // is forgotten, the log-in dialog comes up, which Enter needs.
        LocalPlayers.Forget();
        Enter("Maru");
        string first = Store.RoleId;
        Assert.Equal("Maru", Store.RoleName);
        ScenebaseSystem.BackToTitle();
        start.Player.Watch(0.5);
        // No dialog is answered here: the game remembers who played last.
        start.WaitFor(static () => Texts.PressToStart);
        Assert.Equal(first, Store.RoleId);

        // Without the log-out, going back to the title would bring Maru in again and the dialog
        // would not show.
        start.Player.Stage.Run(Platform.Logout);
        Enter(""); // whoever writes nothing gets a name from the fair
        Assert.NotEqual(first, Store.RoleId);
        Assert.Matches("^[A-Za-z]+[0-9]+$", Store.RoleName);

        SPlayerPrefs.DeleteAll(); // as after a damage
        ScenebaseSystem.BackToTitle();
        // The dialog still lists him, so the players are kept apart from the preferences just
        // deleted, and his press leads to the same role.
        start.Player.WaitFor("Maru");
        start.Player.Watch(0.5);
        start.Player.Press("Maru");
        start.WaitFor(static () => Texts.PressToStart);
        Assert.Equal(first, Store.RoleId);
    }

    /// <summary>What is wrong with one player's saved game keeps nobody else out.</summary>
    [Fact]
    public void AfterAPlayerWhoCannotBeReadTheFairAsksWhoElsePlays()
    {
        LocalPlayers.Forget();
        Enter("Maru");
        // The role is known only after a log-in, so the damage is done once Maru is in. It shows
        // at the next start.
        start.Spoil(Store.Role!);
        ScenebaseSystem.BackToTitle();
        // The first round meets the damage by itself, as Maru played last, and the second because
        // he is pressed in the dialog. It ends with the dialog open, ready for another name.
        for (int tries = 0; tries < 2; tries++)
        {
            start.WaitFor(static () => Texts.SavedUnreadable);
            start.Player.Watch(0.5);
            start.Player.Press(Texts.CommonOk);
            start.WaitFor(static () => Texts.DesktopLoginTitle);
            start.Player.Watch(0.5);
            if (tries == 0) start.Player.Press("Maru"); // he is still there, and no better
        }
        start.Player.Type("Bori");
        start.Player.Press(Texts.DesktopLoginPlay);
        start.WaitFor(static () => Texts.PressToStart);
        Assert.Equal("Bori", Store.RoleName);
        // Who played last stands first, and the unreadable player keeps his place in the list.
        Assert.Equal(["Bori", "Maru"], LocalPlayers.All.Select(static player => player.Name).Take(2));
    }

    [Fact]
    public void WhoCannotBeReadIsOfferedHisStateFromTheCopy()
    {
        LocalPlayers.Forget();
        Enter("Maru");
        string maru = Store.RoleId;
        // Asks the test server for an earlier state of this player. Null means that there is none
        // to offer, and the state is taken only when the second function is called.
        EarlierState.Find = async player => await start.Server.Server.TimeOfEarlierRole(player) is { } time
            ? new EarlierState(time, () => start.Server.Server.TakeEarlierRole(player))
            : null;
        // Read before the damage, while the role is still at hand. The question names the day of
        // the copy in local time, so the value is converted here.
        var lastTime = DateTimeOffset.FromUnixTimeMilliseconds(Store.Role!.account.lastLoginTime).LocalDateTime;
        // These 5 gold come after the copy was made. That none are left at the end shows that the
        // earlier state is really the one in use.
        ContentsPartSystem.Instance.Reward.AddAssetReward([AssetRewardLocalData.Of(eAssetType.GOLD, 5)]); // won since then
        start.Spoil(Store.Role);
        ScenebaseSystem.BackToTitle();
        start.WaitFor(OfCopy);
        start.Player.Watch(0.5);
        // Declining must not lose the copy: the dialog comes up, and choosing Maru there brings
        // the same question again.
        start.Player.Press(Texts.No);
        start.WaitFor(static () => Texts.DesktopLoginTitle);
        start.Player.Watch(0.5);
        start.Player.Press("Maru");
        start.WaitFor(OfCopy);
        start.Player.Watch(0.5);
        start.Player.Press(Texts.Yes);
        start.WaitFor(static () => Texts.PressToStart);
        Assert.Equal((maru, "Maru"), (Store.RoleId, Store.RoleName));
        Assert.Equal(0, ContentsPartSystem.Instance.Reward.Unseen(eAssetType.GOLD));

        string OfCopy() => Texts.SavedCopy(lastTime.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture));
    }

    [Fact]
    public void WhatTheLogSaysIsKeptForThePlayerToSendWithoutHisSecrets()
    {
        string file = UserFiles.PathOf("log.txt");
        // Opened before the start, so that the lines written on the way to the title are in the
        // file too.
        LogFile.Open();
        start.BeginAndWait();
        // The folder of the user may hold his name, so the log must write "~" in its place. The
        // key of the player must not be in the text at all.
        Log.Fault(new IOException("no room in " + Environment.GetFolderPath(Environment.SpecialFolder.UserProfile)), "a test");
        string text = File.ReadAllText(file);
        Assert.Contains("error: a test: System.IO.IOException: no room in ~", text);
        Assert.Contains($"RoleId: {Store.RoleId}", text);
        Assert.DoesNotContain(LocalPlayers.Current!.Key, text);

        // 20 lines of 65,536 characters make 1,310,720, more than two files of at most 524,288
        // bytes can hold. So the log has to change files and let the oldest lines go.
        for (int i = 0; i < 20; i++) Log.Error(new string('x', 1 << 16));
        string[] files = Directory.GetFiles(UserFiles.Folder, "log.txt*");
        Assert.Equal(2, files.Length);
        Assert.All(files, static one => Assert.InRange(new FileInfo(one).Length, 1, 1 << 19));
    }

    [Fact]
    public void NewMailIsHeardOnceHoweverOftenTheGameBeginsAnew()
    {
        start.BeginAndWait();
        // The second beginning is the point: a listener added at each start without removing the
        // former one would report the mail twice.
        ScenebaseSystem.BackToTitle();
        start.Player.Watch(0.5);
        start.WaitFor(static () => Texts.PressToStart);
        int heard = 0;
        EventManager.On(eEventName.REFRESH_MAIL_REDDOT, () => heard++);
        start.Server.Server.SendMail(new UMailUserMail { roleId = Store.Role!.id, category = 0, title = "A present" }).Forget();
        start.Player.WaitUntil(() => heard > 0, "the mail is there");
        // Time for a second report to arrive, as the wait above ends with the first.
        start.Player.Watch(1);
        Assert.Equal(1, heard);
    }

    /// <summary>The question goes by itself when the server is back.</summary>
    [Fact]
    public void ALongLogInIsNotSilentAndCanBeGivenUp()
    {
        // The server hangs as soon as the version has been asked for, so the check still passes
        // and the log-in is the first step that has to wait.
        VersionCheck.Client = new HttpClient(new FixedAnswer("""{"taptap":{"latestVersion":"1.0"},"ios":{"latestVersion":"1.0"}}""", start.Server.Hang));
        start.Begin();
        start.WaitFor(static () => Texts.OnlineConnecting);
        start.WaitFor(static () => Texts.NoConnectionTryAgain);
        // The question is left unanswered. The title must come merely because the server goes on.
        start.Server.GoOn();
        start.WaitFor(static () => Texts.PressToStart); // the next log-in waits for this one
    }

    /// <summary>The dialog that tells it moves on with the player from scene to scene.</summary>
    [Fact]
    public void AnEndedSessionIsToldAndAPressBringsThePlayerBack()
    {
        start.BeginAndWait();
        // The server ends the session while the game stands idle at the title, so nothing the
        // player did brings up the message.
        start.Server.Server.DismissAll("kick").Forget();
        start.WaitFor(static () => Texts.OnlineOffline);
        ScenebaseSystem.MoveScene(eSceneType.LOBBY);
        start.WaitFor(static () => Texts.OnlineOffline);
        start.Player.Watch(0.5);
        int back = 0;
        // Listens before the press, or a quick reconnection could be missed.
        EventManager.On(eEventName.NETWORK_RECONNECT_OK, () => back++);
        start.Player.Press(Texts.OnlineLogInAgain);
        start.Player.WaitUntil(() => back > 0, "the player is back");
    }

    [Fact]
    public void AVideoSeenToItsEndEarnsItsRewardAndOneLeftDoesNot()
    {
        start.BeginAndWait();
        ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(1);
        ScenebaseSystem.MoveScene(eSceneType.LOBBY);
        var ads = ContentsPartSystem.Instance.Ads;
        // The task stays open until the reward is claimed, so it is not awaited here but checked
        // after the press.
        var first = ads.ShowRewardAds("test");
        start.WaitFor(static () => Texts.CommonClaim);
        start.Player.Press(Texts.CommonClaim);
        start.Player.WaitUntil(() => first.IsCompleted, "the reward is earned");
        Assert.Equal((true, 1), (first.Ended(), ads.GetAdCompleteCount()));

        start.Player.Watch(1);
        // This one is left through the exit, pressed twice with a pause in between. The notice
        // follows, the result is false and the count stays at the 1 of the first video.
        var second = ads.ShowRewardAds("test");
        start.WaitFor(static () => Texts.DesktopVideoExit);
        start.Player.Watch(0.5);
        start.Player.Press(Texts.DesktopVideoExit);
        start.Player.Watch(0.5);
        start.Player.Press(Texts.DesktopVideoExit);
        start.WaitFor(static () => Texts.VideoUnfinished);
        Assert.Equal((false, 1), (second.Ended(), ads.GetAdCompleteCount()));
    }

    /// <summary>
    /// Brings a player to the title under this name, from the very start or from a running game.
    /// Nobody may be remembered as the current player, or the dialog is skipped and the wait for it
    /// times out.
    /// </summary>
    private void Enter(string inName)
    {
        if (ScenebaseSystem.CurrentScene == null) start.Begin();
        else ScenebaseSystem.BackToTitle();
        start.WaitFor(static () => Texts.DesktopLoginTitle);
        start.Player.Watch(0.5);
        start.Player.Type(inName);
        start.Player.Press(Texts.DesktopLoginPlay);
        start.WaitFor(static () => Texts.PressToStart);
    }
}
