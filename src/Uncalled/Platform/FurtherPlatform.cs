/*
 * Adds static members to Platform through an extension block. Some hand the call to a handler
 * class and return what it gives; the others answer here with null, a fixed value, a printed line
 * or nothing. Tell and Told print the call first and then run the delegate, so the line appears
 * even when the delegate throws. Nothing prints and gives a finished task holding null, and
 * GetDebugResolve gives a finished task holding a new InitResult. No state is kept here, so
 * callbacks given to the members that only print are not stored.
 */
namespace Fair.Game.Bridge;

/// <summary>What the platform offers and the game does without. The first group reaches the platform, the rest answers by itself.</summary>
public static class FurtherPlatform
{
    extension(Platform)
    {
        public static Task Logout() => Told("Logout", AccountHandler.Logout);

        public static void ShowLoading(ShowLoadingOption option) => Tell("ShowLoading", option, () => LoadingHandler.ShowLoading(option));

        public static void HideLoading() => Tell("HideLoading", LoadingHandler.HideLoading);

        public static void OpenApp(OpenAppOption option) => Tell("OpenApp", option, () => WebviewHandler.OpenApp(option));

        public static Task<GetClipboardTextResult> GetClipboardText() => Told("GetClipboardText", DeviceHandler.GetClipboardText);

        public static Task<ShowModalResult> ShowModal(ShowModalOption option) => Told("ShowModal", () => DeviceHandler.ShowModal(option));

        public static void OnShow(Action<OnShowResult> action) => Tell("OnShow", () => DeviceHandler.OnShow(action));

        // The handler gets the caller's own delegate, not the lambda around it, so the same
        // delegate can be given to OnShow and OffShow.
        public static void OffShow(Action<OnShowResult> action) => Tell("OffShow", () => DeviceHandler.OffShow(action));

        public static void OnBackBtnTap(Action<BaseResult> action) => Tell("OnBackTabTap", () => DeviceHandler.OnBackBtnTap(action));

        public static Task<GetWechatGroupQrCodeResult> GetWechatGroupQrCode(GetWechatGroupQrCodeOption option) =>
            Told("GetWechatGroupQrCode", option, () => JoinGroupHandler.GetWechatGroupQrCode(option));

        public static Task ShareMsg(ShareMsgOption option) => Told("ShareMsg", option, () => ShareHandler.ShareMsg(option));

        // Goes straight to the handler, so no line is printed for it here.
        public static Task ShareWxMiniGameCard(ShareWxMiniGameCardOption option) => ShareHandler.ShareWxMiniGameCard(option);

        public static Task<object> AddGameToSideBar() => GetDebugResolve();
        // Prints "DeleteAccount", then "debug success", and returns a finished task; nothing is
        // deleted by this call.
        public static Task<object> DeleteAccount() => Told("DeleteAccount", GetDebugResolve);
        public static Task<object> JoinWechatGroup(JoinWechatGroupOption option) => Told("JoinWechatGroup", option, GetDebugResolve);
        public static Task<object> OpenCustomer(OpenCustomerOption option) => Told("OpenCustomer", option, GetDebugResolve);
        // keepScreenOn is neither printed nor passed on.
        public static Task<object> SetScreenKeep(bool keepScreenOn) => Told("SetScreenKeep", GetDebugResolve);

        // The task is already finished and its result is null, so a caller has to check for null
        // before using it.
        public static Task<CheckHasJoinedWechatGroupResult?> CheckHasJoinedWechatGroup() =>
            Nothing<CheckHasJoinedWechatGroupResult>("CheckHasJoinedWechatGroup");
        // The printed name is CreateGameClubBtn, which is the word to search the output for.
        public static Task<GameClubButton?> CreateGameClubButton(CreateGameClubButtonOption option) =>
            Nothing<GameClubButton>("CreateGameClubBtn", option);
        public static Task<UserInfoButton?> CreateUserInfoButton(CreateUserInfoButtonOption option) =>
            Nothing<UserInfoButton>("CreateUserButton", option);
        public static Task<BatteryInfo?> GetBatteryInfo() => Nothing<BatteryInfo>("GetBatteryInfo");
        public static Task<WxGameClubDataResult?> GetClubData(GameClubDataOption option) =>
            Nothing<WxGameClubDataResult>("GetClubData", option);
        public static Task<MenuButtonBoundingClientRect?> GetMenuButtonBoundingClientRect() =>
            Nothing<MenuButtonBoundingClientRect>("GetMenuButtonBoundingClientRect");
        public static Task<GetProtocolTextResult?> GetProtocolText() => Nothing<GetProtocolTextResult>("GetProtocolText");
        // Without a name, the only line printed is "debug success".
        public static Task<SystemInformation?> GetSystemInformation() => Nothing<SystemInformation>();
        public static Task<WindowInfo?> GetWindowInfo() => Nothing<WindowInfo>("GetWindowInfo");
        public static Task VibrateShort(VibrateShortOption option) => Nothing<object>("VibrateShort");
        public static Task VibrateLong() => Nothing<object>("VibrateLong");

        // Answers false at once and prints nothing.
        public static Task<bool> CanAddToSideBar() => Task.FromResult(false);
        public static Task<bool> CheckIsFromSideBar() => Task.FromResult(false);

        public static bool CheckInGameLive() => Told("CheckInGameLive", static () => true);
        // Each call makes a new AppOptions, so a change to one result does not show in the next.
        public static AppOptions GetLaunchOption() => Told("GetLaunchOption", static () => new AppOptions());

        public static void StartUserTimeTracker() => Print("StartUserTimeTracker");
        // Neither success nor fail is called, so a caller must not wait for one of them.
        public static void StartGameLive(Action success, Action fail) => Print("StartGameLive");
        public static void OpenLiveCollection(string[] openIds, Action success, Action fail) => Print("OpenLiveCollection");
        public static void UpdateGameLiveInfo(Action success, Action fail, Env env) => Print("UpdateGameLiveInfo");
        public static void OnGameLiveChanged(Action start, Action end) => Print("OnGameLiveChanged");
        public static void OffGameLiveChanged() => Print("OffGameLiveChanged");
        public static void Business(BusinessOption option) => Print("Business " + BridgeJson.Tell(option));
        public static void ShowAppComment(ShowAppCommentOption option) => Print("ShowAppComment " + BridgeJson.Tell(option));

        // Prints nothing and calls neither start nor error.
        public static void StartGameRecorder(Action start, Action error, int timeout) { }
        public static void StopGameRecorder(Action cancel, Action confirm) { }
        public static void ShowKeyboard(ShowKeyboardOption option, Action<string> onInput, Action<string> onConfirm) { }
        public static void HideKeyboard(Action<string> onInput, Action<string> onConfirm) { }
        public static void onLowFPS(OnLowFPSOption option) { }

        public static void DebugPrint() => Print("debug success");

        // The result is an InitResult behind the type object. Task<T> is not covariant, so
        // FromResult needs object named as its type argument.
        public static Task<object> GetDebugResolve()
        {
            DebugPrint();
            return Task.FromResult<object>(new InitResult());
        }
    }

    private static void Print(string inText) => Platform.Print(inText);

    /// <summary>
    /// The class constraint makes T? a nullable reference, so null is a valid result.
    /// Nothing&lt;BatteryInfo&gt;("GetBatteryInfo") prints "GetBatteryInfo", then "debug success";
    /// with an option, its text follows the name on the first line.
    /// </summary>
    private static Task<T?> Nothing<T>(string? inName = null, object? inOption = null) where T : class
    {
        if (inName != null) Print(inOption == null ? inName : $"{inName} {BridgeJson.Tell(inOption)}");
        DebugPrint();
        return Task.FromResult<T?>(null);
    }

    /// <summary>
    /// T may itself be a task, which is returned without being awaited. The printed line therefore
    /// marks the start of the work, and a failure inside the task reaches whoever awaits it.
    /// </summary>
    private static T Told<T>(string inName, Func<T> inDo)
    {
        Print(inName);
        return inDo();
    }

    /// <summary>
    /// The option is turned into text before inDo runs, so if that throws, nothing is printed and
    /// the handler is not called.
    /// </summary>
    private static T Told<T>(string inName, object inOption, Func<T> inDo) => Told($"{inName} {BridgeJson.Tell(inOption)}", inDo);

    /// <summary>
    /// For calls without a result; it keeps the same order as Told, print first and act second.
    /// </summary>
    private static void Tell(string inName, Action inDo)
    {
        Print(inName);
        inDo();
    }

    private static void Tell(string inName, object inOption, Action inDo) => Tell($"{inName} {BridgeJson.Tell(inOption)}", inDo);
}
