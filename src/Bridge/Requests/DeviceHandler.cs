/*
 * Reads and sets the clipboard and asks the player questions by messages to the platform. Reading
 * and asking go through a Request that turns the reply into the caller's result, while setting
 * only sends.
 */
namespace Fair.Game.Bridge;

/// <summary>What the platform does on the player's machine: clipboard and questions.</summary>
public static class DeviceHandler
{
    internal static readonly Request<MsgGetClipboardTextResult, GetClipboardTextResult> ClipboardRequest =
        new("sdk-get-passbord", static data => new GetClipboardTextResult(Encrypted.Base64(data.text, false)));

    /// <summary>
    /// An action other than "cancel" or "action" leaves both flags false.
    /// </summary>
    internal static readonly Request<MsgShowModalResult, ShowModalResult> ModalRequest =
        new("sdk-alert", static data => new ShowModalResult(cancel: data.action == "cancel", confirm: data.action == "action"),
            isUpToPlayer: true);

    public static Task SetClipboardText(SetClipboardTextOption opt)
    {
        // No reply is awaited: the finished task says only that the message was sent.
        SDK.Send("sdk-sync-passbord", opt);
        return Task.CompletedTask;
    }

    public static Task<GetClipboardTextResult> GetClipboardText() => ClipboardRequest.Send();

    public static Task<ShowModalResult> ShowModal(ShowModalOption opt) => ModalRequest.Send(new OrderedDictionary<string, object?>
    {
        ["cancel"] = opt.showCancel, ["actionText"] = opt.confirmText, ["showCancel"] = opt.showCancel,
        ["cancelText"] = opt.cancelText, ["message"] = opt.content, ["title"] = opt.title,
    });
}

public sealed record MsgGetClipboardTextResult(string text = "");

public sealed record MsgShowModalResult(string action = "");
