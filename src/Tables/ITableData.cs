namespace Fair.Tables;

/// <summary>A row of a sheet. Both keys are unique within their sheet.</summary>
public interface ITableData
{
    int Id { get; }
    string StringId { get; }
}
