using Fair.Game.Tests.Player;

namespace Fair.Game.Tests.Lobby;

/// <summary>The rooms of the units, the artifacts and the monsters, used as a player uses them, against the real server.</summary>
public sealed class UnitRoomTests : IDisposable
{
    private readonly PlayerDays days = new();

    private static ContentsPartSystem Hub => PlayerDays.Hub;

    private TestKit.Player Player => days.Player;

    public void Dispose() => days.Dispose();

    [Fact]
    public void Pictures()
    {
        GiveALot();
        foreach (string language in (string[])[Languages.English, Languages.Korean])
        {
            NLocalization.ChangeLanguage(language);
            Enter(eSceneTaskType.LOBBY_UNIT);
            Save("units", language);
            Player.Press(Texts.LobbyUnitsMyth);
            Player.Watch(0.5);
            Player.Press("Unit 105106");
            Player.Press(Texts.CommonDetails);
            Player.Watch(0.6);
            Save("unit-stats", language);
            Player.Press(Texts.LobbyUnitSkills);
            Player.Watch(0.6);
            Save("unit-skills", language);
            Player.Press(Texts.LobbyUnitRecipe);
            Player.Watch(0.6);
            Save("unit-recipe", language);
            Player.Press("Close");
            Player.Watch(0.5);
            Save("unit-myths", language);
            Player.Press(Texts.LobbyUnitsAll);
            Enter(eSceneTaskType.LOBBY_ARTIFACT);
            Save("artifacts", language);
            Player.Press("Draw");
            Player.Watch(1);
            Save("artifact-chest", language);
            Player.Watch(2);
            Save("artifact-drawn", language);
            Player.Press("Stage");
            Player.Watch(1);
            Save("artifacts-after", language);
            Enter(eSceneTaskType.LOBBY_ARTIFACT);
            Player.Press("Artifact 101");
            Player.Watch(1);
            Save("artifact-info", language);
            Player.Press("Next");
            Player.Watch(1);
            Player.Press("Close");
            Player.Watch(0.5);
            Player.Press("Odds");
            Player.Watch(1);
            Save("artifact-odds", language);
            Player.Press("Close");
            Enter(eSceneTaskType.LOBBY_MONSTER_COLLECTION);
            Save("monsters", language);
            if (language == Languages.English)
            {
                Player.Press("Monster 201001");
                Player.Watch(1);
                Player.Press(Texts.CommonClaim);
                Player.Watch(1);
            }
            Player.Press("Monster 201001");
            Player.Watch(1);
            Save("monster", language);
            Player.Press("Close");
            Player.Watch(0.5);
            Player.Press("Rules");
            Player.Watch(1);
            Save("monster-rules", language);
            Player.Press("Close");
            Player.Press(Texts.LobbyMonstersHard);
            Player.Watch(1);
            Save("monsters-hard", language);
        }
    }

    private void GiveALot()
    {
        Hub.Tutorial.ConfirmTutorial(1);
        Hub.Tutorial.ConfirmTutorial(HomeLesson.Id);
        days.Give(eAssetType.GOLD, 12_400);
        days.Give(eAssetType.CASH, 86_000);
        days.Give(eAssetType.MYTH_STONE, 428);
        days.Give(eAssetType.ARTIFACT_TOKEN, 12);
        for (int i = 0; i < 12; i++) days.Give(4, 101 + i % 7 + 100 * (i / 7), 1 + i);
        days.Play(12);
        Hub.MonsterCollection.ConfirmDiscover(new Dictionary<int, int> { [201001] = 70, [202001] = 4, [201002] = 30 });
        int[] units = [101005, 101006, 102001, 102006, 103001, 104007, 105106, 105007, 105208, 105201];
        for (int i = 0; i < units.Length; i++) days.Give(2, units[i], 1 + 3 * i % 7);
    }

    private void Save(string inName, string inLanguage) => OffscreenView.Save(Player.Stage, $"rooms/{inName}-{inLanguage}");

    private void Enter(eSceneTaskType inTask)
    {
        if (ScenebaseSystem.CurrentScene is not LobbyScene)
        {
            ScenebaseSystem.MoveScene(eSceneType.LOBBY);
            days.Do(() => Player.Stage.Waits.Seconds(2)); // what is announced at home
        }
        ScenebaseSystem.CurrentScene!.UpdateActiveTask(inTask);
        Player.Watch(1);
    }
}
