using System.Numerics;

namespace Fair.Game.Battle.Units;

// What monsters have in common when they strike, call others or hold out.
public abstract partial class MonsterUnitBase
{
    private const float UNSHAKEN_SECONDS = 4;
    private const float PUSH_SECONDS = 0.1f;

    /// <summary>A skill that it may lack.</summary>
    protected MonsterAbilitySet? Skill(int inIndex) => monsterAbilityDic.GetValueOrDefault(inIndex);

    /// <summary>Whichever clip strikes, the blow is the same.</summary>
    protected override void OnAttack(int inAttackId)
    {
        attackDamageData.Init();
        attackDamageData.Ready(this, inSkill: false);
        AttackDefault();
    }

    /// <summary>The plain blow; its hit is ready.</summary>
    protected virtual void AttackDefault() { }

    /// <summary>The great ones shake off a stun and feel no other for a while.</summary>
    protected override bool SetCrowdControl(UnitDamageData inDamageData)
    {
        if (!base.SetCrowdControl(inDamageData)) return false;
        if (!isBoss) return true;
        var immunity = new UnitBuffData($"{spawnId}");
        immunity.SetActiveSec(inDamageData.ApplyStatusSec + UNSHAKEN_SECONDS);
        OnActiveBuff(eBuffType.IMMUNED, immunity);
        return true;
    }

    /// <summary>A hit beside its attacks.</summary>
    protected UnitDamageData SkillHit(int inDamage)
    {
        var hit = new UnitDamageData(true);
        hit.Ready(this, inSkill: true);
        hit.SetDamage(inDamage);
        return hit;
    }

    /// <summary>One blow for everybody within its reach. Whoever is pushed ends where its reach does.</summary>
    protected void HitAround(string? inEffect, bool isPushing)
    {
        attackDamageData.SetUnitDamage();
        float reach = statData.AttackRange;
        foreach (var target in EnemiesWithin(reach))
        {
            var edge = WorldPosition + Direction.Between(WorldPosition, target.WorldPosition) * reach;
            if (isPushing) target.EnforceAction(eForceActionType.ForcedMove, ANIMATION_NAME_IDLE, edge, PUSH_SECONDS);
            if (inEffect != null) target.PlayUnitBodyEffect(1, inEffect);
            attackDamageData.Go(target);
        }
    }

    /// <summary>From the nearest on. Those who fall meanwhile are left out.</summary>
    protected IEnumerable<UnitBase> EnemiesWithin(float inDistance) =>
        FindEnemies().GetTargetsInDistance(inDistance, WorldPosition).Select(static target => target.TargetUnit).Where(static unit => unit.isInBattle);

    protected FindTargetModule FindEnemies() => Battle.Unit.FindTargets(WorldPosition, OtherSide);

    /// <summary>Everybody of its side as they are now, itself included.</summary>
    protected static IEnumerable<MonsterUnitBase> Monsters() => [.. Battle.Unit.SpawnedEnemyUnits, .. Battle.Unit.SpawnedConsumableEnemyUnits];

    /// <summary>Something good for everybody of its side.</summary>
    protected void HandOut(eBuffType inType, MonsterAbilitySet inSkill, float inSeconds = 0, float inValue = 0, float inShare = 0)
    {
        var buff = new UnitBuffData($"{spawnId}{inSkill.Id}") { Value = inValue, PerValue = inShare };
        buff.SetActiveSec(inSeconds);
        foreach (var unit in Monsters()) unit.OnActiveBuff(inType, buff);
    }

    /// <summary>Calls somebody into the fight; nobody comes when the field is full.</summary>
    protected MonsterUnitBase? Call(int inMonsterId, Vector2 inPlace, string inEffect)
    {
        if (Battle.Unit.SpawnConsumableMonsterUnit(inMonsterId, unitLevel, inPlace) is not { } unit) return null;
        unit.PlayUnitBodyEffect(1, inEffect);
        return unit;
    }

    /// <summary>Something lasts for a while, or has to rest; it ends with the fight.</summary>
    protected void StartTimer(string inName, float inSeconds)
    {
        StartUnitCoroutine(inName, Wait());

        IEnumerable<Step> Wait()
        {
            yield return Step.Seconds(inSeconds);
        }
    }

    protected bool IsTiming(string inName) => IsRoutineRunning(inName);
}
