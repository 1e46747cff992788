/*
 * Brings a line up by polling from the state machine's update. StartPhase runs on entering either
 * connecting state and sets the deadlines; OnConnectingUpdate compares them with the time and
 * calls StartAttempt when one is due. Open awaits the attempt and leaves its task in outcome for a
 * later step to read. Success changes to Running, failure plans another attempt, and passing the
 * total deadline ends in Error.
 */
namespace Fair.Game.Online;

/// <summary>Connecting, the first time and after a break: attempts one after the other until one holds or time is up.</summary>
public sealed partial class MsgConnClient
{
    private const int SHORTEST_PAUSE = 100, LONGEST_PAUSE = 30_000;

    private EventPreconnectArgs attempt = new() { use = MsgConnFactory.WEB_SOCKET };
    private int tryConnectTimes;
    private int hasty; // lines in a row that broke soon after they had opened
    private long tryConnectTimeoutTotal;
    private long? tryConnectTimeoutOnce;
    /// <summary>
    /// Null while an attempt is under way: a comparison with null is false, so no second one starts
    /// beside it.
    /// </summary>
    private long? nextTryConnectTime;
    private Task? outcome; // of the last attempt, until the next step looks at it

    private void StartPhase(int isRestore)
    {
        Logger.Debug(isRestore == 1 ? "~~~~~~~~~OnReconnectingEnter" : $"~~~~ {SidInfo}OnConnectingEnter");
        CleanConn();
        connParam.isRestore = isRestore;
        tryConnectTimes = 0;
        nextTryConnectTime = Now + PauseAfterHaste(isRestore);
        // Counted from the planned start, so that the pause does not eat into the time allowed.
        tryConnectTimeoutTotal = nextTryConnectTime.Value + (isRestore == 1 ? rpc.restoreTimeoutTotal : rpc.connectTimeoutTotal);
        tryConnectTimeoutOnce = null;
    }

    /// <summary>A server that lets the player in and drops the line at once is left in peace a little longer each time.</summary>
    private int PauseAfterHaste(int isRestore)
    {
        hasty = isRestore == 1 && Now < openedAt + rpc.heartbeatTimeout ? hasty + 1 : 0;
        // One hasty break costs nothing, the second 100 << 2 = 400 ms, the third 800, the eighth
        // 25,600, and from the ninth on the cap of 30,000 holds. The inner Min keeps the shift
        // from overflowing.
        return hasty < 2 ? 0 : Math.Min(SHORTEST_PAUSE << Math.Min(hasty, 16), LONGEST_PAUSE);
    }

    /// <summary>
    /// A success left here would send the next phase straight to Running without a line.
    /// </summary>
    private void OnConnectingExit() => outcome = null;

    private void OnConnectingUpdate()
    {
        // Looked at before the deadlines, so that a line which did open is not dropped because the
        // step came late.
        if (outcome is { IsCompletedSuccessfully: true })
        {
            sm.ChangeState(State.Running);
            return;
        }
        if (outcome != null)
        {
            Logger.Warning($"connecting: {outcome.Exception?.InnerException?.Message ?? "given up"}");
            nextTryConnectTime = Now + Math.Max(SHORTEST_PAUSE, rpc.connectRetryMinInterval);
            outcome = null;
        }
        if (tryConnectTimeoutTotal < Now)
        {
            ChangeToError(ErrorCode.TIMEOUT, "connect timeout");
            return;
        }
        if (rpc.networkState() == 0) return;
        if (tryConnectTimeoutOnce < Now)
        {
            tryConnectTimeoutOnce = null;
            // This sets conn to null, so Open ignores whatever the abandoned attempt still brings.
            CleanConn();
            nextTryConnectTime = Now + SHORTEST_PAUSE;
            return;
        }
        if (nextTryConnectTime <= Now) StartAttempt();
    }

    private void StartAttempt()
    {
        tryConnectTimes++;
        nextTryConnectTime = null;
        tryConnectTimeoutOnce = Now + rpc.connectTimeoutOnce;
        CleanConn();
        var last = Stage.Current.Get<LastNumbers>();
        // Must be set before ConnectUrl writes connParam out. It grows even if the clock steps
        // back: after 5000, a clock at 4990 gives 5001.
        connParam.connId = last.Line = Math.Max(TimeUtil.LoaclTime, last.Line + 1);

        attempt = new EventPreconnectArgs { url = ConnectUrl(), use = Protocol(), times = tryConnectTimes };
        Tell(OnPreconnect, attempt);
        // Protocol and address are read from attempt only now, since the listeners may have
        // changed them.
        if (MsgConnFactory.Create(attempt.use) is not { } line)
        {
            attempt.use = MsgConnFactory.WEB_SOCKET;
            line = MsgConnFactory.Create(attempt.use)!;
        }
        Logger.Debug("use " + attempt.use);
        conn = line;
        Open(line, attempt.url).Forget("connecting");
    }

    /// <summary>What becomes of a line that was given up meanwhile is of no interest.</summary>
    private async Task Open(IMsgConn inLine, string inUrl)
    {
        var opening = inLine.ConnectAsync(inUrl);
        // A failure stays in the task, where OnConnectingUpdate finds it, instead of being thrown
        // here.
        await opening.ConfigureAwait(ConfigureAwaitOptions.ContinueOnCapturedContext | ConfigureAwaitOptions.SuppressThrowing);
        if (conn == inLine) outcome = opening;
    }

    private string Protocol()
    {
        if (tryConnectTimes > 1) return MsgConnFactory.WEB_SOCKET;
        if (!string.IsNullOrEmpty(connectOptions.protocol)) return connectOptions.protocol;
        return rpc.useKcp ? "kcp" : MsgConnFactory.WEB_SOCKET;
    }

    private string ConnectUrl()
    {
        // Cutting off "http" keeps the rest of the scheme: https becomes wss, http becomes ws.
        string url = connectOptions.url ?? "ws" + Ux3.options.url["http".Length..] + "/agent";
        url += "?p=" + Uri.EscapeDataString(QevUtils.O2J(connParam)) + "&e=" + Uri.EscapeDataString(connectOptions.encoding);
        if (connParam.isRestore == 1) url += $"&ack={recSeq}";
        return url + Parameter("sid2", connectOptions.sid2) + Parameter("lang", connectOptions.lang) + Parameter("cv", connectOptions.connVer);
    }

    private static string Parameter(string inName, string? inValue) =>
        string.IsNullOrEmpty(inValue) ? "" : $"&{inName}={Uri.EscapeDataString(inValue)}";

    /// <summary>A faulty listener does not stop the connection.</summary>
    private static void Tell<T>(Action<T>? inListeners, T inNews)
    {
        try
        {
            inListeners?.Invoke(inNews);
        }
        catch (Exception fault)
        {
            Log.Fault(fault, "a listener of the connection");
        }
    }
}
