namespace Fair.Tables;

/// <summary>When a part of the lobby opens; both conditions must hold.</summary>
public sealed class OutGameOpenWave : ITableData
{
    public int Id { get; init; }
    public string StringId { get; init; } = "";
    public eOutGameOpenWaveType OutGameType { get; init; }
    public int OpenPlayCount { get; init; }
    public int OpenNormalWave { get; init; }
}
