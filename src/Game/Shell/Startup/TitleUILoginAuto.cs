/*
 * Shows the logging-in line during TITLE_A_LOGIN, laid out by TitleStatus.
 */
namespace Fair.Game.Shell;

[Screen(eSceneTaskType.TITLE_A_LOGIN, Layer = 2)]
public sealed class TitleUILoginAuto() : TitleStatus(Texts.LoggingIn);
