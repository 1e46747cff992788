/*
 * Holds the player's artifacts in the form in which ContentsPartArtifact takes them over from the
 * server. Readers get the same objects through interfaces without setters, so later changes show
 * through them at once.
 */
namespace Fair.Game.Player;

public sealed class DbArtifact : IUserArtifactData
{
    public long adCompleteTicks { get; set; } // From when a draw by video is free again
    public bool isContentsOpen { get; set; }
    public List<ArtifactData> userArtifactList { get; set; } = [];

    /// <summary>
    /// No copy and no cast is needed, because IReadOnlyList is covariant.
    /// </summary>
    IReadOnlyList<IArtifactData> IUserArtifactData.UserArtifactList => userArtifactList;
}

public sealed class ArtifactData(int inId = 0, int inLevel = 0, bool inIsNew = false) : IArtifactData
{
    public int Id { get; set; } = inId;
    public int Level { get; set; } = inLevel;
    /// <summary>
    /// Copies in hand for further levels; the one that unlocked the artifact is already taken off.
    /// </summary>
    public int Count { get; set; }
    public bool IsNew { get; set; } = inIsNew;
}

/// <summary>All artifacts, to read.</summary>
public interface IUserArtifactData
{
    IReadOnlyList<IArtifactData> UserArtifactList { get; }
}

/// <summary>An artifact, to read.</summary>
public interface IArtifactData
{
    int Id { get; }
    int Level { get; }
    int Count { get; }
    bool IsNew { get; }
}
