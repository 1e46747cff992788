/*
 * Draws a text bubble that describes either a picked skill or, without one, the unit. SetUI
 * chooses text, colour and size, and switches the heading on or off; OnDraw takes the heading's
 * state as the sign for which bubble to paint.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>A plum bubble beside the skills: what the touched one does, otherwise who the unit is.</summary>
public sealed class SkillDescriptionView : Overlay
{
    private const float SMALL = 28;

    private readonly Label skillTooltipNameText = new("", Lettering.Heading.At(32), eTextAlign.Left), skillTooltipDescText = new("", Lettering.Sentence.At(SMALL), eTextAlign.Left, eTextFit.Wrap);
    private readonly Label kind = new("", Lettering.Caption, eTextAlign.Left);
    private readonly Row heading;

    public SkillDescriptionView()
    {
        (Padding, AlignY) = (new Sides(24, 10), eAlign.Fill);
        Add(new Column(gap: 4, align: eAlign.Start) { (heading = new Row(gap: 12) { skillTooltipNameText.Growing(), kind }).Anchored(eAlign.Fill, eAlign.Start), skillTooltipDescText }
            .Anchored(eAlign.Fill, eAlign.Center));
    }

    /// <param name="hasRoom">Nothing else stands there, so it is written larger.</param>
    public void SetUI(UnitInfo inUnit, UnitAbilitySet? inSkill, bool hasRoom)
    {
        skillTooltipDescText.Style = Lettering.Sentence.At(hasRoom ? 36 : SMALL);
        heading.IsActive = inSkill != null;
        skillTooltipDescText.Color = inSkill != null ? Colors.White : Colors.Brown;
        skillTooltipDescText.Text = inSkill != null ? UnitAbilityItem.Describe(inSkill) : Texts.Of(GameUtil.GetLocalizationKeyUnitDesc(inUnit.Id));
        // Name and kind keep their old text, which isn't seen while the heading is off.
        if (inSkill == null) return;
        skillTooltipNameText.Text = Texts.Of(GameUtil.GetLocalizationKeyAbilityName(inSkill.ResId));
        kind.Text = SkillIconItem.KindsOf(inSkill);
    }

    protected override void OnDraw(Painter inPainter) => new Bubble(Size, heading.IsActive).DrawWith(inPainter);

    private sealed record Bubble(Vector2 Size, bool HasBeak) : Paint(Size)
    {
        /// <summary>
        /// The beak reaches 24 beyond the left edge, so painting needs room outside the box.
        /// </summary>
        protected override float Overhang => 30;

        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.FillBox(Box, 30, HasBeak ? Colors.Plum : Colors.PaperRow);
            if (!HasBeak) return;
            inCanvas.StrokeBox(Box, 30, Colors.Ink, 5);
            // With a height of 176 the beak runs from (2, 70) to its tip at (-24, 88) and back to
            // (2, 106). Invariant formatting keeps a decimal comma out of the path.
            inCanvas.FillPath(FormattableString.Invariant($"M2 {Size.Y / 2 - 18}l-26 18 26 18Z"), Colors.Plum);
        }
    }
}
