namespace Fair.Game.Shell;

/// <summary>The pages that lie over the game while it is explained. How far the player is, the tutorial part of his state knows.</summary>
public interface ITutorialControl
{
    /// <summary>A page lies over the game.</summary>
    bool IsPageShown { get; }

    void ClearTutorialPage();

    /// <summary>Chooses whose texts follow, beginning with the first.</summary>
    void SetTutorialPage(int inTutorialId);

    /// <summary>Whether the page keeps touches from the game.</summary>
    void SetTutorialRayCast(bool inIsOn);

    /// <summary>While it is on, nothing of the game can be touched except in these places, whether a page shows or not.</summary>
    void SetTutorialGuard(bool isOn, params Area[] inOpen);

    void SetTutorialDragCursor(bool inIsOn, bool restart = false);

    void ShowTutorialPage(TutorialPageData inPage);

    /// <summary>Shows a page as the present step of the tutorial that runs.</summary>
    void StartTutorialPage(TutorialPageData inPage);

    /// <summary>The same, and ends when the step has been confirmed.</summary>
    Task StartTutorialStep(int inTutorialId, TutorialPageData inPage);

    /// <summary>Has the game itself play a step, and ends when it has been confirmed.</summary>
    Task StartTutorialAction(int inTutorialId, int inTutorialStep);
}
