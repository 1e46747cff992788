/*
 * Holds the battle pass as the server last sent it and shows it read-only through its own Data and
 * UserBattlePassData. To claim, Due finds the steps that are reached and not yet taken, the
 * service is asked, and Show presents the goods. A claim adds nothing to the lists of taken ids
 * here; they arrive with ConvertFromServer. That call also selects the table sheet from which the
 * steps are read.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartBattlePass(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartBattlePass, IContentsPartBattlePass.IData, IUserBattlePassData
{
    private DbBattlePass pass = new(TimeStandard.Utc);

    public IContentsPartBattlePass.IData Data => this;

    public IUserBattlePassData UserBattlePassData => this;

    public long UpdateTimeTicks => pass.updateTimeTicks;
    public bool IsUpgrade => pass.isUpgrade;
    /// <summary>
    /// Leaves out experience that Hub.Reward still counts as unseen: 120 with 30 unseen shows 90.
    /// Due uses the full 120, so a step can be claimable before the shown number reaches it.
    /// </summary>
    public int PassExp => (int)Math.Max(0, pass.passExp - Hub.Reward.Unseen(eAssetType.PASS_EXP));
    public bool IsUpdatedTable => pass.isUpdatedTable;
    public IReadOnlyList<int> GetCommonRewardIdList => pass.getCommonRewardIdList;
    public IReadOnlyList<int> GetUpgradeRewardIdList => pass.getUpgradeRewardIdList;

    public Action? UpdateBattlePassCallback { get; set; }

    /// <summary>
    /// Read anew at each use, because SetBattlePass may change the sheet.
    /// </summary>
    private static IEnumerable<CommonBattlePassInfo> Steps => GameControl.LocalSheet.BattlePass.PassDataPerLevelDic.Values;

    /// <summary>
    /// Lets go of the listener only; the pass itself stays.
    /// </summary>
    public override void Reset() => UpdateBattlePassCallback = null;

    public void ConvertFromServer(DbBattlePass inPass)
    {
        pass = inPass;
        GameControl.LocalSheet.SetBattlePass(inPass.isUpdatedTable);
    }

    /// <summary>
    /// DefaultIfEmpty makes this 0 when nothing was taken, where Max alone would throw. The result
    /// is a step's id.
    /// </summary>
    public int GetBiggestCommonRewardWaveIndex() => pass.getCommonRewardIdList.DefaultIfEmpty().Max();

    public int GetBiggestUpgradeRewardWaveIndex() => pass.getUpgradeRewardIdList.DefaultIfEmpty().Max();

    public async Task CheckDailyUpdate()
    {
        // The stored time is when the next update falls due; until it has passed, the server is
        // not asked.
        if (pass.updateTimeTicks >= TimeStandard.Utc.Ticks) return;
        using var busy = Hub.Screen?.Busy();
        await BattlePassService.CheckDailyUpdate(new BattlePass_CheckDailyUpdate());
    }

    public void AddBattlePassExp(int inGetValue)
    {
        // Added as long and kept within 0 and int.MaxValue, so a large gain cannot wrap to a
        // negative number.
        pass.passExp = (int)Math.Clamp((long)pass.passExp + inGetValue, 0, int.MaxValue);
        UpdateBattlePassCallback?.Invoke();
    }

    public bool HasRewardAbleToBuy() => Due(isUpgrade: false).Count > 0 || Due(isUpgrade: true).Count > 0;

    /// <summary>
    /// Tells only that the step exists and is not taken; experience and upgrade are left to Due,
    /// which ConfirmReward consults.
    /// </summary>
    public bool IsAbleReward(int inLevel, bool isUpgrade) =>
        GameControl.LocalSheet.BattlePass.PassDataPerLevelDic.TryGetValue(inLevel, out var step) && !Taken(isUpgrade).Contains(step.Id);

    public async Task<bool> ConfirmReward(int inLevel, bool isUpgrade)
    {
        // A step that is not due ends here, without a request or a message.
        if (Due(isUpgrade).Find(step => step.Level == inLevel) is not { } due) return false;
        var reply = await BattlePassService.ConfirmReward(new BattlePass_ConfirmReward { level = inLevel, isUpgrade = isUpgrade });
        if (reply.code != 0)
        {
            Hub.TellRefusal("OnTouchBattlePassItem.ConfirmReward Error", reply.error);
            return false;
        }
        Show([(due, isUpgrade)]);
        return true;
    }

    public async Task<bool> TryConfirmAllReward()
    {
        // Gathered before the request, since a state arriving meanwhile may mark these steps as
        // taken and Due would then miss them.
        List<(CommonBattlePassInfo, bool)> due = [.. Due(isUpgrade: false).Select(static step => (step, false)), .. Due(isUpgrade: true).Select(static step => (step, true))];
        if (due.Count == 0)
        {
            Log.Info("받을 수 있는 보상이 없어요");
            return false;
        }
        var reply = await BattlePassService.ConfirmAllReward(new BattlePass_ConfirmAllReward());
        if (reply.code != 0)
        {
            Hub.TellRefusal("OnTouchGetAllReward TryConfirmAllReward", reply.error);
            return false;
        }
        Show(due);
        return true;
    }

    public void SetUpdateTime(long inSeconds) => pass.updateTimeTicks = TimeStandard.ConvertStampToTicks(inSeconds, false);

    public bool ConfirmPassUpgrade() => pass.isUpgrade = true;

    /// <summary>
    /// The upgrade track gives nothing until the pass is upgraded.
    /// </summary>
    private List<CommonBattlePassInfo> Due(bool isUpgrade) =>
        isUpgrade && !pass.isUpgrade ? [] : BattlePassRewards.Due(Steps, pass.passExp, Taken(isUpgrade));

    private List<int> Taken(bool isUpgrade) => isUpgrade ? pass.getUpgradeRewardIdList : pass.getCommonRewardIdList;

    private void Show(List<(CommonBattlePassInfo Step, bool IsUpgrade)> inRewards)
    {
        // Index 0 holds the common amount and 1 the upgrade amount. Equal goods merge into one
        // entry, so 100 and 200 show as 300; the sum is long to leave room beyond int.
        var goods = inRewards.GroupBy(static reward => reward.Step.GoodsId, static reward => (long)reward.Step.GoodsValues[reward.IsUpgrade ? 1 : 0]);
        // Not awaited, so a claim reports success without waiting for the player to close the
        // rewards.
        Hub.Reward.ShowAssets([.. goods.Select(static rows => AssetRewardLocalData.Of(rows.Key, rows.Sum()))]).Forget("the rewards of the pass");
    }
}
