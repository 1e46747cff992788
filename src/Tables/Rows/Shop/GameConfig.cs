namespace Fair.Tables;

/// <summary>A number of the game's settings.</summary>
public sealed class GameConfig : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public eGameSettingType Type { get; init; }
    public int Value { get; init; }
}
