/*
 * Turns trouble on the connection into what the player sees, and leads back into the session.
 * InTurn calls AddListeners after a log-in while isLoggedIn holds; from then on OnPreconnect
 * blocks touch for a while, and OnClose picks a way on from the endings table. A reason that the
 * table lacks starts TryReLogin, the loop that repeats ReLogin after growing waits. The loop's
 * token, its counter and the touch block live in Own, the state of the current stage, where
 * StopReLogin and Unblock end them.
 */
using System.Numerics;

namespace Fair.Game.Online;

/// <summary>What the player sees of a bad connection, and the way back from a lost one.</summary>
public static partial class LoginManager
{
    /// <summary>
    /// Milliseconds, times the number of the attempt: 2000 before the first, 4000 before the
    /// second, 600000 before the 300th.
    /// </summary>
    private const int ReLoginTime = 2000;
    private const int MOST_RELOGINS = 300;

    private enum eWayOn
    {
        LogInAgain,
        Quit,

        /// <summary>The title asks who else plays.</summary>
        Title,
    }

    /// <summary>Why the server ends a session, by words in its reason, and what the player can do then. Without a text the reason speaks for itself.</summary>
    private static readonly (string[] Words, string Log, Func<string>? Text, eWayOn WayOn)[] endings =
    [
        (["kick", "offline"], "掉线 已离线，请重新登录！！！", static () => Texts.OnlineOffline, eWayOn.LogInAgain),
        (["other login", "redirect"], "账号重复登录 您的账号在其他地方重复登录，点击退出！！！", static () => Texts.OnlineElsewhere, eWayOn.LogInAgain),
        (["stopped"], "游戏维护 游戏维护中，点击退出！！！", static () => Texts.OnlineClosed, eWayOn.Quit),
        (["服务器正在停机维护中"], "提示  ", null, eWayOn.Quit),
        (["nothing can be kept"], "服务器无法保存数据", static () => Texts.SavedNotWritable, eWayOn.LogInAgain),
        (["unreadable role"], "角色数据无法读取", static () => Texts.SavedUnreadable, eWayOn.Title),
        (["session busy"], "游戏拥挤 当前登陆人数过多，服务器拥挤，请稍后再试！！！", static () => Texts.OnlineCrowded, eWayOn.LogInAgain),
    ];

    private const double LONGEST_BLOCK = 10;

    private static void AddListeners()
    {
        // Subscribing twice would call each handler twice, so old subscriptions go first.
        RemoveListeners();
        var conn = Sender.Default.conn;
        conn.OnMsg += OnMessage;
        conn.OnClose += OnClose;
        conn.OnPreconnect += OnPreconnect;
        conn.OnConnected += OnConnected;
        NLocalization.LanguageChanged += TellLanguage;
    }

    private static void RemoveListeners()
    {
        var conn = Sender.Default.conn;
        conn.OnMsg -= OnMessage;
        conn.OnClose -= OnClose;
        conn.OnPreconnect -= OnPreconnect;
        conn.OnConnected -= OnConnected;
        NLocalization.LanguageChanged -= TellLanguage;
        Unblock(); // nobody would hear that the connection is back
    }

    /// <summary>The server is there and has not answered: only a new log-in tells what it has done.</summary>
    internal static void AskAnew()
    {
        if (Own.isLoggedIn) TryReLogin().Forget("the new log-in");
    }

    private static void OnMessage(ReceiveMsg msg)
    {
        if (msg.code == ErrorCode.CANCELED) TryReLogin().Forget("the new log-in");
    }

    private static void OnPreconnect(EventPreconnectArgs args)
    {
        // Later attempts keep this start, so the limit counts from the beginning of the break and
        // not from the latest attempt.
        if (args.times == 1) Own.breakBegan = Stage.Current.Clock.RealTime;
        if (Stage.Current.Clock.RealTime < Own.breakBegan + LONGEST_BLOCK) Own.block ??= Shell?.BlockTouch();
        else Unblock(); // it goes on, but nobody has to sit still for so long
        // Shown at attempts 1, 2, 4, 8, 16 and so on.
        if (BitOperations.IsPow2(args.times)) Shell?.ShowToast(Texts.OnlineConnecting); // more and more rarely
    }

    private static void TellLanguage() => Sender.Default.conn.client?.Speak(NLocalization.CurrentLanguage);

    private static void OnConnected(EventConnectedArgs args) => Unblock();

    /// <summary>
    /// The first row with a word in the reason wins, and case counts; -1 if there is none.
    /// "redirect" gives 1.
    /// </summary>
    private static int EndingOf(CloseReason inReason) => Array.FindIndex(endings, ending => ending.Words.Any(inReason.error.Contains));

    private static void OnClose(CloseReason reason)
    {
        Unblock();
        if (reason.error is "destroy" or "reset") return; // the game's own doing
        Log.Error("Socket OnClose: " + reason.error);
        int found = EndingOf(reason);
        if (found < 0)
        {
            TryReLogin().Forget("the new log-in");
            return;
        }
        var (_, log, text, wayOn) = endings[found];
        // A row without a text logs only a prefix, so the reason is added.
        Log.Error(text == null ? log + reason.error : log);
        if (wayOn == eWayOn.Title) GoToTitle();
        else ShowCloseDialog(text?.Invoke() ?? reason.error, wayOn == eWayOn.LogInAgain).Forget("the end of a session");
    }

    /// <summary>Logs in again without asking, waiting longer before each attempt.</summary>
    private static async Task TryReLogin()
    {
        // A source in reLogin marks a running loop, and a second caller leaves it alone.
        if (Own.reLogin != null) return;
        var mine = Own.reLogin = new CancellationTokenSource();
        while (Own.tryReLoginTimes < MOST_RELOGINS)
        {
            Log.Info($"重新登录第{Own.tryReLoginTimes}/{MOST_RELOGINS}次");
            await Stage.Current.Waits.Milliseconds(ReLoginTime * (Own.tryReLoginTimes + 1), mine.Token);
            Own.tryReLoginTimes++;
            bool isIn = await ReLogin();
            Log.Info(isIn ? "_tryReLogin success" : "_tryReLogin fail");
            // NoteTrouble sets this during the log-in; the loop then ends at the title instead of
            // trying again.
            if (UnreadablePlayer != null)
            {
                GoToTitle();
                return;
            }
            if (!isIn) continue;
            // During the await another loop may have taken over, and StopReLogin would cancel that
            // one.
            if (Own.reLogin == mine) StopReLogin();
            return;
        }
        // After 300 failed attempts the player decides; the dialog resets the counter, so a new
        // loop can start.
        await ShowCloseDialog(Texts.OnlineReconnect, canLogIn: true, Texts.OnlineLost);
    }

    private static void GoToTitle()
    {
        // Leave removes OnClose before it closes the connection, so the closing starts no new
        // log-in.
        Leave();
        Shell?.BackToTitle();
    }

    private static void StopReLogin()
    {
        Own.reLogin?.Cancel();
        Own.reLogin = null;
        Own.tryReLoginTimes = 0;
    }

    private static async Task<bool> ReLogin()
    {
        try
        {
            // With isReLogin true, TryAutoLogin does not call StopReLogin, which would cancel the
            // loop that waits here. ReloadPlayer runs only after a successful log-in.
            if (!await TryAutoLogin(isReLogin: true) || !await ReloadPlayer()) return false;
        }
        catch (Exception fault)
        {
            Log.Fault(fault, "the new log-in");
            return false;
        }
        EventManager.Emit(eEventName.NETWORK_RECONNECT_OK);
        return true;
    }

    private static async Task ShowCloseDialog(string msg, bool canLogIn, string? title = null)
    {
        // Clears reLogin, without which the TryReLogin below would return at once.
        StopReLogin();
        if (Shell is not { } shell) return;
        await shell.ShowDialog(title ?? Texts.Notice, msg, canLogIn ? Texts.OnlineLogInAgain : Texts.Quit);
        if (!canLogIn) shell.Quit();
        else if (!await ReLogin()) await TryReLogin();
    }

    private static void Unblock()
    {
        Own.block?.Dispose();
        // Null lets OnPreconnect take a new block in the next break.
        Own.block = null;
    }
}
