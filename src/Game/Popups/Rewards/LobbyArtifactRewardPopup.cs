using Fair.Game.Common;
using Fair.Game.Look;
using Fair.Game.Player;
using Fair.Game.Shell;

namespace Fair.Game.Popups;

/// <summary>Artifacts.</summary>
[Popup(ePopupType.LOBBY_ARTIFACT_REWARD)]
public sealed class LobbyArtifactRewardPopup : RewardPopup
{
    protected override bool SetReward(object? inRewards)
    {
        var rewards = inRewards as IReadOnlyList<ArtifactRewardLocalData> ?? [];
        foreach (var reward in rewards)
            if (TableLoader.Table.ArtifactInfo.TryGetUsableData(reward.artifactId, out var artifact))
                AddCell((int)artifact.Grade, reward.rewardCount, AssetIcons.OfArtifact(artifact.ResId));
        return rewards.Count > 0;
    }
}
