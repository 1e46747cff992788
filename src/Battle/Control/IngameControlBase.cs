namespace Fair.Game.Battle.Control;

/// <summary>
/// One of those who share the rules of a run. Each hears of every phase, in the order that <see cref="BattleManager"/> states,
/// and overrides those in which it has something to do.
/// </summary>
public abstract class IngameControlBase(BattleManager inBattle) : IIngameControlBase
{
    public OrderedDictionary<eUpgradeType, SelectUpgradeData> ActiveUpgradeValue { get; } = [];

    protected BattleManager Battle => inBattle;

    /// <summary>A new run: everything of the last one is forgotten.</summary>
    public virtual void Init() { }

    /// <summary>The run is over.</summary>
    public virtual void Dispose() { }

    /// <summary>Once, when everybody has been initialised.</summary>
    public virtual void SetBattle() { }

    /// <summary>Each frame of a fight, but not in a pause.</summary>
    public virtual void BattleUpdater() { }

    public virtual void BattlePause(bool onPause) { }

    /// <summary>The player may spin and arrange his board.</summary>
    public virtual void WaveReady() { }

    /// <summary>Both sides march in. The fight begins when everybody's task has ended.</summary>
    public virtual Task WaveStart(float inRunSec) => Task.CompletedTask;

    /// <summary>The fight begins.</summary>
    public virtual void WaveSimulate() { }

    /// <summary>The survivors march on to the next board.</summary>
    public virtual Task WaveEnd(float inRunSec) => Task.CompletedTask;

    public virtual void WaveWin() { }

    public virtual void WaveLose() { }

    /// <summary>The player took a card.</summary>
    public virtual void UpdateUpgrade(SelectUpgradeData inUpgrade) { }

    /// <summary>A modifier begins to rule the run. The next controller hears of it when this task has ended.</summary>
    public virtual Task UpdateBattleEffect(BattleEffectInfo inBattleEffect) => Task.CompletedTask;
}
