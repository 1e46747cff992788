/*
 * Shows the popups a run asks for and hands their tasks back to it. Each method wraps its
 * arguments in a wish for the scene, except the upgrade notice, which goes to the toasts. Every
 * task passes through InRun, which ties the wait to the end of the run.
 */
namespace Fair.Game.Battle.Popups;

/// <summary>The run asks and tells by the popups of its scene.</summary>
public sealed class BattlePopups(BattleScene inScene) : IBattlePopups
{
    public Task<SelectUpgradeData?> PickUpgrade(IReadOnlyList<SelectUpgradeData> inOffer, int inGrade) =>
        InRun(inScene.Show(new PickUpgrade(inOffer, inGrade)));

    public Task ShowUpgrade(BattleUpgradeInfo inCard) => InRun(inScene.ToastSystem.ShowUpgrade(inCard));

    public Task ShowEquipment(IReadOnlyList<int> inEquipmentIds) => InRun(inScene.Show(new NewItems(inEquipmentIds)));

    public Task ShowFirstBattleEffect(BattleEffectInfo inBattleEffect) => InRun(inScene.Show(new ShowRule(inBattleEffect)));

    public Task<BattleEffectInfo?> PickBattleEffect(IReadOnlyList<BattleEffectInfo> inOffer) => InRun(inScene.Show(new PickBattleEffect(inOffer)));

    public Task ShowBossClear(int inCount, int inBossLevel) => InRun(inScene.Show(new BossClear(inCount, inBossLevel)));

    public Task ShowChallengeResult(bool isWin, ChallengeWaveInfo inChallenge) => InRun(inScene.Show(new ChallengeResult(isWin, inChallenge)));

    /// <summary>
    /// A run can end while a popup is still open, so the wait must not hang on the player's answer
    /// alone.
    /// </summary>
    private Task InRun(Task inShown) => inShown.OrUntil(inScene.Battle.RunEnded);

    private Task<T> InRun<T>(Task<T> inAnswer) => inAnswer.OrUntil(inScene.Battle.RunEnded);
}
