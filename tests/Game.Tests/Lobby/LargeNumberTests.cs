/*
 * Checks that large amounts stay readable in the lobby. One test fills six assets and sets a name,
 * then visits each lobby place but LOBBY_INIT and gathers the labels that are cut. The other
 * brings the gold to one exact sum and looks for all its digits.
 */
namespace Fair.Game.Tests.Lobby;

/// <summary>Whoever has played for a year can still read what he owns, and by what name.</summary>
public sealed class LargeNumberTests : RoomTests
{
    [Fact]
    public void NoPlaceOfTheLobbyHidesANumberOrTheName()
    {
        eAssetType[] counted = [eAssetType.GOLD, eAssetType.CASH, eAssetType.STAMINA, eAssetType.MYTH_STONE, eAssetType.ARTIFACT_TOKEN, eAssetType.PICKUP_TOKEN];
        foreach (var asset in counted) Days.Give(asset, 99_999_999);
        Days.Do(static () => RoleService.ChangeNickName(new Role_ChangeNickName { targetNickName = "달토끼축제장터지" }));
        Days.Play(60);
        Enter(eSceneTaskType.LOBBY_MAIN);
        // Findings are gathered first and compared at the end, so one failing run names each place
        // and text that is cut.
        var cut = new List<string>();
        foreach (var place in SceneParts.Of<TaskAttribute>(eSceneType.LOBBY).Select(static part => part.Number.Type).Where(static place => place != eSceneTaskType.LOBBY_INIT))
        {
            Enter(place);
            cut.AddRange(Player.Stage.Root.FindAll<Label>().Where(static label => label.IsLive && label.IsCut).Select(label => $"{place}: {label.Text}"));
        }
        Assert.Empty(cut);
    }

    [Theory]
    [InlineData(eSceneTaskType.LOBBY_SHOP)]
    [InlineData(eSceneTaskType.LOBBY_UNIT)]
    public void WhereThereIsRoomThePurseIsCountedToTheLastCoin(eSceneTaskType place)
    {
        // Only the difference is given, so whatever gold is there already, the purse ends at
        // exactly 1,234,567.
        Days.Give(eAssetType.GOLD, 1_234_567 - Purse.Gold);
        Enter(place);
        if (place == eSceneTaskType.LOBBY_UNIT) Press(Texts.CommonDetails);
        Assert.True(Player.Sees("1,234,567"));
    }
}
