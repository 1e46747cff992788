/*
 * Fires a burst at one locked target when the gauge is full, and throws bombs as a skill.
 * OnEnterAttack chooses the rapid animation, whose attack events reach RapidShot through OnAttack,
 * one shot each. leftRapidStack and rapidShotTarget carry the burst from shot to shot, and
 * EndRapidFire clears them together.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>Admiral Duck: a full gauge is a hail of shots at one target; at times a bomb goes to whoever stands farthest away.</summary>
public sealed class Unit_104007 : SkillPointUnitBase
{
    private const int RAPID_CLIP = 3;
    private const float SPEED_PER_RAPID_STACK = 0.8f;
    private const float MAX_ANIMATION_SPEED = 10;
    private const string BULLET = "projectile_bullet_1";

    private int leftRapidStack;
    private UnitBase? rapidShotTarget;

    public Unit_104007() => Skills[1] = SkillDynamite;

    protected override UnitAbilitySet? SpSkillData => Skill(99);

    /// <summary>
    /// Skill 2 lengthens the burst: 5 from skill 99 and 3 from skill 2 make 8.
    /// </summary>
    private int RapidStack => (SpSkillData?.SkillValues[0] ?? 0) + (Skill(2)?.SkillValues[0] ?? 0);

    protected override void StartAnew()
    {
        base.StartAnew();
        EndRapidFire();
    }

    protected override void OnEnterAttack()
    {
        // Shots still left count as much as a full gauge, because the first shot has already spent
        // it.
        if (leftRapidStack < 1 && !IsSpReady)
        {
            base.OnEnterAttack();
            return;
        }
        // Longer bursts play faster: 5 shots give 0.8 * 5 + 1 = 5, and 12 would give 10.6 but are
        // held at 10.
        float speed = Math.Max(SPEED_PER_RAPID_STACK * RapidStack + 1, statData.AtkSpdValue);
        unitAnimatorSpeed = Math.Clamp(speed, 1, MAX_ANIMATION_SPEED);
        ForceEnterAttack(ANIMATION_NAME_SKILL_03);
        attackCoolTime = 0;
    }

    protected override void OnAttack(int inAttackId)
    {
        if (inAttackId != RAPID_CLIP) base.OnAttack(inAttackId);
        else if (RapidShot()) EnterAttackFromEffect(attackDamageData.isSpAttackIdx > 0, isSkill: true);
    }

    protected override void AttackDefault() => Shoot(BULLET);

    /// <summary>False when nobody is left to shoot at.</summary>
    private bool RapidShot()
    {
        attackDamageData.Init();
        attackDamageData.Ready(this, inSkill: true);
        // Only the first shot of a burst comes in here; it fixes number and target and spends the
        // gauge.
        if (leftRapidStack == 0)
        {
            (leftRapidStack, rapidShotTarget) = (RapidStack, Target);
            if (SpSkillData is { } skill) UseSpSkill(skill);
        }
        // The burst does not move on to another target; the shots that are left lapse.
        if (rapidShotTarget?.IsTargetAble() != true)
        {
            EndRapidFire();
            return false;
        }
        if (Skill(2) != null) attackDamageData.MakeCritical();
        SkillAction?.Invoke(this);
        attackDamageData.isEnableCri = true;
        Shoot(BULLET, statData.AttackValue, rapidShotTarget);
        if (--leftRapidStack <= 0) EndRapidFire();
        return true;
    }

    private void EndRapidFire() => (leftRapidStack, rapidShotTarget) = (0, null);

    private void SkillDynamite(int[] inValues)
    {
        // Before the search, so the gauge gains even when there is nobody to bomb.
        GainSp();
        if (Battle.Unit.FindTargets(WorldPosition, OtherSide).FarTarget(WorldPosition) is not { TargetUnit: var target }) return;
        // The reach is in 1/10000 here, unlike other distances: 25000 is 2.5.
        attackDamageData.SetDamage(inValues.ShareOf(statData.AttackValue, 0), inValues.Share(1));
        UpdateLookAtAttackDir(target.WorldPosition.X);
        Battle.Launch("projectile_bomb_1", Muzzle, attackDamageData, target.WorldPosition, target.UnitSide);
    }
}
