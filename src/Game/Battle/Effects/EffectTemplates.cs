using Fair.Game.Battle.Control;

namespace Fair.Game.Battle.Effects;

/// <summary>Puts the tables of this room among the things a fight can take from the pool.</summary>
internal static class EffectTemplates
{
    public static void AddTo(BattleTemplates inTemplates)
    {
        foreach (var row in ProjectileTable.Rows) inTemplates.Add(row.Name, () => Make(row));
        foreach (var row in FieldEffectTable.Visuals) inTemplates.Add(row.Name, () => new FieldEffectBase(row));
        foreach (var row in FieldEffectTable.Areas) inTemplates.Add(row.Name, () => new FieldEffectHitBase(row));
        foreach (var row in FieldEffectTable.Arcs) inTemplates.Add(row.Name, () => new FieldEffectArcHitBase(row));
        AddSpecial(new("HitEffect_103001_01", "ingame_units_electricrobot_skill_2"), row => new FieldEffectHit103001(row));
        AddSpecial(new("HitEffect_105104_02", "ingame_units_myth_tony_skill_3"), row => new FieldEffectHit10510402(row));
        AddSpecial(new("HitEffect_202005_02", "ingame_mob_skeletonking_skill_1"), row => new FieldEffectHit20200502(row));
        AddSpecial(new("HitEffect_be_20032", "ingame_crossroad_meteor_hit"), row => new FieldEffectHitBE20032(row));
        AddSpecial(new("Effect_Equip_2017"), row => new FieldEffectEquip2017(row));

        void AddSpecial(FieldEffectRow inRow, Func<FieldEffectRow, FieldEffectBase> inMake) => inTemplates.Add(inRow.Name, () => inMake(inRow));
    }

    private static ProjectileBase Make(ProjectileRow inRow) => (inRow.Name, inRow.Flight) switch
    {
        ("projectile_105004_1", _) => new Projectile105004_1(inRow),
        ("projectile_10510601", _) => new Projectile10510601(inRow),
        (_, eFlight.Arched) => new ArchProjectile(inRow),
        (_, eFlight.Straight) => new DirectProjectile(inRow),
        _ => new LineProjectile(inRow),
    };
}
