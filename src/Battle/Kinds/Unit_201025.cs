/*
 * OnEnterAttack prepares the shot: it spends a full gauge, changes the target if the last one is
 * up again, and starts the animation. AttackDefault then fires, with a stun if isStunGun was set.
 * The DeathBomb animation sets off a blast of zero damage that stuns.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The powder keg: never shoots at the same one twice in a row, stuns with a full gauge, and its end stuns everybody near.</summary>
public sealed class Unit_201025 : MonsterSkillPointUnitBase
{
    /// <summary>
    /// Carries the choice over to AttackDefault, since the gauge has been spent by then.
    /// </summary>
    private bool isStunGun;
    private UnitBase? PrevTarget;

    public override void Init()
    {
        base.Init();
        (isStunGun, PrevTarget) = (false, null);
    }

    protected override void OnEnterAttack()
    {
        if (IsSpReady)
        {
            isStunGun = true;
            if (Skill(1) is { } skill)
            {
                UseSpSkill(skill);
                SkillAction?.Invoke(this);
            }
        }
        // With a single enemy left the search finds nobody, so PrevTarget becomes null too and
        // that enemy may be chosen again next time.
        if (PrevTarget != null && MainTarget?.TargetUnit == PrevTarget)
            MainTarget = Battle.Unit.FindTargets(WorldPosition, OtherSide, [PrevTarget]).RandomTarget(WorldPosition);
        PrevTarget = MainTarget?.TargetUnit;
        unitAnimatorSpeed = statData.AtkSpdValue;
        ForceEnterAttack(ANIMATION_NAME_ATTACK_01);
    }

    protected override void AttackDefault()
    {
        attackDamageData.Ready(this, inSkill: isStunGun);
        if (isStunGun && Skill(1)?.SkillValues is { } values) attackDamageData.Stun(values.Measure(0));
        isStunGun = false;
        Shoot("projectile_201025");
    }

    protected override void OnDeadAnimatorListener(string inAnimationName)
    {
        if (inAnimationName != "DeathBomb" || Skill(2)?.SkillValues is not { } values) return;
        var blast = SkillHit(0);
        blast.DamageRange = values.Measure(0);
        blast.Stun(values.Measure(1));
        Battle.PlaceArea("HitEffect_201025", bodyEffectController.WorldPosition, 1, 1, blast);
    }
}
