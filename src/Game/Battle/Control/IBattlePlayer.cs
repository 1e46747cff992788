namespace Fair.Game.Battle.Control;

/// <summary>What the player owns beyond the run and brings along.</summary>
public interface IBattlePlayer
{
    /// <summary>Level by artifact id; 0 for those not owned yet.</summary>
    IReadOnlyDictionary<int, int> ArtifactLevels { get; }
}
