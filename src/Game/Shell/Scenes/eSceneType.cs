/*
 * Numbers the scenes; NONE, the default value, has no entry in SceneControl.
 */
namespace Fair.Game.Shell;

public enum eSceneType
{
    NONE = 0,
    SPLASH = 1,
    TITLE = 2,
    LOBBY = 3,
    BATTLE = 4,
}
