/*
 * Registers projectiles and field effects by name, so that BattleManager.Spawn can find them. Each
 * entry pairs a name with a function that builds the node from its table row, and the choice of
 * class there decides how the node behaves. Nodes are not built during registration itself.
 */
using Fair.Game.Battle.Control;
using static Fair.Game.Battle.Effects.eEffectShape;
using static Fair.Game.Battle.Effects.Flights;
using static Fair.Game.Battle.Effects.Parts;
using static Fair.Game.Battle.Effects.Tints;

namespace Fair.Game.Battle.Effects;

/// <summary>Puts the tables of this room among the things a fight can take from the pool.</summary>
internal static class EffectTemplates
{
    public static void AddTo(BattleTemplates inTemplates)
    {
        // Each lambda keeps its own row, as the loop variable is new in each round.
        foreach (var row in ProjectileTable.Rows) inTemplates.Add(row.Name, () => Make(row));
        foreach (var row in FieldEffectTable.Visuals) inTemplates.Add(row.Name, () => new FieldEffectBase(row));
        foreach (var row in FieldEffectTable.Areas) inTemplates.Add(row.Name, () => new FieldEffectHitBase(row));
        foreach (var row in FieldEffectTable.Arcs) inTemplates.Add(row.Name, () => new FieldEffectArcHitBase(row));
        // These five have classes of their own, so their rows are written here and not in the
        // shared tables. The name must match the one given to Spawn.
        AddSpecial(new("HitEffect_103001_01", Ring(Purple, inWidth: 14, inSeconds: 0.8f) + Ring(Lilac, inWidth: 9, inSeconds: 0.8f, inDelay: 0.15f) + Rise(Spark, [Purple, White], 14, 170, 20, 24, 0.3f), "ingame_units_electricrobot_skill_2"), row => new FieldEffectHit103001(row));
        AddSpecial(new("HitEffect_105104_02", Laser(Blue, 80), "ingame_units_myth_tony_skill_3"), row => new FieldEffectHit10510402(row));
        AddSpecial(new("HitEffect_202005_02", Patch(Soot.WithAlpha(170), Lime) + Rise(Skull, [Lime], 4, 130, 45, 26, 1) + Rise(Flame, [Lime, Green], 8, 165, 24, 24, 0.7f), "ingame_mob_skeletonking_skill_1"), row => new FieldEffectHit20200502(row));
        AddSpecial(new("HitEffect_be_20032", Boom(Orange, Soot) + Split(190) + Throw(Rock, [Clay, Brown], 9, 110, 32, 0.7f, inFall: 50, inSpin: 6) + Rise(Flame, [Orange, Red], 8, 160, 22, 34, 0.5f), "ingame_crossroad_meteor_hit"), row => new FieldEffectHitBE20032(row));
        AddSpecial(new("Effect_Equip_2017", Halo(Blue, 74) + Thing(Ball, Blue, 28) + Orbit(Spark, Ice, 3, 20, 0, 16, 5)), row => new FieldEffectEquip2017(row));

        // Takes the name from the row itself, so the key and the row cannot differ.
        void AddSpecial(FieldEffectRow inRow, Func<FieldEffectRow, FieldEffectBase> inMake) => inTemplates.Add(inRow.Name, () => inMake(inRow));
    }

    /// <summary>
    /// The arms are tried from the top, so the two named projectiles get their own class whatever
    /// their flight. After them the flight decides, and any flight but Arched or Straight makes a
    /// LineProjectile.
    /// </summary>
    private static ProjectileBase Make(ProjectileRow inRow) => (inRow.Name, inRow.Flight) switch
    {
        ("projectile_105004_1", _) => new Projectile105004_1(inRow),
        ("projectile_10510601", _) => new Projectile10510601(inRow),
        (_, eFlight.Arched) => new ArchProjectile(inRow),
        (_, eFlight.Straight) => new DirectProjectile(inRow),
        _ => new LineProjectile(inRow),
    };
}
