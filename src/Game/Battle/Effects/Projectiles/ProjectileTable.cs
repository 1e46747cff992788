/*
 * Holds the fixed data of the projectiles as one array of rows. Each row comes from one of three
 * helpers, which choose the kind of flight and fill in what it needs: a speed for Arched and
 * Straight, an arc for Arched, launch sounds for all three. Hit sounds, effects, areas and flags
 * follow by name in a with expression, and whatever is not named there keeps the default of
 * ProjectileRow.
 */
namespace Fair.Game.Battle.Effects;

/// <summary>Every projectile of the fight.</summary>
internal static class ProjectileTable
{
    /// <summary>
    /// No name occurs twice. Braces in the sound names are plain text here, as these strings are
    /// not interpolated, and they reach the row unchanged. LineProjectile reads IsForOne: with it
    /// only the main target is hit, though the line runs through all of them; without it every
    /// target that can be targeted is hit. The last five rows name an area and switch its scaling
    /// off, while the other three with an area leave IsAreaScaled at its default.
    /// </summary>
    public static readonly ProjectileRow[] Rows =
    [
        Straight("projectile_101006", 10, "ingame_units_arrow_attack_{2}"),
        Arched("projectile_102001", 10, 0.3f, "ingame_units_arrow_attack_{2}") with { HitAtFeet = "Effect_102001" },
        Beam("projectile_103001", "ingame_units_electricrobot_skill") with { HitOnBody = "Effect_103001" },
        Straight("projectile_103003_0", 12, "ingame_units_cannon_attack_{2}") with { HitSound = "ingame_units_cannon_hit_{2}", HitOnBody = "Effect_Hit" },
        Beam("projectile_105004_1", "ingame_units_myth_tony_skill_2") with { IsForOne = true },
        Straight("projectile_10510601", 14, "ingame_units_myth_dragon_attack")
            with { HitSound = "ingame_units_myth_dragon_hit", HitOnBody = "Effect_105106_0" },
        Beam("projectile_105201") with { HitOnBody = "Effect_105201" },
        Straight("projectile_105204_1", 20, "ingame_units_myth_clint_skill_1") with { HitSound = "ingame_units_gun_hit_{2}" },
        Straight("projectile_105206", 16, "ingame_units_myth_punk_attack"),
        Arched("projectile_105208", 10, 1, "ingame_units_myth_danny_attack_{3}") with { HitSound = "ingame_units_myth_danny_hit_{2}" },
        Straight("projectile_105209_0", 14, "ingame_units_myth_mushking_attack") with { HitOnBody = "Effect_105209_0" },
        Arched("projectile_105209_1", 12, 0.6f) with { HitOnBody = "Effect_105209_0" },
        Arched("projectile_105212", 12, 1, "ingame_units_myth_goodgun_skill_throw") with { Area = "HitEffect_105212" },
        Arched("projectile_201003", 10, 1, "ingame_mob_rangedslime_attack_{2}") with { HitAtFeet = "Effect_201003", HitOnBody = "Effect_MonsterHit" },
        Arched("projectile_201006", 10, 1, "ingame_mob_troll_attack_{2}") with { HitOnBody = "Effect_201006" },
        Arched("projectile_201008", 10, 1, "ingame_mob_troll_attack_{2}") with { HitAtFeet = "Effect_201008" },
        Arched("projectile_201009", 10, 0.3f, "ingame_units_arrow_attack_{2}") with { HitAtFeet = "Effect_102001" },
        Straight("projectile_201016", 12) with { HitSound = "ingame_mob_beetle2_attack", HitAtFeet = "HitEffect_201016" },
        Straight("projectile_201018", 8, "ingame_mob_cactus2_attack") with { HitSound = "ingame_mob_cactus2_hit", HitAtFeet = "HitEffect_201018" },
        Straight("projectile_201020", 8, "ingame_mob_fly2_attack") with { HitSound = "ingame_mob_fly2_hit", HitOnBody = "HitEffect_201020" },
        Arched("projectile_201022", 8, 1, "ingame_mob_dduddu_attack", "ingame_mob_rangedslime_attack_{2}")
            with { HitSound = "ingame_mob_dduddu_hit", HitAtFeet = "Effect_201022", HitOnBody = "Effect_MonsterHit" },
        Straight("projectile_201023", 8) with { HitSound = "ingame_mob_scorpion1_attack", HitAtFeet = "HitEffect_201023" },
        Straight("projectile_201025", 12, "ingame_mob_porcupine_attack") with { HitSound = "ingame_mob_porcupine_hit", HitOnBody = "Effect_201025" },
        Arched("projectile_202002", 10, 1, "ingame_mob_queenslime_attack") with { HitSound = "ingame_mob_queenslime_hit" },
        Arched("projectile_202004", 10, 1, "ingame_mob_trollking_attack_{2}") with { HitOnBody = "Effect_202004" },
        Straight("projectile_202005", 10, "ingame_mob_skeletonking_attack_{2}") with { HitOnBody = "HitEffect_202005" },
        Straight("projectile_202008", 10, "ingame_mob_hippo_attack") with { HitSound = "ingame_mob_hippo_hit", HitOnBody = "Effect_202008_0" },
        Beam("projectile_202010", "ingame_mob_eagle_attack") with { HitAtFeet = "Effect_202010_0", IsForOne = true },
        Straight("projectile_3005", 12, "ingame_units_dart_attack_{2}") with { HitSound = "ingame_units_dart_hit_{2}" },
        Straight("projectile_5106", 12, "ingame_units_myth_dragon_attack") with { HitOnBody = "Effect_105106_0" },
        Straight("projectile_be_20032", 14, "ingame_crossroad_meteor_start") with { Area = "HitEffect_be_20032" },
        Arched("projectile_bomb_1", 10, 1, "ingame_units_sheriff_skill_1") with { Area = "HitEffect_Bomb" },
        Straight("projectile_bullet_1", 18, "ingame_units_gun_attack_{2}") with { HitSound = "ingame_units_gun_hit_{2}" },
        Beam("projectile_equip_2007") with { HitOnBody = "Effect_Equip_2007" },
        Beam("projectile_equip_2009") with { HitOnBody = "Effect_Equip_2009" },
        Straight("projectile_equip_2017", 16),
        Arched("projectile_203001", 10, 1, "ingame_mob_golem_skill_1") with { Area = "HitEffect_203001_1", IsAreaScaled = false },
        Arched("projectile_203002", 10, 1, "ingame_mob_golem_skill_1") with { Area = "HitEffect_203002_1", IsAreaScaled = false },
        Arched("projectile_203003", 10, 1, "ingame_mob_golem_skill_1") with { Area = "HitEffect_203003_1", IsAreaScaled = false },
        Arched("projectile_203004", 10, 1, "ingame_mob_golem_skill_1") with { Area = "HitEffect_203004_1", IsAreaScaled = false },
        Arched("projectile_203005", 10, 1, "ingame_mob_golem_skill_1") with { Area = "HitEffect_203005_1", IsAreaScaled = false },
    ];

    /// <summary>
    /// The sounds are a params list: projectile_201022 passes two, and projectile_105209_1 passes
    /// none, which gives an empty array and not null. The arcs in use run from 0.3 to 1, the speeds
    /// from 8 to 12.
    /// </summary>
    private static ProjectileRow Arched(string inName, float inSpeed, float inArc, params string[] inSounds) =>
        new(inName, eFlight.Arched, inSpeed) { Arc = inArc, LaunchSounds = inSounds };

    /// <summary>
    /// Arc is left at the default of the row, since only Arched sets it. The speeds in use run from
    /// 8 to 20.
    /// </summary>
    private static ProjectileRow Straight(string inName, float inSpeed, params string[] inSounds) => new(inName, eFlight.Straight, inSpeed) { LaunchSounds = inSounds };

    /// <summary>
    /// The speed is 0 because nothing travels: LineProjectile hits from within SetTarget and then
    /// only stays to be seen. A flight time must therefore not be worked out by dividing by this
    /// speed.
    /// </summary>
    private static ProjectileRow Beam(string inName, params string[] inSounds) => new(inName, eFlight.Beam, 0) { LaunchSounds = inSounds };
}
