using Fair.Game.Look;

namespace Fair.Game.Shell;

[Screen(eSceneTaskType.LOBBY_INIT)]
public sealed class LobbyMeadow() : OpenMeadow(Backdrop.Fair(), Texts.LobbyHome);
