/*
 * Holds the progress of one battle pass period and the ids of its rewards.
 */
namespace Fair.Rules.Records;

public sealed class DbBattlePass(DateTime inUtcNow)
{
    /// <summary>
    /// Midnight of the given UTC day plus 14 days: 15:30 on the 1st gives 00:00 on the 15th.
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
