namespace Fair.Game.Battle.Control;

/// <summary>The phases of a run, in the order in which they come.</summary>
public sealed partial class BattleManager
{
    private CancellationTokenSource run = new();
    private StopWatch stopWatch = new();
    private int pauses;
    private bool isOn, isDecided = true, isWon, isFallen, isPointerDown;

    /// <summary>Cancelled when the run ends: whatever a run waits for ends with it.</summary>
    public CancellationToken RunEnded => run.Token;

    /// <summary>While it is set, nothing in the fight moves.</summary>
    public bool isPause => pauses > 0;

    /// <summary>One side has fallen. In a moment it is known whether somebody comes back.</summary>
    public bool IsAlmostDecided => isFallen && !isDecided && Scene.IsSimulatePhase;

    /// <summary>A spin is being shown and paid out; no wave is decided meanwhile.</summary>
    public bool isSpinning { get; private set; }

    public DateTime BattleStartTime { get; private set; }

    /// <summary>Whole seconds of the run, pauses included; -1 until <see cref="SetBattlePlayTime"/>.</summary>
    public int BattlePlaySec { get; private set; } = -1;

    /// <summary>Monsters that player units killed in this wave, by monster id.</summary>
    public Dictionary<int, int> LastKilledMonsterCount { get; } = [];

    /// <summary>Told how a wave ended after which the run goes on.</summary>
    public Action<bool>? WaveClearCallback { get; set; }

    /// <summary>Told true when a golem blocks the way, and false when it is free again.</summary>
    public Action<bool>? UpdateChallengeModeCallback { get; set; }

    /// <summary>9999 for a run that fought no time at all, and less with every second, down to 0 after an hour.</summary>
    public int GetTotalBattleTimePoint => (int)((1 - Math.Min(1, stopWatch.Stop() / 3600)) * 9999);

    /// <summary>Game seconds, unless the run ends before.</summary>
    public Task Wait(double inSeconds) => Waits.Seconds(inSeconds, RunEnded);

    /// <summary>Ends at once when there is no pause.</summary>
    public Task WaitForPauseEnd() => Waits.While(() => isPause, RunEnded);

    public void Init()
    {
        EndFlows();
        run = new CancellationTokenSource();
        isOn = true;
        stopWatch = new StopWatch();
        stopWatch.Pause();
        (BattlePlaySec, BattleStartTime) = (-1, TimeStandard.Utc);
        Clean();
        if (PlayerSpawnSlotList.Count == 0) BuildBoards();
        foreach (var slot in PlayerSpawnSlotList.Concat(EnemySpawnSlotList)) slot.Init();
        ShowSlots(false);
        foreach (var control in ingameControlModule) control.Init();
        Log.Info($"设置游戏开始时间: {BattleStartTime}");
    }

    /// <summary>The first units come, and in hard runs the first modifier.</summary>
    public async Task BattleStart()
    {
        ShowSlots(true);
        foreach (var control in ingameControlModule) control.SetBattle();
        await BattleEffect.OfferStart();
    }

    public void ReadyWave()
    {
        ShowSlots(true);
        foreach (var control in ingameControlModule) control.WaveReady();
        BattleEffect.CheckBattleMode().Forget("the offer of a modifier");
    }

    /// <summary>Ends when everybody stands where he will fight.</summary>
    public async Task StartRunWave(float inRunSec)
    {
        Scene.PlaySFX("ingame_ui_wave_move");
        ShowSlots(false);
        await Task.WhenAll([.. ingameControlModule.Select(control => control.WaveStart(inRunSec))]);
    }

    public void SimulateWave()
    {
        foreach (var control in ingameControlModule) control.WaveSimulate();
        isDecided = isWon = isFallen = false;
        stopWatch.Resume();
    }

    public void ResultWave(bool isWin)
    {
        foreach (var control in ingameControlModule)
        {
            if (isWin) control.WaveWin();
            else control.WaveLose();
        }
        WaveClearCallback?.Invoke(isWin);
    }

    /// <summary>The survivors march on.</summary>
    public async Task EndRunWave(float inRunSec)
    {
        Scene.PlaySFX("ingame_ui_wave_comeback");
        await Task.WhenAll([.. ingameControlModule.Select(control => control.WaveEnd(inRunSec))]);
        ClearEffect();
    }

    /// <summary>Nothing of the run goes on by itself any more; what it brought about can still be read.</summary>
    public void EndFlows()
    {
        isDecided = true;
        run.Cancel();
    }

    public void Dispose()
    {
        EndFlows();
        foreach (var control in ingameControlModule) control.Dispose();
        ShowSlots(false);
        ClearEffect();
        Clean();
        isOn = false;
    }

    /// <summary>Holders are counted: a popup that closes does not let the fight go on under another one.</summary>
    public void BattlePause(bool onPause)
    {
        bool wasPause = isPause;
        pauses = Math.Max(0, pauses + (onPause ? 1 : -1));
        if (isPause == wasPause) return;
        if (isPause) stopWatch.Pause();
        else if (!isDecided) stopWatch.Resume();
        foreach (var control in ingameControlModule) control.BattlePause(isPause);
    }

    /// <summary>The fight stands still until the holder lets go: <c>using var pause = battle.Pause();</c></summary>
    public IDisposable Pause()
    {
        BattlePause(true);
        return new Hold(() => BattlePause(false));
    }

    public void AddUpgrade(SelectUpgradeData inUpgrade)
    {
        foreach (var control in ingameControlModule) control.UpdateUpgrade(inUpgrade);
    }

    public async Task ActiveBattleEffectToController(BattleEffectInfo inBattleEffect)
    {
        foreach (var control in ingameControlModule) await control.UpdateBattleEffect(inBattleEffect);
    }

    /// <summary>A golem blocks the way; without one, it is free again.</summary>
    public void UpdateChallengeMode(ChallengeWaveInfo? inChallengeData)
    {
        UnitControl.SetChallengeWaveEnemies(inChallengeData);
        UpdateChallengeModeCallback?.Invoke(inChallengeData != null);
    }

    /// <summary>Fixed by the first call.</summary>
    public int SetBattlePlayTime()
    {
        var now = TimeStandard.Utc;
        Log.Info($"获取游戏通话时间, battleStartTime: {BattleStartTime} battleEndTime: {now}");
        return BattlePlaySec >= 0 ? BattlePlaySec : BattlePlaySec = (int)(now - BattleStartTime).TotalSeconds;
    }

    protected override void OnUpdate()
    {
        if (!isPause && Scene.IsSimulatePhase)
        {
            foreach (var control in ingameControlModule) control.BattleUpdater();
            CheckClearWave();
        }
        FollowPointer();
    }

    /// <summary>
    /// The side that falls first has lost; if both fall together, it is ours. It is told once the fallen have left the field, since some come back.
    /// Neither a lost challenge nor a lesson ends the run.
    /// </summary>
    private void CheckClearWave()
    {
        if (isDecided || isSpinning) return;
        IEnumerable<UnitBase> ours = Unit.SpawnedPlayerUnits.Concat(Unit.SpawnedConsumablePlayerUnits), theirs = Unit.SpawnedEnemyUnits.Concat(Unit.SpawnedConsumableEnemyUnits);
        bool isOneOfOursLeft = ours.Any(IsLeft);
        isWon = !theirs.Any(IsLeft) && (isOneOfOursLeft || isWon);
        bool isLost = !isOneOfOursLeft && !isWon;
        isFallen = isWon || isLost;
        if (!isFallen || (isWon ? theirs : ours).Any(static unit => unit.activeSimulation)) return;
        isDecided = true;
        stopWatch.Pause();
        BattleTime.ResetTime();
        bool isEnd = Challenge.CurrentChallengeWave == null && !Player.IsTutorialRunning && (isLost || Wave.CurrentWave >= Wave.MaxWave);
        Scene.ShowResult(isEnd, isWon);

        static bool IsLeft(UnitBase inUnit) => inUnit.activeSimulation && inUnit.isInBattle;
    }

    private void ShowSlots(bool isShown)
    {
        foreach (var slot in PlayerSpawnSlotList.Concat(EnemySpawnSlotList)) slot.IsActive = isShown;
    }

    private void Clean()
    {
        LastKilledMonsterCount.Clear();
        (WaveClearCallback, UpdateChallengeModeCallback) = (null, null);
        (isSpinning, pauses) = (false, 0);
    }

    private void FollowPointer()
    {
        var pointer = Input.Pointer;
        if (isPointerDown && (pointer.IsNew || !pointer.IsDown)) BattleTouch.OnTouchUp();
        if (pointer.IsNew) BattleTouch.OnTouchDown();
        else if (pointer.IsDown) BattleTouch.OnTouch();
        if (pointer.IsNew && !pointer.IsDown) BattleTouch.OnTouchUp();
        isPointerDown = pointer.IsDown;
    }
}
