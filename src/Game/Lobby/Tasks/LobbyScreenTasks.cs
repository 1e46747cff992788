/*
 * Ties each of these scene task types to a class through its attribute. The classes add nothing of
 * their own: LobbyScreenTask allows the back key again on every activation and leads it to
 * LOBBY_MAIN. A place that must tidy up on leaving needs an override of its own.
 */
namespace Fair.Game.Lobby;

// Places where the screen does everything.

[Task(eSceneTaskType.LOBBY_SHOP)]
public sealed class LobbyTaskShop : LobbyScreenTask;

[Task(eSceneTaskType.LOBBY_BATTLE_PASS)]
public sealed class LobbyTaskBattlePass : LobbyScreenTask;

[Task(eSceneTaskType.LOBBY_TRIGGER_SHOP)]
public sealed class LobbyTaskSpecialShop : LobbyScreenTask;

[Task(eSceneTaskType.LOBBY_SUBSCRIBE)]
public sealed class LobbyTaskSubscribe : LobbyScreenTask;

[Task(eSceneTaskType.LOBBY_LUCKY_RANKING)]
public sealed class LobbyTaskLuckyRanking : LobbyScreenTask;

[Task(eSceneTaskType.LOBBY_LUCKY_RUN)]
public sealed class LobbyTaskLuckyRun : LobbyScreenTask;

[Task(eSceneTaskType.LOBBY_RANKING)]
public sealed class LobbyTaskRanking : LobbyScreenTask;

[Task(eSceneTaskType.LOBBY_MONSTER_COLLECTION)]
public sealed class LobbyTaskMonsterCollection : LobbyScreenTask;

[Task(eSceneTaskType.LOBBY_WAVE_PASS)]
public sealed class LobbyTaskWavePass : LobbyScreenTask;
