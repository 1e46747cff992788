using Fair.Tables;

namespace Fair.Rules;

/// <summary>What the battle pass owes its player. A level is due when the experience covers all levels before it.</summary>
public static class BattlePassRewards
{
    /// <param name="inSteps">The steps of the pass the player is on; their ids rise with the level.</param>
    /// <param name="inTaken">Ids taken on this track.</param>
    public static List<CommonBattlePassInfo> Due(IEnumerable<CommonBattlePassInfo> inSteps, long inExp, IEnumerable<int> inTaken)
    {
        int last = inTaken.DefaultIfEmpty().Max();
        long before = 0;
        var due = new List<CommonBattlePassInfo>();
        foreach (var step in inSteps)
        {
            if (step.Id > last && inExp < before) break;
            if (step.Id > last) due.Add(step);
            before += step.NeedsExp;
        }
        return due;
    }

    /// <summary>Whoever took everything of the first pass on both tracks goes on with the new one, at its beginning.</summary>
    public static bool IsFirstPassOver(bool isUpgrade, bool isUpdatedTable, int inSteps, int inCommonTaken, int inUpgradeTaken) =>
        isUpgrade && !isUpdatedTable && inCommonTaken >= inSteps && inUpgradeTaken >= inSteps;
}
