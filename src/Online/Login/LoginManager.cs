namespace Fair.Game.Online;

/// <summary>Brings the player in, and back in when the session was lost.</summary>
public static partial class LoginManager
{
    private const int MOST_CONNECTS = 30;

    private static State Own => Stage.Current.Get<State>();

    /// <summary>The screens; without them nothing is shown.</summary>
    public static ILoginShell? Shell { get => Own.Shell; set => Own.Shell = value; }

    public static ILoginPlatform? Platform { get => Own.Platform; set => Own.Platform = value; }

    /// <summary>Why the last log-in failed, if that is known and the player can do something about it.</summary>
    public static string? Trouble { get => Own.Trouble; private set => Own.Trouble = value; }

    /// <summary>The id of a player of whom the server cannot read what it keeps; none if that is not why the last log-in failed.</summary>
    public static long? UnreadablePlayer { get => Own.UnreadablePlayer; private set => Own.UnreadablePlayer = value; }

    /// <summary>Reads the player's state anew from <see cref="Store"/>, after the game came back by itself. If it cannot, the log-in has failed.</summary>
    public static Func<Task<bool>> ReloadPlayer { get => Own.ReloadPlayer; set => Own.ReloadPlayer = value; }

    /// <summary>The whole log-in: platform, game server, connection, role. One runs at a time, a second one waits for its turn.</summary>
    public static Task<bool> TryAutoLogin(bool isReLogin)
    {
        if (!isReLogin) StopReLogin();
        return Own.lastLogin = InTurn(Own.lastLogin, isReLogin);
    }

    /// <summary>Ends the session on this side: nothing logs in again by itself, and the next log-in waits for no earlier one.</summary>
    public static void Leave()
    {
        StopReLogin();
        RemoveListeners();
        Sender.Default.conn.Close();
        (Own.isLoggedIn, Own.lastLogin) = (false, Task.FromResult(false));
    }

    /// <summary>The account stays the publisher's: the busy moon only shows that the press was heard.</summary>
    public static Task LogOut()
    {
        Shell?.Busy()?.Dispose();
        return Task.CompletedTask;
    }

    /// <summary>Has the server delete the player for good. The game begins anew, with another one.</summary>
    public static async Task DeleteAccount()
    {
        using (Shell?.Busy())
        {
            var reply = await RoleService.DeleteByRoleId(new Role_DeleteByRoleId { roleId = (int)(Store.Role?.id ?? 0) });
            if (reply.code != 0)
            {
                Shell?.ShowToast(reply.error);
                return;
            }
        }
        Leave();
        Shell?.BackToTitle();
    }

    private static async Task<bool> InTurn(Task<bool> inEarlier, bool isReLogin)
    {
        await ((Task)inEarlier).ConfigureAwait(ConfigureAwaitOptions.ContinueOnCapturedContext | ConfigureAwaitOptions.SuppressThrowing);
        Own.isLoggedIn &= isReLogin;
        RemoveListeners();
        (Trouble, UnreadablePlayer) = (null, null);
        Sender.Default.conn.OnClose += NoteTrouble;
        try
        {
            bool isIn = await Login(isReLogin);
            Own.isLoggedIn |= isIn;
            if (UnreadablePlayer != null && !isReLogin) Store.Instance.role = null; // of whoever played before
            return isIn;
        }
        finally
        {
            Sender.Default.conn.OnClose -= NoteTrouble;
            if (Own.isLoggedIn) AddListeners(); // before, whoever logs in sees what goes wrong
        }
    }

    private static void NoteTrouble(CloseReason inReason)
    {
        if (EndingOf(inReason) is not (>= 0 and var found)) return;
        Trouble = endings[found].Text?.Invoke() ?? inReason.error;
        UnreadablePlayer = endings[found].WayOn == eWayOn.Title ? Own.roleId : null;
    }

    private static async Task<bool> Login(bool isReLogin)
    {
        var platform = Platform ?? throw new InvalidOperationException("There is no platform to log in to.");
        string proof = await platform.Login();
        if (await RoleToken(platform.GetServerPlatform, proof) is not { } token) return false;

        SyncData.Default.root = Store.Instance;
        if (!await TryConnectServer(token)) return false;

        var reply = await RoleService.Login(new Role_Login { platform = platform.GetServerPlatform });
        if (reply.code != 0) return false;
        if (!isReLogin) Store.Instance.role = reply.GetData()?.role;
        TimeStandard.RoleId = static () => Store.RoleId;
        TimeStandard.Initialize(TimeStandard.ConvertMSToDateTime(reply.time), Stage.Current.Clock.RealTime);
        return true;
    }

    /// <summary>What opens the connection; none if the server refuses the player.</summary>
    private static async Task<string?> RoleToken(string inPlatform, string inProof)
    {
        if (SPlayerPrefs.GetInt("s_login_state") != 1)
        {
            var user = await LoginService.AuthUser(new Login_AuthUser { platform = inPlatform, info = inProof });
            if (user.code == (int)GameServerError.COMMON_DB_ERROR) Trouble = Texts.SavedNotWritable;
            if (user.code != 0 || user.GetData() is not { } role) return null;
            Log.Info($"~~~~ 登录成功 RoleId: {role.roleId}");
            Own.roleId = role.roleId;
            return role.roleToken;
        }
        Log.Warning("~~~~ 超级登录开始");
        var developer = await LoginService.SAuth(new Login_SAuth
        {
            token = SPlayerPrefs.GetString("s_login_token"),
            roleId = SPlayerPrefs.GetInt("s_login_role_id"),
        });
        Log.Warning(developer.code == 0 ? "~~~~ 超级登录成功" : $"~~~~ 超级登录错误: {developer.code} {developer.error}");
        return developer.code == 0 ? developer.GetData()?.roleToken : null;
    }

    private static async Task<bool> TryConnectServer(string token)
    {
        try
        {
            await TryHelper.TryCatchDo(["connect failed", "-1"], MOST_CONNECTS, 1, () => ConnectServer(token));
            return true;
        }
        catch (IOException fault)
        {
            Log.Error("[LoginManager] Connect Server failed: " + fault.Message);
            return false;
        }
    }

    private static Task<bool> ConnectServer(string token) => Sender.Default.Connect(new ConnectOptions
    {
        encoding = Encryptor.Encoding.X,
        token = token,
        lang = NLocalization.CurrentLanguage,
    });

    private sealed class State
    {
        public Task<bool> lastLogin = Task.FromResult(false);
        public bool isLoggedIn;
        public ILoginShell? Shell;
        public ILoginPlatform? Platform;
        public string? Trouble;
        public long? UnreadablePlayer;

        /// <summary>Of whoever logs in.</summary>
        public long roleId;
        public Func<Task<bool>> ReloadPlayer = static () => Task.FromResult(true);
        public double breakBegan;
        public int tryReLoginTimes;
        public CancellationTokenSource? reLogin;
        public IDisposable? block;
    }
}
