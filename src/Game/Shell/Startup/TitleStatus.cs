/*
 * Shows one centred line near the lower edge while a step of the title runs. The base class lays
 * the line out, and each screen adds only its string id and, by its attribute, the task it belongs
 * to.
 */
using Fair.Game.Common;
using Fair.Game.Look;

namespace Fair.Game.Shell;

/// <summary>One line about what is going on.</summary>
public abstract class TitleStatus : UIBase
{
    protected TitleStatus(string stringId) => Add(new ScreenBox
    {
        new LocalizationText(stringId, Lettering.Button).Anchored(eAlign.Center, eAlign.End, 0, -130),
    });
}

[Screen(eSceneTaskType.TITLE_APPASYNC, Layer = 2)]
public sealed class TitleUIAppSync() : TitleStatus("title_ui_004");

[Screen(eSceneTaskType.TITLE_A_LOGIN, Layer = 2)]
public sealed class TitleUILoginAuto() : TitleStatus("title_ui_005");

[Screen(eSceneTaskType.TITLE_GAMEASYNC, Layer = 2)]
public sealed class TitleUIGameSync() : TitleStatus("title_ui_007");
