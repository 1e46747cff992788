/*
 * Holds the stored state of a player's battle pass, and a read-only view of it; ResetAndUpdated
 * begins a period by putting new lists in place, not by emptying the old ones.
 */
namespace Fair.Game.Player;

public sealed class DbBattlePass(DateTime inUtcNow)
{
    /// <summary>
    /// Counted from midnight of the creation date: made on the 1st at 15:30, it ends on the 15th at
    /// 00:00.
    /// </summary>
    public long updateTimeTicks { get; set; } = inUtcNow.Date.AddDays(14).Ticks;
    public bool isUpgrade { get; set; }
    public int passExp { get; set; }
    public List<int> getCommonRewardIdList { get; set; } = [];
    public List<int> getUpgradeRewardIdList { get; set; } = [];
    public bool isUpdatedTable { get; set; } = true;

    public void ResetAndUpdated(long ticks)
    {
        updateTimeTicks = ticks;
        isUpgrade = false;
        passExp = 0;
        isUpdatedTable = true;
        getCommonRewardIdList = [];
        getUpgradeRewardIdList = [];
    }
}

/// <summary>The battle pass, to read.</summary>
public interface IUserBattlePassData
{
    long UpdateTimeTicks { get; }
    bool IsUpgrade { get; }
    int PassExp { get; }
    bool IsUpdatedTable { get; }
    IReadOnlyList<int> GetCommonRewardIdList { get; }
    IReadOnlyList<int> GetUpgradeRewardIdList { get; }
}
