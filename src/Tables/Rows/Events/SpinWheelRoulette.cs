/*
 * Holds one wheel slice as plain values; the probability is stored as read, with no check of its
 * range.
 */
namespace Fair.Tables;

/// <summary>A slice of the wheel.</summary>
public sealed class SpinWheelRoulette : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public eGradeType Type { get; init; }
    public int RewardValue { get; init; }
    public int Probability { get; init; }
    public bool IsOneMore { get; init; }
}
