namespace Fair.Game.Shell;

/// <summary>The one class that answers to this popup.</summary>
public sealed class PopupAttribute(ePopupType inType) : ScenePartAttribute
{
    public ePopupType Type => inType;

    public override int Order => (int)inType;

    public override bool IsIn(eSceneType inScene) => (int)inType switch
    {
        < 20000 => true,
        < 30000 => inScene == eSceneType.LOBBY,
        _ => inScene == eSceneType.BATTLE,
    };
}
