/*
 * Collects rewards by kind: lists for artifacts, units and assets, and one record for a level-up,
 * which has its own list of assets.
 */
namespace Fair.Protocol;

/// <summary>Granted, and not yet shown to the player.</summary>
public sealed class GDUnprocessedReward : DataBase
{
    public List<GDArtifactRewardData> unprocessedArtifactReward = [];
    public List<GDUnitRewardData> unprocessedUnitReward = [];
    public List<GDAssetRewardData> unprocessedAssetReward = [];
    /// <summary>
    /// A single record that exists from the start, so its presence does not tell of a level-up: a
    /// new one has both levels at 0 and an empty rewardList.
    /// </summary>
    public GDLevelUpRewardData unprocessedLevelUpReward = new();
}

public sealed class GDArtifactRewardData : DataBase
{
    public int artifactId;
    public uint rewardCount;
}

public sealed class GDUnitRewardData : DataBase
{
    public int unitId;
    public uint rewardCount;
}

public sealed class GDAssetRewardData : DataBase
{
    public int assetId; // An eAssetType
    public uint rewardCount;
}

public sealed class GDLevelUpRewardData : DataBase
{
    public int preLevel;
    public int postLevel;
    public List<GDAssetRewardData> rewardList = [];
}
