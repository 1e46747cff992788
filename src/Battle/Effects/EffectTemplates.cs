/*
 * Registers a factory under the name of each row, so that the pool can make projectiles and field
 * effects by name. AddTo goes through the projectile table and the four field tables; the table a
 * field row stands in decides its class, except in Special, where its name does. The factories
 * keep their row, and each run of one makes a new object from it.
 */
using System.Numerics;

namespace Fair.Game.Battle.Effects;

/// <summary>Puts the tables of this room among the things a fight can take from the pool.</summary>
internal static class EffectTemplates
{
    public static void AddTo(BattleTemplates inTemplates)
    {
        // Unlike the field effects below, projectiles are given no scale here; their factory is
        // Make alone.
        foreach (var row in ProjectileTable.Rows) inTemplates.Add(row.Name, () => Make(row));
        Add(FieldEffectTable.Visuals, row => new FieldEffectBase(row));
        Add(FieldEffectTable.Areas, row => new FieldEffectHitBase(row));
        Add(FieldEffectTable.Arcs, row => new FieldEffectArcHitBase(row));
        Add(FieldEffectTable.Special, Make);

        void Add(FieldEffectRow[] inRows, Func<FieldEffectRow, FieldEffectBase> inMake)
        {
            foreach (var row in inRows) inTemplates.Add(row.Name, () =>
            {
                var effect = inMake(row);
                // The scale is set once, when the effect is made. Init of the field effects does
                // not touch it, so it lasts through later uses from the pool.
                effect.Scale = new Vector2(row.Scale);
                return effect;
            });
        }
    }

    /// <summary>
    /// The arms are tried from the top, so the two names must stand before the flights. Otherwise
    /// an arched or straight row with such a name would lose its own class.
    /// </summary>
    private static ProjectileBase Make(ProjectileRow inRow) => (inRow.Name, inRow.Flight) switch
    {
        ("projectile_105004_1", _) => new Projectile105004_1(inRow),
        ("projectile_10510601", _) => new Projectile10510601(inRow),
        (_, eFlight.Arched) => new ArchProjectile(inRow),
        (_, eFlight.Straight) => new DirectProjectile(inRow),
        _ => new LineProjectile(inRow),
    };

    /// <summary>
    /// A row added to FieldEffectTable.Special needs an arm here. Without one the exception comes
    /// when its factory is run.
    /// </summary>
    private static FieldEffectBase Make(FieldEffectRow inRow) => inRow.Name switch
    {
        "HitEffect_103001_01" => new FieldEffectHit103001(inRow),
        "HitEffect_105104_02" => new FieldEffectHit10510402(inRow),
        "HitEffect_202005_02" => new FieldEffectHit20200502(inRow),
        "HitEffect_be_20032" => new FieldEffectHitBE20032(inRow),
        "Effect_Equip_2017" => new FieldEffectEquip2017(inRow),
        _ => throw new InvalidOperationException($"\"{inRow.Name}\" has no class of its own."),
    };
}
