/*
 * Lays out the game's screens in each language and reads the labels on them. One test walks
 * through the lobby's places and popups, the other through a run's board, popups and result. Open
 * shows popups one at a time and hands each to Read, which notes labels that are cut or that
 * IsTorn finds broken inside a word. The notes gather in torn, which is checked only at the end,
 * so one run reports all the bad places together.
 */
using Fair.Game.Battle.Popups;
using Fair.Game.Tests.Run;
using Fair.Game.Tests.Shell;
using Fair.Robots;

namespace Fair.Game.Tests.Popups;

/// <summary>Every place and popup, every card, artifact and monster, in every language: nothing is cut, and no line ends inside a word.</summary>
public sealed class EveryWordTests
{
    /// <summary>
    /// xUnit makes a new instance for each case, so the set starts empty for each language. Being a
    /// set, it lists a label that is met again with the same name and lines once.
    /// </summary>
    private readonly SortedSet<string> torn = [];

    public static TheoryData<eTextLanguage> Languages => [.. Enum.GetValues<eTextLanguage>()];

    /// <summary>
    /// Each language is paired with each of the two modes.
    /// </summary>
    public static MatrixTheoryData<eTextLanguage, eBattleMode> Runs => new(Enum.GetValues<eTextLanguage>(), [eBattleMode.NORMAL, eBattleMode.HARD]);

    [Theory]
    [MemberData(nameof(Languages))]
    public void FindsRoomAtTheFair(eTextLanguage inLanguage)
    {
        var player = TestScene.Start();
        Log.Sink = static _ => { };
        // The language is set before the lobby is built, so its labels are laid out in it from the
        // start.
        NLocalization.ChangeLanguage(CodeOf(inLanguage));
        ContentsPartSystem.Instance.Load(Growth.DayNinety.ToRole(TableLoader.Table));
        ContentsPartSystem.Instance.Tutorial.ConfirmTutorial(HomeLesson.ID);
        ScenebaseSystem.Initialize();
        ScenebaseSystem.MoveScene(eSceneType.LOBBY);
        player.Watch(1);
        // Takes the lobby's tasks only: from LOBBY_MAIN up to, but not including, BATTLE_INIT.
        foreach (var place in Enum.GetValues<eSceneTaskType>().Where(static task => task is >= eSceneTaskType.LOBBY_MAIN and < eSceneTaskType.BATTLE_INIT))
        {
            ScenebaseSystem.CurrentScene!.UpdateActiveTask(place);
            player.Watch(0.3);
            Read(player.Stage.Root, inLanguage, $"{place}");
        }
        Open(player, inLanguage, [.. EveryPopupTests.OfTheLobby.Select(static row => row.Data).Select(static popup => (popup, PopupSamples.For(popup)))]);
        Open(player, inLanguage, [.. TableLoader.Table.ArtifactInfo.Values.Select(static row => (ePopupType.LOBBY_ARTIFACT_INFO, (object[])[new ShowArtifact(row.Id)]))]);
        Open(player, inLanguage, [.. GameControl.LocalSheet.MonsterInfo.MonsterDic.Keys.Select(static id => (ePopupType.LOBBY_MONSTER_INFO, (object[])[new ShowMonster(id)]))]);
        Assert.Empty(torn);
    }

    [Theory]
    [MemberData(nameof(Runs))]
    public void FindsRoomInARun(eTextLanguage inLanguage, eBattleMode inMode)
    {
        var run = new HandRun(inMode);
        NLocalization.ChangeLanguage(CodeOf(inLanguage));
        run.Finger.Watch(0.5);
        Read(run.Finger.Stage.Root, inLanguage, "the board");
        Open(run.Finger, inLanguage, [(ePopupType.BATTLE_MISSION, [new ReadMissions()]), (ePopupType.BATTLE_WAVE_CHALLENGE, [new PickChallenge()]), (ePopupType.BATTLE_STATISTICS, [])]);
        // Three cards go to a popup so that all cards are read with few openings. Seven cards
        // would make popups of 3, 3 and 1.
        Open(run.Finger, inLanguage, [.. GameControl.LocalSheet.Upgrade.InfoDic.Values.Chunk(3)
            .Select(static cards => (ePopupType.BATTLE_UPGRADE, (object[])[new PickUpgrade([.. cards.Select(static card => new SelectUpgradeData(card, 1))], 3)]))]);
        Open(run.Finger, inLanguage, [.. TableLoader.Table.BattleEffectInfo.Values.Chunk(3).Select(static rules => (ePopupType.BATTLE_SELECT_BATTLE_EFFECT, (object[])[new PickBattleEffect(rules)]))]);
        // The result is called up directly, so no wave has to be won to read it.
        run.Scene.ShowResult(isEnd: true, isClear: true);
        run.Finger.WaitFor(Texts.BattleResultHome);
        Read(run.Finger.Stage.Root, inLanguage, "the result");
        Assert.Empty(torn);
    }

    /// <summary>
    /// Needs a current scene. Each popup is closed before the next opens, so that CurrentAddPopup
    /// is the one just asked for and its name in the report is right.
    /// </summary>
    private void Open(TestKit.Player inPlayer, eTextLanguage inLanguage, (ePopupType Type, object[] Wish)[] inPopups)
    {
        var popups = ScenebaseSystem.CurrentScene!.PopupSystem;
        foreach (var (type, wish) in inPopups)
        {
            popups.OpenAddPopup(new PopupRegistData(type, null, wish)).Forget();
            inPlayer.Watch(0.1);
            if (popups.CurrentAddPopup is not { } popup) continue; // some have nothing to say without a server
            Read(popup, inLanguage, $"{type}");
            popup.Close();
            inPlayer.Watch(0.1);
        }
    }

    private void Read(Node inPlace, eTextLanguage inLanguage, string inName)
    {
        foreach (var label in inPlace.FindAll<Label>().Where(static label => label.IsLive))
            if (label.IsCut || IsTorn([.. label.Lines], inLanguage)) torn.Add($"{inName}: {string.Join('|', label.Lines)}");
    }

    /// <summary>
    /// Joins the lines, cuts the text into words and checks that each line ends where a word ends.
    /// With words of 2 and 3 letters the allowed ends are 0, 2 and 5: lines of 2 and 3 letters
    /// pass, while lines of 3 and 2 end at 3 and count as torn. A single line, or a language
    /// without a word book, is never torn.
    /// </summary>
    private static bool IsTorn(string[] inLines, eTextLanguage inLanguage)
    {
        if (inLines.Length < 2 || WordBook.Of(inLanguage) is not { } book) return false;
        int at = 0;
        var ends = new HashSet<int> { 0 };
        foreach (var (word, _) in book.Cut(string.Concat(inLines))) ends.Add(at += word.Length);
        // The counter starts again, now adding up line lengths instead of word lengths.
        at = 0;
        return inLines.Any(line => !ends.Contains(at += line.Length));
    }

    /// <summary>
    /// Languages without an arm of their own are read as English.
    /// </summary>
    private static string CodeOf(eTextLanguage inLanguage) => inLanguage switch
    {
        eTextLanguage.Korean => "ko", eTextLanguage.Japanese => "ja", eTextLanguage.ChineseSimplified => "zh-cn", eTextLanguage.ChineseTraditional => "zh-tw", _ => "en",
    };
}
