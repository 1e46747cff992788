using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>Leads a unit's body for a while. Its unit owns one of each kind.</summary>
public abstract class ForceActionBase(UnitBase inOwner, eForceActionType inActionType)
{
    private float duration;

    public eForceActionType ActionType => inActionType;

    /// <summary>It still leads the unit.</summary>
    public bool isApply { get; private set; }

    /// <summary>Others can choose the unit meanwhile.</summary>
    public virtual bool TargetAble => false;

    public CrowdControlAbleType CrowdControlAbleType => isApply ? WhileApplied : CrowdControlAbleType.Able;

    /// <summary>Once, when it has come to its end.</summary>
    public Action? CompleteAction { get; set; }

    /// <summary>Once, whatever way it ends.</summary>
    public Action? FinalAction { get; set; }

    protected UnitBase Owner => inOwner;

    protected abstract CrowdControlAbleType WhileApplied { get; }

    /// <summary>The smoke at the feet stays on the ground: it is hidden while the unit flies.</summary>
    protected virtual bool IsFlying => false;

    public void Activate(string inAnimationName, Vector2 inDestination, float inSeconds, int inOvershoot)
    {
        isApply = true;
        duration = inSeconds;
        if (IsFlying) Owner.bodyEffectController.DeActivateEffect(eBodyEffectType.SMOKE);
        OnActivate(inAnimationName, inDestination, inSeconds, inOvershoot);
    }

    public void UpdateAction(float inSeconds)
    {
        float step = Math.Min(inSeconds, duration);
        duration -= inSeconds;
        OnUpdateAction(step);
        if (isApply && (duration <= 0 || IsThere)) Clear();
    }

    public virtual void Pause(bool isPause) { }

    /// <summary>Interrupted.</summary>
    public void StopAction() => End(null);

    protected virtual bool IsThere => false;

    protected abstract void OnActivate(string inAnimationName, Vector2 inDestination, float inSeconds, int inOvershoot);

    protected virtual void OnUpdateAction(float inSeconds) { }

    protected virtual void OnComplete() { }

    protected virtual void OnEnd() { }

    private void Clear()
    {
        OnComplete();
        End(CompleteAction);
    }

    private void End(Action? inFirst)
    {
        isApply = false;
        OnEnd();
        if (IsFlying && Owner.isInBattle) Owner.bodyEffectController.ActivateEffect(eBodyEffectType.SMOKE);
        var last = FinalAction;
        CompleteAction = FinalAction = null;
        inFirst?.Invoke();
        last?.Invoke();
    }
}
