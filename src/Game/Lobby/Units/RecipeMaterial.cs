/*
 * Pairs a material's resting figure, framed in the colours of its grade, with its name; all is
 * fixed at creation, so another unit needs a new instance.
 */
namespace Fair.Game.Lobby;

/// <summary>One of those who become a myth together.</summary>
public sealed class RecipeMaterial : Column
{
    public RecipeMaterial(UnitInfo unit) : base(gap: 12) => Add(
        new GradeCell(unit.Grade, 220) { new Panel(size => new FigureWindow(Figure.AtRest(unit.ResId), size, 28, Shade.Grade(unit.Grade), 1.45f, 186) { IsOurs = true }).Sized(206, 206) },
        new Label(Texts.Of(GameUtil.GetLocalizationKeyUnitName(unit.Id)), Lettering.Sentence.In(Colors.Ink)).Sized(240, 44));
}
