using Fair.Game.Common;
using Fair.Game.Look;
using Fair.Game.Player;
using Fair.Game.Shell;

namespace Fair.Game.Popups;

/// <summary>Artifacts that the player got.</summary>
public sealed record ArtifactRewards(IReadOnlyList<ArtifactRewardLocalData> Rewards) : PopupWish;

[Popup(ePopupType.LOBBY_ARTIFACT_REWARD)]
public sealed class LobbyArtifactRewardPopup : RewardPopup<ArtifactRewards>
{
    protected override bool SetReward()
    {
        foreach (var reward in Wish.Rewards)
            if (TableLoader.Table.ArtifactInfo.TryGetUsableData(reward.artifactId, out var artifact))
                AddCell((int)artifact.Grade, reward.rewardCount, AssetIcons.OfArtifact(artifact.ResId));
        return Wish.Rewards.Count > 0;
    }
}
