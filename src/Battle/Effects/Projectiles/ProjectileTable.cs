/*
 * Holds the fixed data of each kind of projectile, one row apiece, built once when the type is
 * first used. Three helpers below fill in what a kind of flight needs, and a with expression adds
 * what happens on arrival. The projectile classes read the row as they go: the launch plays
 * LaunchSounds, Fly takes Speed and Arc, Paint runs the look, and the end either lays the Area or
 * hits the target with its sound and effects. A row is shared by the projectiles made from it, so
 * nothing about a single shot belongs here.
 */
using static Fair.Game.Battle.Effects.eEffectShape;
using static Fair.Game.Battle.Effects.Flights;
using static Fair.Game.Battle.Effects.Tints;

namespace Fair.Game.Battle.Effects;

/// <summary>Every projectile of the fight.</summary>
internal static class ProjectileTable
{
    /// <summary>
    /// Names are looked up as text: Golem launches "projectile_" plus its UnitId, so a renamed row
    /// is no longer found by it. A look is a delegate joined with +, and its parts run from left to
    /// right, the Thing last in most rows. The braces in sound names are plain text here, not
    /// interpolation, and reach EffectSounds.Play unchanged. For flying projectiles an Area
    /// replaces the direct hit, so HitSound, HitAtFeet and HitOnBody would do nothing beside it.
    /// With IsAreaScaled false the range passed on is 0, which LayArea turns into scale 1;
    /// otherwise a DamageRange of 2.5 gives scale 2.5.
    /// </summary>
    public static readonly ProjectileRow[] Rows =
    [
        Straight("projectile_101006", 10, Trail(Lime, 70, 6) + Thing(Dart, Lime, 46), "ingame_units_arrow_attack_{2}"),
        Arched("projectile_102001", 10, 0.3f,
            Trail(White) + Thing(Arrow, White, 54), "ingame_units_arrow_attack_{2}") with { HitAtFeet = "Effect_102001" },
        Beam("projectile_103001", Current(Purple), "ingame_units_electricrobot_skill") with { HitOnBody = "Effect_103001" },
        Straight("projectile_103003_0", 12,
            Wake(Puff, [Cream, Dust], 4, 70, 24) + Thing(Ball, Copper, 30), "ingame_units_cannon_attack_{2}")
            with { HitSound = "ingame_units_cannon_hit_{2}", HitOnBody = "Effect_Hit" },
        Beam("projectile_105004_1", Laser(Blue), "ingame_units_myth_tony_skill_2") with { IsForOne = true },
        Straight("projectile_10510601", 14,
            Halo(Orange, 130) + Wake(Flame, [Yellow, Orange, Red], 7, 130, 42, 2) + Thing(Flame, Orange, 62, 9),
            "ingame_units_myth_dragon_attack") with { HitSound = "ingame_units_myth_dragon_hit", HitOnBody = "Effect_105106_0" },
        Beam("projectile_105201", Current(Yellow)) with { HitOnBody = "Effect_105201" },
        Straight("projectile_105204_1", 20,
            Halo(Yellow, 110) + Trail(Yellow, 190, 20) + Wake(Leaf, [Lime, Green], 3, 120, 26) + Wake(Star, [Yellow, White], 4, 140, 20) + Thing(Ball, Gold, 46),
            "ingame_units_myth_clint_skill_1") with { HitSound = "ingame_units_gun_hit_{2}" },
        Straight("projectile_105206", 16,
            Trail(Pink, 120, 15) + Wake(Ball, [Lime, Blue, Yellow], 4, 90, 14) + Thing(Splat, Pink, 34, 9),
            "ingame_units_myth_punk_attack"),
        Arched("projectile_105208", 10, 1,
            Halo(Cream, 80) + Wake(Spark, [White, Pink], 4, 80, 18) + Thing(Note, Yellow, 44, 1.5f), "ingame_units_myth_danny_attack_{3}")
            with { HitSound = "ingame_units_myth_danny_hit_{2}" },
        Straight("projectile_105209_0", 14,
            Wake(Ball, [Lime, Moss], 4, 70, 13) + Thing(Drop, Moss, 34), "ingame_units_myth_mushking_attack") with { HitOnBody = "Effect_105209_0" },
        Arched("projectile_105209_1", 12, 0.6f,
            Wake(Bubble, [Lime, Purple], 4, 80, 20) + Thing(Mushroom, Purple, 44, 8)) with { HitOnBody = "Effect_105209_0" },
        Arched("projectile_105212", 12, 1,
            Wake(Spark, [Yellow, Orange, White], 7, 110, 24) + Thing(Rocket, Red, 54), "ingame_units_myth_goodgun_skill_throw")
            with { Area = "HitEffect_105212" },
        Arched("projectile_201003", 10, 1,
            Wake(Ball, [Soot], 3, 60, 12) + Thing(Drop, Soot, 38), "ingame_mob_rangedslime_attack_{2}")
            with { HitAtFeet = "Effect_201003", HitOnBody = "Effect_MonsterHit" },
        Arched("projectile_201006", 10, 1,
            Halo(Blue, 90) + Wake(Spark, [Ice], 3, 60, 16) + Thing(Flame, Blue, 40, 5), "ingame_mob_troll_attack_{2}")
            with { HitOnBody = "Effect_201006" },
        Arched("projectile_201008", 10, 1,
            Trail(Clay, 50, 6) + Thing(Shard, Clay, 38, 9), "ingame_mob_troll_attack_{2}") with { HitAtFeet = "Effect_201008" },
        Arched("projectile_201009", 10, 0.3f,
            Trail(Lilac, 90) + Thing(Arrow, Dusk, 50), "ingame_units_arrow_attack_{2}") with { HitAtFeet = "Effect_102001" },
        Straight("projectile_201016", 12,
            Trail(Lilac, 70, 20) + Thing(Wave, Lilac, 42)) with { HitSound = "ingame_mob_beetle2_attack", HitAtFeet = "HitEffect_201016" },
        Straight("projectile_201018", 8,
            Wake(Bubble, [Lilac], 3, 70, 16) + Thing(Hush, Grey, 36), "ingame_mob_cactus2_attack")
            with { HitSound = "ingame_mob_cactus2_hit", HitAtFeet = "HitEffect_201018" },
        Straight("projectile_201020", 8,
            Halo(Yellow, 70) + Wake(Drop, [Cream], 3, 60, 12) + Thing(Flame, Cream, 34, 4), "ingame_mob_fly2_attack")
            with { HitSound = "ingame_mob_fly2_hit", HitOnBody = "HitEffect_201020" },
        Arched("projectile_201022", 8, 1,
            Halo(Ice, 80) + Wake(Spark, [White, Ice], 4, 70, 16) + Thing(Flake, Ice, 40, 5),
            "ingame_mob_dduddu_attack", "ingame_mob_rangedslime_attack_{2}")
            with { HitSound = "ingame_mob_dduddu_hit", HitAtFeet = "Effect_201022", HitOnBody = "Effect_MonsterHit" },
        Straight("projectile_201023", 8,
            Wake(Puff, [Moss], 3, 60, 18) + Thing(Mushroom, Moss, 36, 7))
            with { HitSound = "ingame_mob_scorpion1_attack", HitAtFeet = "HitEffect_201023" },
        Straight("projectile_201025", 12,
            Wake(Spark, [Orange, Yellow], 5, 70, 18) + Thing(Bomb, White, 36, 8), "ingame_mob_porcupine_attack")
            with
            {
                // SkillLook takes the place of the whole look when the damage carried is marked as
                // a skill; the two are not layered, so it has to bring its own trail and body.
                // Here a skill shot shows the Cork and a plain one the Bomb. Speed, launch sound,
                // hit sound and body effect stay the same for both, and a row without a SkillLook
                // falls back to its Look.
                HitSound = "ingame_mob_porcupine_hit", HitOnBody = "Effect_201025",
                SkillLook = Trail(Cream, 130, 16) + Wake(Bubble, [Cream, White], 4, 110, 20) + Thing(Cork, White, 54, 11),
            },
        Arched("projectile_202002", 10, 1,
            Trail(Pink, 80, 18) + Thing(Wave, Crimson, 52) + Thing(Ball, Crimson, 34, 4), "ingame_mob_queenslime_attack")
            with { HitSound = "ingame_mob_queenslime_hit" },
        Arched("projectile_202004", 10, 1,
            Halo(Orange, 120) + Wake(Flame, [Orange, Cream], 5, 100, 28, 2) + Thing(Drop, Red, 54), "ingame_mob_trollking_attack_{2}")
            with { HitOnBody = "Effect_202004" },
        Straight("projectile_202005", 10,
            Trail(Lime, 90, 14) + Thing(Bone, Cream, 50, 12), "ingame_mob_skeletonking_attack_{2}") with { HitOnBody = "HitEffect_202005" },
        Straight("projectile_202008", 10,
            Trail(Gold, 70, 10) + Thing(Straw, Gold, 50, 9), "ingame_mob_hippo_attack")
            with { HitSound = "ingame_mob_hippo_hit", HitOnBody = "Effect_202008_0" },
        Beam("projectile_202010", Laser(Purple, 30), "ingame_mob_eagle_attack") with { HitAtFeet = "Effect_202010_0", IsForOne = true },
        Straight("projectile_3005", 12,
            Trail(Cream, 60, 7) + Thing(Acorn, White, 30), "ingame_units_dart_attack_{2}") with { HitSound = "ingame_units_dart_hit_{2}" },
        Straight("projectile_5106", 12,
            Halo(Orange, 90) + Wake(Flame, [Yellow, Orange], 4, 80, 26, 2) + Thing(Flame, Orange, 44, 6),
            "ingame_units_myth_dragon_attack") with { HitOnBody = "Effect_105106_0" },
        Straight("projectile_be_20032", 14,
            Halo(Orange, 230) + Trail(Orange, 420, 80) + Wake(Flame, [Yellow, Orange, Red], 8, 260, 70, 2) + Thing(Rock, Clay, 90, 5),
            "ingame_crossroad_meteor_start") with { Area = "HitEffect_be_20032" },
        Arched("projectile_bomb_1", 10, 1,
            Wake(Spark, [Orange, Yellow], 5, 60, 20) + Thing(Bomb, White, 46, 7), "ingame_units_sheriff_skill_1") with { Area = "HitEffect_Bomb" },
        Straight("projectile_bullet_1", 18,
            Trail(Yellow, 140, 8) + Thing(Ball, Gold, 24), "ingame_units_gun_attack_{2}")
            with { HitSound = "ingame_units_gun_hit_{2}", SkillLook = Halo(Orange, 110) + Trail(Orange, 240, 22) + Wake(Flame, [Yellow, Orange], 4, 110, 28, 2) + Thing(Ball, Soot, 38) },
        Beam("projectile_equip_2007", Current(Blue)) with { HitOnBody = "Effect_Equip_2007" },
        Beam("projectile_equip_2009", Laser(Gold)) with { HitOnBody = "Effect_Equip_2009" },
        Straight("projectile_equip_2017", 16, Halo(Blue, 80) + Trail(Ice, 90, 14) + Thing(Ball, Blue, 26)),
        Arched("projectile_203001", 10, 1,
            Wake(Puff, [Dust], 3, 60, 22) + Thing(Rock, Clay, 58, 6), "ingame_mob_golem_skill_1")
            with { Area = "HitEffect_203001_1", IsAreaScaled = false },
        Arched("projectile_203002", 10, 1,
            Wake(Puff, [Grey], 3, 60, 22) + Thing(Rock, Slate, 58, 6), "ingame_mob_golem_skill_1")
            with { Area = "HitEffect_203002_1", IsAreaScaled = false },
        Arched("projectile_203003", 10, 1,
            Wake(Spark, [Yellow], 4, 60, 22) + Thing(Rock, Copper, 60, 6), "ingame_mob_golem_skill_1")
            with { Area = "HitEffect_203003_1", IsAreaScaled = false },
        Arched("projectile_203004", 10, 1,
            Halo(Lilac, 100) + Wake(Spark, [White, Lilac], 4, 70, 20) + Thing(Shard, Purple, 66, 7), "ingame_mob_golem_skill_1")
            with { Area = "HitEffect_203004_1", IsAreaScaled = false },
        Arched("projectile_203005", 10, 1,
            Halo(Cream, 120) + Wake(Star, [Cream, Yellow], 4, 80, 20) + Thing(Moon, Yellow, 58, 5), "ingame_mob_golem_skill_1")
            with { Area = "HitEffect_203005_1", IsAreaScaled = false },
    ];

    /// <summary>
    /// The arc is the height added half way, on top of the straight line between start and aim.
    /// ArchProjectile adds 4 * arc * share * (1 - share): with an arc of 1 that is 0.75 at a
    /// quarter of the way, 1 at half and 0 at both ends. Speed counts along X alone, so 5 units
    /// across at speed 10 take half a second whatever the arc. If start and aim have the same X,
    /// the arc is not used.
    /// </summary>
    private static ProjectileRow Arched(string inName, float inSpeed, float inArc, Look inLook, params string[] inSounds) =>
        new(inName, eFlight.Arched, inLook, inSpeed) { Arc = inArc, LaunchSounds = inSounds };

    /// <summary>
    /// Arc keeps its default of 0, as DirectProjectile reads the speed alone: 12 units a second
    /// over a frame of 0.05 seconds is a step of 0.6. That step is also how near counts as arrived,
    /// so a faster row may end further from its aim. Sounds may be left out, which gives an empty
    /// array and a silent launch; if several are given, they all start together.
    /// </summary>
    private static ProjectileRow Straight(string inName, float inSpeed, Look inLook, params string[] inSounds) =>
        new(inName, eFlight.Straight, inLook, inSpeed) { LaunchSounds = inSounds };

    /// <summary>
    /// Speed is 0 because LineProjectile doesn't move: it strikes while its targets are being set
    /// and is then timed by its own duration. An Area on such a row would not be laid, since
    /// LineProjectile replaces the OnComplete that does it. Hit sounds and effects do work, once
    /// for each unit struck, or just for the first one that can be hit when IsForOne is set.
    /// </summary>
    private static ProjectileRow Beam(string inName, Look inLook, params string[] inSounds) =>
        new(inName, eFlight.Beam, inLook, 0) { LaunchSounds = inSounds };
}
