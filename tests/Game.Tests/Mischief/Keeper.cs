/*
 * Finds a way through the game by looking at the stage and doing one sensible thing at a time.
 * ComeHome, BeginRun and BeginLesson each hand GoOn a goal; GoOn looks four times a second and
 * calls Act while the goal is out of sight and the game is not busy. Act deals with what lies in
 * front before it turns to the scene behind. Each deed goes into lately, which serves as the story
 * when time runs out and as the counter by which Press varies its ways.
 */
using System.Numerics;
using Fair.Game.Battle.Popups;

namespace Fair.Game.Tests.Mischief;

/// <summary>Somebody sensible, who wants nothing but to come home from wherever he finds the game, and to begin a run there.</summary>
public sealed class Keeper(TestKit.Player inPlayer)
{
    private const double GLANCE = 0.25, PATIENCE = 600;

    /// <summary>So many looks in which nothing else comes up.</summary>
    private const int CALM = 3;

    /// <summary>
    /// Emptied at the start of each goal, but never shortened on the way, since Press counts on its
    /// length.
    /// </summary>
    private readonly Queue<string> lately = new();

    /// <summary>Where the game is: its state, and the popup in front.</summary>
    public static string Place => $"{Task} {Popup?.GetType().Name}".Trim();

    /// <summary>
    /// NONE while there is no scene, so no goal that names a task is met by then.
    /// </summary>
    private static eSceneTaskType Task => ScenebaseSystem.CurrentScene?.TaskSystem.CurrentSceneTask ?? eSceneTaskType.NONE;

    private static PopupBase? Popup => (ScenebaseSystem.CurrentScene?.PopupSystem as PopupControl)?.Topmost;

    /// <summary>All that is to be read.</summary>
    public IEnumerable<string> Captions => Stage.Root.FindAll<Label>().Where(static label => label.IsLive).Select(static label => label.Caption ?? "").Distinct();

    private Stage Stage => inPlayer.Stage;

    public void ComeHome() => GoOn("the player is home", isLeaving: false, () => Task == eSceneTaskType.LOBBY_MAIN && Popup == null && CanPress("Start battle"));

    /// <summary>Leaves the run that he finds, and begins one at home.</summary>
    public void BeginRun()
    {
        ComeHome();
        GoOn("a run has begun", isLeaving: true, () => Task == eSceneTaskType.BATTLE_READY && Popup == null && CanPress("Fight"));
    }

    /// <summary>A new player's way to the first page of the first battle.</summary>
    public void BeginLesson() => GoOn("the first battle begins", isLeaving: false, () => Stage.Root.FindAll<TutorialPage>().Any(static page => page.IsLive));

    private void GoOn(string inGoal, bool isLeaving, Func<bool> isThere)
    {
        lately.Clear();
        double end = Stage.Clock.RealTime + PATIENCE;
        // The goal has to hold for three looks in a row, about 0.75 seconds. One busy look, or a
        // popup coming up, starts the count again.
        for (int calm = 0; calm < CALM;)
        {
            inPlayer.Watch(GLANCE);
            bool isBusy = Stage.Input.IsBlocked || Sender.Default.IsWaiting;
            calm = !isBusy && isThere() ? calm + 1 : 0;
            if (Stage.Clock.RealTime > end)
                throw new TimeoutException($"{inGoal} never: a dead end at {Place}{(isBusy ? ", where nothing can be touched" : "")}. "
                    + $"He\n{string.Join('\n', lately.TakeLast(40))}\nand saw {string.Join(", ", Captions)}");
            // Hands off while the goal is in sight, or the next press would lead away from it.
            if (!isBusy && calm == 0) Act(isLeaving);
        }
    }

    /// <summary>
    /// The order matters: a lesson or popup covers the scene, so it has to go first. The
    /// comparisons with BATTLE_INIT rely on battle tasks having the higher numbers.
    /// </summary>
    private void Act(bool isLeaving)
    {
        if (Stage.Window is NoWindow { IsClosed: true }) // somebody has ended it
        {
            Stage.Window = new NoWindow();
            ScenebaseSystem.BackToTitle();
        }
        else if (Stage.Root.FindAll<TutorialPage>().FirstOrDefault(static page => page.IsLive)?.Page is { } page) Obey(page);
        else if (Popup is BattleUpgradePopup or BattleEffectPopup) inPlayer.Press(new Vector2(540, 960)); // any card will do
        else if (Popup != null) Press(Texts.BattleGiveUp, Texts.CommonClaim, Texts.CommonOk, Texts.DesktopLoginPlay, Texts.Yes, "Close", Texts.No);
        else if (isLeaving && Task == eSceneTaskType.LOBBY_MAIN) Wait("Start battle");
        else if (isLeaving && Task >= eSceneTaskType.BATTLE_INIT) Wait("");
        else if (Task >= eSceneTaskType.BATTLE_INIT) Press(Texts.BattleResultHome);
        else Press("Start", "Close menu", Texts.Summon, Texts.LobbyRecruitBegin, Texts.FreeBoard, Texts.CommonOk, "Back", "Close");
    }

    private void Obey(TutorialPageData inPage)
    {
        Note("does as he is told");
        // A page that marks no area is tapped in the middle of a 1080 by 1920 stage.
        if (inPage.TutorialType.IsDrag) inPlayer.Drag(inPage.DragStart, inPage.DragTarget);
        else inPlayer.Press(inPage is { Size.X: > 0 } ? inPage.Position : new Vector2(540, 960));
    }

    /// <summary>
    /// Does nothing if the button cannot be pressed yet; the next look tries again. Unlike Press,
    /// it never turns to Escape or a tap.
    /// </summary>
    private void Wait(string inWords)
    {
        if (!CanPress(inWords)) return;
        Note($"presses {inWords}");
        inPlayer.Press(inWords);
    }

    /// <summary>The first of these that is there, or the back key, or anywhere.</summary>
    private void Press(params string[] inWords)
    {
        // Of every eight deeds the first six may press a word, the seventh is Escape and the
        // eighth a tap, so a button that leads nowhere cannot hold him for ever. The order of the
        // words is the order of preference, and disabled buttons are skipped.
        if (lately.Count % 8 < 6 && inWords.FirstOrDefault(words => Reach(words) is not (null or Button { IsEnabled: false })) is { } way)
        {
            Note($"presses {way}");
            inPlayer.Press(way);
        }
        else if (lately.Count % 2 == 0)
        {
            Note("hits Escape");
            inPlayer.Press(eKey.Escape);
        }
        else
        {
            Note("taps");
            inPlayer.Press(new Vector2(540, 1300));
        }
    }

    public bool CanPress(string inWords) => Reach(inWords) != null;

    /// <summary>
    /// Climbs from the words to the nearest touchable widget around them and asks what a touch at
    /// its centre would hit. If something else lies over it, the answer is null although the words
    /// can be seen.
    /// </summary>
    private Widget? Reach(string inWords)
    {
        if (!inPlayer.Sees(inWords)) return null;
        for (Node? node = inPlayer.Find(inWords); node != null; node = node.Parent)
            if (node is Widget { IsTouchable: true } control) return Stage.Input.Find(control.StageCenter) == control ? control : null;
        return null;
    }

    private void Note(string inDeed) => lately.Enqueue($"{Stage.Clock.RealTime,8:0.0} {Place}: {inDeed}");
}
