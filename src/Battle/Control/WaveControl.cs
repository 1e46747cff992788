/*
 * Counts the waves from 1 to the number of entries in CurBattleWaveData, where ConfirmWave stops;
 * CheckWaveReward completes at once and pays nothing.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IWaveControl"/>
public sealed class WaveControl(BattleManager inBattle) : IngameControlBase(inBattle), IWaveControl
{
    public int MaxWave => Battle.CurBattleWaveData.Count;

    public int ClearWave { get; set; }

    public int CurrentWave { get; internal set; } = 1;

    public Task CheckWaveReward() => Task.CompletedTask;

    public void ConfirmWave() => CurrentWave = Math.Min(CurrentWave + 1, MaxWave);
}
