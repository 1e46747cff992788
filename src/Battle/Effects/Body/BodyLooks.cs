/*
 * Maps each body effect to the Look that paints it. BodyEffectController asks Of for every effect
 * shown on a unit, each time it paints, and runs the result on a brush it has just started with
 * the unit's place, scale, age and seed. The looks are built once and shared by all units, so
 * whatever differs between two units has to come from that brush. Looks joined with a plus run
 * from left to right on the same brush.
 */
using SkiaSharp;
using static Fair.Game.Battle.Effects.eEffectShape;
using static Fair.Game.Battle.Effects.Parts;
using static Fair.Game.Battle.Effects.Tints;

namespace Fair.Game.Battle.Effects;

/// <summary>What each body effect looks like. Some ride on a unit for the whole fight, so they are small: good things rise, bad things sink.</summary>
internal static class BodyLooks
{
    /// <summary>
    /// Every value of eBodyEffectType has an entry. A new value needs one too: the effect could be
    /// switched on without it, but painting it would throw, as Of looks it up without a fallback.
    /// </summary>
    private static readonly Dictionary<eBodyEffectType, Look> looks = new()
    {
        [eBodyEffectType.ATK_UP] = Up(Chevron, Red),
        [eBodyEffectType.ATK_SPEED_UP] = Up(Chevron, Yellow),
        [eBodyEffectType.MOVE_SPEED_UP] = Up(Feather, Blue),
        [eBodyEffectType.HP_UP] = Up(Heart, Green),
        [eBodyEffectType.ATK_RANGE_UP] = Up(Chevron, Purple),
        [eBodyEffectType.CRI_PROB_UP] = Up(Burst, Orange),
        [eBodyEffectType.DODGE_PROB_UP] = Up(Feather, White),
        [eBodyEffectType.IMMUNE] = AtFeet(Halo(Yellow) + Orbit(Star, Yellow, 4, 58, 4, 17, 3)),
        [eBodyEffectType.ATK_SPEED_DOWN] = Down(Chevron, Dusk),
        [eBodyEffectType.MOVE_SPEED_DOWN] = AtFeet(Rise(Drop, [Blue], 3, 60, -8, 17, 1, inTurn: MathF.PI / 2)),
        [eBodyEffectType.POISON] = Rise(Bubble, [Lime, Green], 4, 60, 45, 18, 1.1f),
        [eBodyEffectType.TAUNT] = Orbit(Anger, Red, 1, 7, 48, 26, 8),
        [eBodyEffectType.FROZEN] = Stay(Shard, Ice.WithAlpha(210), 78, -24, 16, -1.35f) + Stay(Shard, Ice.WithAlpha(210), 78, 24, 16, -1.8f)
            + Stay(Shard, Ice.WithAlpha(190), 92, 0, 20, -1.57f) + Rise(Flake, [White], 2, 60, 30, 17, 1.4f, 1),
        [eBodyEffectType.STUN] = Orbit(Star, Yellow, 3, 32, 60, 21),
        [eBodyEffectType.ATK_DOWN] = Down(Chevron, Crimson),
        [eBodyEffectType.POISON_MUSHROOM] = Rise(Bubble, [Purple], 3, 60, 45, 18, 1.1f) + Rise(Mushroom, [Purple], 1, 50, 25, 22, 1.2f),
        [eBodyEffectType.DODGE_PROB_DOWN] = Down(Feather, Dusk),
        [eBodyEffectType.HEAL_DOWN] = Down(Heart, Soot),
        [eBodyEffectType.HEALING] = Rise(Plus, [Mint, Green], 4, 90, 55, 29, 0.7f),
        [eBodyEffectType.SP_CHARGE] = Rise(Spark, [Blue, Ice], 3, 55, 50, 24, 0.9f),
        [eBodyEffectType.SMOKE] = AtFeet(Rise(Puff, [Dust.WithAlpha(90)], 2, 50, 7, 13, 1.6f, 0.5f)),
    };

    /// <summary>
    /// The Look is only returned here. The caller must start the brush before running it, as
    /// BodyEffectController does for each effect in turn.
    /// </summary>
    public static Look Of(eBodyEffectType inType) => looks[inType];

    /// <summary>
    /// Shared by the simple improvements, so they differ only in shape and colour. A change of a
    /// number here alters them all.
    /// </summary>
    private static Look Up(eEffectShape inShape, SKColor inColor) => AtFeet(Rise(inShape, [inColor], 2, 110, 40, 19, 1.3f));

    /// <summary>
    /// The distance is negative, against 40 in Up, and the shape is turned by pi, half a circle.
    /// The same Chevron, Feather and Heart can thus serve for both directions.
    /// </summary>
    private static Look Down(eEffectShape inShape, SKColor inColor) => Rise(inShape, [inColor], 2, 110, -40, 20, 1.1f, inTurn: MathF.PI);
}
