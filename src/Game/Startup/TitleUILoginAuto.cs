/*
 * Shows one line of status while TitleTaskLoginAuto tries to log in.
 */
namespace Fair.Game.Startup;

[Screen(eSceneTaskType.TITLE_A_LOGIN, Layer = 2)]
public sealed class TitleUILoginAuto() : TitleStatus(Texts.LoggingIn);
