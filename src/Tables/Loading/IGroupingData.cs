namespace Fair.Tables;

/// <summary>A row that belongs to a group of its sheet.</summary>
public interface IGroupingData : ITableData
{
    string GroupId { get; }
}
