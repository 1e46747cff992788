namespace Fair.Game.Shell;

/// <summary>A run, from its first spin to its result.</summary>
public sealed class BattleScene() : SceneBase(eSceneType.BATTLE)
{
    /// <summary>Whoever turns away from a fight finds it paused.</summary>
    protected override void OnAppPause(bool isPause)
    {
        bool isOver = TaskSystem.CurrentSceneTask is eSceneTaskType.BATTLE_RESULT or eSceneTaskType.BATTLE_EXIT;
        if (isPause && !isOver && !IsTutorialRunning && PopupSystem.CurrentPopup == null)
            PopupSystem.RegistPopup(new PopupRegistData(ePopupType.BATTLE_PAUSE));
    }
}
