namespace Fair.Game.Player;

public static class Prizes
{
    /// <summary>Adds up what is of one kind. The kinds keep the order in which they first come.</summary>
    public static IReadOnlyList<AssetRewardLocalData> Together(this IEnumerable<(eAssetType Asset, int Amount)> inPrizes) =>
        [.. inPrizes.GroupBy(static prize => prize.Asset).Select(static one => AssetRewardLocalData.Of(one.Key, one.Sum(static prize => (long)prize.Amount)))];
}
