namespace Fair.Game.Battle.Control;

/// <summary>
/// The first battle, step by step. The rules of a run ask here what the lesson wants of them, and know none of its numbers;
/// what the hare says and points at is in the lesson itself. A step that is not listed only tells something.
/// </summary>
public static class LessonScript
{
    /// <summary>The lesson's number among all lessons of the game.</summary>
    public const int ID = 1;

    public const int BLADE = 1002, LACES = 1005, QUIET_PLACE = 13;

    private static readonly LessonStep tale = new();

    private static readonly Dictionary<int, LessonStep> steps = new()
    {
        [2] = new(eLessonEnd.Spin) { Win = eSpinType.UNIT, Reels = "UPCUCU", Unit = UnitIds.HEDGEHOG, IsExplained = true },
        [3] = new(eLessonEnd.Card) { Win = eSpinType.UPGRADE, Reels = "CCPPPC" },
        [7] = new() { Merged = UnitIds.FOX },
        [10] = new(eLessonEnd.Move) { Move = (UnitIds.FOX, QUIET_PLACE) },
        [12] = new(eLessonEnd.Fight),
        [14] = new(eLessonEnd.Spin) { Win = eSpinType.UNIT, Reels = "UPPUPU", Unit = UnitIds.RACCOON },
        [15] = new(eLessonEnd.Spin) { Win = eSpinType.UNIT, Reels = "CUUCCU", Unit = UnitIds.RACCOON },
        [17] = new(eLessonEnd.Spin) { Win = eSpinType.UNIT, Reels = "UUUCUU", Unit = UnitIds.SQUIRREL },
        [23] = new(eLessonEnd.Fight),
        [26] = new(eLessonEnd.Spin) { Win = eSpinType.UPGRADE, Reels = "UUCPPP", Item = BLADE },
        [30] = new(eLessonEnd.Item) { Reminder = static () => Texts.TutorialDragBlade },
        [33] = new(eLessonEnd.Spin) { Win = eSpinType.UPGRADE, Reels = "UUCPPP", Item = LACES },
        [36] = new(eLessonEnd.Item) { Reminder = static () => Texts.TutorialDragLaces },
        [39] = new(eLessonEnd.Fight),
        [40] = new(eLessonEnd.Spin) { Win = eSpinType.UNIT, Reels = "CUUUPP", Unit = UnitIds.NEWT },
        [41] = new(eLessonEnd.Reels) { Win = eSpinType.UPGRADE, Reels = "PPPPPP", IsExplained = true },
        [42] = new(eLessonEnd.Choice) { Cards = [40025, 40007, 40005] },
        [43] = new(eLessonEnd.Fight),
    };

    /// <summary>Every step in which something happens.</summary>
    public static IEnumerable<LessonStep> Steps => steps.Values;

    /// <summary>The first three on the board.</summary>
    public static IReadOnlyList<int> FirstUnits { get; } = [UnitIds.RACCOON, UnitIds.HEDGEHOG, UnitIds.HEDGEHOG];

    /// <summary>Outside the lesson, which is step 0, everything comes as always.</summary>
    public static LessonStep At(int inStep) => steps.GetValueOrDefault(inStep, tale);
}
