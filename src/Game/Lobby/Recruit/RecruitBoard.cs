namespace Fair.Game.Lobby;

/// <summary>One board: ten things on two dishes, of which one wins.</summary>
public sealed class RecruitBoard
{
    public RecruitBoard(IPickUpRpc.PickUpResult result)
    {
        IsLeftWinning = result.isRewardSideLeft;
        Winners = [.. result.successResult.Select(static (asset, i) => PickUpData.Of(i, asset))];
        Losers = [.. result.failResult.Select((asset, i) => PickUpData.Of(Winners.Count + i, asset))];
    }

    public bool IsLeftWinning { get; }

    public IReadOnlyList<PickUpData> Winners { get; }

    public IReadOnlyList<PickUpData> Losers { get; }

    /// <summary>The last one comes first: so the winning dish fills last.</summary>
    public IEnumerable<PickUpData> InOrderOfComing => Winners.Concat(Losers).Reverse();

    public bool HasMyth => Winners.Any(static one => one.IsMyth);

    public long Sum(ePickUpKind inKind) => Winners.Where(one => one.selectTypeId == inKind).Sum(static one => (long)one.pickUpValue);
}
