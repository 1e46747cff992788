namespace Fair.Game.Player;

public sealed class ContentsPartBattlePass(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartBattlePass, IContentsPartBattlePass.IData
{
    private DbBattlePass pass = new(TimeStandard.Utc);

    public IContentsPartBattlePass.IData Data => this;

    public IUserBattlePassData UserBattlePassData => pass;

    public bool IsUpdatedTable => pass.isUpdatedTable;

    public Action? UpdateBattlePassCallback { get; set; }

    private static IEnumerable<CommonBattlePassInfo> Steps => GameControl.LocalSheet.BattlePass.PassDataPerLevelDic.Values;

    public override void Reset() => UpdateBattlePassCallback = null;

    public void ConvertFromServer(DbBattlePass inPass)
    {
        pass = inPass;
        GameControl.LocalSheet.SetBattlePass(inPass.isUpdatedTable);
    }

    public int GetBiggestCommonRewardWaveIndex() => pass.getCommonRewardIdList.DefaultIfEmpty().Max();

    public int GetBiggestUpgradeRewardWaveIndex() => pass.getUpgradeRewardIdList.DefaultIfEmpty().Max();

    public async Task CheckDailyUpdate()
    {
        if (pass.updateTimeTicks >= TimeStandard.Utc.Ticks) return;
        using var busy = Hub.Screen?.Busy();
        var reply = await BattlePassService.CheckDailyUpdate(new BattlePass_CheckDailyUpdate());
        if (reply.code != 0 || reply.GetData() is not { } answer) return;
        pass.ResetAndUpdated(TimeStandard.ConvertStampToTicks(answer.targetUpdatedTime, false));
        GameControl.LocalSheet.SetBattlePass(true);
    }

    public void AddBattlePassExp(int inGetValue)
    {
        pass.passExp = (int)Math.Clamp((long)pass.passExp + inGetValue, 0, int.MaxValue);
        UpdateBattlePassCallback?.Invoke();
    }

    public bool HasRewardAbleToBuy() => Due(isUpgrade: false).Count > 0 || Due(isUpgrade: true).Count > 0;

    public bool IsAbleReward(int inLevel, bool isUpgrade) =>
        GameControl.LocalSheet.BattlePass.PassDataPerLevelDic.TryGetValue(inLevel, out var step) && !Taken(isUpgrade).Contains(step.Id);

    public bool ConfirmReward(int inLevel, bool isUpgrade)
    {
        if (!IsAbleReward(inLevel, isUpgrade)) return false;
        Take([(GameControl.LocalSheet.BattlePass.PassDataPerLevelDic[inLevel], isUpgrade)]);
        return true;
    }

    public async Task<bool> TryConfirmReward(int inLevel, bool isUpgrade)
    {
        if (!Due(isUpgrade).Exists(step => step.Level == inLevel)) return false;
        var reply = await BattlePassService.ConfirmReward(new BattlePass_ConfirmReward { level = inLevel, isUpgrade = isUpgrade });
        if (reply.code != 0)
        {
            Hub.Screen?.Say(reply.error);
            return false;
        }
        if (reply.GetData()?.targetUpdatedTime is > 0 and var end) SetUpdateTime(end);
        ConfirmReward(inLevel, isUpgrade);
        return true;
    }

    public async Task<bool> TryConfirmAllReward()
    {
        if (!HasRewardAbleToBuy()) return false;
        var reply = await BattlePassService.ConfirmAllReward(new BattlePass_ConfirmAllReward());
        if (reply.code != 0)
        {
            Hub.Screen?.Say(reply.error);
            return false;
        }
        if (reply.GetData()?.targetUpdatedTime is > 0 and var end) SetUpdateTime(end);
        Take([.. Due(isUpgrade: false).Select(static step => (step, false)), .. Due(isUpgrade: true).Select(static step => (step, true))]);
        return true;
    }

    public void SetUpdateTime(long inSeconds) => pass.updateTimeTicks = TimeStandard.ConvertStampToTicks(inSeconds, false);

    public bool ConfirmPassUpgrade() => pass.isUpgrade = true;

    private List<CommonBattlePassInfo> Due(bool isUpgrade) =>
        isUpgrade && !pass.isUpgrade ? [] : BattlePassRewards.Due(Steps, pass.passExp, Taken(isUpgrade));

    private List<int> Taken(bool isUpgrade) => isUpgrade ? pass.getUpgradeRewardIdList : pass.getCommonRewardIdList;

    private void Take(List<(CommonBattlePassInfo Step, bool IsUpgrade)> inRewards)
    {
        if (inRewards.Count == 0) return; // The state was read anew while the server answered, and holds them
        foreach (var (step, isUpgrade) in inRewards) Taken(isUpgrade).Add(step.Id);
        var goods = inRewards.GroupBy(static reward => reward.Step.GoodsId, static reward => (long)reward.Step.GoodsValues[reward.IsUpgrade ? 1 : 0]);
        Hub.Reward.ShowAssets([.. goods.Select(static rows => AssetRewardLocalData.Of(rows.Key, rows.Sum()))]).Forget("the rewards of the pass");
        GoOnWithNewPass();
    }

    private void GoOnWithNewPass()
    {
        var (common, upgrade) = (pass.getCommonRewardIdList.Count, pass.getUpgradeRewardIdList.Count);
        if (!BattlePassRewards.IsFirstPassOver(pass.isUpgrade, pass.isUpdatedTable, Steps.Count(), common, upgrade)) return;
        (pass.isUpdatedTable, pass.passExp) = (true, 0);
        pass.getCommonRewardIdList.Clear();
        pass.getUpgradeRewardIdList.Clear();
        GameControl.LocalSheet.SetBattlePass(true);
    }
}
