/*
 * A full gauge lays a ring of fire around her through FireRise. Apart from that, a SkillWatch runs
 * from the start of battle to her death and answers the unit it reports with a fireball and
 * perhaps a teleport. The teleport hides her, brings her up beside that unit and then starts a
 * rest.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The wax countess: a ring of fire around her, and a fiery answer to everybody who shows off, in person if he is far away.</summary>
public sealed class Unit_202004 : MonsterSkillPointUnitBase
{
    private const float TELEPORT_SECONDS = 0.6f;
    private const float BESIDE = 1.2f;
    private const string REST = "TrollKingTeleporting";

    private readonly SkillWatch watch;

    public Unit_202004()
    {
        SpSkill = new SpSkill(1, 2, FireRise);
        watch = new SkillWatch(unit =>
        {
            // The ball goes first, so it leaves from where she stands before the teleport.
            SpawnFireBall(unit);
            CallTeleport(unit);
        });
    }

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        watch.Start();
    }

    /// <summary>Nothing holds her.</summary>
    protected override bool SetCrowdControl(UnitDamageData inDamageData) => false;

    protected override void OnAnimatorListener(string inAnimationName)
    {
        if (inAnimationName == "ShowTeleportEffect") PlayUnitBodyEffect(1, "Effect_Teleport");
        else base.OnAnimatorListener(inAnimationName);
    }

    protected override void OnEnterDead()
    {
        base.OnEnterDead();
        watch.Stop();
    }

    protected override void AttackDefault()
    {
        Target?.PlayUnitFieldEffect(1, 1, "HitEffect_202004_02");
        Hit();
    }

    private void FireRise(int[] inValues)
    {
        float radius = inValues.Measure(1);
        attackDamageData.SetDamage(inValues.ShareOf(statData.AttackValue, 0), radius);
        Battle.PlaceArea("HitEffect_202004_01", WorldPosition, radius, 1, attackDamageData);
    }

    private void SpawnFireBall(UnitBase inTarget)
    {
        if (Skill(3)?.SkillValues is { } values)
            Battle.Launch("projectile_202004", Muzzle, SkillHit(values.ShareOf(statData.AttackValue, 0)), inTarget);
    }

    private void CallTeleport(UnitBase inTarget)
    {
        // Whoever is within her attack range gets no visit: at range 3, somebody 2.5 away has only
        // the fireball to face.
        if (Skill(2)?.SkillValues is not { } step || IsTiming(REST) || (inTarget.WorldPosition - WorldPosition).Length() <= statData.AttackRange) return;
        ChangeState(IdleState.Instance);
        var place = inTarget.WorldPosition + AnyWay() * (UnitAreaSize * BESIDE);
        // Asked before she disappears, for a refused action would have no event to bring her back.
        if (!ForceAction(eForceActionType.ForceTeleport, ANIMATION_NAME_SKILL_03, place, TELEPORT_SECONDS)) return;
        Disappear();
        // Has no battle check, unlike the next handler, so she comes up even if the fight has
        // ended meanwhile.
        AddEnforceActionEvent(eForceActionType.ForceTeleport, isCompleteAction: false, Surface);
        AddEnforceActionEvent(eForceActionType.ForceTeleport, isCompleteAction: true, () =>
        {
            if (!activeSimulation || !isInBattle) return;
            MainTarget = null;
            // The rest counts from the end of the teleport, not from its beginning.
            StartTimer(REST, step.Measure(0));
        });
    }
}
