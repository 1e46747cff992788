/*
 * Trades the walk at the start of a wave for a dive, and plain attacks for breaths once
 * RapidBreath has values. StartBattleSimulation forces the dive to the point from ChooseDivePoint
 * and hides the unit; SkillDragonLanding, registered for the end of that action, shows it again,
 * deals the landing damage and sets it idle. SkillDragonBreath serves both the full gauge and
 * OnAttack. It only sets the damage in attackDamageData, so OnAttack has to make that ready first.
 */
using System.Numerics;

namespace Fair.Game.Battle.Kinds;

/// <summary>The cinder rider: its dragon does not march but dives onto the enemy, and breathes fire that goes on glowing on the ground.</summary>
public sealed class Unit_105106 : MythUnitBase
{
    private const float DIVE_SECONDS = 0.36f;

    public Unit_105106() => SpSkill = new(99, 1, SkillDragonBreath) { Speed = 1 };

    /// <summary>Later every attack is a breath, and the gauge is not needed any more.</summary>
    private int[]? RapidBreath => Skill(97)?.SkillValues;

    public override Tween WaveStartMoveUnit(float inDuration, Vector2 inTargetPos)
    {
        // The base gets the unit's own position as the goal, so the unit stays where it is while
        // the caller still has a tween to wait for.
        var wait = base.WaveStartMoveUnit(inDuration, WorldPosition);
        StartNonBattleIdle();
        return wait;
    }

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        // If the dive is refused, the unit must not be hidden: the landing that would show it
        // again is registered only below.
        if (!ForceAction(eForceActionType.ForceDive, ANIMATION_NAME_SKILL_03, ChooseDivePoint(), DIVE_SECONDS)) return;
        Disappear();
        AddEnforceActionEvent(eForceActionType.ForceDive, isCompleteAction: true, SkillDragonLanding);
    }

    protected override void OnEnterAttack()
    {
        if (RapidBreath == null)
        {
            base.OnEnterAttack();
            return;
        }
        unitAnimatorSpeed = statData.AtkSpdValue;
        ForceEnterAttack(ANIMATION_NAME_SKILL_01);
    }

    protected override void OnAttack(int inAttackId)
    {
        if (RapidBreath is not { } breath)
        {
            base.OnAttack(inAttackId);
            return;
        }
        // The base is skipped on this path, so the damage data is reset and made ready by hand,
        // and the attack effects are set off at the end. With the flags at false the breath counts
        // as a plain attack and not as a skill.
        attackDamageData.Init();
        attackDamageData.Ready(this, inSkill: false);
        SkillDragonBreath(breath);
        EnterAttackFromEffect(isSp: false, isSkill: false);
    }

    protected override void AttackDefault() => Shoot("projectile_5106");

    private Vector2 ChooseDivePoint()
    {
        var way = AnyWay();
        var enemies = Battle.Unit.SpawnedEnemyUnits;
        if (enemies.Count == 0)
        {
            DebugUtil.LogError("드래곤이 전투 시작 시 돌진할 대상을 찾지 못했습니다.");
            // Without an enemy the dive still needs a goal, so a random point is taken, x from -3
            // to 3 and y from -2.75 to 5.
            return new Vector2(Battle.Chance.Range(-3f, 3f), Battle.Chance.Range(-2.75f, 5f));
        }
        var enemy = enemies[(int)Battle.Well512.Next(0, enemies.Count)];
        // Both sizes are added so that the two do not land on one spot: sizes of 0.5 and 1 scale
        // the way by 1.5.
        return enemy.WorldPosition + way * (UnitAreaSize + enemy.UnitAreaSize);
    }

    private void SkillDragonLanding()
    {
        // The dive may end after the simulation has stopped or the unit has left the battle; then
        // the landing does nothing.
        if (!activeSimulation || !isInBattle) return;
        MainTarget = null;
        Surface();
        if (Skill(10) is { } landing)
        {
            Announce(landing);
            float range = landing.SkillValues.Measure(1);
            attackDamageData.Init();
            attackDamageData.Ready(this, inSkill: true);
            attackDamageData.SetDamage(landing.SkillValues.ShareOf(statData.AttackValue, 0), range);
            Battle.PlaceArea("HitEffect_10510600", WorldPosition, range, 1, attackDamageData, OtherSide);
        }
        ChangeState(IdleState.Instance);
    }

    private void SkillDragonBreath(int[] inValues)
    {
        if (Target is not { } target) return;
        attackDamageData.SetDamage(inValues.ShareOf(statData.AttackValue, 0), inValues.Measure(1));
        if (Battle.Load<Projectile10510601>("projectile_10510601", Muzzle, attackDamageData) is not { } breath) return;
        if (Skill(98) is { } floor)
        {
            var ember = new UnitDamageData(true);
            ember.Ready(this, inSkill: true);
            int count = floor.SkillValues[0];
            // The share is split over the hits: 0.6 over 3 hits makes each worth 0.2 of the
            // breath. It is taken from attackDamageData.Damage, so the breath's own damage has to
            // be set before this, and count must not be 0.
            ember.SetDamage(Ratio.Share(attackDamageData.Damage, floor.SkillValues.Share(1) / count), count, floor.SkillValues.Measure(2));
            breath.SetEmberDamage(ember);
            Announce(floor);
        }
        breath.SetTarget(target);
    }
}
