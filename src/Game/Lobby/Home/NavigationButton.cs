/*
 * A button with picture and title that leads to one place of the lobby, with a mark or an arrow in
 * its corner when News reports something. The picture alone shrinks or grows with the touch state.
 */
namespace Fair.Game.Lobby;

/// <summary>Leads to a place of the fair and tells whether something waits there.</summary>
public sealed class NavigationButton : Button
{
    private readonly Image picture;
    private readonly Mark dot = new(), arrow = Mark.Arrow();

    public NavigationButton(string icon, string text, eSceneTaskType place)
    {
        (Name, Width, Height) = (text, 216, 204);
        OnClick = () => Way.To(place);
        Add(
            (picture = new Image(icon, 108)).Anchored(eAlign.Center, eAlign.Start, 0, 16),
            new Label(text, Lettering.Button).Anchored(eAlign.Center, eAlign.Start, 0, 124),
            dot.At(147, 8), arrow.At(143, 4));
        dot.IsActive = arrow.IsActive = false; // until there can be news
    }

    /// <summary>
    /// Set after the constructor has hidden both marks, and from then on they follow the answer.
    /// One answer lights at most one of them.
    /// </summary>
    public Func<eNews> News
    {
        init
        {
            dot.ShowWhile(() => value() == eNews.New);
            arrow.ShowWhile(() => value() == eNews.Raise);
        }
    }

    protected override void OnUpdate() => picture.Scale = new(State switch { eButtonState.Pressed => 0.92f, eButtonState.Hovered => 1.06f, _ => 1 });
}
