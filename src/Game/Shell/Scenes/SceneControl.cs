/*
 * Maps each playable scene type to its name and its maker. ScenebaseSystem asks for the name
 * first, and an empty one stops the move before anything is left or made.
 */
namespace Fair.Game.Shell;

public static class SceneControl
{
    private static readonly Dictionary<eSceneType, (string Name, Func<SceneBase> Make)> scenes = new()
    {
        [eSceneType.SPLASH] = ("SplashScene", static () => new SplashScene()),
        [eSceneType.TITLE] = ("TitleScene", static () => new TitleScene()),
        [eSceneType.LOBBY] = ("LobbyScene", static () => new LobbyScene()),
        [eSceneType.BATTLE] = ("BattleScene", static () => new BattleScene()),
    };

    /// <summary>Empty for a scene that is none of the game's.</summary>
    public static string GetSceneName(eSceneType inSceneType)
    {
        if (scenes.TryGetValue(inSceneType, out var scene)) return scene.Name;
        Log.Error($"[SceneManager] GetSceneName () SceneType[{inSceneType}] is Not Defined.");
        return "";
    }

    /// <summary>
    /// Throws for a type without an entry, such as NONE, so check GetSceneName before.
    /// </summary>
    public static SceneBase Make(eSceneType inSceneType) => scenes[inSceneType].Make();
}
