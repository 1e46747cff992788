/*
 * Looks for cut labels in each language, in the places of the lobby and in its popups. The assets
 * are filled and the language is set before the lobby is entered, then each place and popup is
 * opened in turn and Look adds what is cut to one set, which must be empty at the end.
 */
using Fair.Game.Tests.Shell;

namespace Fair.Game.Tests.Lobby;

/// <summary>Whoever has played for a year can still read what he owns, and everybody what is written, in each language.</summary>
public sealed class RoomForWordsTests : RoomTests
{
    private readonly HashSet<string> cut = [];

    /// <summary>
    /// Enum members that share a value would give the same case twice, so Distinct leaves one of
    /// each.
    /// </summary>
    public static TheoryData<LanguageCode> Languages => [.. Enum.GetValues<LanguageCode>().Distinct()];

    [Theory]
    [MemberData(nameof(Languages))]
    public void NoPlaceOrPopupOfTheLobbyCutsAWordOrNumber(LanguageCode inLanguage)
    {
        eAssetType[] counted = [eAssetType.GOLD, eAssetType.CASH, eAssetType.STAMINA, eAssetType.MYTH_STONE, eAssetType.ARTIFACT_TOKEN, eAssetType.PICKUP_TOKEN];
        foreach (var asset in counted) Days.Give(asset, 99_999_999);
        Days.Play(60);
        GameControl.LocalServer.LocalLanguage = inLanguage;
        Enter(eSceneTaskType.LOBBY_MAIN);
        foreach (var place in SceneParts.Of<TaskAttribute>(eSceneType.LOBBY).Select(static part => part.Number.Type).Where(static place => place != eSceneTaskType.LOBBY_INIT))
        {
            Enter(place);
            Look($"{place}");
        }
        var popups = ScenebaseSystem.CurrentScene!.PopupSystem;
        foreach (var popup in SceneParts.Of<PopupAttribute>(eSceneType.LOBBY).Select(static part => part.Number.Type).Where(static popup => Enum.IsDefined(popup)))
        {
            popups.OpenAddPopup(new PopupRegistData(popup, null, PopupSamples.For(popup))).Forget();
            Player.Watch(0.3);
            Look($"{popup}");
            // Closing one popup may leave another open, so it goes on until none is left, at most
            // four times, to keep the next popup from being mixed with this one.
            for (int i = 0; i < 4 && (popups.CurrentAddPopup ?? popups.CurrentPopup) is { } open; i++)
            {
                open.Close();
                Player.Watch(0.4);
            }
        }
        Assert.Empty(cut);
    }

    private void Look(string inPlace) => cut.UnionWith(Player.Stage.Root.FindAll<Label>().Where(static label => label.IsLive && label.IsCut).Select(label => $"{inPlace}: {label.Text}"));
}
