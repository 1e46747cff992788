namespace Fair.Game.Lobby;

/// <summary>A value of a unit, with what the next level would add.</summary>
public sealed class UnitStatItem : ListRow
{
    private readonly Label value;
    private readonly Chip added;

    public UnitStatItem(string icon, string label, bool isSentence = false) : base(icon, label, isOnPaper: true, height: 84)
    {
        AlignX = eAlign.Fill;
        Add(
            value = new Label((isSentence ? Lettering.Button.Plain() : Lettering.Number).In(Colors.Ink)),
            added = new Chip("", fill: Colors.Mint, height: 48) { IsActive = false });
    }

    public void SetStatView(string inValue, int inAdded = 0)
    {
        value.Text = inValue;
        (added.Text, added.IsActive) = ($"+{inAdded}", inAdded > 0);
    }
}
