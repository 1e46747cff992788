namespace Fair.Game.Shell;

/// <summary>
/// A scene and its services. Its first task begins while it wakes. Woken before the game has begun, it gives way to the first scene.
/// </summary>
public abstract class SceneBase(eSceneType inSceneType) : Node(inSceneType.ToString()), ISceneBase
{
    /// <summary>Seconds the player must have rested, and from one screen that is built beforehand to the next.</summary>
    private const double REST = 1, BETWEEN = 0.15;

    private readonly TaskControl tasks = new();
    private readonly UIControl screens = new();
    private readonly PopupControl popups = new();
    private readonly ToastControl toasts = new();
    private readonly TooltipControl tooltips = new();
    private readonly TutorialControl tutorial = new();
    private readonly SoundControl sounds = new(Stage.Current.Sounds);
    private readonly LoadingPage loadingPage = new();
    private readonly LoadingUI loadingUI = new() { IsActive = false };
    private (object? Thing, double Since) front;
    private double preparesAt;
    private int busy;
    private bool isInOldLanguage;

    public eSceneType SceneType => inSceneType;

    public ITaskControl TaskSystem => tasks;

    public IUIControl UISystem => screens;

    public IPopupControl PopupSystem => popups;

    public IToastControl ToastSystem => toasts;

    public ITooltipControl TooltipSystem => tooltips;

    public ISoundControl SoundSystem => sounds;

    public ITutorialControl TutorialSystem => tutorial;

    public ScenebaseHandler EventHandler { get; } = new();

    public bool IsShowingLoadingUI => busy > 0;

    protected static bool IsTutorialRunning => ContentsPartSystem.Instance.Tutorial?.CurrentTutorialId > 0;

    private bool IsCurrent => ScenebaseSystem.CurrentScene == this;

    public Routine StartSceneRoutine(IEnumerable<Step> inRoutine) => StartRoutine(inRoutine);

    public void StopSceneRoutine(Routine inRoutine) => inRoutine.Stop();

    public void UpdateActiveTask(eSceneTaskType inTaskType, params object[] inData)
    {
        var next = inTaskType == eSceneTaskType.NONE ? tasks.CurrentSceneTask : inTaskType;
        if (!IsCurrent || next.SceneType() != SceneType) return; // from a flow whose scene has ended
        if (tasks.GetSceneTask(next) == null)
        {
            Log.Error($"[SceneBase] UpdateActiveTask() {next} has no task; the scene stays with {tasks.CurrentSceneTask}.");
            return;
        }
        tasks.DeactivateTask();
        screens.UpdateActiveTask(next, inData);
        tasks.ActivateTask(next, inData);
    }

    public void ShowSceneLoading() => loadingPage.ShowPage();

    public void HideSceneLoading() => loadingPage.HidePage();

    public void SetActiveLoadingUI(bool isActive)
    {
        busy = Math.Max(0, busy + (isActive ? 1 : -1));
        loadingUI.IsActive = busy > 0;
    }

    public void Vibrate(bool isHeavy = false)
    {
        if (!GameControl.LocalServer.SettingVibration) return;
        float reach = isHeavy ? 10 : 5;
        screens.StopTweens(isCompleting: true);
        screens.Over(0.03f).MoveYTo(reach).Then(0.04f).MoveYTo(-reach).Then(0.05f).MoveYTo(0);
    }

    internal void InitScene()
    {
        Add(tasks, screens, Overlays, popups, tooltips, tutorial, toasts, loadingUI, loadingPage);
        tasks.Init(this);
        screens.Init(this);
        popups.Init(this);
        toasts.Init(this);
        tutorial.Init(this);
        tasks.StartTask(this);
    }

    /// <summary>The services end; the picture stays until the next scene takes its place.</summary>
    internal void DisposeScene()
    {
        Input.KeyPressed -= TakeKey;
        Input.Clicked -= SoundClick;
        Stage!.MinimisedChanged -= TellPause;
        NLocalization.LanguageChanged -= HearLanguage;
        tasks.Dispose();
        screens.Dispose();
        popups.Dispose();
        sounds.Dispose();
        EventHandler.Release();
    }

    /// <summary>In this task the player takes his time, and the scene builds the screens that he may open next.</summary>
    protected virtual eSceneTaskType RestingTask => eSceneTaskType.NONE;

    /// <summary>What this scene has between its screens and its popups.</summary>
    protected virtual Node Overlays => new();

    /// <summary>After the first task has begun.</summary>
    protected virtual void OnSceneAwake() { }

    protected virtual void OnSceneUpdate() { }

    /// <summary>The game was put aside, or taken up again.</summary>
    protected virtual void OnAppPause(bool isPause) { }

    /// <summary>The player closes the window. Who has something to say or to save first keeps it open, and closes it himself.</summary>
    protected virtual bool KeepsOpen() => false;

    /// <summary>What is shown beforehand while the loading page still covers it, so that it holds up nothing later.</summary>
    protected virtual Task Rehearse() => Task.CompletedTask;

    protected sealed override void OnAwake()
    {
        if (!ScenebaseSystem.IsInitialized)
        {
            if (SceneType != ScenebaseSystem.FirstSceneType)
            {
                ScenebaseSystem.MoveScene(ScenebaseSystem.FirstSceneType);
                return;
            }
            ScenebaseSystem.Initialize();
        }
        Input.KeyPressed += TakeKey;
        Input.Clicked += SoundClick;
        Stage!.MinimisedChanged += TellPause;
        Stage.KeepsOpen = () => IsCurrent && KeepsOpen();
        NLocalization.LanguageChanged += HearLanguage;
        ScenebaseSystem.SetCurrentScene(this);
        if (!IsCurrent) return; // its first task moved on already
        if (ScenebaseSystem.TakeCover()) loadingPage.Open(Rehearse()).Forget("the end of the loading page");
        preparesAt = Clock.RealTime + REST;
        OnSceneAwake();
    }

    protected sealed override void OnUpdate()
    {
        if (!IsCurrent) return;
        if (isInOldLanguage) Renew();
        SeeFront();
        tutorial.IsActive = popups.Topmost is not { PopupType: < ePopupType.LOBBY_COMMON_SETTING }; // questions of the game itself go before lessons
        PrepareScreens();
        OnSceneUpdate();
    }

    protected sealed override void OnDestroy()
    {
        if (IsCurrent) ScenebaseSystem.LeaveScene();
    }

    private void PrepareScreens()
    {
        bool isResting = tasks.CurrentSceneTask == RestingTask && popups.Topmost == null && !Input.Pointer.IsDown && !Input.IsBlocked;
        if (!isResting) preparesAt = Clock.RealTime + REST;
        if (Clock.RealTime < preparesAt) return;
        preparesAt = Clock.RealTime + BETWEEN;
        screens.Prepare();
    }

    /// <summary>In the next frame: the popup in which the player chose finishes first.</summary>
    private void HearLanguage() => isInOldLanguage = true;

    /// <summary>Words are read once, when a screen or popup is built. So all are built anew.</summary>
    private void Renew()
    {
        isInOldLanguage = false;
        tooltips.CloseTooltip();
        sounds.Renew();
        screens.Renew();
        popups.Renew();
    }

    private void TellPause() => OnAppPause(Stage!.IsMinimised);

    private void SoundClick(Widget inClicked)
    {
        if (inClicked is Toggle or Button { OnClick: not null } && inClicked is Button { IsEnabled: true, IsSilent: false, IsBusy: false })
            sounds.PlaySFX("common_ui_button", isControllable: true);
    }

    /// <summary>
    /// The back key goes to what lies in front: a tooltip, a popup, then the task. A lesson is not left by it, and what has just come to the
    /// front is not meant yet.
    /// </summary>
    private void TakeKey(KeyPressed inKey)
    {
        if (inKey is not { Key: eKey.Escape, IsRepeat: false } || IsTutorialRunning) return;
        SeeFront();
        if (Clock.RealTime - front.Since < Widget.UNREAD) return;
        if (tooltips.CurrentTooltip != null) tooltips.CloseTooltip();
        else if (popups.Topmost is { } popup) popup.DoTouchAndroidBackKey();
        else tasks.ActiveTask?.OnTouchAndroidBackKeyClear();
    }

    private void SeeFront()
    {
        object? thing = tooltips.CurrentTooltip ?? popups.Topmost?.PopupRegData ?? (object?)tasks.ActiveTask;
        if (front.Thing != thing) front = (thing, Clock.RealTime);
    }
}
