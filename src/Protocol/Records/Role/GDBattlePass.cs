/*
 * Holds battle pass progress, with the reward ids of the common and upgraded tracks in separate
 * lists.
 */
namespace Fair.Protocol;

public sealed class GDBattlePass : DataBase
{
    public long updateTimeTicks; // Unix seconds
    public bool isUpgrade;
    public int passExp;
    public List<int> getCommonRewardIdList = [];
    public List<int> getUpgradeRewardIdList = [];
    public bool isUpdatedTable;
}
