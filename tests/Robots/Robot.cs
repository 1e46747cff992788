using Fair.Engine;
using Fair.Game.Battle.Control;
using Fair.Game.Battle.Tasks;
using Fair.Game.Shell;
using Fair.Tables;

namespace Fair.Robots;

/// <summary>Plays a run as a person would, by what the run offers its player, and answers what it asks.</summary>
public abstract class Robot : IBattlePopups
{
    /// <summary>Nobody presses a button again in the same moment.</summary>
    private const double BETWEEN_SPINS = 0.7;

    private BattleScene? scene;

    protected BattleScene Scene => scene ?? throw new InvalidOperationException("The robot plays no run.");

    protected BattleManager Battle => Scene.Battle;

    protected bool CanSpin => Battle.Spin.IsFreeSpin || Battle.Asset.CurrentCoin >= Battle.Spin.CurrentSpinCost;

    /// <summary>Plays until the run is over.</summary>
    public async Task Play(BattleScene inScene)
    {
        scene = inScene;
        Battle.Popups = this;
        var (tasks, waits) = (inScene.TaskSystem, Stage.Current.Waits);
        while (true)
        {
            await waits.Until(() => tasks.CurrentSceneTask is eSceneTaskType.BATTLE_READY or eSceneTaskType.BATTLE_EXIT or eSceneTaskType.NONE);
            if (tasks.GetCurrentTask<BattleTaskReady>() is not { } ready) return;
            await Prepare();
            ready.StartWave();
            await waits.Frames();
        }
    }

    public abstract Task<SelectUpgradeData?> PickUpgrade(IReadOnlyList<SelectUpgradeData> inOffer, int inGrade);

    public abstract Task<BattleEffectInfo?> PickBattleEffect(IReadOnlyList<BattleEffectInfo> inOffer);

    public virtual Task ShowUpgrade(BattleUpgradeInfo inCard) => Task.CompletedTask;

    public virtual Task ShowEquipment(IReadOnlyList<int> inEquipmentIds) => Task.CompletedTask;

    public virtual Task ShowFirstBattleEffect(BattleEffectInfo inBattleEffect) => Task.CompletedTask;

    public virtual Task ShowBossClear(int inCount, int inBossLevel) => Task.CompletedTask;

    public virtual Task ShowChallengeResult(bool isWin, ChallengeWaveInfo inChallenge) => Task.CompletedTask;

    /// <summary>What it does before it calls for the fight.</summary>
    protected abstract Task Prepare();

    /// <summary>Pulls the lever and waits until everything has come.</summary>
    protected async Task Spin()
    {
        if (Battle.Spin.TrySpin() == eSpinType.NONE) return;
        Battle.StartSpin();
        await Battle.Wait(BETWEEN_SPINS);
        await Battle.ResultSpin();
        Battle.ResetSpin();
    }

    /// <summary>True if any three could become one.</summary>
    protected bool Merge()
    {
        foreach (var (id, slot) in Battle.Slot.PlayerSlotDic)
        {
            if (!slot.IsMergeable) continue;
            Battle.Unit.MergeUnit(id);
            return true;
        }
        return false;
    }
}
