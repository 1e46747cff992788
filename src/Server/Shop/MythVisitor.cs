using Fair.Rules;

namespace Fair.Server;

/// <summary>
/// A myth unit that comes by luck, each with the same chance. Two are given to everyone on the way, and do not come like this.
/// </summary>
internal static class MythVisitor
{
    private static readonly int[] givenToAll = [105007, 105203];

    public static int Draw(Turn inTurn)
    {
        var visitors = inTurn.Sheets.UnitInfo.GetSpawnableUnitToGrade(UnitGrowth.MYTH_GRADE)!.Except(givenToAll).ToList();
        return visitors[(int)inTurn.Luck.Next(0, visitors.Count)];
    }
}
