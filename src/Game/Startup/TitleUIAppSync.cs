/*
 * Shows one line of status while TitleTaskAppAsync reads settings and sheets.
 */
namespace Fair.Game.Startup;

[Screen(eSceneTaskType.TITLE_APPASYNC, Layer = 2)]
public sealed class TitleUIAppSync() : TitleStatus(Texts.LightingLamps);
