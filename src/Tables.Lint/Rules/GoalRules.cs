namespace Fair.Tables.Lint;

/// <summary>What the player strives for lasts as long as it is there.</summary>
internal static class GoalRules
{
    private const int PASS_DAYS = 14;

    /// <summary>Two full tanks a day, and the wave that such a player reaches in the second month.</summary>
    private const int RUNS_ADAY = 12, USUAL_WAVE = 40;

    public static void Check(Lint lint)
    {
        int needs = lint.Tables.BattlePassInfo.Values.SkipLast(1).Sum(row => row.NeedsExp), pass = PASS_DAYS * RUNS_ADAY * USUAL_WAVE;
        if (needs < pass || needs > pass * 1.1)
            lint.Warnings.Add(new Finding("BattlePassInfo.csv", 1, $"the last level takes {needs} points, in {PASS_DAYS} days players earn about {pass}"));

        // Some watch no videos, and after some weeks no unit can be raised every day
        int points = lint.Tables.DailyQuestInfo.Values.Where(row => row.isUse && row.QuestType is not (eDailyQuestType.WATCH_ADS or eDailyQuestType.UPGRADE_UNIT))
            .Sum(row => row.GetPoint);
        int last = lint.Tables.DailyQuestRewardInfo.Values.Max(row => row.TargetPoint);
        if (points < last) lint.Warnings.Add(new Finding("DailyQuestInfo.csv", 1, $"every day brings {points} points, the last chest takes {last}"));
    }
}
