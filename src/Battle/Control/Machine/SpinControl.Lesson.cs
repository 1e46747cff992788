/*
 * Fixes type, count and reels of a spin by the player's tutorial step. Lesson is null at a step
 * without an entry.
 */
namespace Fair.Game.Battle.Control;

// In the first battle the machine shows what is being explained.
public sealed partial class SpinControl
{
    /// <summary>
    /// The count has to equal how often the type's letter stands in the string: step 17 has 5 and
    /// five U.
    /// </summary>
    private static readonly Dictionary<int, SpinLesson> lessons = new()
    {
        [2] = new(eSpinType.UNIT, 3, "UPCUCU"),
        [3] = new(eSpinType.UPGRADE, 3, "CCPPPC"),
        [14] = new(eSpinType.UNIT, 3, "UPPUPU"),
        [15] = new(eSpinType.UNIT, 3, "CUUCCU"),
        [17] = new(eSpinType.UNIT, 5, "UUUCUU"),
        [26] = new(eSpinType.UPGRADE, 3, "UUCPPP"),
        [33] = new(eSpinType.UPGRADE, 3, "UUCPPP"),
        [40] = new(eSpinType.UNIT, 3, "CUUUPP"),
        [41] = new(eSpinType.UPGRADE, 6, "PPPPPP"),
    };

    private SpinLesson? Lesson => lessons.GetValueOrDefault(Battle.Player.TutorialStep);

    private sealed class SpinLesson(eSpinType inType, int inCount, string inReels)
    {
        public eSpinType Type => inType;

        public int Count => inCount;

        /// <summary>
        /// Needs one letter for each of the six reels, since Show reads them by index.
        /// </summary>
        public eSpinType[] Reels { get; } = [.. inReels.Select(static reel => reel switch { 'U' => eSpinType.UNIT, 'P' => eSpinType.UPGRADE, _ => eSpinType.COIN })];
    }
}
