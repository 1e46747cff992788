namespace Fair.Tables;

/// <summary>An item of the fair.</summary>
public sealed class Item : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int ItemType { get; init; }
}
