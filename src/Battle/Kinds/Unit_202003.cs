/*
 * Starts its leap with the battle and again when a blow leaves it without a Target. The coroutine
 * waits until there is a MainTarget, turns to the farthest enemy and asks for the forced jump,
 * while the REST timer keeps leaps apart.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The night cricket: leaps at whoever stands farthest away, and again when it has beaten somebody.</summary>
public sealed class Unit_202003 : MonsterUnitBase
{
    private const float JUMP_SECONDS = 0.7f;
    private const string REST = "JumpCoolTime";

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        Jump();
    }

    protected override void AttackDefault()
    {
        Hit("Effect_202003");
        if (Target == null) Jump();
    }

    private void Jump()
    {
        if (!IsTiming(REST)) StartUnitCoroutine("Jump", JumpWhenItSeesSomebody());
    }

    private IEnumerable<Step> JumpWhenItSeesSomebody()
    {
        while (MainTarget == null) yield return Step.NextFrame;
        if (FindEnemies().FarTarget(WorldPosition) is { } far) MainTarget = far;
        if (Target is not { } target || Skill(2)?.SkillValues is not { } values) yield break;
        ChangeState(IdleState.Instance);
        // A refused jump ends here, before the timer starts, so the next try needn't wait.
        if (!ForceAction(eForceActionType.ForceJump, ANIMATION_NAME_SKILL_01, target.WorldPosition, JUMP_SECONDS, 1)) yield break;
        UpdateLookAtAttackDir(target.WorldPosition.X);
        StartTimer(REST, values.Measure(0));
        AddEnforceActionEvent(eForceActionType.ForceJump, isCompleteAction: true, () =>
        {
            PlayUnitFieldEffect(1, 1, "Effect_202003_Landing");
            Battle.BattleCamera.ShakeCamera();
            // The fight may be over by the time it lands; then its state is left alone.
            if (activeSimulation && isInBattle) ChangeState(IdleState.Instance);
        });
    }
}
