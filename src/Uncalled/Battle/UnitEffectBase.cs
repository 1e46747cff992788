/*
 * Counts down a duration frame by frame and calls OnComplete when it runs out; a paused battle
 * stops the count.
 */
using Fair.Game.Battle.Control;

namespace Fair.Game.Battle.Effects;

/// <summary>Something that rides on a unit for a while.</summary>
public abstract class UnitEffectBase : Node
{
    /// <summary>
    /// Null means no countdown runs, so OnComplete is not called.
    /// </summary>
    private float? leftSec;

    public void Init() => leftSec = null;

    public void Dispose() => leftSec = null;

    public void SetDurationSec(float inSeconds) => leftSec = inSeconds;

    protected abstract void OnComplete();

    protected override void OnUpdate()
    {
        if (BattleManager.Instance.isPause || leftSec is not { } left) return;
        leftSec = left - Clock.Delta;
        if (leftSec > 0) return;
        // Cleared before OnComplete, so that method can set a new duration and have it last.
        Dispose();
        OnComplete();
    }
}
