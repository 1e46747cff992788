namespace Fair.Game.Popups;

/// <summary>How far a quest or an achievement is.</summary>
public enum DailySlotStatus
{
    NONE = 0,
    REWARD_ABLE = 1,
    ALREADY_REWARD = 2,
}
