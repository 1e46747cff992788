/*
 * Listens through a SkillWatch, which calls ReflectSkill with the unit concerned. The watch starts
 * with the battle if skill 1 is there, and stops at death. Between two answers passiveTimer has to
 * fill up again.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>The hush mask: it cannot bear a show. Whoever uses an SP skill loses a share of his health.</summary>
public sealed class Unit_201018 : MonsterUnitBase
{
    private readonly SkillWatch watch;
    private float passiveTimer;

    public Unit_201018() => watch = new SkillWatch(ReflectSkill);

    public override void Init()
    {
        base.Init();
        passiveTimer = 0;
    }

    public override void StartBattleSimulation()
    {
        base.StartBattleSimulation();
        if (Skill(1) != null) watch.Start();
    }

    protected override void OnUnitUpdater() => passiveTimer += Clock.Delta;

    protected override void OnEnterDead()
    {
        base.OnEnterDead();
        watch.Stop();
    }

    protected override void AttackDefault() => Shoot("projectile_201018");

    private void ReflectSkill(UnitBase inTarget)
    {
        // A call that comes too early is dropped, not kept for later.
        if (Skill(1)?.SkillValues is not { } values || passiveTimer < values.Measure(1) || !inTarget.IsTargetAble()) return;
        passiveTimer = 0;
        inTarget.PlayUnitBodyEffect(1, "HitEffect_201018");
        var hit = SkillHit(values.ShareOf(inTarget.statData.HpValue, 0));
        // With the attacker removed, whoever strikes back at an attacker finds nobody.
        hit.AttackerUnit = null;
        hit.Go(inTarget);
    }
}
