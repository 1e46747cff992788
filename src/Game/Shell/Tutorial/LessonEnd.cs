namespace Fair.Game.Shell;

/// <summary>The player knows a lesson: here that counts at once, and the server is told until it has heard. Nobody waits for that.</summary>
public static class LessonEnd
{
    private const int KNOWN = 12001;
    private const double FIRST_WAIT = 5000, LONGEST_WAIT = 60_000;

    public static async Task Tell(int inLessonId)
    {
        var player = ContentsPartSystem.Instance.Tutorial;
        player.ConfirmTutorial(inLessonId);
        for (double wait = FIRST_WAIT; ; wait = Math.Min(2 * wait, LONGEST_WAIT))
        {
            var reply = await TutorialService.ConfirmTutorial(new Tutorial_ConfirmTutorial { tutorialId = inLessonId });
            if (reply.code == KNOWN) Log.Warning($"Already Tutorial {inLessonId} Cleared");
            if (reply.code is 0 or KNOWN) return;
            await Stage.Current.Waits.Milliseconds(wait);
            if (!player.Data.ClearTutorialId.Contains(inLessonId)) return; // another player, or a new log-in
        }
    }
}
