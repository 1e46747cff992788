namespace Fair.Tables;

/// <summary>Goals and rewards of the monster album, one row for each monster grade.</summary>
public sealed class MonsterCollectionInfo : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public int Grade { get; init; }
    /// <summary>Kills that each album level asks for, by the level reached so far.</summary>
    public int[] ProgressExp { get; init; } = [];
    public eAssetType GoodsType { get; init; }
    /// <summary>Given for the first monster of the grade that is met.</summary>
    public int DiscoverValue { get; init; }
    public int[] GoodsValues { get; init; } = [];
}
