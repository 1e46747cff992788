namespace Fair.Game.Shell;

[Screen(eSceneTaskType.TITLE_A_LOGIN, Layer = 2)]
public sealed class TitleUILoginAuto() : TitleStatus("title_ui_005");
