/*
 * Holds the daily quests: a shared point total with its rewarded ids, and one slot record per
 * quest.
 */
namespace Fair.Protocol;

public sealed class GDDailyQuest : DataBase
{
    public long targetTimeTick; // Unix seconds
    public int totalPoint;
    public List<int> rewardedIds = [];
    public List<GDDailyQuestSlotData> dailyQuests = [];
}

public sealed class GDDailyQuestSlotData : DataBase
{
    public int tableId;
    public int currentValue;
    public bool isRewarded;
}
