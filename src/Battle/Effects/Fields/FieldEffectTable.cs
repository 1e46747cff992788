/*
 * Holds the rows from which field effects are made: a name, a Look to paint, the sounds at the
 * start and, for some, a scale or a second effect for the bodies they hit. EffectTemplates
 * registers them by name, and the array a row stands in decides its class, so moving a row between
 * arrays changes how it behaves and not only where it is listed. A HitOnBody must name another
 * row; those used here stand in Visuals. The looks are built once with the arrays and shared by
 * all uses, while place, size, turn and age come from the brush. Merge, Merged and Landing build
 * rows that differ only by a few values.
 */
using SkiaSharp;
using static Fair.Game.Battle.Effects.eEffectShape;
using static Fair.Game.Battle.Effects.Flights;
using static Fair.Game.Battle.Effects.Parts;
using static Fair.Game.Battle.Effects.Tints;

namespace Fair.Game.Battle.Effects;

/// <summary>Every effect that is placed on the field or on a body.</summary>
internal static class FieldEffectTable
{
    /// <summary>Only to be seen and heard.</summary>
    public static readonly FieldEffectRow[] Visuals =
    [
        new("Effect_101007",
            Pop(Burst, Yellow, 110, 0.34f) + Pop(Burst, Cream, 60, 0.24f, 0.4f) + AtFeet(Ring(Yellow, 85, 14))
                + Throw(Note, [Cream, Yellow], 6, 85, 28, 0.7f, inSpin: 2)),
        new("Effect_102006", Claws(Brown) + Throw(Rock, [Brown, Clay], 5, 60, 17, inFall: 60, inSpin: 5), "ingame_units_scratch_attack_{2}"),
        new("Effect_103001", Flash(Purple, 120) + Throw(Spark, [Purple, White], 7, 55, 26, 0.4f)),
        new("Effect_105007_Skill",
            Flash(Lilac, 300, 0.45f) + Pop(Moon, Yellow, 150, 0.5f, inTurn: 0.5f) + Slash(Purple, -35, 300, 34, 0.06f) + Slash(Cream, -35, 270, 18, 0.1f)
                + Throw(Star, [Yellow, White, Lilac], 9, 130, 26, 0.55f, inSpin: 4, inDelay: 0.08f), "ingame_units_myth_ninja_skill"),
        new("Effect_105007", Slash(Lilac, -30, 110, 14) + Throw(Shuriken, [Grey], 3, 60, 28, 0.4f, inSpin: 14)),
        new("Effect_105104", Slash(Blue, 20, 100, 13) + Throw(Shard, [Ice, Blue], 6, 65, 30, 0.45f), "ingame_units_myth_tony_attack"),
        new("Effect_105106_0",
            Flash(Orange, 150) + Throw(Flame, [Yellow, Orange, Red], 7, 52, 38, 0.45f, inSpin: 1) + Pop(Burst, Orange, 62, 0.22f),
            "ingame_units_myth_dragon_hit"),
        new("Effect_105201",
            Flash(Yellow, 110) + Throw(Spark, [Yellow, White], 7, 55, 28, 0.4f)
                + Throw(Gear, [Copper], 2, 45, 18, 0.5f, inFall: 40, inSpin: 6)),
        new("Effect_10520100",
            AtFeet(Ring(Gold, 70)) + Throw(Gear, [Copper, Gold, Grey], 7, 62, 30, 0.7f, inFall: 50, inSpin: 7)
                + Throw(Puff, [Cream], 5, 45, 34, 0.6f, inSpin: 1), "ingame_units_myth_mecaromancer_skill"),
        new("Effect_10520200",
            Pop(Blaze, Red, 92, 0.3f) + Pop(Fist, Cream, 54, 0.34f) + Throw(Spark, [White, Yellow], 6, 80, 24, 0.4f),
            "ingame_units_punch_attack_{2}", "ingame_units_punch_hit_{2}"),
        new("Effect_105202_Flop",
            AtFeet(Ring(Gold, 150, 26) + Ring(Cream, 120, 14, inDelay: 0.1f) + Split(230)) + Pop(Blaze, Gold, 130, 0.3f)
                + AtFeet(Throw(Puff, [Dust, Cream], 10, 115, 46, 0.7f, inSpin: 1)) + Throw(Star, [Yellow, White], 7, 110, 28, 0.6f, inFall: 30, inSpin: 4)),
        new("Effect_105205",
            Slash(Grey, -45, 120, 18) + Slash(Grey, 45, 100, 14, 0.07f)
                + Throw(Shard, [Grey, Slate], 5, 60, 22, 0.45f, inFall: 50, inSpin: 6),
            "ingame_units_myth_chef_attack_{2}", "ingame_units_metal_hit_{2}"),
        new("Effect_105206",
            Orbit(Petal, Pink, 5, 55, 45, 28, 7) + Throw(Splat, [Pink, Yellow, Mint], 6, 60, 30, 0.5f, inSpin: 1) + AtFeet(Ring(Pink, 80))),
        new("Effect_105207_Heal", Rise(Heart, [Pink, Red], 5, 70, 75, 24) + Orbit(Petal, Pink, 4, 42, 5, 22, 6)),
        new("Effect_105207_Hit",
            Slash(Pink, -20, 120, 15) + Slash(Red, 25, 100, 11, 0.06f) + Throw(Petal, [Pink, Cream], 6, 60, 20, 0.5f, inFall: 30, inSpin: 4),
            "ingame_units_punch_attack_{2}", "ingame_units_punch_hit_{2}"),
        new("Effect_105208",
            Ring(Lime, inWidth: 18, inSeconds: 0.7f) + Ring(Cream, 85, 10, 0.7f, 0.12f) + Throw(Puff, [Cream, White], 9, 85, 40, 0.9f, inSpin: 0.5f)
                + Rise(Plus, [Lime, White], 8, 150, 50, 22)),
        new("Effect_105208_1",
            Orbit(Puff, Cream, 7, 62, -26, 34, 5) + Pop(Heart, Pink, 46, 0.9f, inRise: 95) + AtFeet(Ring(Cream, 90, 14))),
        new("Effect_105209_0",
            Pop(Splat, Moss, 56, 0.35f) + Throw(Ball, [Lime, Moss, Purple], 8, 55, 15, 0.5f, inFall: 25), "ingame_units_myth_mushking_hit"),
        new("Effect_105209_1",
            Throw(Puff, [Moss, Purple], 8, 65, 54, 0.8f, inSpin: 0.8f) + Pop(Mushroom, Purple, 66, 0.45f, inRise: 35)
                + Throw(Ball, [Lime], 8, 95, 14, 0.6f, inFall: 30), "ingame_units_myth_mushking_skill_bomb"),
        new("Effect_105210_0", Pop(Gear, Gold, 60, 0.3f) + Throw(Spark, [Orange, Yellow], 8, 65, 26, 0.45f, inFall: 40)),
        new("Effect_105210_1", Pop(Shield, Slate, 62, 0.32f, -0.4f) + Throw(Spark, [White, Yellow], 6, 70, 24, 0.4f)),
        new("Effect_105210_2", Pop(Anger, Red, 50, 0.7f, inRise: 45) + AtFeet(Ring(Red, 150, 14) + Ring(Red, 150, 14, inDelay: 0.15f))),
        new("Effect_105210_3",
            Ring(Gold, inWidth: 22) + Ring(Cream, 90, 12, inDelay: 0.1f) + Split(150) + OnBody(Pop(Shield, Gold, 80, 0.4f))
                + Throw(Star, [Yellow, White], 9, 95, 22, 0.6f, inFall: 20, inSpin: 4)),
        new("Effect_105210_4", Pop(Shield, Ice, 74, 0.8f, inRise: 12) + Flash(Ice, 140, 0.6f) + Rise(Spark, [White, Ice], 4, 60, 50, 22)),
        new("Effect_105210_5", AtFeet(Ring(Slate, 80)) + Throw(Puff, [Dust], 6, 50, 36, 0.6f, inSpin: 1) + Pop(Gear, Slate, 50, 0.5f, inRise: 40)),
        new("Effect_105211_Bite", Pop(Bite, White, 84, 0.3f) + Throw(Spark, [White, Ice], 5, 65, 22, 0.35f)),
        new("Effect_105211",
            Pop(Moon, Cream, 110, 0.7f, inRise: 70) + Flash(Ice, 260, 0.5f) + Throw(Puff, [Ice, White], 8, 75, 44, 0.7f, inSpin: 1) + AtFeet(Ring(Ice, 110))),
        new("Effect_105212",
            Throw(Rocket, [Red, Yellow, Blue], 6, 110, 34, 0.6f, 150, inFall: -30) + Throw(Spark, [Yellow, White], 12, 95, 28, 0.6f)
                + AtFeet(Ring(Orange, 100))),
        new("Effect_105212_2", Orbit(Star, Yellow, 4, 34, 40, 22, 7) + Flash(White, 130, 0.4f)),
        new("Effect_201001", Pop(Splat, Soot, 50, 0.3f) + Throw(Puff, [Soot, Dusk], 4, 40, 26, 0.5f, inSpin: 1), "ingame_mob_rangedslime_attack_{2}"),
        new("Effect_201003", OnBody(Pop(Splat, Soot, 62, 0.4f) + Throw(Drop, [Soot], 6, 55, 18, 0.45f, inFall: 50))),
        new("Effect_201006", Flash(Blue, 120) + Throw(Flame, [Blue, Ice], 6, 45, 30, 0.5f, inSpin: 1), "ingame_mob_troll_hit_{2}"),
        new("Effect_201008",
            OnBody(Throw(Shard, [Clay, Copper], 8, 60, 26, 0.5f, inFall: 60, inSpin: 7) + Pop(Burst, Dust, 52, 0.22f)),
            "ingame_mob_troll_hit_{2}"),
        new("Effect_201015", Pop(Burst, Brown, 60, 0.25f) + Throw(Rock, [Slate, Grey], 5, 55, 18, 0.5f, inFall: 55, inSpin: 6)),
        new("HitEffect_201016", OnBody(Pop(Wave, Lilac, 60, 0.3f) + Throw(Note, [Dusk, Lilac], 4, 60, 22, 0.55f, inSpin: 2))),
        new("Effect_201017", Throw(Thorn, [Moss, Purple], 9, 62, 30, 0.45f) + Pop(Burst, Purple, 46, 0.22f)),
        new("HitEffect_201018", OnBody(Pop(Hush, Grey, 54, 0.6f, inRise: 30) + Throw(Bubble, [Lilac, Grey], 5, 48, 22, 0.6f))),
        new("Effect_201019", Pop(Burst, Crimson, 40, 0.2f) + Throw(Thorn, [Crimson, Dusk], 3, 42, 18, 0.35f)),
        new("HitEffect_201020", Throw(Drop, [Cream, Yellow], 7, 50, 20, 0.5f, inFall: 45) + Flash(Yellow, 100)),
        new("HitEffect_20102001", Pop(Flame, Cream, 54, 0.6f, inRise: 25) + Flash(Yellow, 140, 0.6f)),
        new("HitEffect_20102002", Rise(Plus, [Lime, Cream], 5, 66, 66, 24) + Flash(Lime, 120, 0.6f)),
        new("Effect_201021",
            AtFeet(Split(110)) + Throw(Rock, [Brown, Moss], 5, 48, 20, 0.5f, inFall: 50, inSpin: 5) + Throw(Thorn, [Brown], 5, 55, 28, 0.4f)),
        new("Effect_201021_1",
            Split(150) + Throw(Puff, [Brown, Clay], 7, 66, 46, 0.5f, inSpin: 1) + Throw(Leaf, [Moss, Lime], 5, 90, 34, 0.6f, inFall: 20, inSpin: 5)),
        new("Effect_201022", OnBody(Flash(Ice, 130) + Throw(Flake, [Ice, White], 6, 55, 28, 0.6f, inSpin: 3))),
        new("HitEffect_201023", OnBody(Throw(Puff, [Moss], 5, 42, 36, 0.6f, inSpin: 1) + Throw(Ball, [Lime, Moss], 6, 60, 13, 0.5f, inFall: 30))),
        new("Effect_201024", Pop(Burst, Dusk, 56, 0.25f) + AtFeet(Ring(Purple, 60, 10)) + Throw(Note, [Dusk], 3, 52, 22, 0.5f, inSpin: 2)),
        new("Effect_201024Attack", Pop(Wave, Purple, 66, 0.3f) + AtFeet(Ring(Lilac, 80, 12, inDelay: 0.05f))),
        new("Effect_201025",
            Pop(Burst, Orange, 66, 0.24f) + Throw(Puff, [Soot], 4, 40, 30, 0.5f, inSpin: 1) + Throw(Spark, [Yellow, Orange], 6, 62, 22, 0.4f)),
        new("Effect_202002",
            Ring(Crimson, inWidth: 30) + Ring(Pink, inWidth: 18, inDelay: 0.12f) + Ring(Cream, inWidth: 10, inDelay: 0.24f) + Split(200)
                + Throw(Puff, [Dust], 12, 95, 46, 0.7f, inSpin: 1) + Throw(Note, [Crimson, Soot], 8, 100, 34, 0.8f, inSpin: 2, inDelay: 0.05f)),
        new("Effect_202003",
            Claws(Lime, -60, 95) + Throw(Leaf, [Moss, Lime], 5, 60, 20, 0.5f, inFall: 35, inSpin: 5), "ingame_mob_werewolf_attack_{2}"),
        new("Effect_202003_Landing",
            Ring(Lime, 130, 24) + Ring(Cream, 95, 12, inDelay: 0.08f) + Split(210) + Throw(Puff, [Dust, Cream], 12, 125, 52, 0.7f, inSpin: 1)
                + Throw(Leaf, [Moss, Lime], 9, 130, 28, 0.8f, inFall: 30, inSpin: 5)),
        new("Effect_202004",
            Flash(Red, 160) + Throw(Drop, [Red, Crimson, Cream], 8, 62, 24, 0.5f, inFall: 45)
                + Throw(Flame, [Orange], 4, 35, 34, 0.45f, inSpin: 1)),
        new("HitEffect_202005",
            Pop(Skull, Cream, 50, 0.45f, inRise: 20) + Throw(Bone, [Cream], 4, 60, 26, 0.5f, inFall: 50, inSpin: 8),
            "ingame_mob_skeletonking_hit_{2}"),
        new("Effect_20200501",
            AtFeet(Ring(Lime, 70) + Split(110)) + Throw(Bone, [Cream], 5, 55, 28, 0.6f, inFall: 40, inSpin: 7)
                + Rise(Flame, [Lime], 5, 60, 60, 26), "ingame_mob_skeletonking_skill_2"),
        new("Effect_202006_0",
            Slash(Purple, -60, 120, 18) + Slash(Purple, -20, 120, 18, 0.05f)
                + Throw(Wing, [Purple, Lilac], 3, 55, 26, 0.6f, inFall: 30, inSpin: 3), "ingame_mob_werewolf_attack_{2}"),
        new("Effect_202006_1",
            Pop(Wing, Purple, 84, 0.6f, inRise: 30) + Rise(Chevron, [Gold, Purple], 6, 110, 85, 26) + AtFeet(Ring(Purple, 160)),
            "ingame_mob_werewolf_attack_{2}"),
        new("Effect_202007_1",
            Claws(Brown, 80, 110) + Throw(Rock, [Brown, Clay], 6, 62, 20, 0.5f, inFall: 55, inSpin: 5), "ingame_mob_werewolf_attack_{2}"),
        new("Effect_202007_2",
            Claws(Crimson, 60, 140) + Claws(Crimson, 120, 140) + Pop(Burst, Red, 74, 0.26f) + AtFeet(Split(140)),
            "ingame_mob_werewolf_attack_{2}"),
        new("Effect_202007_3",
            Ring(Brown, inWidth: 26) + Ring(Cream, 85, 14, inDelay: 0.1f) + Split(190) + Throw(Rock, [Brown, Clay], 12, 95, 28, 0.7f, inFall: -20, inSpin: 5)
                + Throw(Puff, [Dust, Brown], 10, 90, 46, 0.8f, inSpin: 1, inDelay: 0.06f)),
        new("Effect_202008_0", Throw(Straw, [Gold, Brown], 7, 60, 30, 0.5f, inFall: 45, inSpin: 6) + Pop(Burst, Gold, 52, 0.22f)),
        new("Effect_202008_2",
            AtFeet(Ring(Gold, 70)) + Throw(Feather, [Soot, Dusk], 8, 65, 28, 0.7f, inFall: 40, inSpin: 4)
                + Throw(Straw, [Gold], 4, 45, 26, 0.6f, inFall: 40, inSpin: 4)),
        new("Effect_202008_3", Ring(Lime, inWidth: 14, inSeconds: 0.7f) + Rise(Plus, [Lime, Gold], 9, 150, 40, 22)),
        new("Effect_202009_0", Slash(Dusk, -30, 130, 20) + Throw(Scale, [Soot, Dusk], 6, 62, 24, 0.5f, inFall: 50, inSpin: 5)),
        new("Effect_202009_2", Pop(Scale, Purple, 80, 0.4f) + Bolt(Purple, 300) + Throw(Scale, [Soot], 7, 75, 24, 0.55f, inFall: 50, inSpin: 5)),
        new("Effect_202010_0", OnBody(Flash(Purple, 170) + Pop(Moon, Soot, 62, 0.35f) + Throw(Spark, [Purple, Red], 7, 70, 28, 0.45f))),
        new("Effect_202010_1", Pop(Shield, Purple, 66, 0.7f, inRise: 12) + Orbit(Moon, Lilac, 3, 44, 0, 22, 6)),
        new("Effect_102001", OnBody(Pop(Burst, Cream, 46, 0.2f) + Throw(Spark, [White, Yellow], 4, 45, 20, 0.3f)), "ingame_units_arrow_hit_{2}"),
        new("Effect_be_20033",
            Bolt(Yellow) + Flash(Yellow, 220, 0.35f) + Throw(Spark, [Yellow, White], 8, 75, 30, 0.45f) + AtFeet(Split(110)),
            "ingame_crossroad_lightning"),
        new("Effect_Equip_2007", Flash(Blue, 120) + Throw(Spark, [Blue, White], 7, 55, 26, 0.4f)),
        new("Effect_Equip_2009", Pop(Burst, Gold, 70, 0.25f) + Throw(Spark, [Yellow, White], 6, 65, 26, 0.4f)),
        new("Effect_Excution", Pop(Skull, White, 66, 0.8f, inRise: 45) + Slash(Crimson, -45, 150, 20) + Slash(Crimson, 45, 150, 20, 0.07f)),
        new("Effect_GolemHit",
            Pop(Blaze, Mint, 84, 0.26f) + AtFeet(Split(130)) + Throw(Rock, [Clay, Slate], 6, 62, 22, 0.5f, inFall: 55, inSpin: 5),
            "ingame_mob_golem_attack_{2}"),
        new("Effect_GolemStoneHit",
            Pop(Burst, Dust, 62, 0.24f) + Throw(Rock, [Grey, Slate], 5, 55, 18, 0.5f, inFall: 55, inSpin: 6),
            "ingame_mob_melee_attack_{2}"),
        new("Effect_Hit", Strike(Yellow), "ingame_units_punch_attack_{2}", "ingame_units_punch_hit_{2}"),
        new("Effect_203103_1",
            AtFeet(Ring(Copper, 80)) + Throw(Rock, [Copper], 7, 60, 28, 0.6f, inFall: 40, inSpin: 5) + Rise(Spark, [Mint], 4, 50, 60, 24)),
        new("Effect_203104_1", AtFeet(Ring(Ice, 80)) + Throw(Shard, [Ice, Blue], 8, 62, 32, 0.6f, inFall: 30) + Rise(Spark, [Mint], 4, 50, 60, 24)),
        new("Effect_203105_1",
            AtFeet(Ring(Yellow, 80)) + Throw(Moon, [Yellow, Cream], 6, 60, 28, 0.6f, inFall: 30, inSpin: 4)
                + Rise(Spark, [Mint], 4, 50, 60, 24)),
        new("Effect_MonsterHit", Strike(Red, 66), "ingame_mob_melee_attack_{2}"),
        new("Effect_Slash",
            Slash(Ice, -40, 125, 18) + Throw(Spark, [White, Yellow], 5, 60, 24, 0.35f, inDelay: 0.05f),
            "ingame_units_metal_attack_{2}", "ingame_units_metal_hit_{2}"),
        new("Effect_201019_1", Throw(Puff, [Dusk], 5, 38, 26, 0.5f, inSpin: 1) + Pop(Spark, Crimson, 44, 0.3f)),
        new("Effect_Teleport",
            AtFeet(Ring(Purple, 80, 18)) + Throw(Puff, [Soot, Purple], 7, 50, 44, 0.7f, inSpin: 1.5f)
                + Orbit(Spark, Purple, 6, 48, 0, 26, 12), "ingame_mob_trollking_skill_1"),
        new("Effect_Upgrade_40005", Rise(Puff, [Dust, Cream], 6, 60, 25, 28) + Rise(Chevron, [Blue, Ice], 4, 50, 90, 26, 0.4f)),
        new("Effect_Upgrade_40017", Pop(Heart, Crimson, 56, 0.5f) + Throw(Drop, [Red, Crimson], 7, 60, 20, 0.5f, inFall: 40)),
        new("HitEffect_202004_02",
            OnBody(Claws(Red, -30, 110) + Throw(Flame, [Orange, Red], 6, 55, 32, 0.5f, inSpin: 1)), "ingame_mob_trollking_skill_{2}"),
        new("Effect_BossBeaten",
            Ring(Gold, 150, 26) + Ring(Cream, 120, 14, inDelay: 0.1f) + OnBody(Flash(Yellow, 380, 0.5f))
                + Throw(Puff, [Soot, Dusk], 9, 110, 52, 0.7f, inSpin: 1) + Throw(Star, [Yellow, White], 12, 170, 30, 0.7f, inFall: 30, inSpin: 4)),
        Merge(2), Merge(3), Merge(4), Merged(2), Merged(3), Merged(4), Merged(5),
    ];

    /// <summary>They strike those within the range of their hit.</summary>
    public static readonly FieldEffectRow[] Areas =
    [
        new("HitEffect_102001", Patch(Moss.WithAlpha(110), Cream.WithAlpha(150)) + Fall(Arrow, [White], 22, 46), "ingame_units_ranger_skill"),
        new("HitEffect_104003_01",
            Ring(Orange, inWidth: 24) + Ring(Yellow, inWidth: 14, inDelay: 0.12f) + Ring(Cream, inWidth: 8, inDelay: 0.24f) + Split(170)
                + Throw(Puff, [Dust], 10, 92, 42, 0.7f, inSpin: 1), "ingame_units_warmachine_skill_2"),
        new("HitEffect_104004_01",
            Ring(Red, inWidth: 20) + OnBody(Slash(Orange, 0, 170, 24) + Slash(Yellow, 60, 170, 24, 0.07f) + Slash(Red, 120, 170, 24, 0.14f))
                + Throw(Feather, [Red, Orange, Cream], 10, 90, 30, 0.8f, inFall: 25, inSpin: 4), "ingame_units_tiger_skill"),
        new("HitEffect_105104_01",
            Ring(Blue, inWidth: 12) + Throw(Shard, [Ice, Blue], 16, 95, 28, 0.6f)
                + OnBody(Slash(Blue, 10, 130, 15) + Slash(Ice, 190, 130, 15, 0.06f)),
            "ingame_units_myth_tony_skill_4") { Scale = 3.5f, HitOnBody = "Effect_105104" },
        new("HitEffect_10510600",
            Boom(Orange, Soot) + Split(190) + Rise(Flame, [Yellow, Orange, Red], 9, 170, 26, 40, 0.5f), "ingame_units_myth_dragon_skill_1"),
        new("HitEffect_105106_01",
            Patch(Orange.WithAlpha(185), Red.WithAlpha(160)) + Rise(Flame, [Yellow, Orange, Red], 12, 165, 24, 30, 0.6f)
                + Rise(Spark, [Yellow], 5, 150, 80, 16, 0.9f)),
        new("HitEffect_10520301",
            Ring(Gold) + Throw(Coin, [White], 14, 95, 30, 0.8f, inFall: 30, inSpin: 5) + OnBody(Pop(Blaze, Gold, 90, 0.26f))
                + Throw(Spark, [Yellow, White], 7, 80, 26, 0.6f), "ingame_units_myth_thief_skill"),
        new("HitEffect_105211_1", Ring(Lilac, inWidth: 12) + OnBody(Claws(Ice, -55, 150) + Pop(Moon, Yellow, 60, 0.35f, inDelay: 0.08f))),
        new("HitEffect_105212",
            Flash(White, 330, 0.5f) + Ring(Yellow, inWidth: 22)
                + Throw(Star, [Yellow, Pink, Blue, White], 16, 105, 30, 0.7f, inFall: 15, inSpin: 4),
            "ingame_units_myth_goodgun_skill_hit") { HitOnBody = "Effect_105212_2" },
        new("HitEffect_105212_0",
            OnBody(Throw(Spark, [Yellow, Orange, White], 9, 62, 28, 0.35f) + Pop(Burst, Orange, 52, 0.2f)
                + Throw(Star, [Pink, Blue], 6, 70, 18, 0.5f, inFall: 30, inSpin: 4, inDelay: 0.08f)),
            "ingame_units_myth_goodgun_attack"),
        new("HitEffect_105212_1",
            OnBody(Flash(Red, 210) + Throw(Spark, [Red, Orange, Yellow], 13, 95, 38, 0.4f) + Pop(Blaze, Red, 84, 0.24f)
                + Throw(Star, [Yellow, White, Pink], 10, 110, 26, 0.6f, inFall: 40, inSpin: 4, inDelay: 0.08f)),
            "ingame_units_myth_goodgun_ultimate_attack"),
        new("HitEffect_201025",
            AtFeet(Ring(Orange, 100, 20)) + Flash(Orange, 260) + Throw(Puff, [Soot, Dusk], 8, 110, 62, 0.8f, inSpin: 1)
                + Pop(Blaze, Orange, 125, 0.28f) + Throw(Star, [Yellow], 6, 100, 24, 0.6f, inFall: 30, inSpin: 4)) { Scale = 2 },
        new("HitEffect_202004_01",
            Patch(Red.WithAlpha(175), Crimson) + Rise(Flame, [Cream, Orange, Red], 14, 170, 70, 46, 0.4f), "ingame_mob_trollking_skill_2"),
        new("HitEffect_2020100",
            Patch(Ink.WithAlpha(190), Purple) + Rise(Spark, [Purple, Red], 10, 170, 50, 20, 0.7f)
                + Rise(Moon, [Soot], 4, 130, 45, 24, 0.9f, 2), "ingame_mob_eagle_skill_2"),
        new("HitEffect_Bomb", Boom(Orange, Soot) + Split(150), "ingame_units_sheriff_skill_2"),
        new("HitEffect_Equip_40010", Ring(Red, inWidth: 14) + Ring(Orange, 95, 9, inDelay: 0.15f) + Throw(Thorn, [Red, Grey], 12, 92, 28, 0.45f)),
        new("HitEffect_Equip_40013", Ring(Yellow, inWidth: 14) + OnBody(Pop(Burst, Yellow, 74, 0.25f)) + Throw(Slug, [Gold], 8, 90, 20, 0.4f)),
        new("HitEffect_Explosion", Boom(Red, Dusk) + OnBody(Pop(Heart, Red, 54, 0.3f))),
        Landing("203001", 2, Rock, Clay, Brown, Dust),
        Landing("203002", 2.2f, Rock, Slate, Grey, Grey),
        Landing("203003", 2.4f, Rock, Copper, Gold, Dust),
        Landing("203004", 2.5f, Shard, Purple, Lilac, Lilac),
        Landing("203005", 2.6f, Moon, Yellow, Cream, Cream),
    ];

    /// <summary>They strike those before the attacker.</summary>
    public static readonly FieldEffectRow[] Arcs =
    [
        new("HitEffect_104003_02", // a wave for each of the four beats
            OnBody(Waves(Orange, inCount: 4, inWidth: 34, inGap: 0.25f)
                + Beat(0) + Beat(0.25f) + Beat(0.5f) + Beat(0.75f)), "ingame_units_warmachine_skill_1"),
        new("Effect_103003_1", OnBody(Waves(Copper) + Throw(Note, [Gold, Copper, Cream], 7, 200, 34, 0.6f, 70, inSpin: 1.2f)), "ingame_units_hunter_skill"),
        new("Effect_104004_0",
            OnBody(Waves(Red, inCount: 1, inWidth: 44) + Slash(Cream, 90, 190, 24) + Throw(Feather, [Red, Orange], 4, 150, 24, 0.6f, 90, inSpin: 3))),
    ];

    /// <summary>Each has a class of its own.</summary>
    public static readonly FieldEffectRow[] Special =
    [
        new("HitEffect_103001_01",
            Ring(Purple, inWidth: 14, inSeconds: 0.8f) + Ring(Lilac, inWidth: 9, inSeconds: 0.8f, inDelay: 0.15f)
                + Rise(Spark, [Purple, White], 14, 170, 20, 24, 0.3f), "ingame_units_electricrobot_skill_2"),
        new("HitEffect_105104_02", OnBody(Laser(Blue, 80)), "ingame_units_myth_tony_skill_3"),
        new("HitEffect_202005_02",
            Patch(Soot.WithAlpha(170), Lime) + Rise(Skull, [Lime], 4, 130, 45, 26, 1) + Rise(Flame, [Lime, Green], 8, 165, 24, 24, 0.7f),
            "ingame_mob_skeletonking_skill_1"),
        new("HitEffect_be_20032",
            Boom(Orange, Soot) + Split(190) + Throw(Rock, [Clay, Brown], 9, 110, 32, 0.7f, inFall: 50, inSpin: 6)
                + Rise(Flame, [Orange, Red], 8, 160, 22, 34, 0.5f), "ingame_crossroad_meteor_hit"),
        new("Effect_Equip_2017", Halo(Blue, 74) + Thing(Ball, Blue, 28) + Orbit(Spark, Ice, 3, 20, 0, 16, 5)),
    ];

    /// <summary>A drum is struck, and it is heard ahead.</summary>
    private static Look Beat(float inDelay) =>
        Pop(Burst, Yellow, 62, 0.2f, inDelay: inDelay) + Throw(Note, [Gold, Orange, Cream], 4, 200, 32, 0.55f, 60, inSpin: 1.5f, inDelay: inDelay);

    /// <summary>Three become the light that brings one of this grade. The higher it is, the more light there is.</summary>
    private static FieldEffectRow Merge(int inGrade)
    {
        // Grade 2 is the base, so its numbers below stand as written and each grade above adds one
        // step. Visuals calls this with 2, 3 and 4, which makes 0, 1 and 2 steps. A grade below 2
        // would make the step negative and shrink the parts.
        int more = inGrade - 2;
        // The colour is taken from Shade by grade and not written in the row, so the light follows
        // any change of the grade colours. It tints the flash, the larger blaze and part of the
        // sparks; the smaller blaze stays White in all grades.
        var color = Shade.Grade(inGrade).Top;
        // From grade 2 to 4 the flash goes 260, 340, 420, the coloured blaze 130, 155, 180 and the
        // white one 84, 99, 114, so the white blaze stays the smaller of the two. The first number
        // of the sparks goes 7, 11, 15 and the second 95, 120, 145. The last number of each part
        // is the same for all grades. The name ends in the grade and is the key in the pool, and
        // with no sound given, the effect starts silently.
        return new($"Effect_Merge_{inGrade}",
            OnBody(Flash(color, 260 + 80 * more, 0.3f) + Pop(Blaze, color, 130 + 25 * more, 0.2f) + Pop(Blaze, White, 84 + 15 * more, 0.17f)
                + Throw(Spark, [White, color], 7 + 4 * more, 95 + 25 * more, 34, 0.4f)));
    }

    /// <summary>It has landed.</summary>
    private static FieldEffectRow Merged(int inGrade)
    {
        // Counted from grade 2 as in Merge, but Visuals goes one grade further here, up to 5, so
        // the steps are 0 to 3. They do two things: they enlarge the parts that every grade has,
        // and they decide below which rings and sparks are added at all.
        int more = inGrade - 2;
        // Two colours are kept apart. The rings in color show the grade in every case, while
        // light, used for the flash, the stars and the rising sparks, turns to Gold from
        // UnitBase.MYTH_GRADE on. Below that grade both are the same.
        var (color, light) = (Shade.Grade(inGrade).Top, inGrade < UnitBase.MYTH_GRADE ? Shade.Grade(inGrade).Top : Gold); // in red light he would look hurt
        // Every grade has these three parts. From grade 2 to 5 the ring goes 95, 120, 145, 170 and
        // the flash 200, 280, 360, 440; the numbers of the stars go from 6, 95 and 26 to 18, 170
        // and 38. Only the flash and the stars are wrapped in OnBody; the ring is left outside it.
        var look = Ring(color, 95 + 25 * more, 18)
            + OnBody(Flash(light, 200 + 80 * more, 0.4f) + Throw(Star, [light, White], 6 + 4 * more, 95 + 25 * more, 26 + 4 * more, 0.5f, inFall: 30, inSpin: 4));
        // From grade 3 on a white ring and rising sparks join in. The ring is 15 smaller than the
        // coloured one in each grade, 105 against 120 in grade 3, and starts a tenth of a second
        // later, so the two can be told apart. The sparks go 8, 12, 16 in their first number and
        // 120, 150, 180 in their fourth. Adding to look puts these parts after the ones above, in
        // the order of painting.
        if (more > 0) look += Ring(White, 80 + 25 * more, 10, inDelay: 0.1f) + Rise(Spark, [light, White], 4 + 4 * more, 110, 90 + 30 * more, 26);
        // Grades 4 and 5 get one more ring in the colour of the grade. Its size is fixed at 190
        // and does not grow with the steps, yet it stays the largest: the first ring reaches 145
        // in grade 4 and 170 in grade 5. A grade 6 would bring that one to 195 and past it.
        if (more > 1) look += Ring(color, 190, 22, 0.55f, 0.16f);
        // The row gets no scale, so it keeps 1 and the size comes from the numbers above alone. It
        // has no sounds either, so SetEffect plays nothing for it. The name differs from that of
        // Merge by one letter, and both are registered in the same pool for grades 2 to 4; whoever
        // asks for one must spell it exactly.
        return new($"Effect_Merged_{inGrade}", look);
    }

    /// <summary>What a golem threw breaks on the ground.</summary>
    private static FieldEffectRow Landing(string inGolem, float inScale, eEffectShape inPiece, SKColor inColor, SKColor inOther, SKColor inDust) =>
        new($"HitEffect_{inGolem}_1",
            Ring(inColor, inWidth: 12) + Split(110) + Throw(inPiece, [inColor, inOther], 9, 90, 26, 0.6f, inFall: 20, inSpin: 6)
                + Throw(Puff, [inDust], 8, 85, 34, 0.7f, inSpin: 1), "ingame_mob_golem_skill_2") { Scale = inScale, HitOnBody = "Effect_GolemStoneHit" };
}
