namespace Fair.Game.Battle.Control;

/// <summary>What has to happen before the lesson of the first battle goes on.</summary>
public enum eLessonEnd
{
    /// <summary>The player has read, or touched, what the page shows.</summary>
    Page,

    /// <summary>What the spin has won has come.</summary>
    Spin,

    /// <summary>The reels stand still, and nothing has come yet.</summary>
    Reels,

    /// <summary>The won card has been explained.</summary>
    Card,

    /// <summary>One of the cards on the table was taken.</summary>
    Choice,

    /// <summary>The friends stand at their new place.</summary>
    Move,

    /// <summary>A myth wears the item.</summary>
    Item,

    /// <summary>The wave is over.</summary>
    Fight,
}
