/*
 * Stores one quest day: its end in ticks, its points, the opened chests and the quest slots. After
 * Reset there are no slots until the caller fills dailyQuests again.
 */
namespace Fair.Game.Player;

public sealed class DbDailyQuest
{
    public long targetTimeTick { get; set; } // The end of the quest day
    public int totalPoint { get; set; }
    public List<int> rewardedIds { get; set; } = new(5); // Chests opened
    public List<DailyQuestSlotData> dailyQuests { get; set; } = [];

    public void Reset(long ticks)
    {
        dailyQuests = [];
        targetTimeTick = ticks;
        rewardedIds = new(5);
        totalPoint = 0;
    }
}

public sealed class DailyQuestSlotData
{
    public int TableId { get; set; }
    public int CurrentValue { get; set; }
    public bool IsRewarded { get; set; }
}
