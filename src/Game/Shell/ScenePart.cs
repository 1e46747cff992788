namespace Fair.Game.Shell;

/// <summary>What a scene is made of: its tasks, screens and popups. Each is found by the number it carries; nobody lists them.</summary>
public abstract class ScenePart : Node
{
    private ISceneBase? scene;
    private ScenePartAttribute? number;

    protected ScenePart() => Name = GetType().Name;

    /// <summary>The scene it belongs to. It is there once the constructor has run.</summary>
    public ISceneBase Scene => scene ?? throw new InvalidOperationException($"{this} stands in no scene yet.");

    protected ScenePartAttribute Number => number ?? throw new InvalidOperationException($"{this} stands in no scene yet.");

    protected ScenebaseHandler Handler => Scene.EventHandler;

    protected void PlaySFX(string inSfxClipName) => Scene.SoundSystem.PlaySFX(inSfxClipName);

    /// <summary>Plays it however often it was just heard.</summary>
    protected void PlayForceSFX(string inSfxClipName) => Scene.SoundSystem.PlaySFX(inSfxClipName, isForce: true);

    internal void Join(ISceneBase inScene, ScenePartAttribute inNumber) => (scene, number) = (inScene, inNumber);
}
