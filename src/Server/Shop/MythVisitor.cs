using Fair.Rules;

namespace Fair.Server;

/// <summary>
/// A myth unit that comes by luck, each with the same chance. Those whom everybody is given do not come like this.
/// </summary>
internal static class MythVisitor
{
    public static int Draw(Turn inTurn)
    {
        var visitors = inTurn.Sheets.UnitInfo.GetSpawnableUnitToGrade(UnitGrowth.MYTH_GRADE)!.Except(UnitIds.GivenToAll).ToList();
        return visitors[(int)inTurn.Luck.Next(0, visitors.Count)];
    }
}
