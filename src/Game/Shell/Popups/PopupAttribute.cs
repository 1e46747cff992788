namespace Fair.Game.Shell;

/// <summary>The one class that answers to this popup.</summary>
public sealed class PopupAttribute(ePopupType inType) : ScenePartAttribute
{
    public ePopupType Type => inType;

    public override int Order => (int)inType;

    /// <summary>The popup that shows wishes of this kind.</summary>
    public static ePopupType Of(PopupWish inWish)
    {
        var popup = SceneParts.All<PopupAttribute>().FirstOrDefault(part => WishOf(part.Type) == inWish.GetType());
        return popup.Number?.Type ?? throw new ArgumentException($"No popup shows a {inWish.GetType().Name}.");
    }

    /// <summary>Scenes that are none of the game's, like those of the gallery, may open every popup.</summary>
    public override bool IsIn(eSceneType inScene) => (int)inType switch
    {
        < 20000 => true,
        _ when inScene > eSceneType.BATTLE => true,
        < 30000 => inScene == eSceneType.LOBBY,
        _ => inScene == eSceneType.BATTLE,
    };

    /// <summary>What a popup class is opened with, as its base class says.</summary>
    private static Type? WishOf(Type inPopup)
    {
        for (var kind = inPopup; kind != null; kind = kind.BaseType)
            if (kind.IsConstructedGenericType && kind.GetGenericTypeDefinition() == typeof(PopupBase<>)) return kind.GenericTypeArguments[0];
        return null;
    }
}
