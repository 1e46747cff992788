namespace Fair.Game.Battle.Units;

/// <summary>One family of things that act on a player unit from outside, told of every moment in its life.</summary>
public abstract class UnitEffects(PlayerUnitBase inOwner)
{
    protected PlayerUnitBase Owner => inOwner;

    protected UnitStat Stat => inOwner.statData;

    /// <summary>The unit comes from the pool.</summary>
    public abstract void Init();

    /// <summary>The unit goes back.</summary>
    public abstract void Dispose();

    /// <summary>It has marched in and begins to fight.</summary>
    public virtual void OnBattleStart() { }

    /// <summary>Each frame of the fight.</summary>
    public virtual void OnUpdate(float inSeconds) { }

    /// <summary>It looks for something to do.</summary>
    public virtual void OnIdle() { }

    /// <summary>Its attack strikes; only units with an SP gauge tell.</summary>
    public virtual void EnterAttack(bool isSp, bool isSkill) { }

    /// <summary>One of its hits is about to arrive, and may be changed.</summary>
    public virtual void OnAttack(UnitDamageData inApplyDamageData) { }

    /// <summary>It dealt damage.</summary>
    public virtual void OnDealDamage(eDamageType inDamageType, int inDamage) { }

    /// <summary>A hit on it is about to arrive, and may be changed.</summary>
    public virtual void OnDamaged(UnitDamageData inDamageData) { }

    public virtual void OnKill() { }

    /// <summary>Somebody died whom it had hit.</summary>
    public virtual void OnInvolvedKill() { }

    public virtual void OnEnterDead() { }
}
