namespace Fair.Game.Tests.Lobby;

/// <summary>Whoever has played for a year can still read what he owns.</summary>
public sealed class LargeNumberTests : RoomTests
{
    [Fact]
    public void NoPlaceOfTheLobbyHidesANumber()
    {
        eAssetType[] counted = [eAssetType.GOLD, eAssetType.CASH, eAssetType.STAMINA, eAssetType.MYTH_STONE, eAssetType.ARTIFACT_TOKEN, eAssetType.PICKUP_TOKEN];
        foreach (var asset in counted) Days.Give(asset, 99_999_999);
        Days.Play(60);
        Enter(eSceneTaskType.LOBBY_MAIN);
        var cut = new List<string>();
        foreach (var place in SceneParts.Of<TaskAttribute>(eSceneType.LOBBY).Select(static part => part.Number.Type).Where(static place => place != eSceneTaskType.LOBBY_INIT))
        {
            Enter(place);
            cut.AddRange(Player.Stage.Root.FindAll<Label>().Where(static label => label.IsLive && label.IsCut).Select(label => $"{place}: {label.Text}"));
        }
        Assert.Empty(cut);
    }
}
