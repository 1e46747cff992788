/*
 * Shows the one artifact that came out of a chest, using the curtain stage with 1.4 s of waiting
 * before the reveal. An unknown id closes the popup at once.
 */
namespace Fair.Game.Popups;

/// <summary>What the chest of the curiosity wagon held.</summary>
public sealed record PickArtifact(int ArtifactId) : PopupWish;

[Popup(ePopupType.LOBBY_ARTIFACT_PICK)]
public sealed class LobbyPickArtifactPopup : ArtifactStagePopup<PickArtifact>
{
    private const float CHEST_SECONDS = 1.4f;

    protected override Task OnOpenPopup()
    {
        if (TableLoader.Table.ArtifactInfo.TryGetUsableData(Wish.ArtifactId, out var artifact))
        {
            PlaySFX("outgame_relic_making");
            // The callback runs at the reveal and not at the opening, so the lobby control learns
            // the grade only when the player sees the artifact. If there is no such control,
            // nothing is called.
            Show(artifact, inCount: 1, CHEST_SECONDS, () => Scene.UISystem.GetSceneControl<LobbyUIArtifact>()?.OnCalledArtifactPopup(artifact.Grade));
        }
        else Close();
        return Task.CompletedTask;
    }
}
