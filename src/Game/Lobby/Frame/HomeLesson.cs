namespace Fair.Game.Lobby;

/// <summary>Shows a player who comes home for the first time what is where. Some of its steps the home screen plays itself.</summary>
public sealed class HomeLesson(ISceneBase inScene)
{
    public const int Id = 2;

    private const int FIRST_PLACE = 3, LAST_PLACE = 8, OPENING = 10;
    private const int CLEARED_ALREADY = 12001;

    private static IContentsPartTutorial Progress => ContentsPartSystem.Instance.Tutorial;

    /// <summary>It waits for the player, or runs.</summary>
    public static bool IsDue => !Progress.Data.ClearTutorialId.Contains(Id);

    public async Task Play()
    {
        var lesson = inScene.TutorialSystem;
        lesson.SetTutorialPage(Id);
        await Say(isGreeting: true);
        await Say();
        for (int step = FIRST_PLACE; step <= LAST_PLACE; step++) await lesson.StartTutorialAction(Id, step);
        await Say(isGreeting: true);
        await lesson.StartTutorialAction(Id, OPENING);
        lesson.ClearTutorialPage();
        var reply = await TutorialService.ConfirmTutorial(new Tutorial_ConfirmTutorial { tutorialId = Id });
        if (reply.code == CLEARED_ALREADY) Log.Warning($"Already Tutorial {Id} Cleared");
        Progress.ConfirmTutorial(Id); // whatever the server said: nobody wants to hear it twice

        Task Say(bool isGreeting = false) =>
            lesson.StartTutorialStep(Id, new TutorialPageData(eTutorialType.DIALOGUE, Progress.ConfirmStep, eMSGPosType.BOTTOM) { IsGreeting = isGreeting });
    }
}
