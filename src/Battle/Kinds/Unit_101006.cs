namespace Fair.Game.Battle.Kinds;

/// <summary>The puff newt: its darts are poisoned.</summary>
public sealed class Unit_101006 : PlayerUnitBase
{
    protected override void AttackDefault()
    {
        if (Skill(1)?.SkillValues is { } dart) attackDamageData.Poison(spawnId, dart.ShareOf(statData.AttackValue, 1), dart.Measure(0));
        Shoot("projectile_101006");
    }
}
