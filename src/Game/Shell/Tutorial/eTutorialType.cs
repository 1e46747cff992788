namespace Fair.Game.Shell;

/// <summary>What a page of a tutorial shows, and what it waits for.</summary>
public enum eTutorialType
{
    NONE = 0,

    /// <summary>One place in the light; a touch anywhere goes on.</summary>
    MASKING = 1,

    /// <summary>A paw taps where the player shall tap.</summary>
    TAP = 2,

    /// <summary>A paw shows a way; the player drags in the game itself.</summary>
    DRAG = 3,

    DIALOGUE = 4,
    DIALOGUE_MASKING = 5,
    DIALOGUE_TAP = 6,
    DIALOGUE_DRAG = 7,
}

public static class TutorialTypes
{
    extension(eTutorialType inType)
    {
        public bool HasDialogue => inType >= eTutorialType.DIALOGUE;

        public bool IsTap => inType is eTutorialType.TAP or eTutorialType.DIALOGUE_TAP;

        public bool IsDrag => inType is eTutorialType.DRAG or eTutorialType.DIALOGUE_DRAG;
    }
}
