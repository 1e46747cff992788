/*
 * Holds the challenge wave now set and tells the battle of each change. The level, type, cooldown,
 * rewards and cleared set stay at zero or empty.
 */
using Fair.Tables;

namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IChallengeControl"/>
public sealed class ChallengeControl(BattleManager inBattle) : IngameControlBase(inBattle), IChallengeControl
{
    public int ChallengeWaveCooltime => 0;

    public int CurChallengeLevel => 0;

    public int CurChallengeTypeId => 0;

    public ChallengeWaveInfo? CurrentChallengeWave { get; private set; }

    public IReadOnlyList<FixedChallengeRewardData> CurChallnegeRewards { get; } = [];

    public IReadOnlySet<int> ClearChallengeIdSet { get; } = new HashSet<int>();

    /// <summary>
    /// The assignment runs before the call, so UpdateChallengeMode already finds the new wave in
    /// CurrentChallengeWave.
    /// </summary>
    public void SetChallengeWave(ChallengeWaveInfo inSetData) => Battle.UpdateChallengeMode(CurrentChallengeWave = inSetData);

    public Task CheckWaveReward(bool isWin) => Task.CompletedTask;

    /// <summary>
    /// A win and a loss end alike: the wave becomes null.
    /// </summary>
    public void ConfirmChallenge(bool isWin) => Battle.UpdateChallengeMode(CurrentChallengeWave = null);
}
