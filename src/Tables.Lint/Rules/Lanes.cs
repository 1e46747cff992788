/*
 * Turns the four lane columns of a wave row into an array of Lane, in lane order, so that normal
 * and hard waves can be read the same way.
 */
namespace Fair.Tables.Lint;

/// <summary>The monsters of one lane of a wave, entry by entry.</summary>
internal sealed record Lane(int[] Ids, int[] Levels, int[] Counts);

internal static class Lanes
{
    public static Lane[] Of(WaveInfo row) =>
    [
        new(row.Lane01Id, row.Lane01Level, row.Lane01Count),
        new(row.Lane02Id, row.Lane02Level, row.Lane02Count),
        new(row.Lane03Id, row.Lane03Level, row.Lane03Count),
        new(row.Lane04Id, row.Lane04Level, row.Lane04Count),
    ];

    public static Lane[] Of(HardWaveInfo row) =>
    [
        Single(row.Lane01Id, row.Lane01Level),
        Single(row.Lane02Id, row.Lane02Level),
        Single(row.Lane03Id, row.Lane03Level),
        Single(row.Lane04Id, row.Lane04Level),
    ];

    /// <summary>
    /// Hard waves have no counts, so each id gets 1: ids [7, 7, 9] give counts [1, 1, 1], as long
    /// as the ids.
    /// </summary>
    private static Lane Single(int[] inIds, int[] inLevels) => new(inIds, inLevels, [.. inIds.Select(_ => 1)]);
}
