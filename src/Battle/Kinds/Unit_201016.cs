namespace Fair.Game.Battle.Kinds;

/// <summary>The hollow trumpet: every few blasts one takes a share of its target's whole health.</summary>
public sealed class Unit_201016 : MonsterUnitBase
{
    private int attackCount;

    public override void Init()
    {
        base.Init();
        attackCount = 0;
    }

    protected override void AttackDefault()
    {
        if (Skill(1)?.SkillValues is not { } values || Target is not { } target) return;
        bool isHeavy = attackCount >= values[0] - 1;
        attackCount = isHeavy ? 0 : attackCount + 1;
        Shoot("projectile_201016", isHeavy ? values.ShareOf(target.statData.HpValue, 1) : statData.AttackValue);
    }
}
