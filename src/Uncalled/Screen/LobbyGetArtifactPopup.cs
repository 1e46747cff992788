using Texts = Fair.Tables.Texts;

namespace Fair.Game.Popups;

public sealed record GetArtifact(int UnitId) : PopupWish;

/// <summary>An older way to show what was got. Whoever wants it back brings it in with <see cref="SceneParts.Include"/>.</summary>
[Popup(ePopupType.LOBBY_ARTIFACT_GET)]
public sealed class LobbyGetArtifactPopup : PopupBase<GetArtifact>
{
    public LobbyGetArtifactPopup() => Content = new PopupFrame(Texts.Artifacts) { new FairButton(eButtonKind.Mint, Texts.CommonOk) { OnClick = OnUpgradeActionComplete } };

    public int UnitId => Wish.UnitId;

    public void OnUpgradeActionComplete() => Close();

    public void OnTouchLevelup() { }
}
