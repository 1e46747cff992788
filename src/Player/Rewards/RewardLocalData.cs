using System.Text.Json.Serialization;

namespace Fair.Game.Player;

/// <param name="assetId">An eAssetType.</param>
public sealed record AssetRewardLocalData(int assetId, uint rewardCount)
{
    [JsonIgnore]
    public eAssetType AssetType => (eAssetType)assetId;

    public static AssetRewardLocalData Of(eAssetType inAsset, long inCount) => new((int)inAsset, (uint)Math.Clamp(inCount, 0, uint.MaxValue));
}

public sealed record UnitRewardLocalData(int unitId, uint rewardCount);

public sealed record ArtifactRewardLocalData(int artifactId, uint rewardCount);

/// <summary>The levels of an account before and after, and what they pay.</summary>
public sealed record LevelUpRewardLocalData(int preLevel, int postLevel, IReadOnlyList<AssetRewardLocalData> rewardList);
