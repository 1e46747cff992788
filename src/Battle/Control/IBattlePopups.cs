namespace Fair.Game.Battle.Control;

/// <summary>
/// What a run shows its player by itself, and what it asks him: popups in the game, a robot in a run without a window.
/// Each task ends when the popup has closed, and is cancelled when the run ends.
/// </summary>
public interface IBattlePopups
{
    /// <summary>One of these cards; none if there was nothing to choose.</summary>
    Task<SelectUpgradeData?> PickUpgrade(IReadOnlyList<SelectUpgradeData> inOffer, int inGrade);

    /// <summary>The card that a spin brought. Ends however it goes away.</summary>
    Task ShowUpgrade(BattleUpgradeInfo inCard);

    Task ShowEquipment(IReadOnlyList<int> inEquipmentIds);

    /// <summary>The modifier that a hard run begins with.</summary>
    Task ShowFirstBattleEffect(BattleEffectInfo inBattleEffect);

    /// <summary>One of these modifiers; none if there was nothing to choose.</summary>
    Task<BattleEffectInfo?> PickBattleEffect(IReadOnlyList<BattleEffectInfo> inOffer);

    Task ShowBossClear(int inCount, int inBossLevel);

    Task ShowChallengeResult(bool isWin, ChallengeWaveInfo inChallenge);
}
