using System.Numerics;
using Fair.Game.Tests.Player;
using Fair.Robots;

namespace Fair.Game.Tests.Week;

/// <summary>
/// A guest of the fair who does what its screens ask him to: he reads what shows, presses what carries a dot or an arrow, and takes what is
/// free, until nothing is left. He knows no screen by heart, so a new one is played the day it is written.
/// </summary>
public sealed class Guest : IDisposable
{
    private const double GLANCE = 0.1, READING = 0.5, QUIET = 1.2, PATIENCE = 30;
    private const float WINDOW = 700;
    private const int MOST_PRESSES = 6000;

    private readonly PlayerDays days = new();
    private readonly Random mood = new(1);

    /// <summary>What was pressed, and what the fair knew of him then. While that is the same, pressing again is of no use.</summary>
    private readonly Dictionary<string, string> tried = [];
    private readonly List<string> diary = [];

    /// <summary>What he pressed last because of its mark. The same button may then raise somebody else.</summary>
    private string topic = "";

    /// <summary>What the fair knows of him.</summary>
    private string known = "";

    private HastyHand? haste;
    private eInterest interest;

    public Guest()
    {
        (Luck.Well512, Luck.Chance) = (new Well512(1), new Chance(1));
        LocalPlayers.Add("");
        PlatformController.ProductionServer = () => Task.FromResult(days.Server.Url);
        Device.IsNetworkReachable = static () => true;
        Log.Sink = line =>
        {
            if (line.StartsWith("error", StringComparison.Ordinal)) Faults.Add(line);
        };
    }

    /// <summary>What went wrong without stopping the game.</summary>
    public List<string> Faults { get; } = [];

    public PlayerDays Days => days;

    /// <summary>He hardly looks where he presses.</summary>
    public bool IsHasty { set => haste = value ? new HastyHand(Player) : null; }

    /// <summary>In seconds of his life.</summary>
    public double Now => Player.Stage.Clock.RealTime;

    /// <summary>He has the stamina for another run.</summary>
    public bool CanPlay => Hub.Assets.Data.AssetData.Stamina >= GameControl.GameSetting.GamePerStamina * Hub.Battle.CurBattleData.UseStaminaLevel;

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    private TestKit.Player Player => days.Player;

    private static ISceneBase? Scene => ScenebaseSystem.CurrentScene;

    private static eSceneTaskType Place => Scene?.TaskSystem.CurrentSceneTask ?? eSceneTaskType.NONE;

    private static PopupBase? Popup => (Scene?.PopupSystem as PopupControl)?.Topmost;

    /// <summary>Starts the game, and looks at everything it has to tell.</summary>
    public void Come()
    {
        ScenebaseSystem.BackToTitle();
        Player.WaitUntil(static () => Place == eSceneTaskType.TITLE_COMPLETE, "the game has started");
        Player.Watch(0.5);
        Player.Press("Start");
        Player.WaitUntil(static () => Scene is LobbyScene or BattleScene, "the fair opens");
        Note($"comes on {TimeStandard.Now:dddd H:mm}");
    }

    /// <summary>Goes through the first battle as it is shown to him.</summary>
    public void Learn()
    {
        for (int steps = 0; Scene is not LobbyScene; steps++)
        {
            Assert.True(steps < 1200, $"Stuck in step {Hub.Tutorial.CurrentTutorialStep} of the first battle.");
            Obey();
            Player.Watch(0.5);
        }
    }

    /// <summary>Chooses how the next runs will be.</summary>
    public void Choose(string inMode)
    {
        Player.Press("Mode");
        Player.WaitUntil(static () => Popup is ModeSelectPopup, "the modes show");
        Player.Watch(READING);
        Player.Press(Player.Stage.Root.FindAll<ModeButton>().First(card => card.Name == inMode));
        Player.WaitUntil(static () => Popup == null, "it is chosen");
        Player.Watch(READING);
    }

    /// <summary>Has a run played, up to the rewards at home.</summary>
    public void Play(Robot inRobot, bool isWatchingVideo = false)
    {
        Note("starts a run");
        Press(Player.Find("Start battle"));
        Player.WaitUntil(static () => Scene is BattleScene, "the run begins");
        days.Do(() => inRobot.Play((BattleScene)Scene!));
        Player.Watch(1);
        if (Scene is BattleScene { Battle.Wave.ClearWave: > 0 } run)
        {
            Note($"has cleared {run.Battle.Wave.ClearWave} waves");
            if (isWatchingVideo && Hub.Battle.Data.UserBattleData.TodayWatchAdCount == 0)
            {
                Player.Press("Double gold");
                Player.WaitUntil(() => Popup == null || Player.Sees(Texts.CommonClaim), "the video has ended"); // there is none with some cards
                if (Popup != null) Player.Press(Texts.CommonClaim);
                Player.Watch(1);
            }
            Press(Player.Find(Texts.BattleResultHome));
        }
        Player.WaitUntil(static () => Place == eSceneTaskType.LOBBY_MAIN, "the lobby opens");
    }

    /// <summary>Does whatever there is to do, wherever it leads, and ends at home.</summary>
    public void TakeAll(eInterest inInterest = eInterest.Presents)
    {
        interest = inInterest;
        tried.Clear();
        int presses = 0;
        double since = Player.Stage.Clock.RealTime;
        var shown = (Popup, Place);
        for (double quiet = 0; quiet < QUIET; quiet += GLANCE)
        {
            Player.Watch(GLANCE);
            if (shown != (Popup, Place)) (shown, since) = ((Popup, Place), Player.Stage.Clock.RealTime);
            if (IsOver() is { } reason) throw new InvalidOperationException(reason);
            if (Player.Stage.Clock.RealTime - since < READING) quiet = 0;
            else if (Scene is not LobbyScene lobby || lobby.Attractor.IsFlying || Player.Stage.Input.IsBlocked || Sender.Default.IsWaiting) quiet = 0;
            else if (Act())
            {
                presses++;
                (quiet, since) = (0, shown == (Popup, Place) ? since : Player.Stage.Clock.RealTime);
            }
        }

        string? IsOver() => presses > MOST_PRESSES ? "There is no end to what can be pressed."
            : Popup != null && Player.Stage.Clock.RealTime - since > PATIENCE ? $"{Popup} does not go."
            : null;
    }

    /// <summary>What still asks to be pressed at home, though pressing it changes nothing. Friends and artifacts that he cannot pay for may wait.</summary>
    public IReadOnlyList<string> Left()
    {
        int gold = Hub.Assets.Data.AssetData.Gold;
        bool canRaise = GameControl.LocalSheet.UnitInfo.UnitDic.Values.Select(UnitProgress.Of).Any(unit => unit.IsUpdatable && unit.Gold <= gold)
            || ArtifactProgress.Sorted().Select(ArtifactProgress.Of).Any(artifact => artifact.CanLevelUp && artifact.Gold <= gold);
        bool canWait = !canRaise && !Hub.RedDots.ArtifactDraw;
        return [.. Marks().Select(mark => WordsOn(ControlOf(mark) ?? mark)).Where(words => !canWait || (words != Texts.LobbyUnits && words != Texts.Artifacts))];
    }

    /// <summary>Comes again tomorrow. Some leave the game open for the night.</summary>
    public void Sleep(bool isLeavingOpen)
    {
        const double HOURS = 23;
        if (isLeavingOpen) days.Pass(HOURS);
        else days.Server.Game.Clock.Offset += TimeSpan.FromHours(HOURS);
    }

    public void Dispose()
    {
        TestContext.Current.TestOutputHelper?.WriteLine(string.Join('\n', diary.Concat(Faults)));
        days.Dispose();
    }

    /// <summary>One press, if there is any reason for one.</summary>
    private bool Act()
    {
        known = QevUtils.O2J(Store.Role!);
        if (Player.Stage.Root.FindAll<TutorialPage>().Any(static page => page.IsLive)) return Do(Obey, "does as he is told");
        if (Seen<Button>().FirstOrDefault(static button => WordsOn(button) == Texts.LobbyRecruitBegin || WordsOn(button) == Texts.FreeBoard) is { } next) return Press(next);
        if (TouchMarked()) return true;
        if (Wishes().FirstOrDefault(one => IsNew(one) && CanReach(one)) is { } wished) return Touch(wished);
        if (Scroll()) return true;
        if (Popup is { } popup) return Leave(popup);
        if (Place == eSceneTaskType.LOBBY_MAIN) return false;
        foreach (string way in (string[])[Texts.CommonOk, "Close", "Back"])
            if (Seen<Button>().FirstOrDefault(button => WordsOn(button) == way) is { } found) return Press(found);
        return Do(Hurry, "looks on"); // something is played out that cannot be left

        void Hurry()
        {
            Player.Press(new Vector2(540, 800));
            Player.Watch(1);
        }
    }

    private bool Do(Action inDeed, string inWords)
    {
        Note(inWords);
        inDeed();
        return true;
    }

    /// <summary>Presses something that promises more, and remembers that he did.</summary>
    private bool Touch(Widget inControl)
    {
        tried[KeyOf(inControl)] = known;
        Press(inControl);
        if (Popup != null) Player.Watch(0.3); // rows move
        if (Place == eSceneTaskType.LOBBY_UNIT && inControl is UnitInfoItem { IsLive: true }) Press(inControl); // the first press only chose it
        return true;
    }

    private bool Press(Widget inControl)
    {
        Note($"presses {NameOf(inControl)} in {Popup?.GetType().Name ?? Place.ToString()}");
        var place = TestKit.Eyes.Touched(inControl).StageCenter;
        Player.Press(inControl);
        if (haste?.GoOn(TestKit.Eyes.Touched(inControl), place) == true) tried.Clear();
        return true;
    }

    /// <summary>A popup without anything left to do: he takes the way out that it offers, or the back key, or taps on it.</summary>
    private bool Leave(PopupBase inPopup)
    {
        string name = inPopup.GetType().Name;
        if (inPopup is VideoPopup && !Player.Sees(Texts.CommonClaim)) return Do(() => Player.Watch(1), "watches a video");
        if (mood.Next(3) == 0) return Do(() => Player.Press(eKey.Escape), $"leaves {name} by the back key") && Wait();
        var buttons = Seen<Button>().Where(static button => button.IsInviting).ToList();
        var way = ((string[])[Texts.DesktopStoreBuy, "Close", Texts.No, Texts.CommonClaim, Texts.CommonOk])
            .Select(words => buttons.Find(button => WordsOn(button) == words)).FirstOrDefault(static button => button != null);
        return (way != null ? Press(way) : Do(() => Player.Press(new Vector2(540, 1300)), $"taps on {name}")) && Wait();

        bool Wait()
        {
            Player.Watch(0.3);
            return true;
        }
    }

    /// <summary>Does what the paw shows.</summary>
    private void Obey()
    {
        var page = Player.Stage.Root.FindAll<TutorialPage>().FirstOrDefault(static page => page.IsLive)?.Page;
        if (page is { TutorialType.IsDrag: true }) Player.Drag(page.DragStart, page.DragTarget);
        else Player.Press(page is { Size.X: > 0 } ? page.Position : new Vector2(540, 960));
    }

    /// <summary>Whatever promises something where he looks: the popup in front, else the screen.</summary>
    private IEnumerable<Mark> Marks() => Seen<Mark>();

    private IEnumerable<TouchArea> Wishes()
    {
        string[] presents = ["Level up", "Claim all", "Spin", "Draw", "Video", Texts.LobbyRecruitTen, Texts.LobbyRecruitOne];
        string[] never = ["Start battle", "Stamina level", "Close menu", "Close", "Back", Texts.LobbySettings, Texts.CommonDeleteAll];
        bool isTryingAll = interest == eInterest.Everything || (interest == eInterest.Places && Popup == null && Place == eSceneTaskType.LOBBY_MAIN);
        return Seen<TouchArea>().Where(one => one.OnClick != null && one.IsInviting && (isTryingAll ? !never.Contains(WordsOn(one)) : presents.Contains(WordsOn(one))));
    }

    private bool TouchMarked()
    {
        if (Marks().Select(ControlOf).OfType<Widget>().FirstOrDefault(IsNew) is not { } marked) return false;
        topic = WordsOn(marked);
        return Touch(marked);
    }

    /// <summary>Looks through the lists for marks that are out of sight.</summary>
    private bool Scroll()
    {
        foreach (var list in Seen<ScrollView>().Where(static list => list.Longest > 0 && list.GetType().IsGenericType))
            for (float place = 0; place <= list.Longest; place += WINDOW)
            {
                list.Offset = place;
                if (TouchMarked()) return true;
            }
        return false;
    }

    private bool CanReach(Widget inControl)
    {
        Reveal(inControl);
        return Player.Stage.Input.Find(inControl.StageCenter) == inControl;
    }

    private void Reveal(Widget inWidget)
    {
        for (Node? node = inWidget.Parent; node != null; node = node.Parent)
            if (node is ScrollView list) list.ShowItem(inWidget);
        Player.Stage.LayOut();
    }

    private IEnumerable<T> Seen<T>() where T : Widget
    {
        Player.Stage.LayOut();
        return (Popup ?? Scene?.UISystem as Node)?.FindAll<T>().Where(static widget => widget.IsLive && widget.Alpha > 0) ?? [];
    }

    /// <summary>What a mark is stuck to: it hangs over the upper right corner of it.</summary>
    private Widget? ControlOf(Mark inMark)
    {
        Reveal(inMark);
        foreach (var step in (Vector2[])[new(-30, 30), new(-10, 20), new(-60, 60), Vector2.Zero])
            if (Player.Stage.Input.Find(inMark.StageCenter + step) is TouchArea { OnClick: not null } control) return control;
        return null;
    }

    private bool IsNew(Widget inControl) => !tried.TryGetValue(KeyOf(inControl), out string? before) || (before != known && interest != eInterest.Everything);

    private string KeyOf(Widget inControl)
    {
        string key = $"{Popup} {Place} {(inControl is PriceButton ? topic : "")}";
        for (Node? node = inControl; node?.Parent != null; node = node.Parent) key += $"/{node.Parent.Children.ToList().IndexOf(node)}";
        return key;
    }

    private static string WordsOn(Widget inControl) =>
        inControl.Name.Length > 0 ? inControl.Name : inControl.FindAll<Label>().FirstOrDefault(static label => label.IsLive && label.Caption is { Length: > 0 })?.Caption ?? "";

    private static string NameOf(Widget inControl) => $"{inControl.GetType().Name} \"{WordsOn(inControl)}\"";

    private void Note(string inDeed) => diary.Add($"{Player.Stage.Clock.RealTime,8:0.0} {inDeed}");
}
