/*
 * Ties the game to the platform: it starts the bridge, reads the switches, logs the player in,
 * finds the game server and posts game events. InitSwitches, which InitOSDK runs after
 * Platform.Init, must have ended before GetServerURL can pick the reviewers' server, since until
 * then every switch counts as closed. The switches and the last log-in text live in the current
 * stage's State. A PlatformException is only logged when it concerns the switches, but reaches the
 * caller from Init and Login.
 */
namespace Fair.Game.Bridge;

/// <summary>The game's own dealings with the publisher's platform.</summary>
public sealed class PlatformController : ILoginPlatform
{
    private const string GLOBAL_NOTICE = "global_notice", AUDIT = "IsAudit";
    private const string SHARE_TITLE = "Moonlit Fair: the lamps are lit, come along!";

    /// <summary>
    /// By default production gives an empty address, which Ux3StartUp takes as leave the connection
    /// alone. The review default asks through the ProductionServer property, so it follows a
    /// production server that is set later.
    /// </summary>
    private static readonly Preset<Func<Task<string>>> productionServer = new(static () => Task.FromResult("")), reviewServer = new(static () => ProductionServer());

    private static State Own => Stage.Current.Get<State>();

    public static PlatformController Instance { get; } = new();

    /// <summary>Where the game server is, and the one for reviewers. Finding out may take a moment, and may fail.</summary>
    public static Func<Task<string>> ProductionServer { get => productionServer.Value; set => productionServer.Value = value; }

    public static Func<Task<string>> ReviewServer { get => reviewServer.Value; set => reviewServer.Value = value; }

    /// <summary>What the platform said about the player at the last log-in.</summary>
    public static string EncryptUserInfo { get => Own.EncryptUserInfo; private set => Own.EncryptUserInfo = value; }

    public static bool IsAudit => CheckSwitch(AUDIT);

    public string GetServerPlatform => RuntimeEnv.GAME_SERVER_PLATFORM;

    /// <summary>
    /// A fault from Platform.Init goes to the caller and the switches are not asked for. True comes
    /// back even if the switches got no answer.
    /// </summary>
    public static async Task<bool> InitOSDK()
    {
        await Platform.Init(new InitOption(RuntimeEnv.GAME_ID, Env.Production, Device.AppVersion)
        {
            createUserInfoButtonOption = new CreateUserInfoButtonOption { width = 2000, height = 3000 },
            defaultShareOptionDelegate = static () => new ShareOption(SHARE_TITLE),
        });
        await InitSwitches();
        return true;
    }

    /// <summary>Without an answer the switches stay as they were.</summary>
    public static async Task InitSwitches()
    {
        try
        {
            // Own is evaluated before the await, so the answer lands in the state of the stage
            // that asked.
            Own.switches = await Platform.CheckSwitches(new CheckSwitchesOption([GLOBAL_NOTICE, AUDIT]));
        }
        catch (PlatformException fault)
        {
            Log.Warning(fault.Message);
        }
        Log.Info("InitSwitches: " + BridgeJson.Write(Own.switches));
    }

    /// <summary>
    /// An id that is missing yields the default, Closed (0), so missing, Closed and NotConfigured
    /// (-1) all give false.
    /// </summary>
    public static bool CheckSwitch(string switchId) => Own.switches.GetValueOrDefault(switchId) == SwitchStatus.Opened;

    /// <summary>As if the platform had answered.</summary>
    public static bool CheckSwitchInEditor(string switchId) => switchId is not (GLOBAL_NOTICE or AUDIT);

    /// <summary>
    /// Decides on every call, so an answer to InitSwitches counts from the next call on.
    /// </summary>
    public static Task<string> GetServerURL() => IsAudit ? ReviewServer() : ProductionServer();

    /// <summary>Tells the connection where to go.</summary>
    public static async Task<bool> Ux3StartUp()
    {
        string url = await GetServerURL();
        // An empty address leaves Ux3.options untouched and still counts as success.
        if (url == "") return true;
        Log.Info("跳转服务器: " + url);
        // Copies the present options and replaces only debug and url, so other settings survive.
        Ux3.Startup(Ux3.options with { debug = false, url = url });
        return true;
    }

    /// <summary>
    /// Returns the platform's LoginResult as JSON and keeps the same text in EncryptUserInfo. After
    /// a fault the earlier text stays.
    /// </summary>
    public static async Task<string> Login(LoginType type)
    {
        try
        {
            // Write hides nothing, so this text holds the whole proof; a log line needs
            // BridgeJson.Tell instead.
            return EncryptUserInfo = BridgeJson.Write(await Platform.Login(type));
        }
        catch (PlatformException fault)
        {
            Log.Warning("weak login failed " + fault.Message);
            // A bare throw keeps the stack trace and lets the caller decide what a failed log-in
            // means.
            throw;
        }
    }

    /// <param name="PrivacyOrUser">The privacy policy, else the terms of use.</param>
    public static void OpenProtocol(bool PrivacyOrUser) =>
        Platform.OpenWebview(new OpenWebviewOption(userProtocol: !PrivacyOrUser, userPrivacy: PrivacyOrUser));

    public static Task<GetNoticeResult> GetGmV2NoticeText() => Platform.GetNotice(new GetNoticeOption(NoticeType.Text));

    /// <summary>
    /// The log gets the parameters with secret names masked, while Post passes them on unchanged.
    /// </summary>
    public static void SetTrack(string eventName, IReadOnlyDictionary<string, object> parameters)
    {
        Log.Info($"[tga {eventName}]: {BridgeJson.Tell(parameters)}");
        Post(eventName, EventType.Track, parameters);
    }

    /// <summary>
    /// Goes out with an empty event name; the EventType tells it from a tracked event.
    /// </summary>
    public static void SetUserAttr(IReadOnlyDictionary<string, object> attributes) => Post("", EventType.UserSet, attributes);

    public static void SetUserAdd(IReadOnlyDictionary<string, object> counters) => Post("", EventType.UserAdd, counters);

    /// <summary>
    /// Can be called only through ILoginPlatform, which keeps it apart from the static Login that
    /// takes a type.
    /// </summary>
    Task<string> ILoginPlatform.Login() => Login(LoginType.Weak);

    /// <summary>
    /// Goes straight to AccountHandler and leaves EncryptUserInfo as it was.
    /// </summary>
    Task ILoginPlatform.Leave() => AccountHandler.Logout();

    private static void Post(string inName, EventType inType, IReadOnlyDictionary<string, object> inData) =>
        Platform.PostGameLog(new PostGameLogOption(inName, inType) { customData = inData });

    private sealed class State
    {
        /// <summary>
        /// Starts empty rather than null, so CheckSwitch works before the first answer.
        /// </summary>
        public Dictionary<string, SwitchStatus> switches = [];
        public string EncryptUserInfo = "";
    }
}
