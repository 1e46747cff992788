/*
 * Paints a waving band with a heart in its middle between two fighting units, worked out afresh at
 * each call from where they are now.
 */
using System.Numerics;

namespace Fair.Game.Battle.Kinds;

/// <summary>It ties the panda to her partner for as long as both fight, and bends around their faces.</summary>
public sealed class SharedRibbon(Unit_105207 inPanda) : Node("Ribbon"), IPainted
{
    private const int POINTS = 13;
    private const float BEND = 58, WAVE = 7;

    void IPainted.Paint(EffectBrush inBrush)
    {
        if (inBrush.IsGround || !IsFighting(inPanda) || inPanda.SupportTarget is not { } partner || !IsFighting(partner)) return;
        var (from, to) = (ChestOf(inPanda), ChestOf(partner));
        inBrush.Start(from, 1, 0, 0, float.PositiveInfinity, 0);
        var way = EffectBrush.ToDrawing(to - from);
        // The first part is never positive and the second at least 1, so the ribbon bends to the
        // same side whoever stands left, and Normalize never meets a zero vector.
        var aside = Vector2.Normalize(new Vector2(-MathF.Abs(way.Y), MathF.Abs(way.X) + 1)) * new Vector2(1, 0.6f);
        Span<Vector2> points = stackalloc Vector2[POINTS];
        for (int i = 0; i < POINTS; i++)
        {
            // Zero at both ends and 1 in the middle (share 0.25 gives 0.75), so the ends stay on
            // the chests while the rest swings.
            float share = i / (POINTS - 1f), hang = 4 * share * (1 - share);
            points[i] = way * share + hang * (BEND + WAVE * MathF.Sin(9 * share - 5 * (float)Clock.Time)) * aside;
        }
        inBrush.Band(points, 17, Colors.Ink);
        inBrush.Band(points, 10, Tints.Pink);
        inBrush.Shape(eEffectShape.Heart, points[POINTS / 2], 34, Tints.Red);
    }

    private static bool IsFighting(UnitBase inUnit) => inUnit is { activeSimulation: true, isInBattle: true };

    private static Vector2 ChestOf(UnitBase inUnit) => inUnit.bodyEffectController.WorldPosition + inUnit.Aside;
}
