/*
 * Brings the rows of the normal and the hard wave sheet into one shape, so that the same checks
 * can run on both. Each AllOf overload keeps the order of the sheet, which WaveRules relies on
 * when it compares a wave with an earlier one.
 */
namespace Fair.Tables.Lint;

/// <summary>What the waves of both modes have in common.</summary>
internal sealed record Wave(ITableData Row, Lane[] Lanes, int BossLevel, int[] Explained, int[] ClearReward, int[][] FirstRewards)
{
    /// <summary>
    /// Ids come once per lane entry, whatever its count, and may repeat across lanes.
    /// </summary>
    public IEnumerable<int> Monsters => Lanes.SelectMany(lane => lane.Ids);

    public static Wave[] AllOf(DataContainer<WaveInfo> inWaves) => [.. inWaves.Values.Select(row => new Wave(
        row,
        [
            new(row.Lane01Id, row.Lane01Level, row.Lane01Count), new(row.Lane02Id, row.Lane02Level, row.Lane02Count),
            new(row.Lane03Id, row.Lane03Level, row.Lane03Count), new(row.Lane04Id, row.Lane04Level, row.Lane04Count),
        ],
        row.BossLevel, row.WaveMonsterInfo, row.ClearReward, [row.FirstReward, row.FirstPremiumReward]))];

    /// <summary>
    /// Hard rows pass only ids and levels; no count is read from them.
    /// </summary>
    public static Wave[] AllOf(DataContainer<HardWaveInfo> inWaves) => [.. inWaves.Values.Select(row => new Wave(
        row,
        [
            Lane.OfSingles(row.Lane01Id, row.Lane01Level), Lane.OfSingles(row.Lane02Id, row.Lane02Level),
            Lane.OfSingles(row.Lane03Id, row.Lane03Level), Lane.OfSingles(row.Lane04Id, row.Lane04Level),
        ],
        row.BossLevel, row.WaveMonsterInfo, row.ClearReward, [row.FirstReward, row.FirstPremiumReward]))];
}
