namespace Fair.Game.Battle.Kinds;

/// <summary>The acorn slinger: every few shots a volley that also goes at others, whoever they are.</summary>
public sealed class Unit_103005 : PlayerUnitBase
{
    protected override void AttackDefault()
    {
        if (Target is not { } target) return;
        if (Skill(1)?.SkillValues is not { } volley || attackCount < volley[0])
        {
            ShootAcorn(target, statData.AttackValue);
            return;
        }
        attackCount = 0;
        int damage = volley.ShareOf(statData.AttackValue, 2);
        int others = volley[1] + (Skill(11)?.SkillValues[0] ?? 0);
        ShootAcorn(target, damage);
        var enemies = Battle.Unit.FindTargets(WorldPosition, OtherSide, [target]).Targets.ToList();
        enemies.Shuffle(Battle.Well512);
        foreach (var enemy in enemies.Where(enemy => enemy.TargetUnit.IsTargetAble()).Take(others)) ShootAcorn(enemy.TargetUnit, damage);
    }

    /// <summary>Each may be critical by itself.</summary>
    private void ShootAcorn(UnitBase inTarget, int inDamage)
    {
        attackDamageData.Init();
        attackDamageData.Ready(this, inSkill: false);
        Shoot("projectile_3005", inDamage, inTarget);
    }
}
