/*
 * Leads the tutorial of a scene: passes page calls on to TutorialPage, blocks touches through
 * Guard, and reports steps to the app log. The Start methods log a step first, then show a page or
 * let the game act. Two of them return a task that ends when the player's progress, read from the
 * tutorial part, has moved on. Init must come before StartTutorialAction, which needs the scene.
 */
using System.Numerics;

namespace Fair.Game.Shell;

public sealed class TutorialControl : Node, ITutorialControl
{
    private readonly Guard guard = new() { IsActive = false };
    private readonly TutorialPage tutorialPage = new() { IsActive = false };
    private ISceneBase? scene;

    public TutorialControl() => Add(guard, tutorialPage);

    private static IContentsPartTutorial? Progress => ContentsPartSystem.Instance.Tutorial;

    public bool IsPageShown => tutorialPage.IsActive;

    public void ClearTutorialPage() => tutorialPage.ClearTutorial();

    public void SetTutorialPage(int inTutorialId) => tutorialPage.SetTutorial(inTutorialId);

    public void SetTutorialRayCast(bool inIsOn) => tutorialPage.IsBlocking = inIsOn;

    public void SetTutorialGuard(bool isOn, params Area[] inOpen) => (guard.IsActive, guard.Open) = (isOn, inOpen);

    public void SetTutorialDragCursor(bool inIsOn, bool restart = false) => tutorialPage.SetDragCursorActive(inIsOn, restart);

    public void ShowTutorialPage(TutorialPageData inPage) => tutorialPage.ShowTutorial(inPage);

    public void StartTutorialPage(TutorialPageData inPage)
    {
        int id = Progress?.CurrentTutorialId ?? 0;
        Tell(id, Progress?.CheckActiveStep(id) ?? 0);
        ShowTutorialPage(inPage);
    }

    public Task StartTutorialStep(int inTutorialId, TutorialPageData inPage)
    {
        // Read before the page shows, so that the wait compares with the step that was current
        // then.
        int step = Progress?.CheckActiveStep(inTutorialId) ?? 0;
        Tell(inTutorialId, step);
        ShowTutorialPage(inPage);
        return WaitForNext(inTutorialId, step);
    }

    public Task StartTutorialAction(int inTutorialId, int inTutorialStep)
    {
        Tell(inTutorialId, inTutorialStep);
        scene!.EventHandler.TutorialAction?.Invoke(inTutorialId, inTutorialStep);
        return WaitForNext(inTutorialId, inTutorialStep);
    }

    internal void Init(ISceneBase inScene) => scene = inScene;

    /// <summary>
    /// Puts both into one number: tutorial 12, step 3 gives 1203. Steps below 100 keep the numbers
    /// of two tutorials apart.
    /// </summary>
    internal static void Tell(int inTutorialId, int inStep) => GameControl.AppLog.SendAppEventTutorial(0, inTutorialId * 100 + inStep);

    /// <summary>The last step of a tutorial is followed by none.</summary>
    private async Task WaitForNext(int inTutorialId, int inStep)
    {
        // Ends when the step number has grown or, for a step above 0, when another tutorial is
        // current. From step 0 only a higher step ends it, and without progress data it goes on
        // waiting.
        await Waits.Until(() => Progress is { } now && (now.CurrentTutorialStep > inStep || (inStep > 0 && now.CurrentTutorialId != inTutorialId)), Ended);
        await Delay(GameControl.GameSetting.TutorialBlinkDelay);
    }

    private sealed class Guard : ScreenBox
    {
        public Guard() : base(eScreenPart.Whole) => IsTouchable = true;

        public Area[] Open { get; set; } = [];

        /// <summary>
        /// Lets a touch through only inside an open area; the own corner turns the place into stage
        /// measures. With no open area it covers everything.
        /// </summary>
        public override bool Covers(Vector2 inPlace) => !Open.Any(area => area.Holds(inPlace + Bounds.Corner));
    }
}
