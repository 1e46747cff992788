namespace Fair.Tables;

/// <summary>An event that comes and goes.</summary>
public sealed class RotateOutGameSystem : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public eRotateOutGameType SystemType { get; init; }
    /// <summary>Hours from its start to its end.</summary>
    public int CoolTime { get; init; }
    public int Value { get; init; }
    public bool IsDuplicated { get; init; }
}
