namespace Fair.Game.Popups;

/// <summary>Artifacts that the player got; the first of them shows itself.</summary>
public sealed record ArtifactRewards(IReadOnlyList<ArtifactRewardLocalData> Rewards) : PopupWish;

[Popup(ePopupType.LOBBY_ARTIFACT_REWARD)]
public sealed class LobbyArtifactRewardPopup : ArtifactStagePopup<ArtifactRewards>
{
    protected override Task OnOpenPopup()
    {
        int id = Wish.Rewards is [{ } first, ..] ? first.artifactId : 0;
        if (TableLoader.Table.ArtifactInfo.TryGetUsableData(id, out var artifact))
            Show(artifact, ContentsPartSystem.Instance.Artifact.GetUserArtifact(id)?.Level ?? 1, inChestSeconds: 0);
        else
        {
            Log.Error($"{id}에 해당하는 유물 아이디가 없습니다");
            Close();
        }
        return Task.CompletedTask;
    }
}
