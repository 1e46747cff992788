/*
 * Holds rewards still to be processed, as plain settable rows: a list each for artifacts, units
 * and assets, and one level-up entry with assets of its own. Copying such an object gives lists
 * that grow and shrink apart from the source.
 */
namespace Fair.Game.Player;

public sealed class DbUnprocessedReward
{
    public List<ArtifactRewardData> unprocessedArtifactReward { get; set; } = [];
    public List<UnitRewardData> unprocessedUnitReward { get; set; } = [];
    public List<AssetRewardData> unprocessedAssetReward { get; set; } = [];
    public LevelUpRewardData unprocessedLevelUpReward { get; set; } = new();

    public DbUnprocessedReward() { }

    /// <summary>Lists of its own with the same rewards in them.</summary>
    public DbUnprocessedReward(DbUnprocessedReward inCopied)
    {
        // Only the list is new: both lists point at the same row objects, so a rewardCount changed
        // through one copy shows in the other.
        unprocessedArtifactReward = [.. inCopied.unprocessedArtifactReward];
        unprocessedUnitReward = [.. inCopied.unprocessedUnitReward];
        unprocessedAssetReward = [.. inCopied.unprocessedAssetReward];
        unprocessedLevelUpReward = new(inCopied.unprocessedLevelUpReward);
    }
}

public sealed class ArtifactRewardData
{
    public int artifactId { get; set; }
    public uint rewardCount { get; set; }
}

public sealed class UnitRewardData
{
    public int unitId { get; set; }
    public uint rewardCount { get; set; }
}

public sealed class AssetRewardData(int inAssetId = 0, uint inCount = 0)
{
    public int assetId { get; set; } = inAssetId; // An eAssetType
    public uint rewardCount { get; set; } = inCount;
}

public sealed class LevelUpRewardData(int inPreLevel = 0, int inPostLevel = 0)
{
    public int preLevel { get; set; } = inPreLevel;
    public int postLevel { get; set; } = inPostLevel;
    public List<AssetRewardData> rewardList { get; set; } = [];

    /// <summary>
    /// The levels go through the primary constructor, whose initializer makes an empty list; the
    /// body then replaces it. As above, the rows themselves stay shared.
    /// </summary>
    public LevelUpRewardData(LevelUpRewardData inCopied) : this(inCopied.preLevel, inCopied.postLevel) => rewardList = [.. inCopied.rewardList];
}
