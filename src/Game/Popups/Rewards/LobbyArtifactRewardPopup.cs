/*
 * Leads a list of artifacts over the curtain stage one at a time. OnOpenPopup fills the queue and
 * starts the first; after that the base class calls ShowNext whenever the curtain has shut, until
 * the queue is empty and the popup closes.
 */
namespace Fair.Game.Popups;

/// <summary>Artifacts that the player got; one after another they show themselves.</summary>
public sealed record ArtifactRewards(IReadOnlyList<ArtifactRewardLocalData> Rewards) : PopupWish;

[Popup(ePopupType.LOBBY_ARTIFACT_REWARD)]
public sealed class LobbyArtifactRewardPopup : ArtifactStagePopup<ArtifactRewards>
{
    private readonly Queue<ArtifactRewardLocalData> waiting = new();

    protected override Task OnOpenPopup()
    {
        // An empty list is only logged here; ShowNext then finds nothing and the popup closes.
        if (Wish.Rewards.Count == 0) Log.Warning("[LobbyArtifactRewardPopup] OnOpenPopup() RewardData is Empty");
        waiting.Clear();
        foreach (var reward in Wish.Rewards) waiting.Enqueue(reward);
        if (!ShowNext()) Close();
        return Task.CompletedTask;
    }

    protected override bool ShowNext()
    {
        // An unknown id is logged and passed over, so the artifacts behind it still get their
        // turn.
        while (waiting.TryDequeue(out var reward))
        {
            if (TableLoader.Table.ArtifactInfo.TryGetUsableData(reward.artifactId, out var artifact))
            {
                Show(artifact, reward.rewardCount, inChestSeconds: 0);
                return true;
            }
            Log.Error($"{reward.artifactId}에 해당하는 유물 아이디가 없습니다");
        }
        return false;
    }
}
