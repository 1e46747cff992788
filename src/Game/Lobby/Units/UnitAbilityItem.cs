namespace Fair.Game.Lobby;

/// <summary>An ability of a unit and the level that opens it.</summary>
public sealed class UnitAbilityItem : ListRow
{
    public UnitAbilityItem(UnitAbilitySet ability, bool isOpen) : base(null, isOnPaper: true, height: 80)
    {
        AlignX = eAlign.Fill;
        Add(
            new Panel(size => new BoxPaint(size, 24, isOpen ? Colors.Mint : Colors.Brown.At(0.6f))) { new Label($"Lv.{ability.UnlockLevel}", Lettering.Counter) }.Sized(110, 50),
            new Label(Describe(ability), Lettering.Sentence.In(isOpen ? Colors.Ink : Colors.Brown.At(0.75f)), eTextAlign.Left, eTextFit.Wrap).Growing());
        if (!isOpen) Add(new Image(Icons.Lock, 50));
    }

    /// <summary>What it does, with its numbers.</summary>
    public static string Describe(UnitAbilitySet inAbility) => Texts.Of(GameUtil.GetLocalizationKeyAbilityDesc(inAbility.ResId), inAbility.LocalizingValues);
}
