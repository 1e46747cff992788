/*
 * Answers every popup with a task that is already complete, so a fight that awaits one goes on at
 * once, without game time passing. Picks return the first entry of the offer, or null when the
 * offer is empty.
 */
namespace Fair.Robots;

/// <summary>A player who takes whatever is offered first, and looks at nothing.</summary>
public sealed class FirstOffers : IBattlePopups
{
    public Task<SelectUpgradeData?> PickUpgrade(IReadOnlyList<SelectUpgradeData> inOffer, int inGrade) => Task.FromResult(inOffer.FirstOrDefault());

    public Task ShowUpgrade(BattleUpgradeInfo inCard) => Task.CompletedTask;

    public Task ShowEquipment(IReadOnlyList<int> inEquipmentIds) => Task.CompletedTask;

    public Task ShowFirstBattleEffect(BattleEffectInfo inBattleEffect) => Task.CompletedTask;

    public Task<BattleEffectInfo?> PickBattleEffect(IReadOnlyList<BattleEffectInfo> inOffer) => Task.FromResult(inOffer.FirstOrDefault());

    public Task ShowBossClear(int inCount, int inBossLevel) => Task.CompletedTask;

    public Task ShowChallengeResult(bool isWin, ChallengeWaveInfo inChallenge) => Task.CompletedTask;
}
