/*
 * Shows one skill as a button that hands the skill and the unit's level to a callback. Whether it
 * is locked is settled in the constructor, so a unit that gains a level needs a new item for the
 * lock to go. Selection and hovering are read at each draw instead, and either one brings the
 * ring.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>A skill of a unit: orange if it takes skill points, dark with a lock below the level that it needs.</summary>
public sealed class SkillIconItem : Button
{
    private static readonly Shade charged = Shade.Of(0xFF9E5A, 0xE8552E), others = Shade.Of(0x5FC8FF, 0x1E7FD0);

    private readonly bool isOpen;

    /// <param name="inTouchCallback">Told the skill and the level of the unit.</param>
    public SkillIconItem(UnitAbilitySet inAbilityData, int inUnitLevel, Action<UnitAbilitySet, int> inTouchCallback, float size = 104)
    {
        (AbilityData, isOpen, Width, Height) = (inAbilityData, inUnitLevel >= inAbilityData.UnlockLevel, size, size);
        // This is set for a locked skill too; the callback can compare the level it gets with the
        // unlock level.
        OnClick = () => inTouchCallback(inAbilityData, inUnitLevel);
        Add(new Image($"icons/skills/{inAbilityData.ResId}", size * 0.8f));
        // Reaching the level is enough: with an unlock level of 5, a unit at 5 sees no lock and
        // one at 4 does. The veil's corners use the same 0.25 of the width as the back.
        if (!isOpen) Add(new Panel(static box => new BoxPaint(box, 0.25f * box.X, Colors.Night.At(0.62f))) { new Image(Icons.Lock, size * 0.56f) }.Filling());
    }

    public UnitAbilitySet AbilityData { get; }

    public bool IsSelected { get; set; }

    /// <summary>Its kinds in words: skill points, by chance, passive.</summary>
    public static string KindsOf(UnitAbilitySet inAbilityData) => string.Join(", ", inAbilityData.SkillType.Select(static type => type switch
    {
        0 => Texts.CommonSkillSp,
        1 => Texts.CommonSkillChance,
        _ => Texts.CommonSkillPassive,
    }));

    /// <summary>
    /// One type of 0 among several is enough for the orange back.
    /// </summary>
    protected override void OnDraw(Painter inPainter) =>
        new Back(Size, AbilityData.SkillType.Contains(0) ? charged : others, IsSelected || State == eButtonState.Hovered).DrawWith(inPainter);

    private sealed record Back(Vector2 Size, Shade Fill, bool IsRinged) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            float radius = 0.25f * Size.X;
            if (IsRinged)
            {
                // Negative insets put the strokes 8, 6 and 3 outside the box. They are wider than
                // the steps between them, so each covers part of the one before and their order
                // matters.
                inCanvas.StrokeBox(Box.Inset(-8), radius + 7, Colors.Ink, 4);
                inCanvas.StrokeBox(Box.Inset(-6), radius + 5, Colors.White, 4);
                inCanvas.StrokeBox(Box.Inset(-3), radius + 2, Colors.GoldText, 5);
            }
            inCanvas.FillBox(Box, radius, Fill);
            inCanvas.StrokeBox(Box, radius, Colors.Ink, 5);
        }
    }
}
