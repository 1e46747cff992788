using Fair.Game.Battle.Tasks;

namespace Fair.Robots;

/// <summary>Plays a run as a person would, by what the run offers its player, and answers what it asks.</summary>
public abstract class Robot : IBattlePopups
{
    /// <summary>Until the reels stand, and until everything has been seen that they brought.</summary>
    private const double REELS_TURN = 0.65, LOOKS = 0.7;

    /// <summary>Nobody spins for ever, not even with coins for it.</summary>
    protected const int PATIENCE = 60;

    /// <summary>The wave from which on a present waits; it comes when there is a myth for it.</summary>
    private const int PRESENT_WAVE = 10, FOR_MYTHS = 20;

    private BattleScene? scene;
    private bool hasPresent;

    /// <summary>A card that is given to the robot in the middle of the run.</summary>
    public eUpgradeType Present { get; init; }

    /// <summary>All that ruled the run so far.</summary>
    public List<eBattleEffectType> Modifiers { get; } = [];

    protected BattleScene Scene => scene ?? throw new InvalidOperationException("The robot plays no run.");

    protected BattleManager Battle => Scene.Battle;

    protected bool CanSpin => Battle.Spin.IsFreeSpin || Battle.Asset.CurrentCoin >= Battle.Spin.CurrentSpinCost;

    /// <summary>Plays until the run is over, or given up.</summary>
    public async Task Play(BattleScene inScene)
    {
        scene = inScene;
        Battle.Popups = this;
        var (tasks, waits) = (inScene.TaskSystem, Stage.Current.Waits);
        try
        {
            while (true)
            {
                await waits.Until(() => tasks.CurrentSceneTask is eSceneTaskType.BATTLE_READY or eSceneTaskType.BATTLE_EXIT or eSceneTaskType.NONE);
                if (tasks.GetCurrentTask<BattleTaskReady>() is not { } ready) return;
                TakePresent();
                await Prepare();
                ready.StartWave();
                await waits.Frames();
            }
        }
        catch (OperationCanceledException) when (Battle.RunEnded.IsCancellationRequested)
        {
            // in the middle of something
        }
    }

    public abstract Task<SelectUpgradeData?> PickUpgrade(IReadOnlyList<SelectUpgradeData> inOffer, int inGrade);

    public async Task<BattleEffectInfo?> PickBattleEffect(IReadOnlyList<BattleEffectInfo> inOffer)
    {
        var effect = await Choose(inOffer);
        Modifiers.Add(effect.EffectId);
        return effect;
    }

    public virtual Task ShowUpgrade(BattleUpgradeInfo inCard) => Task.CompletedTask;

    public virtual Task ShowEquipment(IReadOnlyList<int> inEquipmentIds) => Task.CompletedTask;

    public virtual Task ShowFirstBattleEffect(BattleEffectInfo inBattleEffect)
    {
        Modifiers.Add(inBattleEffect.EffectId);
        return Task.CompletedTask;
    }

    public virtual Task ShowBossClear(int inCount, int inBossLevel) => Task.CompletedTask;

    public virtual Task ShowChallengeResult(bool isWin, ChallengeWaveInfo inChallenge) => Task.CompletedTask;

    protected abstract Task<BattleEffectInfo> Choose(IReadOnlyList<BattleEffectInfo> inOffer);

    /// <summary>What it does before it calls for the fight.</summary>
    protected abstract Task Prepare();

    /// <summary>People need a moment for everything.</summary>
    protected Task Take(double inSeconds) => Battle.Wait(inSeconds);

    /// <summary>Pulls the lever and waits until everything has come.</summary>
    protected async Task Spin()
    {
        if (Battle.Spin.TrySpin() == eSpinType.NONE) return;
        Battle.StartSpin();
        await Take(REELS_TURN);
        await Battle.ResultSpin();
        await Take(LOOKS);
        Battle.ResetSpin();
    }

    /// <summary>The weakest three that can become one, if there are any.</summary>
    protected bool Merge()
    {
        var (id, slot) = Battle.Slot.PlayerSlotDic.Where(static slot => slot.Value.IsMergeable).OrderBy(static slot => slot.Value.UnitGrade).FirstOrDefault();
        if (slot == null) return false;
        Battle.Unit.MergeUnit(id);
        return true;
    }

    private void TakePresent()
    {
        if (hasPresent || Present == eUpgradeType.NONE || Battle.Wave.CurrentWave < PRESENT_WAVE) return;
        var card = new SelectUpgradeData(Battle.LocalSheet.Upgrade.InfoDic[Present], Battle.Upgrade.GetActiveUpgradeValue(Present) + 1);
        if (card.TableData.TargetType >= FOR_MYTHS)
        {
            if (Battle.Unit.SpawnedPlayerUnits.FirstOrDefault(static unit => unit.UnitGrade >= UnitBase.MYTH_GRADE) is not { } myth) return;
            card.DataDic["target_spawn_id"] = myth.spawnId;
        }
        hasPresent = true;
        Battle.Upgrade.AddUpgrade(card);
    }
}
