namespace Fair.Game.Lobby;

public static class Counters
{
    /// <summary>Shows what the purse holds of a currency, short as there is little room.</summary>
    public static CounterPill Counting(this CounterPill inPill, eAssetType inAsset) =>
        inPill.Follow(ContentsPartSystem.Instance.Assets.Live(inAsset), static (pill, number) => pill.Text = StringUtil.ParsingNumberToString(number));
}
