using Fair.Game.Player;
using Fair.Game.Shell;
using Fair.Tables;

namespace Fair.Game.Tests.Shell;

/// <summary>What each popup is opened with when all are tried; the others open with nothing.</summary>
internal static class PopupSamples
{
    public static object[] For(ePopupType inPopup) => inPopup switch
    {
        ePopupType.COMMON_DIALOG => [new CommonDialogPopup.DialogContext { Message = "Shall we?" }],
        ePopupType.PLATFORM_PAGE => ["A title", "A text"],
        ePopupType.LOBBY_ASSET_REWARD => [new[] { new AssetRewardLocalData((int)eAssetType.GOLD, 300), new AssetRewardLocalData((int)eAssetType.CASH, 0) }],
        ePopupType.LOBBY_UNIT_REWARD => [new[] { new UnitRewardLocalData(102001, 1), new UnitRewardLocalData(104003, 2) }],
        ePopupType.LOBBY_ARTIFACT_REWARD => [new[] { new ArtifactRewardLocalData(101, 1) }],
        _ => [],
    };
}
