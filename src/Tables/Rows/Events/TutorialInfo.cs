/*
 * Holds one tutorial row, which ties a dialogue number to a tutorial id.
 */
namespace Fair.Tables;

/// <summary>A line of the tutorial.</summary>
public sealed class TutorialInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int TutorialId { get; init; }
    public int DialogueNum { get; init; }
}
