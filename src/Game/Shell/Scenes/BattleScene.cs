/*
 * Sets up a battle and gives it what it needs from the shell. The constructor makes the battle
 * manager and its nodes and passes the scene itself to them, so that they reach sound, toasts,
 * settings and events through the members below. These members keep no state: the phases are read
 * from the task that is on, and a change of phase goes through UpdateActiveTask.
 */
using Fair.Game.Battle.Popups;
using Fair.Game.Battle.Screens;
using Fair.Game.Battle.Tasks;

namespace Fair.Game.Shell;

/// <summary>A run, from its first spin to its result.</summary>
public sealed class BattleScene : SceneBase, IBattleScene
{
    public BattleScene() : base(eSceneType.BATTLE)
    {
        var ground = new BattleGround(this);
        // Arguments are evaluated from left to right, so Battle is still null while the
        // constructors of BattleGround, BattleScenery and BattlePopups run; they may keep the
        // scene, but must not read Battle from it yet.
        Add(new BattleScenery(this, ground), Battle = new BattleManager
        {
            Scene = this,
            Player = new OwnPlayer(),
            Popups = new BattlePopups(this),
            Settings = GameControl.GameSetting,
            Table = TableLoader.Table,
            LocalSheet = GameControl.LocalSheet,
            Well512 = Luck.Well512,
            Chance = Luck.Chance,
        }, ground);
    }

    public BattleManager Battle { get; }

    public bool IsReadyPhase => TaskSystem.CurrentSceneTask == eSceneTaskType.BATTLE_READY;

    public bool IsMarchPhase => TaskSystem.CurrentSceneTask == eSceneTaskType.BATTLE_RUN_START;

    public bool IsSimulatePhase => TaskSystem.CurrentSceneTask == eSceneTaskType.BATTLE_SIMULATE;

    public bool SettingDMG => GameControl.LocalServer.SettingDMG;

    public bool SettingVFX => GameControl.LocalServer.SettingVFX;

    /// <summary>
    /// Every level except 1 counts as fast, 0 included.
    /// </summary>
    public bool IsFast => GameControl.LocalServer.SettingBattleSpdLevel != 1;

    public IReadOnlyList<string> AmbushVoices => SoundLocalization.AmbushVoices;

    public IReadOnlyList<string> DefeatVoices => SoundLocalization.DefeatVoices;

    public void PlaySFX(string inSfxClipName) => SoundSystem.PlaySFX(inSfxClipName);

    public void Say(string inText) => ToastSystem.Say(inText);

    /// <summary>
    /// With no listener nothing happens, and so it is after the scene has ended, because Release
    /// clears the handlers.
    /// </summary>
    public void PlayerSkillLogInBattle(int inUnitId, int inSkillIndex) => EventHandler.PlayerSkillLogInBattle?.Invoke(inUnitId, inSkillIndex);

    public void EnemySkillLogInBattle(int inMonsterId, int inAbilityId) => EventHandler.EnemySkillLogInBattle?.Invoke(inMonsterId, inAbilityId);

    public void SendCustomAppEvent(string inEventKey, IReadOnlyDictionary<string, string> inParams) =>
        GameControl.AppLog.SendCustomAppEvent(inEventKey, inParams.ToDictionary(static one => one.Key, static one => (object)one.Value));

    public void ShowDragCursor(bool isOn, bool isRestart = false) => TutorialSystem.SetTutorialDragCursor(isOn, isRestart);

    public void ShowResult(bool isEnd, bool isClear) => UpdateActiveTask(eSceneTaskType.BATTLE_RESULT, isEnd, isClear);

    /// <summary>Ends the run without a result, once.</summary>
    public void GiveUp()
    {
        // Without this check a second call would end the exit task and begin it again.
        if (TaskSystem.CurrentSceneTask != eSceneTaskType.BATTLE_EXIT) UpdateActiveTask(eSceneTaskType.BATTLE_EXIT, 0);
    }

    /// <summary>Whoever turns away from a fight finds it paused.</summary>
    protected override void OnAppPause(bool isPause)
    {
        bool isOver = TaskSystem.CurrentSceneTask is eSceneTaskType.BATTLE_RESULT or eSceneTaskType.BATTLE_EXIT;
        // A popup that is already open, a lesson or a finished run keeps the pause popup away;
        // coming back to the game does nothing here.
        if (isPause && !isOver && !IsTutorialRunning && PopupSystem.CurrentPopup == null)
            PopupSystem.RegistPopup(new PopupRegistData(ePopupType.BATTLE_PAUSE));
    }
}
