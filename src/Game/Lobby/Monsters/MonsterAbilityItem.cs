/*
 * Builds one row of an ability list: a square number plate, and beside it the description made
 * from the ability's localization key and values. OnDraw paints the paper box behind both.
 */
namespace Fair.Game.Lobby;

/// <summary>A numbered line of what a monster can do.</summary>
public sealed class MonsterAbilityItem : Row
{
    private const float LEAST = 100;

    public MonsterAbilityItem(int number, MonsterAbilitySet ability) : base(gap: 22, padding: new Sides(22, 8, 24, 8))
    {
        (AlignX, Height) = (eAlign.Fill, LEAST);
        // Only the text grows and wraps, so the plate keeps its size beside a long description.
        Add(
            new Panel(static size => new BoxPaint(size, 34, Colors.PlumLight, Colors.Ink, 4)) { new Label($"{number}", Lettering.Button.Plain()) }.Sized(68, 68),
            new Label(Texts.Of(GameUtil.GetLocalizationKeyMonsterAbilityDesc(ability.ResId), ability.LocalizingValues), Lettering.Sentence.At(34).In(Colors.Ink), eTextAlign.Left,
                eTextFit.Wrap).Growing());
    }

    protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 30, Colors.PaperRow).DrawWith(inPainter);
}
