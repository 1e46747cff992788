using Fair.Game.Common;
using Fair.Game.Look;

namespace Fair.Game.Shell;

/// <summary>A scene that is open but has nothing in it yet: its scenery, its name and the way back.</summary>
public abstract class OpenMeadow : UIBase
{
    protected OpenMeadow(Backdrop scenery, string titleId) => Add(scenery, new ScreenBox
    {
        new Ribbon(LocalizationManager.GetLocalizationString(titleId), width: 420).Anchored(eAlign.Center, eAlign.Start, 0, 140),
        new FairButton(eButtonKind.Cream, LocalizationManager.GetLocalizationString("common_back"), Icons.Back, Lettering.Name)
        {
            OnClick = ScenebaseSystem.BackToTitle,
        }.Sized(420, 140).Anchored(eAlign.Center, eAlign.End, 0, -140),
    });
}
