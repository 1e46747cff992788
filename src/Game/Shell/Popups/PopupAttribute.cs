namespace Fair.Game.Shell;

/// <summary>The one class that answers to this popup.</summary>
public sealed class PopupAttribute(ePopupType inType) : ScenePartAttribute
{
    public ePopupType Type => inType;

    public override int Order => (int)inType;

    /// <summary>Scenes that are none of the game's, like those of the gallery, may open every popup.</summary>
    public override bool IsIn(eSceneType inScene) => (int)inType switch
    {
        < 20000 => true,
        _ when inScene > eSceneType.BATTLE => true,
        < 30000 => inScene == eSceneType.LOBBY,
        _ => inScene == eSceneType.BATTLE,
    };
}
