namespace Fair.Game.Startup;

/// <summary>The first moment of the game.</summary>
public sealed class SplashScene() : SceneBase(eSceneType.SPLASH);
