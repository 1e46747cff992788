using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server;

/// <summary>Counts what a player does for the quests of the day and for the achievements.</summary>
public sealed class Tally(Turn inTurn)
{
    private readonly List<GDAchievementUserData> changed = [];

    public void Quest(eDailyQuestType inType, int inTimes)
    {
        foreach (var slot in inTurn.Role.dailyQuest.dailyQuests)
            if (inTurn.Tables.DailyQuestInfo.GetData(slot.tableId) is { } row && row.QuestType == inType)
                slot.currentValue = (int)Math.Clamp((long)slot.currentValue + inTimes, 0, row.QuestValue);
    }

    /// <summary>Counts deeds that add up.</summary>
    public void Add(eDeed inDeed, int inTimes) => Move(inDeed, before => before + Math.Max(0, inTimes));

    /// <summary>
    /// The achievements that moved, for the answer. Those that follow from the player's state are brought up to date
    /// here and nowhere else, so that none moves without the game hearing of it.
    /// </summary>
    public List<GDAchievementUserData> Achievements()
    {
        var role = inTurn.Role;
        Reach(eDeed.CLEAR_NORMAL_WAVE, role.battle.normalData.bestWave);
        Reach(eDeed.CLEAR_HARD_WAVE, role.battle.hardData.bestWave);
        Reach(eDeed.OWN_ARTIFACT, role.artifact.userArtifactList.Count(artifact => artifact.level > 0));
        Reach(eDeed.REACH_LEVEL, inTurn.Sheets.Account.GetAccountLevel(role.account.userExp).Level);
        return changed;
    }

    private void Reach(eDeed inDeed, int inNow) => Move(inDeed, before => Math.Max(before, inNow));

    private void Move(eDeed inDeed, Func<long, long> inMove)
    {
        foreach (var entry in inTurn.Role.achievement.userAchievements)
        {
            if (inTurn.Tables.AchievementInfo.GetData(entry.achievementId) is not { } row || row.AchievementFuncId != (int)inDeed) continue;
            int value = (int)Math.Min(inMove(entry.progressValue), row.RequiredPoint);
            if (value == entry.progressValue) continue;
            entry.progressValue = value;
            if (!changed.Contains(entry)) changed.Add(entry);
        }
    }
}
