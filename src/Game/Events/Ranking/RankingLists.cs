using Fair.Game.Bridge.Backend;

namespace Fair.Game.Events;

/// <summary>What a board shows: everybody in order, and the player's own entry apart.</summary>
/// <param name="Own">Nothing as long as the player has no entry.</param>
public sealed record RankingLists(IReadOnlyList<RankData> Rows, RankData? Own)
{
    public const int HONOURED = 3;

    private const int MOST_ROWS = 111;

    public static readonly RankingLists Empty = new([], null);

    /// <summary>The best three, as far as there are any.</summary>
    public IEnumerable<RankData?> Podium => Enumerable.Range(0, HONOURED).Select(place => Rows.ElementAtOrDefault(place));

    public IReadOnlyList<RankData> Others => [.. Rows.Skip(HONOURED)];

    /// <summary>Nothing if the server refuses.</summary>
    public static async Task<RankingLists?> Fetch(eRankingType inBoard) =>
        await RankingManager.GetRankList(inBoard, MOST_ROWS) is { } rows ? Of(rows, CorluneManager.AccountId) : null;

    /// <param name="inRows">The player's own entry comes last, if he has one.</param>
    public static RankingLists Of(IReadOnlyList<RankData> inRows, string inPlayer) =>
        inRows.Count > 0 && inRows[^1].pId == inPlayer ? new([.. inRows.SkipLast(1)], inRows[^1]) : new(inRows, null);
}
