namespace Fair.Game.Shell;

public static class SceneControl
{
    public static SceneBase Make(eSceneType inSceneType) => inSceneType switch
    {
        eSceneType.SPLASH => new SplashScene(),
        eSceneType.TITLE => new TitleScene(),
        eSceneType.LOBBY => new LobbyScene(),
        eSceneType.BATTLE => new BattleScene(),
        _ => throw new ArgumentOutOfRangeException(nameof(inSceneType), $"[SceneManager] GetSceneName () SceneType[{inSceneType}] is Not Defined."),
    };
}
