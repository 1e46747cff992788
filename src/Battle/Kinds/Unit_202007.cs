/*
 * On a full gauge OnEnterAttack picks the enemy with the least health and plays the skill
 * animation instead of the plain attack. The marks in that animation lead the ambush through
 * OnAnimatorListener: sp_in hides the worm, sp_out brings it up beside its target, sp_attack
 * strikes. OnKill feeds the side and may shake the ground.
 */
using System.Numerics;

namespace Fair.Game.Battle.Kinds;

/// <summary>The root worm: comes up under whoever is weakest. Each one it beats feeds its whole side and shakes the ground.</summary>
public sealed class Unit_202007 : MonsterSkillPointUnitBase
{
    private const string REST = "RangeStunCoolTime";

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        StartAutoHealing(4);
    }

    public override void OnKill(UnitBase inKilledUnit)
    {
        base.OnKill(inKilledUnit);
        if (Skill(2) is { } meal) HandOut(eBuffType.ATK_UP, meal, meal.SkillValues[0], inShare: meal.SkillValues.Share(1)); // whole seconds
        if (Skill(3)?.SkillValues is { } quake) SkillRangeStun(quake);
    }

    protected override void OnEnterAttack()
    {
        if (!IsSpReady)
        {
            base.OnEnterAttack();
            return;
        }
        MainTarget = FindEnemies().LessHpTarget(WorldPosition) ?? MainTarget;
        // The skill animation runs at speed 1, whatever the attack speed.
        unitAnimatorSpeed = 1;
        ForceEnterAttack(ANIMATION_NAME_SKILL_01);
    }

    protected override void OnExitAttack()
    {
        base.OnExitAttack();
        // Brings it up even when the attack is broken off between sp_in and sp_out, which would
        // leave it hidden.
        Surface();
    }

    protected override void OnAnimatorListener(string inAnimationName)
    {
        switch (inAnimationName)
        {
            case "sp_in":
                Disappear();
                Battle.Scene.PlaySFX("ingame_mob_crocodile_skill_1");
                break;
            case "sp_out":
                ComeUp();
                break;
            case "sp_attack":
                Ambush();
                break;
            default:
                base.OnAnimatorListener(inAnimationName);
                break;
        }
    }

    protected override void AttackDefault()
    {
        if (Target == null) return;
        Battle.Scene.PlaySFX("ingame_mob_crocodile_attack");
        Hit("Effect_202007_1");
    }

    private void ComeUp()
    {
        // Done before the target is checked, since the target may have gone while the worm was
        // below.
        Surface();
        if (Target is not { } target)
        {
            ChangeState(IdleState.Instance);
            return;
        }
        WorldPosition = target.WorldPosition + Vector2.UnitX;
        UpdateLookAtAttackDir(target.WorldPosition.X);
        Battle.Scene.PlaySFX("ingame_mob_crocodile_skill_2");
    }

    private void Ambush()
    {
        if (Target == null || Skill(1) is not { } skill) return;
        // The gauge is spent here and not in OnEnterAttack, so an ambush that ends earlier doesn't
        // cost it.
        UseSpSkill(skill);
        Hit("Effect_202007_2", skill.SkillValues.ShareOf(statData.AttackValue, 0));
    }

    private void SkillRangeStun(int[] inValues)
    {
        if (IsTiming(REST)) return;
        DebugUtil.Log("[Unit_202007] SkillRangeStun ()");
        float seconds = inValues.Measure(1);
        // Rest and stun take the same time: at 2 seconds, a kill 1.5 seconds later brings no new
        // quake.
        StartTimer(REST, seconds);
        PlayUnitFieldEffect(1, inValues.Measure(0), "Effect_202007_3");
        Battle.BattleCamera.ShakeCamera();
        var quake = SkillHit(0);
        quake.Stun(seconds);
        foreach (var target in EnemiesWithin(inValues.Measure(0))) quake.Go(target);
    }
}
