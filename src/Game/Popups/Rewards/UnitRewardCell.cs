/*
 * Draws a card for a won unit: its grade, its figure and its count, on a background in the colour
 * of the grade. A card at least 400 wide also carries the unit's name.
 */
namespace Fair.Game.Popups;

/// <summary>A friend who has come, and how many of him.</summary>
public sealed class UnitRewardCell : Panel
{
    /// <summary>Large enough to be introduced.</summary>
    private const float NAMED = 400;

    public UnitRewardCell(UnitInfo unit, uint count, float width = 280)
        : base(size => new BoxPaint(size, 0.14f * width, Shade.Grade(unit.Grade), Colors.Ink, 5, Colors.White.At(0.2f), 8, 6, Shadow: 6), align: eAlign.Start)
    {
        (Width, Height) = (width, 1.5f * width);
        // The measures below are written for a width of 280 and scaled by this: at 400 the factor
        // is about 1.43, and the grade icon of 60 becomes about 86.
        float part = width / 280;
        Add(
            new Image(Icons.Grade(unit.Grade), 60 * part).At(16 * part, 16 * part),
            new FigureStand(unit.ResId, scale: 1.5f * part).Anchored(eAlign.Center, eAlign.End, 0, -84 * part),
            new Label(Texts.Times(count), Lettering.Number.At(46 * part)).OnPill(0.8f).Anchored(eAlign.Center, eAlign.End, 0, -18 * part).Sized(242 * part, 58 * part));
        // The tallest stand behind their name.
        if (width >= NAMED) Add(new Label(Texts.Of(GameUtil.GetLocalizationKeyUnitName(unit.Id)), Lettering.Number.At(30 * part)).OnPill(0.8f).At(14 * part, 84 * part, 252 * part, 48 * part));
    }
}
