/*
 * Answers the game's platform messages on a desktop. Receive parses a message and starts Answer,
 * which looks up the handler for its action, awaits it and sends the result back through Tell
 * under the same action; a handler that returns null sends no reply. Unknown actions and handlers
 * that throw are answered with an error code, so the asker still hears something. Now, Done,
 * Silent and Silently adapt plain functions and popups to the one handler shape.
 */
using System.Text.Json;

namespace Fair.Game.Host;

/// <summary>
/// The platform on a desktop, where there is none: it knows the players of this machine, shows the policies and a little video,
/// and says plainly what it cannot do. Everything goes through the same messages, so another platform can take its seat.
/// </summary>
public sealed class DesktopHost : IHostActivity
{
    /// <summary>
    /// Codes for Meta: no handler for the action, and a handler that threw; Tell uses 0 otherwise.
    /// </summary>
    private const int NOT_SUPPORTED = 1, FAILED = 2;
    private const string VIDEO_FAILED = "onRewardedVideoAdPlayFailed";

    private readonly Dictionary<string, Func<JsonElement, Task<object?>>> answers;
    /// <summary>
    /// The running loading sign, null when none is shown; show_loading keeps an open one, so one
    /// hide_loading ends several shows.
    /// </summary>
    private IDisposable? busy;

    /// <summary>
    /// Filled in the constructor because some handlers use this instance's busy and HasVideos.
    /// Switch queries get an array of zeros, one for each id asked.
    /// </summary>
    public DesktopHost() => answers = new()
    {
        ["game-init"] = Now(static _ => new ExtraDataInitResponse(
            RuntimeEnv.GAME_ID, (int)Env.Production, RuntimeEnv.APP_VERSION, RuntimeEnv.APP_PLATFORM, "", "", "moonlit-fair", 0,
            new DeviceInfo(system: Environment.OSVersion.Platform.ToString(), platform: "desktop"))),
        ["user_login_show_dialog"] = static _ => LogIn(),
        ["user-logout"] = Done(static () => LocalPlayers.Leave(Store.RoleName)),
        ["apple-user-delete"] = Done(LocalPlayers.Forget),
        ["get-check-switchs"] = Now(static extra => new MsgSwitchesResult(
            extra.GetProperty("sequence").GetInt32(), new int[extra.GetProperty("switchIdList").GetArrayLength()])),
        ["get-notice-info"] = Now(static _ => new MsgNoticeResult(
            [new NoticeItem((int)NoticeType.Text, Texts.DesktopNoticeTitle, Encrypted.Base64(Texts.DesktopNoticeText, true))])),
        ["report_log_post"] = Silent(static extra => PlayReports.Write(extra.GetRawText())),
        ["sdk_open_webview"] = static extra => OpenPage(BridgeJson.Read<OpenWebviewOption>(extra)!),
        ["weibo-user-profile-page"] = static extra => OpenAddress(BridgeJson.Read<OpenAppOption>(extra)!.httpUrl ?? ""),
        ["show_loading"] = Silent(_ => busy ??= ScenebaseSystem.CurrentScene?.Busy()),
        ["hide_loading"] = Silent(_ =>
        {
            busy?.Dispose();
            // Lets the next show_loading open a new one, since ??= only acts on null.
            busy = null;
        }),
        ["sdk-sync-passbord"] = Silent(static extra => Stage.Current.Window.Clipboard = extra.GetProperty("text").GetString() ?? ""),
        ["sdk-get-passbord"] = Now(static _ => new MsgGetClipboardTextResult(Encrypted.Base64(Stage.Current.Window.Clipboard, true))),
        ["sdk-alert"] = static extra => Ask(extra),
        ["show-inapp-comment"] = static _ => Say(Texts.DesktopReviewTitle, Texts.DesktopReviewText),
        ["preload_ad"] = Now(extra => new ExtraDataAdResponse(HasVideos ? "onAdLoaded" : "onAdFailed", PlaceOf(extra))),
        ["show_ad"] = ShowVideo,
    };

    /// <summary>A tester can take them away.</summary>
    public bool HasVideos { get; set; } = true;

    /// <summary>
    /// Parsing happens before the return, so malformed JSON throws at the caller; later faults stay
    /// in the forgotten task or become a FAILED reply.
    /// </summary>
    public void Receive(string inMessage) => Answer(JsonElement.Parse(inMessage)).Forget("the platform");

    private async Task Answer(JsonElement inMessage)
    {
        await Task.Yield(); // whoever asks must first be ready to hear
        // Read outside the try: without an action there is no name to reply under.
        string action = inMessage.GetProperty("action").GetString() ?? "";
        if (!answers.TryGetValue(action, out var answer))
        {
            Log.Warning($"{action} is not supported on a desktop.");
            ScenebaseSystem.CurrentScene?.ToastSystem.Say(Texts.DesktopNotSupported);
            Tell(action, new object(), NOT_SUPPORTED);
            return;
        }
        try
        {
            // The extra is read and the handler called inside the try, so a missing property ends
            // as a FAILED reply too.
            if (await answer(inMessage.GetProperty("extra")) is { } extra) Tell(action, extra);
        }
        catch (Exception fault)
        {
            Log.Fault(fault, action);
            Tell(action, new object(), FAILED);
        }
    }

    private static void Tell(string inAction, object inExtra, int inCode = 0) =>
        SDK.NativeSendMsgToOSDK(BridgeJson.Write(new MsgResponse<object>(inAction, inExtra, new Meta(inCode))));

    /// <summary>Whoever played last goes on; only a new player, or one of several, is asked.</summary>
    private static async Task<object?> LogIn()
    {
        // A question closed without a choice gives null and is asked again until there is a
        // player.
        var player = LocalPlayers.Current;
        while (player == null) player = await PopupWishes.ShowAnywhere(new AskWhoPlays());
        return new ExtraDataDialogLoginResponse(player.Key, "", TimeStandard.Device.GetUtcNow().ToUnixTimeSeconds(), player.Name);
    }

    private static Task<object?> OpenPage(OpenWebviewOption inPage)
    {
        // Without either flag it is a web page; with both, privacy wins.
        if (inPage is { userPrivacy: false, userProtocol: false }) return OpenAddress(inPage.url);
        return Silently(inPage.userPrivacy
            ? new ReadPage(Texts.PolicyPrivacyTitle, Texts.PolicyPrivacyText)
            : new ReadPage(Texts.PolicyTermsTitle, Texts.PolicyTermsText));
    }

    /// <summary>The address shows if no browser comes up.</summary>
    private static Task<object?> OpenAddress(string inAddress) =>
        Stage.Current.Window.OpenWeb(inAddress)
            ? Task.FromResult<object?>(null)
            : Say(Texts.Notice, $"{Texts.DesktopPageFailed}\n{inAddress}");

    private static Task<object?> Say(string inTitle, string inText) => Silently(
        new DialogContext(inText) { Title = inTitle, YesText = Texts.CommonOk, IsUseNo = false });

    private static async Task<object?> Ask(JsonElement inQuestion)
    {
        // Missing fields throw and so become a FAILED reply, while a JSON null reads as empty
        // text; the no button shows only if showCancel is literally true.
        bool isYes = await PopupWishes.ShowAnywhere(new DialogContext(Read("message"))
        {
            Title = Read("title"), YesText = Read("actionText"), NoText = Read("cancelText"),
            IsUseNo = inQuestion.GetProperty("showCancel").ValueKind == JsonValueKind.True,
        });
        return new MsgShowModalResult(isYes ? "action" : "cancel");

        string Read(string inName) => inQuestion.GetProperty(inName).GetString()?.Trim() ?? "";
    }

    /// <summary>A video whose scene ends under it has failed.</summary>
    private async Task<object?> ShowVideo(JsonElement inExtra)
    {
        string place = PlaceOf(inExtra);
        if (!HasVideos || ScenebaseSystem.CurrentScene is not { } scene) return new ExtraDataAdResponse(VIDEO_FAILED, place);
        try
        {
            // If the popup returns true, two messages go out in order, onReward and then
            // onRewardedVideoAdClosed; if false, only the second.
            if (await scene.ShowOver(new WatchVideo())) Tell("show_ad", new ExtraDataAdResponse("onReward", place));
            return new ExtraDataAdResponse("onRewardedVideoAdClosed", place);
        }
        catch (OperationCanceledException)
        {
            return new ExtraDataAdResponse(VIDEO_FAILED, place);
        }
    }

    private static string PlaceOf(JsonElement inExtra) => inExtra.GetProperty("placementId").GetString() ?? "";

    private static Func<JsonElement, Task<object?>> Now(Func<JsonElement, object?> inAnswer) => extra => Task.FromResult(inAnswer(extra));

    /// <summary>
    /// The empty object makes Answer send a success reply, for askers who wait until the action has
    /// run.
    /// </summary>
    private static Func<JsonElement, Task<object?>> Done(Action inDo) => Now(_ =>
    {
        inDo();
        return new object();
    });

    /// <summary>
    /// Returns null on success, so Answer sends nothing; a throw still brings a FAILED reply.
    /// </summary>
    private static Func<JsonElement, Task<object?>> Silent(Action<JsonElement> inDo) => Now(extra =>
    {
        inDo(extra);
        return null;
    });

    /// <summary>Nobody waits for these.</summary>
    private static async Task<object?> Silently(PopupWish inShown)
    {
        // Waits until the popup has closed, but returns null, so its end is not reported.
        await PopupWishes.ShowAnywhere(inShown);
        return null;
    }
}
