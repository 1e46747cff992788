namespace Fair.Tables;

/// <summary>The goals of the monster album, by monster grade.</summary>
public sealed class MonsterCollectionLocalSheetData(DataContainer<MonsterCollectionInfo> inGoals)
{
    public IReadOnlyDictionary<int, MonsterCollectionInfo> MonsterCollectionDic { get; } = inGoals.Values.ToDictionary(row => row.Grade);
}
