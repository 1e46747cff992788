namespace Fair.Game.Lobby;

/// <summary>Leads to a place of the fair.</summary>
public sealed class NavigationButton : Button
{
    public NavigationButton(string icon, string text, eSceneTaskType task)
    {
        Name = text;
        OnClick = () => ScenebaseSystem.CurrentScene?.UpdateActiveTask(task);
        Add(
            new Image(icon, 108).Anchored(eAlign.Center, eAlign.Start, 0, 4),
            new Label(text, Lettering.Button).Anchored(eAlign.Center, eAlign.Start, 0, 112));
    }
}
