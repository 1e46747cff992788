namespace Fair.Game.Events;

/// <summary>How much ado is made when the wheel stops on a pane.</summary>
public enum eSpinWheelGrade
{
    NONE = 0,
    NORMAL = 1,

    /// <summary>It turns once more.</summary>
    ONE_MORE = 2,

    LEGENDARY = 3,
}
