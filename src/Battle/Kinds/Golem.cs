namespace Fair.Game.Battle.Kinds;

/// <summary>Something large in the way: nothing holds it, and a full gauge throws a rock that stuns.</summary>
public class Golem : MonsterSkillPointUnitBase
{
    protected const string BLOW = "Effect_GolemHit";

    private readonly bool isSweeping;

    /// <param name="isSweeping">Its fists strike everybody within reach.</param>
    public Golem(bool isSweeping)
    {
        this.isSweeping = isSweeping;
        SpSkill = new SpSkill(1, 2, SkillThrowRock);
    }

    protected override bool SetCrowdControl(UnitDamageData inDamageData) => false;

    protected override void AttackDefault()
    {
        if (!isSweeping) Hit(BLOW);
        else if (Target != null) HitAround(BLOW, isPushing: false);
    }

    protected virtual void SkillThrowRock(int[] inValues)
    {
        if (FindEnemies().RandomTarget(WorldPosition) is { } target) ThrowRock(target.TargetUnit, RockHit(inValues));
    }

    protected UnitDamageData RockHit(int[] inValues)
    {
        var hit = attackDamageData.Duplicate();
        hit.SetDamage(inValues.ShareOf(statData.AttackValue, 0), inValues.Measure(2));
        hit.Stun(inValues.Measure(1));
        return hit;
    }

    /// <summary>It lands where the unit stands now.</summary>
    protected void ThrowRock(UnitBase inAt, UnitDamageData inHit) =>
        Battle.Launch($"projectile_{UnitId}", Muzzle, inHit, inAt.WorldPosition, inAt.UnitSide);
}
