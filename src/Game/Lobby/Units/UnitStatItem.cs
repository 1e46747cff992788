/*
 * A row with a unit's value and a chip for the gain of the next level; SetStatView fills both, and
 * Leap plays the growth.
 */
namespace Fair.Game.Lobby;

/// <summary>A value of a unit, with what the next level would add.</summary>
public sealed class UnitStatItem : ListRow
{
    private const int TOO_LONG = 10_000;

    private readonly Label statValueText;
    private readonly Chip upgradeStatValueText;

    public UnitStatItem(string icon, string label, bool isSentence = false) : base(icon, label, isOnPaper: true, height: 84)
    {
        AlignX = eAlign.Fill;
        Add(
            statValueText = new Label((isSentence ? Lettering.Button.Plain() : Lettering.Number.At(34)).In(Colors.Ink)),
            upgradeStatValueText = new Chip("", fill: Colors.Mint, style: Lettering.Counter.At(26), height: 44) { IsActive = false });
    }

    /// <summary>The number has just grown.</summary>
    public void Leap()
    {
        statValueText.Leap();
        // The count runs from 1 down to 0, so the number starts mint and ends in its usual ink.
        statValueText.Count(1, 0, Motion.Slow, fresh => statValueText.Color = Colors.Ink.Towards(Colors.Mint, fresh), Ease.In);
    }

    /// <summary>
    /// With 0 or less added the chip is hidden, so leaving inAdded out also clears an earlier gain.
    /// </summary>
    public void SetStatView(string inValue, int inAdded = 0)
    {
        statValueText.Text = inValue;
        (upgradeStatValueText.Text, upgradeStatValueText.IsActive) = ("+" + StringUtil.ParsingNumberToComma3(inAdded, TOO_LONG), inAdded > 0);
    }
}
