/*
 * Wraps the battle pass state in the role for the commands that claim its rewards. The constructor
 * picks the table of steps, Due and AllDue work out what can be claimed, Claim records and pays
 * it, and GoOn switches to the new pass. A caller checks what is due before Claim, which checks
 * nothing itself, and calls GoOn last.
 */
using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>The free and the premium track of the pass that the player is on.</summary>
internal sealed class PassTracks
{
    private readonly GDRole role;

    public PassTracks(Turn inTurn)
    {
        role = inTurn.Role;
        // Chosen once: after GoOn has set isUpdatedTable, Steps still holds the first pass, so
        // further claims need a new PassTracks.
        Steps = role.battlePass.isUpdatedTable
            ? [.. inTurn.Tables.BattlePassInfo.Values.Select(row => new CommonBattlePassInfo(row))]
            : [.. inTurn.Tables.LegacyBattlePassInfo.Values.Select(row => new CommonBattlePassInfo(row))];
    }

    public List<CommonBattlePassInfo> Steps { get; }

    /// <summary>
    /// This is the role's own list, not a copy, so what Claim adds to it changes the role.
    /// </summary>
    public List<int> Taken(bool isUpgrade) => isUpgrade ? role.battlePass.getUpgradeRewardIdList : role.battlePass.getCommonRewardIdList;

    /// <summary>
    /// The premium track has nothing due until the role's pass is upgraded.
    /// </summary>
    public List<CommonBattlePassInfo> Due(bool isUpgrade) =>
        isUpgrade && !role.battlePass.isUpgrade ? [] : BattlePassRewards.Due(Steps, role.battlePass.passExp, Taken(isUpgrade));

    /// <summary>On both tracks.</summary>
    public List<(CommonBattlePassInfo Step, bool IsUpgrade)> AllDue =>
        [.. Due(false).Select(static step => (step, false)), .. Due(true).Select(static step => (step, true))];

    public static int AmountOf(CommonBattlePassInfo inStep, bool isUpgrade) => inStep.GoodsValues[isUpgrade ? 1 : 0];

    public void Claim(CommonBattlePassInfo inStep, bool isUpgrade)
    {
        Taken(isUpgrade).Add(inStep.Id);
        Goods.GiveAsset(role, inStep.GoodsId, AmountOf(inStep, isUpgrade));
    }

    /// <summary>Whoever is through with the first pass begins the new one.</summary>
    public void GoOn()
    {
        var pass = role.battlePass;
        var (common, upgrade) = (Taken(false).Count, Taken(true).Count);
        if (!BattlePassRewards.IsFirstPassOver(pass.isUpgrade, pass.isUpdatedTable, Steps.Count, common, upgrade)) return;
        (pass.isUpdatedTable, pass.passExp, pass.getCommonRewardIdList, pass.getUpgradeRewardIdList) = (true, 0, [], []);
    }
}
