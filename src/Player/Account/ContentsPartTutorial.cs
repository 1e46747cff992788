/*
 * Tracks the one lesson that runs, as id and step, and the list of those cleared.
 * CheckActiveTutorial starts a lesson at step 1, ConfirmStep advances it, and ConfirmTutorial or
 * BreakOff returns both numbers to 0.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartTutorial(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartTutorial, IContentsPartTutorial.IData
{
    private List<int> cleared = [];

    public IContentsPartTutorial.IData Data => this;

    public IReadOnlyList<int> ClearTutorialId => cleared;

    public int CurrentTutorialId { get; private set; }

    public int CurrentTutorialStep { get; private set; }

    public override void Reset() => (CurrentTutorialId, CurrentTutorialStep) = (0, 0);

    /// <summary>
    /// Takes over the server's list itself, so ConfirmTutorial adds to that same list.
    /// </summary>
    public void ConvertFromServer(DbTutorial inTutorial) => cleared = inTutorial.clearTutorialIds;

    public int CheckActiveStep(int inActiveTutorialId) => inActiveTutorialId == CurrentTutorialId ? CurrentTutorialStep : 0;

    public bool CheckActiveTutorial(int inActiveTutorialId)
    {
        if (CurrentTutorialId != 0 || cleared.Contains(inActiveTutorialId)) return false;
        (CurrentTutorialId, CurrentTutorialStep) = (inActiveTutorialId, 1);
        return true;
    }

    public void ConfirmStep() => CurrentTutorialStep++;

    public void BreakOff(int inTutorialId)
    {
        // A lesson other than the running one is left alone.
        if (inTutorialId == CurrentTutorialId) Reset();
    }

    public void ConfirmTutorial(int inClearTutorialId)
    {
        Reset();
        // Confirming a lesson twice keeps a single entry.
        if (!cleared.Contains(inClearTutorialId)) cleared.Add(inClearTutorialId);
    }
}
