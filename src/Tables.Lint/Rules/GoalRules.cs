namespace Fair.Tables.Lint;

/// <summary>What the player strives for lasts as long as it is there.</summary>
internal static class GoalRules
{
    private const int PASS_DAYS = 14;

    /// <summary>A full tank a day; who pays plays two.</summary>
    private const int RUNS_ADAY = 6;

    /// <summary>How far such a player comes, on the average of his first season and of his second.</summary>
    private const int USUAL_WAVE = 24, LATER_WAVE = 29;

    public static void Check(Lint lint)
    {
        int needs = lint.Tables.BattlePassInfo.Values.SkipLast(1).Sum(row => row.NeedsExp), runs = PASS_DAYS * RUNS_ADAY;
        if (needs < runs * USUAL_WAVE || needs > runs * LATER_WAVE)
            lint.Warnings.Add(new Finding("BattlePassInfo.csv", 1,
                $"the last level takes {needs} points, players earn about {runs * USUAL_WAVE} in their first season and {runs * LATER_WAVE} in the next"));

        // Some watch no videos, and after some weeks no unit can be raised every day
        int points = lint.Tables.DailyQuestInfo.Values.Where(row => row.isUse && row.QuestType is not (eDailyQuestType.WATCH_ADS or eDailyQuestType.UPGRADE_UNIT))
            .Sum(row => row.GetPoint);
        int last = lint.Tables.DailyQuestRewardInfo.Values.Max(row => row.TargetPoint);
        if (points < last) lint.Warnings.Add(new Finding("DailyQuestInfo.csv", 1, $"every day brings {points} points, the last chest takes {last}"));
    }
}
