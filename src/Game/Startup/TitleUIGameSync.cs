/*
 * Shows one line of status while TitleTaskGameAsync loads the player's state.
 */
namespace Fair.Game.Startup;

[Screen(eSceneTaskType.TITLE_GAMEASYNC, Layer = 2)]
public sealed class TitleUIGameSync() : TitleStatus(Texts.CallingFriends);
