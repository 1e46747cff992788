/*
 * Holds the artifacts of a player together with the state of the draw by video.
 */
namespace Fair.Rules.Records;

public sealed class DbArtifact
{
    public long adCompleteTicks { get; set; } // From when a draw by video is free again
    public bool isContentsOpen { get; set; }
    public List<ArtifactData> userArtifactList { get; set; } = [];
}

/// <summary>
/// Count is no constructor argument, so a new entry starts with 0 copies.
/// </summary>
public sealed class ArtifactData(int inId = 0, int inLevel = 0, bool inIsNew = false)
{
    public int Id { get; set; } = inId;
    public int Level { get; set; } = inLevel;
    public int Count { get; set; }
    public bool IsNew { get; set; } = inIsNew;
}
