using Fair.Game.Look;

namespace Fair.Game.Shell;

/// <summary>A scene that is open but has nothing in it yet: its scenery, its name and the way back.</summary>
public abstract class OpenMeadow : UIBase
{
    protected OpenMeadow(Backdrop scenery, string title) => Add(scenery, new ScreenBox
    {
        new Ribbon(title, width: 420).Anchored(eAlign.Center, eAlign.Start, 0, 140),
        new FairButton(eButtonKind.Cream, Texts.CommonBack, Icons.Back, Lettering.Name)
        {
            OnClick = ScenebaseSystem.BackToTitle,
        }.Sized(420, 140).Anchored(eAlign.Center, eAlign.End, 0, -140),
    });
}
