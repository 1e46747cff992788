/*
 * Numbers the states so that the scene can be worked out from the value alone. The order counts
 * too: TaskAttribute uses the number as its Order, and a scene begins with its lowest task.
 */
namespace Fair.Game.Shell;

/// <summary>The states of all scenes; the hundreds tell the scene.</summary>
public enum eSceneTaskType
{
    /// <summary>Given as the next task, it stands for the present one.</summary>
    NONE = 0,

    SPLASH_INIT = 100,
    SPLASH_COMPLETE = 101,

    TITLE_INIT = 200,
    TITLE_APPASYNC = 201,
    TITLE_A_LOGIN = 202,
    TITLE_M_LOGIN = 203,
    TITLE_GAMEASYNC = 204,
    TITLE_COMPLETE = 210,

    LOBBY_INIT = 300,
    LOBBY_MAIN = 301,
    LOBBY_UNIT = 302,
    LOBBY_ARTIFACT = 303,
    LOBBY_SHOP = 304,
    LOBBY_PICKUP = 305,
    LOBBY_BATTLE_PASS = 306,
    LOBBY_TRIGGER_SHOP = 307,
    LOBBY_SUBSCRIBE = 308,
    LOBBY_LUCKY_RANKING = 309,
    LOBBY_SPIN_WHEEL = 310,
    LOBBY_LUCKY_RUN = 311,
    LOBBY_RANKING = 312,
    LOBBY_MONSTER_COLLECTION = 313,
    LOBBY_WAVE_PASS = 314,

    BATTLE_INIT = 400,
    BATTLE_SET = 401,
    BATTLE_READY = 402,
    BATTLE_RUN_START = 403,
    BATTLE_SIMULATE = 404,
    BATTLE_RESULT = 405,
    BATTLE_RUN_END = 406,
    BATTLE_EXIT = 407,
}

public static class SceneTaskTypes
{
    /// <summary>
    /// Whole division drops the last two digits: 314 gives 3, 407 gives 4, NONE gives 0. The cast
    /// checks nothing, so eSceneType must use the same numbers, and a scene has room for 100
    /// states.
    /// </summary>
    public static eSceneType SceneType(this eSceneTaskType inTask) => (eSceneType)((int)inTask / 100);
}
