namespace Fair.Game.Player;

/// <summary>Rewards that were granted and not yet shown. They are kept on this machine until they are confirmed.</summary>
public interface IContentsPartReward
{
    void AddAssetReward(IReadOnlyList<AssetRewardLocalData> inRewards);

    void AddUnitReward(IReadOnlyList<UnitRewardLocalData> inRewards);

    void AddArtifactReward(IReadOnlyList<ArtifactRewardLocalData> inRewards);

    /// <param name="isUpdate">The counters on the screen follow.</param>
    void ConfirmAssetReward(bool isUpdate);

    void ConfirmUnitReward();

    void ConfirmArtifactReward();
}
