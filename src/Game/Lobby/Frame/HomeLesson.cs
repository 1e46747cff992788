namespace Fair.Game.Lobby;

/// <summary>Shows a player who comes home for the first time what is where. Some of its steps the home screen plays itself.</summary>
public sealed class HomeLesson(ISceneBase inScene)
{
    public const int ID = 2;

    private const int FIRST_PLACE = 3, LAST_PLACE = 8, OPENING = 10;

    private static IContentsPartTutorial Progress => ContentsPartSystem.Instance.Tutorial;

    /// <summary>It waits for the player, or runs.</summary>
    public static bool IsDue => !Progress.Data.ClearTutorialId.Contains(ID);

    public async Task Play()
    {
        var lesson = inScene.TutorialSystem;
        lesson.SetTutorialPage(ID);
        await Say(isGreeting: true);
        await Say();
        for (int step = FIRST_PLACE; step <= LAST_PLACE; step++) await lesson.StartTutorialAction(ID, step);
        await Say(isGreeting: true);
        await lesson.StartTutorialAction(ID, OPENING);
        lesson.ClearTutorialPage();
        LessonEnd.Tell(ID).Forget("the end of the first visit");

        Task Say(bool isGreeting = false) =>
            lesson.StartTutorialStep(ID, new TutorialPageData(eTutorialType.DIALOGUE, Progress.ConfirmStep, eMSGPosType.BOTTOM) { IsGreeting = isGreeting });
    }
}
