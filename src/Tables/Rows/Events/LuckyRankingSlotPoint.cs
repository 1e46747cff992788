/*
 * Pairs a slot grade with a number of points, one pair per row.
 */
namespace Fair.Tables;

/// <summary>Lucky points for a spin.</summary>
public sealed class LuckyRankingSlotPoint : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public eSlotGrade Grade { get; init; }
    public int Point { get; init; }
}
