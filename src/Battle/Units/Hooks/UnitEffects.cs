namespace Fair.Game.Battle.Units;

/// <summary>One family of things that act on a player unit from outside, told of every moment in its life.</summary>
public abstract class UnitEffects(PlayerUnitBase inOwner)
{
    protected PlayerUnitBase Owner => inOwner;

    protected UnitStat Stat => inOwner.statData;

    protected static BattleManager Battle => BattleManager.Instance;

    /// <summary>The unit comes from the pool.</summary>
    public abstract void Init();

    /// <summary>The unit goes back.</summary>
    public virtual void Dispose() => Init();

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

    /// <summary>More health, and all of it.</summary>
    protected void RaiseHpAndFill(int inHp)
    {
        Stat.hpValue = Stat.HpValue + inHp;
        Stat.currentHp = Stat.HpValue;
    }

    /// <summary>More health, with what is missing still missing.</summary>
    protected void RaiseHp(int inHp)
    {
        int current = Stat.CurrentHp;
        Stat.hpValue = Stat.HpValue + inHp;
        Stat.currentHp = current + inHp;
    }

    protected void AddAttackSpeed(string inName, float inValue) => Stat.atkSpdAddValues.TryAdd(inName, inValue);

    /// <summary>Skill points beyond those of its attacks. A locked gauge stays locked.</summary>
    protected void GainSp(int inPoints)
    {
        if (Stat.currentSp < 0) return;
        Stat.currentSp += inPoints;
        Owner.UpdateSpBar();
    }

    protected void Show(eBodyEffectType inEffect) => Owner.bodyEffectController.ActivateEffect(inEffect);

    protected void ShowBriefly(eBodyEffectType inEffect) => Owner.bodyEffectController.ActivateEffect(inEffect, 1);

    /// <summary>A hit of its own beside the unit's attack; the effects leave it alone.</summary>
    protected UnitDamageData NewHit(bool inSkill)
    {
        var hit = new UnitDamageData(true);
        hit.Init();
        hit.Ready(Owner, inSkill);
        return hit;
    }

    protected List<FindTargetData> EnemiesFromNearest() =>
        Battle.Unit.FindTargets(Owner.WorldPosition, Owner.OtherSide).GetTargetsFromAcendingDistance(Owner.WorldPosition);

    /// <summary>1/10000 as a share.</summary>
    protected static float ShareOf(int inRatio) => inRatio / (float)Ratio.ONE;
}
