namespace Fair.Game.Shell;

/// <summary>
/// An entry at the side of the home: <c>[HomePlace(eHomeSide.Left, 20)] public sealed class PassButton() : HomeButton(Icons.Pass, Texts.Pass)</c>.
/// Hidden, it leaves no gap.
/// </summary>
public abstract class HomeButton(string icon, string text, eButtonKind kind = eButtonKind.Cream) : SideButton(icon, text, kind)
{
    protected static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    protected static void GoTo(eSceneTaskType inTask) => Way.To(inTask);

    protected static void Open(PopupWish inWish) => ScenebaseSystem.CurrentScene.Open(inWish);
}
