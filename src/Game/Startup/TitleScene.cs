namespace Fair.Game.Startup;

/// <summary>Everything that happens before the player may tap to start.</summary>
public sealed class TitleScene() : SceneBase(eSceneType.TITLE);
