namespace Fair.Game.Battle.Kinds;

/// <summary>The frost wisp: each of its flakes makes the feet heavier.</summary>
public sealed class Unit_201022 : MonsterUnitBase
{
    protected override void AttackDefault()
    {
        if (Skill(1)?.SkillValues is not { } values) return;
        var chill = new UnitDebuffData(UnitId) { Value = values.Share(1), MaxStackCount = values[2] };
        chill.SetActiveSec(values.Measure(0));
        attackDamageData.DebuffEffectDic[eDebuffType.MOV_SPD_DOWN_STK] = chill;
        Shoot("projectile_201022");
    }
}
