/*
 * Opens the fight with a dig in place of a plain attack. StartBattleSimulation goes straight to
 * the attack state, where OnEnterAttack picks the digging animation, and that animation's events
 * hide the mole, move it and bring it up to strike.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The burrow mole: it begins each fight below the meadow and comes up behind the enemy. The first blow after that is a heavy one.</summary>
public sealed class Unit_102006 : PlayerUnitBase
{
    /// <summary>
    /// tryDig stays true once the dig is done, so it happens once; isDig is true only until the
    /// next blow has taken the bonus.
    /// </summary>
    private bool tryDig, isDig;

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        ChangeState(AttackState.Instance);
    }

    protected override void StartAnew()
    {
        base.StartAnew();
        tryDig = isDig = false;
    }

    protected override void OnEnterAttack()
    {
        if (tryDig) base.OnEnterAttack();
        else ForceEnterAttack(ANIMATION_NAME_SKILL_02);
    }

    protected override void OnExitAttack()
    {
        base.OnExitAttack();
        // Also brings the mole back if the attack ends before "ShowShadow" came.
        Surface();
    }

    protected override void OnAnimatorListener(string inAnimationName)
    {
        switch (inAnimationName)
        {
            case "HideShadow":
                Disappear();
                break;
            case "Dig":
                Dig();
                break;
            case "ShowShadow":
                Surface();
                DigAttack();
                // Only now, since DigAttack still needs the target.
                MainTarget = null;
                break;
            default:
                base.OnAnimatorListener(inAnimationName);
                break;
        }
    }

    protected override void AttackDefault()
    {
        // Added to the weight already there: 5000 adds 0.5.
        if (isDig && Skill(1)?.SkillValues is { } ambush) attackDamageData.DamageWeight += ambush.Share(0);
        isDig = false;
        Hit("Effect_102006");
    }

    private void Dig()
    {
        Battle.Scene.PlaySFX("ingame_units_badger_skill");
        CrossOver();
        tryDig = isDig = true;
        if (Target is { } target) UpdateLookAtAttackDir(target.WorldPosition.X);
    }

    private void DigAttack()
    {
        MainTarget?.UpdateDistance(WorldPosition);
        // Out of reach, isDig stays true and the bonus waits for the next blow.
        if (Target == null || MainTarget!.Distance > statData.AttackRange) return;
        attackDamageData.Init();
        attackDamageData.Ready(this, inSkill: true);
        AttackDefault();
    }
}
