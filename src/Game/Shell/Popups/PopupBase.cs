using System.Numerics;

namespace Fair.Game.Shell;

/// <summary>
/// A popup says what it shows in <see cref="Content"/> and fills it in <see cref="OnOpenPopup"/>.
/// The dark behind it, its coming and going and its place in the queue are taken care of.
/// </summary>
public abstract class PopupBase : ScenePart, IErrand
{
    /// <summary>Where it is dark already, less is enough.</summary>
    private const float LIGHTER = 0.6f;

    private readonly Dimming dimming = new();
    private readonly ScreenBox layer = new();

    /// <summary>Catches what is pressed while the popup goes.</summary>
    private readonly ScreenBox shield = new(eScreenPart.Whole) { IsTouchable = true, IsActive = false };

    private readonly List<IDisposable> held = [];
    private Widget content = new();
    private float dim = 0.76f;
    private bool isOverOthers;

    private protected PopupBase() => Add(dimming, layer, shield);

    public ePopupType PopupType => ((PopupAttribute)Number).Type;

    /// <summary>The wish that opened it last.</summary>
    public PopupRegistData PopupRegData { get; private set; } = new(ePopupType.NONE);

    /// <summary>Flows know by it for which opening they were begun.</summary>
    object IErrand.Errand => PopupRegData;

    internal bool IsClosing { get; private set; }

    /// <summary>It can be read and is not going yet: now it may be answered.</summary>
    internal bool IsAnswerable => !shield.IsActive && layer.IsReadable;

    protected Widget Content
    {
        get => content;
        init
        {
            content = value;
            layer.Add(value);
        }
    }

    /// <summary>How dark it gets behind it.</summary>
    protected float Dim
    {
        init => dim = value;
    }

    /// <summary>
    /// Closes this popup, whatever lies over it. Only the first call counts, and none of a flow that was begun when it showed something else.
    /// </summary>
    public void Close() => CloseWith([]);

    /// <summary>Fills it from its wish. It may close itself right away.</summary>
    protected virtual Task OnOpenPopup() => Task.CompletedTask;

    /// <summary>Ends what runs in it. It is seen for a moment longer, so it keeps what it shows.</summary>
    protected virtual void OnClosePopup() { }

    /// <summary>The back key, while it lies on top.</summary>
    protected internal virtual void OnTouchAndroidBackKey() => OnTouchClosePopupAsync();

    /// <summary>What its close button does, and by itself the back key. A popup that has something to do first does it here.</summary>
    protected virtual void OnTouchClosePopupAsync() => Close();

    /// <summary>Holds a pause, a busy indicator or the like until the popup closes, whatever way that comes.</summary>
    protected void HoldWhileOpen(IDisposable inHeld) => held.Add(inHeld);

    /// <summary>The scene ends, whether it is open or not.</summary>
    protected internal virtual void OnDispose() { }

    protected virtual void PlayPopUpSound() => PlaySFX("common_ui_popup");

    protected virtual void Appear()
    {
        if (content is PopupFrame frame)
        {
            frame.Appear();
            return;
        }
        content.FadeIn(Motion.Quick);
        content.ScaleFrom(Motion.NearlyGrown, Motion.Normal, Ease.Back);
    }

    internal void CloseWith(object[] inCloseData)
    {
        bool isLate = Flow.Errand is PopupRegistData before && before.PopupType == PopupType && !ReferenceEquals(before, PopupRegData);
        if (!isLate) ((PopupControl)Scene.PopupSystem).Close(this, inCloseData);
    }

    /// <summary>What it begins is begun for what it shows now.</summary>
    internal void DoTouchAndroidBackKey()
    {
        object? before = Flow.Errand;
        Flow.Errand = PopupRegData;
        try
        {
            OnTouchAndroidBackKey();
        }
        finally
        {
            Flow.Errand = before;
        }
    }

    private protected abstract void TakeWish(object[] inData);

    internal Task DoOpenPopup(PopupRegistData inPopupRegistData, bool isOverOthers) => Open(inPopupRegistData, isOverOthers, isRenewed: false);

    /// <summary>Stands there at once as the old one did.</summary>
    internal Task DoTakeOver(PopupBase inOld) => Open(inOld.PopupRegData, inOld.isOverOthers, isRenewed: true);

    internal bool IsRenewedAs(PopupBase inOther) => !inOther.IsClosing && ReferenceEquals(PopupRegData, inOther.PopupRegData);

    private async Task Open(PopupRegistData inPopupRegistData, bool inIsOverOthers, bool isRenewed)
    {
        (PopupRegData, isOverOthers) = (inPopupRegistData, inIsOverOthers);
        (IsClosing, shield.IsActive) = (false, false);
        Flow.Errand = PopupRegData;
        foreach (var node in (Node[])[this, dimming, content]) node.StopTweens();
        (Alpha, dimming.Alpha, dimming.Opacity) = (1, 1, isOverOthers ? dim * LIGHTER : dim);
        (content.Alpha, content.Scale) = (1, Vector2.One);
        IsActive = true;
        layer.Renew();
        dimming.Renew();
        try
        {
            TakeWish(inPopupRegistData.PopupData);
            var opening = OnOpenPopup();
            if (!isRenewed && IsShowing(inPopupRegistData))
            {
                dimming.FadeIn(Motion.Quick);
                Appear();
            }
            await opening;
            if (!isRenewed && IsShowing(inPopupRegistData)) PlayPopUpSound();
        }
        catch (OperationCanceledException)
        {
            // The scene ended meanwhile.
        }
        catch (Exception fault)
        {
            Log.Fault(fault, $"the opening of {this}");
            if (IsShowing(inPopupRegistData)) Close();
        }
    }

    internal void DoClosePopup(object[] inCloseData)
    {
        IsClosing = true;
        LetGo();
        Log.Guard(OnClosePopup, $"the closing of {this}");
        Log.Guard(() => PopupRegData.CloseCallback?.Invoke(inCloseData), $"what follows {this}");
    }

    /// <summary>Goes by itself, unless it is opened again meanwhile.</summary>
    internal async Task Disappear()
    {
        var wish = PopupRegData;
        shield.IsActive = true;
        content.ScaleTo(0.92f, Motion.Quick, Ease.In);
        await this.FadeOut(Motion.Quick, Ease.In).Done;
        if (IsClosing && ReferenceEquals(PopupRegData, wish)) IsActive = false;
    }

    /// <summary>The scene ends, and it may be seen until the next one comes.</summary>
    internal void DoDispose()
    {
        LetGo();
        Log.Guard(OnDispose, $"the end of {this}");
    }

    /// <summary>Gives way to one in another language.</summary>
    internal void DoMakeWay(bool isOpen)
    {
        if (isOpen) Log.Guard(OnClosePopup, $"the closing of {this}");
        DoDispose();
        Destroy();
    }

    private void LetGo()
    {
        foreach (var one in held) Log.Guard(one.Dispose, $"what {this} held");
        held.Clear();
    }

    private bool IsShowing(PopupRegistData inWish) => !IsClosing && !IsDestroyed && ReferenceEquals(PopupRegData, inWish);
}
