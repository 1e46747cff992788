namespace Fair.Game.Shell;

public sealed class PopupControl : Node, IPopupControl
{
    private readonly Dictionary<ePopupType, PopupBase> popups = [];
    private readonly List<PopupRegistData> mainQueue = [], addQueue = [];

    /// <summary>To open over everything, as soon as the popup of their kind is free.</summary>
    private readonly List<PopupRegistData> urgent = [];
    private readonly List<PopupBase> addPopups = [];
    private Dictionary<ePopupType, (Type Type, PopupAttribute Number)> types = [];

    /// <summary>None once it has ended: wishes of flows that go on are not heard any more.</summary>
    private ISceneBase? scene;

    public PopupBase? CurrentPopup { get; private set; }

    public PopupBase? CurrentAddPopup => addPopups.LastOrDefault();

    public IReadOnlyList<PopupBase> AddPopups => addPopups;

    /// <summary>The popup that lies in front, of whatever tier.</summary>
    public PopupBase? Topmost => Children.OfType<PopupBase>().LastOrDefault(IsOpen);

    public void RegistPopup(PopupRegistData inPopupRegistData)
    {
        if (scene == null) return;
        mainQueue.Add(inPopupRegistData);
        OpenQueuePopup().Forget();
    }

    public void RegistAddPopup(PopupRegistData inPopupRegistData)
    {
        if (scene == null) return;
        Log.Info($"[ScenePopupSystem] RegistAddPopup() 注册次级弹框 {inPopupRegistData.PopupType}");
        addQueue.Add(inPopupRegistData);
        if (addPopups.Count == 0) OpenAddQueuePopup().Forget();
    }

    public Task OpenAddPopup(PopupRegistData inPopupRegistData)
    {
        if (scene == null) return Task.CompletedTask;
        if (IsOpen(inPopupRegistData.PopupType))
        {
            urgent.Add(inPopupRegistData);
            return Task.CompletedTask;
        }
        return OpenOver(inPopupRegistData) ?? Task.CompletedTask;
    }

    public Task OpenQueuePopup()
    {
        while (CurrentPopup == null && TakeNext(mainQueue) is { } next)
        {
            if (FindFor(next, "OpenPopup") is not { } popup) continue;
            Log.Info($"[ScenePopupSystem] OpenPopup() 打开主弹框 {next.PopupType}");
            CurrentPopup = popup;
            return Open(popup, next);
        }
        return Task.CompletedTask;
    }

    public Task OpenAddQueuePopup()
    {
        while (TakeNext(addQueue) is { } next)
            if (OpenOver(next) is { } opening) return opening;
        return Task.CompletedTask;
    }

    public void ClosePopup(params object[] inCloseData)
    {
        if (addPopups.FindLast(static popup => !popup.IsClosing) is { } newest) Close(newest, inCloseData);
        else CloseCurrentPopup(inCloseData);
    }

    public void CloseCurrentPopup(params object[] inCloseData)
    {
        if (CurrentPopup is { } popup) Close(popup, inCloseData);
    }

    public T? GetPopup<T>(ePopupType inPopupType) where T : PopupBase => Find(inPopupType) as T;

    internal void Init(ISceneBase inScene)
    {
        scene = inScene;
        types = SceneParts.Of<PopupAttribute>(inScene.SceneType).ToDictionary(static part => part.Number.Type);
    }

    /// <summary>The callback runs while the popup still counts as open; then it goes, and what waited for it comes.</summary>
    internal void Close(PopupBase inPopup, object[] inCloseData)
    {
        if (inPopup.IsDestroyed) inPopup = popups.Values.FirstOrDefault(inPopup.IsRenewedAs) ?? inPopup; // a flow of the old one goes on
        if (inPopup.IsClosing || !IsOpen(inPopup)) return;
        inPopup.DoClosePopup(inCloseData);
        if (!IsOpen(inPopup)) return; // its callback ended the scene
        bool isAdd = addPopups.Remove(inPopup);
        if (!isAdd) CurrentPopup = null;
        Log.Info(isAdd
            ? $"[ScenePopupSystem] ClosePopup() 关闭次级弹框 {inPopup.PopupType}"
            : $"[ScenePopupSystem] CloseCurrentPopup() 关闭当前弹框 {inPopup.PopupType}");
        inPopup.Disappear().Forget($"the going of {inPopup}");
        var hurried = TakeNext(urgent);
        if (hurried != null) OpenOver(hurried)?.Forget();
        OpenQueuePopup().Forget();
        if (addPopups.Count == 0 || (isAdd && hurried == null)) OpenAddQueuePopup().Forget();
    }

    /// <summary>
    /// The language has changed: what is open is built anew with the wish it shows, in its place; the others when they are needed.
    /// </summary>
    internal void Renew()
    {
        popups.Clear();
        foreach (var old in Children.OfType<PopupBase>().ToArray())
        {
            if (old.IsDestroyed) continue;
            bool isOpen = IsOpen(old);
            old.DoMakeWay(isOpen);
            if (!isOpen) continue;
            var renewed = Find(old.PopupType)!;
            if (CurrentPopup == old) CurrentPopup = renewed;
            else addPopups[addPopups.IndexOf(old)] = renewed;
            renewed.DoTakeOver(old).Forget($"the new words of {renewed}");
        }
    }

    /// <summary>Nobody hears of it any more: the scene ends.</summary>
    internal void Dispose()
    {
        (scene, CurrentPopup) = (null, null);
        addPopups.Clear();
        urgent.Clear();
        mainQueue.Clear();
        addQueue.Clear();
        foreach (var popup in popups.Values) popup.DoDispose();
    }

    private bool IsOpen(PopupBase inPopup) => inPopup == CurrentPopup || addPopups.Contains(inPopup);

    private bool IsOpen(ePopupType inPopupType) => popups.TryGetValue(inPopupType, out var popup) && IsOpen(popup);

    /// <summary>The first that need not wait for its own kind: it holds up nobody else.</summary>
    private PopupRegistData? TakeNext(List<PopupRegistData> inQueue)
    {
        var next = inQueue.Find(wish => !IsOpen(wish.PopupType));
        if (next != null) inQueue.Remove(next);
        return next;
    }

    private Task? OpenOver(PopupRegistData inWish)
    {
        if (FindFor(inWish, "OpenAddPopup") is not { } popup) return null;
        Log.Info($"[ScenePopupSystem] OpenAddPopup() 打开次级弹框 {inWish.PopupType}");
        addPopups.Add(popup);
        return Open(popup, inWish);
    }

    private Task Open(PopupBase inPopup, PopupRegistData inWish)
    {
        scene!.TooltipSystem.CloseTooltip(); // it explains what lies below now
        inPopup.MoveToFront();
        bool isOverOthers = addPopups.Count + (CurrentPopup == null ? 0 : 1) > 1;
        return inPopup.DoOpenPopup(inWish, isOverOthers);
    }

    /// <summary>A popup that the scene lacks ends its wish at once, so that nobody waits for it.</summary>
    private PopupBase? FindFor(PopupRegistData inWish, string inAsker)
    {
        PopupBase? popup = null;
        if (Log.Guard(() => popup = Find(inWish.PopupType), $"the making of {inWish.PopupType}") && popup == null)
            Log.Warning($"[ScenePopupSystem] {inAsker}() {inWish.PopupType} 不存在");
        if (popup == null) Log.Guard(() => inWish.CloseCallback?.Invoke([]), $"what follows {inWish.PopupType}");
        return popup;
    }

    /// <summary>Each is made when it is first needed.</summary>
    private PopupBase? Find(ePopupType inPopupType)
    {
        if (popups.TryGetValue(inPopupType, out var known)) return known;
        if (scene == null || !types.TryGetValue(inPopupType, out var part)) return null;
        var popup = SceneParts.Make<PopupBase>(part.Type, part.Number, scene);
        popup.IsActive = false;
        popups[inPopupType] = popup;
        Add(popup);
        return popup;
    }
}
