namespace Fair.Tables;

/// <summary>A name for a runner that the computer plays.</summary>
public sealed class AiFakeNickNames : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public string NickName { get; init; } = "";
}
