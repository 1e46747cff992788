namespace Fair.Game.Lobby;

/// <summary>Shows a player who comes home for the first time what is where. Some of its steps the home screen plays itself.</summary>
public sealed class HomeLesson(ISceneBase inScene)
{
    public const int ID = 2;

    private const int FIRST_PLACE = 3, LAST_PLACE = 8, OPENING = 10;
    private const int CLEARED_ALREADY = 12001;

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
        var reply = await TutorialService.ConfirmTutorial(new Tutorial_ConfirmTutorial { tutorialId = ID });
        if (reply.code == CLEARED_ALREADY) Log.Warning($"Already Tutorial {ID} Cleared");
        Progress.ConfirmTutorial(ID); // whatever the server said: nobody wants to hear it twice

        Task Say(bool isGreeting = false) =>
            lesson.StartTutorialStep(ID, new TutorialPageData(eTutorialType.DIALOGUE, Progress.ConfirmStep, eMSGPosType.BOTTOM) { IsGreeting = isGreeting });
    }
}
