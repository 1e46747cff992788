/*
 * Runs the challenges of a battle, from the waiting time to the outcome. WaveEnd opens the first
 * level at a certain wave and later counts the waiting down. SetChallengeWave starts a challenge
 * and draws its rewards, WaveWin and WaveLose report the result, and ConfirmChallenge sets level,
 * next type and waiting time. CurrentChallengeWave is null outside a challenge, and the wave
 * methods use that to tell the two apart, so ConfirmChallenge has to come after them.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="IChallengeControl"/>
public sealed partial class ChallengeControl(BattleManager inBattle) : IngameControlBase(inBattle), IChallengeControl
{
    /// <summary>The fight itself ends as a wave, which takes one off the waiting.</summary>
    private const int OWN_WAVE = 1;

    /// <summary>
    /// Has to equal WON_CHALLENGES in MissionControl, or won challenges would count for the wrong
    /// missions.
    /// </summary>
    private const int MISSION_WON = 10;

    private readonly List<FixedChallengeRewardData> curChallnegeRewards = [];
    private readonly HashSet<int> clearChallengeIdSet = [];

    /// <summary>The wave before which each challenge was first tried.</summary>
    private readonly Dictionary<int, int> challengeOpenWave = [];

    public int ChallengeWaveCooltime { get; private set; }

    public int CurChallengeLevel { get; private set; }

    public int CurChallengeTypeId { get; private set; }

    public ChallengeWaveInfo? CurrentChallengeWave { get; private set; }

    public IReadOnlyList<FixedChallengeRewardData> CurChallnegeRewards => curChallnegeRewards;

    public IReadOnlySet<int> ClearChallengeIdSet => clearChallengeIdSet;

    private ChallengeWaveLocalSheetData Sheet => Battle.LocalSheet.ChallengeWave;

    public override void Init()
    {
        ChallengeWaveCooltime = CurChallengeLevel = CurChallengeTypeId = 0;
        CurrentChallengeWave = null;
        curChallnegeRewards.Clear();
        clearChallengeIdSet.Clear();
        challengeOpenWave.Clear();
        lastAmbushNumber = lastFailureNumber = -1;
    }

    public void SetChallengeWave(ChallengeWaveInfo inSetData)
    {
        CurrentChallengeWave = inSetData;
        curChallnegeRewards.Clear();
        // Each reward is rolled on its own, so one challenge may give several or none. The four
        // arrays are read by the same index, and the others must be at least as long as
        // RewardType.
        for (int i = 0; i < inSetData.RewardType.Length; i++)
            if (Battle.Well512.Next(0, Ratio.ONE) < inSetData.RewardProb[i])
                curChallnegeRewards.Add(new(inSetData.RewardType[i], inSetData.RewardId[i], inSetData.RewardValue[i]));
        // TryAdd keeps the wave of the first try when a challenge is tried again. TellResult looks
        // the id up and would throw without an entry.
        challengeOpenWave.TryAdd(inSetData.Id, Battle.Wave.CurrentWave);
        Battle.BattleLog.AddTotalChallengeCount(1);
        Battle.UpdateChallengeMode(inSetData);
    }

    public override Task WaveStart(float inRunSec)
    {
        if (CurrentChallengeWave != null) Say(Battle.Scene.AmbushVoices, ref lastAmbushNumber);
        return Task.CompletedTask;
    }

    /// <summary>From a certain wave on they come, and then again and again.</summary>
    public override Task WaveEnd(float inRunSec)
    {
        if (CurChallengeLevel == 0)
        {
            // Until that wave the level stays 0. Then it becomes 1 with no waiting, so the first
            // challenge may be faced at once.
            if (Battle.Wave.CurrentWave < Sheet.FirstShowWave(Battle.CurBattleMode)) return Task.CompletedTask;
            (ChallengeWaveCooltime, CurChallengeLevel) = (0, 1);
            UpdateChallengeType();
        }
        else if (ChallengeWaveCooltime > 0)
        {
            ChallengeWaveCooltime--;
        }
        return Task.CompletedTask;
    }

    public override void WaveWin()
    {
        if (CurrentChallengeWave == null) return;
        TellResult(CurrentChallengeWave, true);
        Battle.Mission.UpdateMission(MISSION_WON);
    }

    public override void WaveLose()
    {
        if (CurrentChallengeWave != null) TellResult(CurrentChallengeWave, false);
    }

    public void ConfirmChallenge(bool isWin)
    {
        if (CurrentChallengeWave is not { } row) return;
        if (isWin)
        {
            // Winning a lower step does not take levels away: at level 4, a won step 2 gives
            // max(4, 3) = 4, and a won step 4 gives 5.
            CurChallengeLevel = Math.Max(CurChallengeLevel, row.ChallengeStep + 1);
            clearChallengeIdSet.Add(row.Id);
            Battle.BattleLog.AddSucceedChallengeCount(1);
        }
        UpdateChallengeType();
        curChallnegeRewards.Clear();
        CurrentChallengeWave = null;
        ChallengeWaveCooltime = OWN_WAVE + (isWin ? Sheet.SuccessCooltimeWave(Battle.CurBattleMode) : Sheet.FaildCooltimeWave(Battle.CurBattleMode));
        // With a waiting time of 3 and a haste of 1 the result is 1 + 3 - 1 = 3. A large haste can
        // bring it to 0 or below, where WaveEnd leaves it.
        if (Battle.BattleEffect.GetBattleEffect(eBattleEffectType.SPEED_CHALLENGE, out var haste)) ChallengeWaveCooltime -= haste.TableData.UpgradeValues[0];
        Battle.UpdateChallengeMode(null);
    }

    /// <summary>What the next golem guards.</summary>
    private void UpdateChallengeType()
    {
        // Draws by weight, after a loss as well as a win. A mode without weights keeps the type it
        // had.
        if (Sheet.RandomTypeProbs(Battle.CurBattleMode) is { } weights)
            CurChallengeTypeId = Lottery.Draw([.. weights], type => type.Value, Battle.Well512.Below).Key;
    }
}
