namespace Fair.Game.Bridge;

/// <summary>What the platform does on the player's machine: clipboard, questions, the review, the way back into the game.</summary>
public static class DeviceHandler
{
    private static State Own => Stage.Current.Get<State>();

    internal static readonly Request<MsgGetClipboardTextResult, GetClipboardTextResult> ClipboardRequest =
        new("sdk-get-passbord", static data => new GetClipboardTextResult(TextCodes.Base64(data.text, false)));

    internal static readonly Request<MsgShowModalResult, ShowModalResult> ModalRequest =
        new("sdk-alert", static data => new ShowModalResult(cancel: data.action == "cancel", confirm: data.action == "action"),
            isUpToPlayer: true);

    private static readonly Lock actionsLock = new();

    public static Action<BaseResult>? OnBackBtnTapListener { get => Own.OnBackBtnTapListener; private set => Own.OnBackBtnTapListener = value; }

    public static Task SetClipboardText(SetClipboardTextOption opt)
    {
        SDK.Send("sdk-sync-passbord", opt);
        return Task.CompletedTask;
    }

    public static Task<GetClipboardTextResult> GetClipboardText() => ClipboardRequest.Send();

    public static Task<ShowModalResult> ShowModal(ShowModalOption opt) => ModalRequest.Send(new OrderedDictionary<string, object?>
    {
        ["cancel"] = opt.showCancel, ["actionText"] = opt.confirmText, ["showCancel"] = opt.showCancel,
        ["cancelText"] = opt.cancelText, ["message"] = opt.content, ["title"] = opt.title,
    });

    public static void ShowAppComment(ShowAppCommentOption opt)
    {
        var extra = new OrderedDictionary<string, object>();
        if (!string.IsNullOrEmpty(opt.appleId)) extra["appleId"] = opt.appleId;
        if (!string.IsNullOrEmpty(opt.state)) extra["state"] = opt.state;
        SDK.Send("show-inapp-comment", extra);
    }

    public static void OnShow(Action<OnShowResult> action)
    {
        ArgumentNullException.ThrowIfNull(action);
        lock (actionsLock) Own.actions.Add(action);
    }

    public static void OffShow(Action<OnShowResult> action)
    {
        ArgumentNullException.ThrowIfNull(action);
        lock (actionsLock) Own.actions.Remove(action);
    }

    /// <summary>The player came back to the game. No action leads here yet.</summary>
    public static void OnShowResponse(Meta inMeta)
    {
        if (inMeta.errCode != 0) return;
        Action<OnShowResult>[] listeners;
        lock (actionsLock) listeners = [.. Own.actions];
        foreach (var listener in listeners) listener(new OnShowResult());
    }

    public static void OnBackBtnTap(Action<BaseResult> action) => OnBackBtnTapListener = action;

    /// <inheritdoc cref="OnShowResponse"/>
    public static void OnBackBtnTapResponse(Meta inMeta)
    {
        if (inMeta.errCode == 0) OnBackBtnTapListener?.Invoke(new BaseResult("OnBackBtnTap:ok"));
    }

    private sealed class State
    {
        public List<Action<OnShowResult>> actions = [];
        public Action<BaseResult>? OnBackBtnTapListener;
    }
}

public sealed record MsgGetClipboardTextResult(string text = "");

public sealed record MsgShowModalResult(string action = "");
