namespace Fair.Game.Player;

/// <summary>How far the player is in the lessons of the game.</summary>
public interface IContentsPartTutorial
{
    IData Data { get; }

    /// <summary>The lesson that runs; 0 when none does.</summary>
    int CurrentTutorialId { get; }

    /// <summary>Its step, from 1.</summary>
    int CurrentTutorialStep { get; }

    /// <summary>The step, if this is the lesson that runs; otherwise 0.</summary>
    int CheckActiveStep(int inActiveTutorialId);

    /// <summary>Begins the lesson unless one runs or the player knows it already; true when it began.</summary>
    bool CheckActiveTutorial(int inActiveTutorialId);

    void ConfirmStep();

    /// <summary>The lesson is over. Whoever ends it tells the server.</summary>
    void ConfirmTutorial(int inClearTutorialId);

    /// <summary>The lesson, if it runs, waits for another time.</summary>
    void BreakOff(int inTutorialId);

    interface IData
    {
        /// <summary>The lessons the player knows, in the order they were cleared.</summary>
        IReadOnlyList<int> ClearTutorialId { get; }
    }
}
