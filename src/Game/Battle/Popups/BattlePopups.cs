namespace Fair.Game.Battle.Popups;

/// <summary>The run asks and tells by the popups of its scene.</summary>
public sealed class BattlePopups(BattleScene inScene) : IBattlePopups
{
    public Task<SelectUpgradeData?> PickUpgrade(IReadOnlyList<SelectUpgradeData> inOffer, int inGrade) =>
        InRun(inScene.Show(new PickUpgrade(inOffer, inGrade)));

    public Task ShowUpgrade(BattleUpgradeInfo inCard) => InRun(inScene.ToastSystem.ShowUpgrade(inCard));

    public Task ShowEquipment(IReadOnlyList<int> inEquipmentIds) => Task.CompletedTask;

    public Task ShowFirstBattleEffect(BattleEffectInfo inBattleEffect) => Task.CompletedTask;

    public Task<BattleEffectInfo?> PickBattleEffect(IReadOnlyList<BattleEffectInfo> inOffer) => InRun(inScene.Show(new PickBattleEffect(inOffer)));

    public Task ShowBossClear(int inCount, int inBossLevel) => Task.CompletedTask;

    public Task ShowChallengeResult(bool isWin, ChallengeWaveInfo inChallenge) => Task.CompletedTask;

    private Task InRun(Task inShown) => inShown.WaitAsync(inScene.Battle.RunEnded);

    private Task<T> InRun<T>(Task<T> inAnswer) => inAnswer.WaitAsync(inScene.Battle.RunEnded);
}
