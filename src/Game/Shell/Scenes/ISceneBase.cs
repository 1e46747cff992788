namespace Fair.Game.Shell;

/// <summary>The scene on show, as the rest of the game sees it.</summary>
public interface ISceneBase
{
    eSceneType SceneType { get; }

    ITaskControl TaskSystem { get; }

    IUIControl UISystem { get; }

    IPopupControl PopupSystem { get; }

    IToastControl ToastSystem { get; }

    ITooltipControl TooltipSystem { get; }

    ISoundControl SoundSystem { get; }

    ITutorialControl TutorialSystem { get; }

    ScenebaseHandler EventHandler { get; }

    bool IsShowingLoadingUI { get; }

    /// <summary>Runs steps frame by frame until they or the scene end.</summary>
    Routine StartSceneRoutine(IEnumerable<Step> inRoutine);
    void StopSceneRoutine(Routine inRoutine);

    /// <summary>The one way to change what the scene shows: the old task ends, all screens hear of the new one, then it begins.</summary>
    void UpdateActiveTask(eSceneTaskType inTaskType, params object[] inData);

    void ShowSceneLoading();

    void HideSceneLoading();

    /// <summary>The busy moon shows until everyone who switched it on has switched it off; <see cref="Scenes.Busy"/> does both.</summary>
    void SetActiveLoadingUI(bool isActive);

    /// <summary>A short shake of the view, if the player wants it.</summary>
    void Vibrate(bool isHeavy = false);
}
