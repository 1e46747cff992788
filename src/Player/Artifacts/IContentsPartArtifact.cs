namespace Fair.Game.Player;

/// <summary>The player's artifacts. One at level 0 is not owned yet.</summary>
public interface IContentsPartArtifact
{
    IData Data { get; }

    bool isContentsOpen { get; }

    bool UpdateContentsOpen();

    /// <summary>For each artifact 1 if it is new, and 2 more if it can be levelled up.</summary>
    List<Reactive<int>> GetRedDots();

    /// <inheritdoc cref="GetRedDots"/>
    IReadOnlyCollection<Reactive<int>> RedDotValues { get; }

    /// <summary>From when a draw by video is possible again, in ticks.</summary>
    long GetNextFreeAdTime();

    void SetAdComplete(long inNextTicks);

    IArtifactData? GetUserArtifact(int inArtifactId);

    /// <summary>Takes granted copies; those that no level can use become tokens.</summary>
    bool AddArtifactCount(int inArtifactId, int inCount);

    Task<bool> LevelUpArtifact(int inArtifactId);

    /// <summary>The player has seen the artifact.</summary>
    void CheckUpdatedArtifact(int inArtifactId);

    /// <summary>Tells the server what the player has seen.</summary>
    void UpdateRedDotToServer();

    /// <summary>Takes over what the server says of one artifact.</summary>
    void SetArtifact(ArtifactData inServerData);

    bool HasAnyArtifact();

    /// <summary>Some artifact is not here yet, or has levels that its copies do not reach.</summary>
    bool NeedsCopies { get; }

    interface IData
    {
        IUserArtifactData UserArtifactData { get; }
    }
}
