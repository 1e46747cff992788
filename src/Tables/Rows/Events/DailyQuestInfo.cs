/*
 * Holds one daily quest row as plain values, with the quest's type, its target value and its
 * points.
 */
namespace Fair.Tables;

/// <summary>A quest of the day.</summary>
public sealed class DailyQuestInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public bool isUse { get; init; }
    public eDailyQuestType QuestType { get; init; }
    public int GetPoint { get; init; }
    public int QuestValue { get; init; }
}
