using System.Numerics;
using Fair.Game.Battle.Popups;
using Fair.Game.Battle.Screens;
using Fair.Game.Battle.Tasks;

namespace Fair.Game.Battle;

/// <summary>A run, from its first spin to its result.</summary>
public sealed class BattleScene : SceneBase, IBattleScene
{
    public BattleScene() : base(eSceneType.BATTLE)
    {
        var ground = new BattleGround(this);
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
        Battle.Field.Add(new CloseUp(this));
    }

    private const int REHEARSED_WAVES = 5;

    /// <summary>Seconds after which a question about the end of the game has been read: then closing the window once more answers it.</summary>
    private const double READING = 1;

    private bool isLeaving;
    private DialogContext? question;
    private double questionSeen;

    public BattleManager Battle { get; }

    public BattleTaskExit End => (BattleTaskExit)TaskSystem.GetSceneTask(eSceneTaskType.BATTLE_EXIT)!;

    public bool IsReadyPhase => TaskSystem.CurrentSceneTask == eSceneTaskType.BATTLE_READY;

    public bool IsMarchPhase => TaskSystem.CurrentSceneTask == eSceneTaskType.BATTLE_RUN_START;

    public bool IsSimulatePhase => TaskSystem.CurrentSceneTask == eSceneTaskType.BATTLE_SIMULATE;

    /// <summary>The fight, or the field on which a run was lost, for as long as that can still be looked at.</summary>
    public bool IsFightSeen => IsSimulatePhase || (TaskSystem.CurrentSceneTask == eSceneTaskType.BATTLE_RESULT && TaskSystem.GetCurrentTask<BattleTaskResult>() is { IsRunLost: true });

    public bool SettingDMG => GameControl.LocalServer.SettingDMG;

    public bool SettingVFX => GameControl.LocalServer.SettingVFX;

    public bool IsFast => GameControl.LocalServer.SettingBattleSpdLevel != 1;

    public IReadOnlyList<string> AmbushVoices => SoundLocalization.AmbushVoices;

    public IReadOnlyList<string> DefeatVoices => SoundLocalization.DefeatVoices;

    /// <summary>Whoever is left on the field is not heard under the result.</summary>
    public void PlaySFX(string inSfxClipName)
    {
        if (TaskSystem.CurrentSceneTask != eSceneTaskType.BATTLE_EXIT) SoundSystem.PlaySFX(inSfxClipName);
    }

    public void Say(string inText) => ToastSystem.Say(inText);

    public void PlayerSkillLogInBattle(int inUnitId, int inSkillIndex) => EventHandler.PlayerSkillLogInBattle?.Invoke(inUnitId, inSkillIndex);

    public void EnemySkillLogInBattle(int inMonsterId, int inAbilityId) => EventHandler.EnemySkillLogInBattle?.Invoke(inMonsterId, inAbilityId);

    public void SendCustomAppEvent(string inEventKey, IReadOnlyDictionary<string, string> inParams) =>
        GameControl.AppLog.SendCustomAppEvent(inEventKey, inParams.ToDictionary(static one => one.Key, static one => (object)one.Value));

    public void ShowDragCursor(bool isOn, bool isRestart = false) => TutorialSystem.SetTutorialDragCursor(isOn, isRestart);

    public void ShowResult(bool isEnd, bool isClear) => UpdateActiveTask(eSceneTaskType.BATTLE_RESULT, isEnd, isClear);

    /// <summary>
    /// Says what is lost by it. The fight stands still as long as the question does. False if the player goes on.
    /// A run that has just ended by itself loses nothing any more: there is nothing to ask, and its result comes at once.
    /// </summary>
    public async Task<bool> AskToGiveUp()
    {
        await SeeTheEnd();
        if (End.IsSettled)
        {
            PopupSystem.CloseCurrentPopup();
            if (TaskSystem.CurrentSceneTask != eSceneTaskType.BATTLE_EXIT) UpdateActiveTask(eSceneTaskType.BATTLE_EXIT, Battle.Player.BestWave);
            return true;
        }
        using (Battle.Pause())
        {
            if (!await Ask(Texts.BattleGiveUpQuestion)) return false;
        }
        GiveUp();
        return true;
    }

    /// <summary>Ends the run without a result, unless it has one.</summary>
    public void GiveUp()
    {
        if (End.IsSettled) return;
        End.Settle(0);
        UpdateActiveTask(eSceneTaskType.BATTLE_EXIT, 0);
    }

    protected override eSceneTaskType RestingTask => eSceneTaskType.BATTLE_READY;

    /// <summary>Everybody who may come to the board, those who are met in the first waves, and the meadow on which they meet.</summary>
    protected override async Task Rehearse()
    {
        EffectBrush.Prepare();
        var friends = Battle.LocalSheet.UnitInfo.UnitDic.Values.Where(row => row.isSpawnable && Battle.Player.GetUnitLevel(row.Id) > 0).Select(static row => row.Id);
        var foes = Battle.Player.Waves.Where(static wave => wave.Key <= REHEARSED_WAVES).SelectMany(static wave => wave.Value.Lanes).SelectMany(static lane => lane).Select(static place => place.Id);
        await Rehearsal.On(this, [Backdrop.Fight(Battle.CurBattleMode == eBattleMode.HARD), new Gloom()]);
        await Rehearsal.On(Battle.Field, friends.Concat(foes).Distinct().Where(static id => id > 0).Select(Actor));
    }

    /// <summary>
    /// A run that is left is lost, and so is a result that is neither sent nor written. Whoever has read that and closes once more means it;
    /// the second half of a double click does not.
    /// </summary>
    protected override bool KeepsOpen()
    {
        if (isLeaving && End.IsSettled && SPlayerPrefs.TrySave()) return false; // the next start tells the result
        if (question != null) return questionSeen < READING;
        if (isLeaving) return true;
        Leave().Forget("the end of the game in a run");
        return true;
    }

    protected override void OnSceneUpdate()
    {
        object? shown = question == null ? null : PopupSystem.GetPopup<CommonDialogPopup>(ePopupType.COMMON_DIALOG)?.PopupRegData.PopupData.FirstOrDefault();
        questionSeen = shown != null && ReferenceEquals(shown, question) ? questionSeen + Clock.UnscaledDelta : 0;
    }

    private async Task Leave()
    {
        isLeaving = true;
        try
        {
            await SeeTheEnd();
            if (!(End.IsSettled ? await End.TryPart() || await Ask(Texts.BattleResultUnsaved) : await AskToGiveUp())) return;
            SPlayerPrefs.TrySave(); // there may be room by now
            Stage!.Window.Close();
        }
        finally
        {
            isLeaving = false;
        }
    }

    /// <summary>Whoever leaves when the last have just fallen gives nothing up. He waits for it only while the fight goes on.</summary>
    private async Task SeeTheEnd()
    {
        if (!Battle.IsAlmostDecided) return;
        PopupSystem.CloseCurrentPopup(); // it would hold the fight
        await Waits.While(() => Battle.IsAlmostDecided && !Battle.isPause);
    }

    private async Task<bool> Ask(string inQuestion)
    {
        question = new DialogContext(inQuestion) { Title = Texts.Notice, IsDangerous = true };
        try
        {
            return await this.ShowOver(question);
        }
        finally
        {
            question = null;
        }
    }

    /// <summary>Whoever turns away from a fight finds it paused.</summary>
    protected override void OnAppPause(bool isPause)
    {
        bool isOver = TaskSystem.CurrentSceneTask is eSceneTaskType.BATTLE_RESULT or eSceneTaskType.BATTLE_EXIT;
        if (isPause && !isOver && !IsTutorialRunning && PopupSystem.CurrentPopup == null)
            this.Open(new PauseBattle());
    }

    private Upright Actor(int inUnitId)
    {
        var stand = new Upright { Position = Battle.Field.Camera.Position };
        stand.Add(new Figure(Battle.Templates.FigureOf(inUnitId)), new Figure(Battle.Templates.FigureOf(inUnitId)) { Scale = new Vector2(CloseUp.NEAREST) });
        return stand;
    }
}
