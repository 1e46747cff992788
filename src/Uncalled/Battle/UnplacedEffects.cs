/*
 * Adds further hit areas and rising signs to the templates of a fight. AddTo builds a row for each
 * area id, with the same cream ring for all of them, while the signs are finished rows kept for
 * the whole program. Each row goes in under its own name, together with a function that makes a
 * new effect from it.
 */
using Fair.Game.Battle.Control;
using static Fair.Game.Battle.Effects.eEffectShape;
using static Fair.Game.Battle.Effects.Parts;
using static Fair.Game.Battle.Effects.Tints;

namespace Fair.Game.Battle.Effects;

/// <summary>Areas and signs that no fight places yet.</summary>
public static class UnplacedEffects
{
    private static readonly string[] areas =
        ["10500102", "10500103", "10500201", "10500202", "10500203", "10500302", "10500303", "10510602", "10510603", "20700300"];

    /// <summary>
    /// Within a pair only the name and the sign of the fifth argument differ, -70 for Down and 70
    /// for Up; between pairs, the name and the tint.
    /// </summary>
    private static readonly FieldEffectRow[] signs =
    [
        new("FieldEffectBattleEffectATypeDown", Rise(Chevron, [Red], 4, 60, -70, 26)), new("FieldEffectBattleEffectATypeUp", Rise(Chevron, [Red], 4, 60, 70, 26)),
        new("FieldEffectBattleEffectBTypeDown", Rise(Chevron, [Blue], 4, 60, -70, 26)), new("FieldEffectBattleEffectBTypeUp", Rise(Chevron, [Blue], 4, 60, 70, 26)),
        new("FieldEffectBattleEffectCTypeDown", Rise(Chevron, [Lime], 4, 60, -70, 26)), new("FieldEffectBattleEffectCTypeUp", Rise(Chevron, [Lime], 4, 60, 70, 26)),
    ];

    /// <summary>From now on this fight can place them.</summary>
    public static void AddTo(BattleTemplates inTemplates)
    {
        foreach (string id in areas)
        {
            // Declared inside the loop, so each function below keeps its own row; the first is
            // named HitEffect_10500102.
            var row = new FieldEffectRow($"HitEffect_{id}", Ring(Cream));
            inTemplates.Add(row.Name, () => new FieldEffectHitBase(row));
        }
        foreach (var row in signs) inTemplates.Add(row.Name, () => new FieldEffectBase(row));
    }
}
