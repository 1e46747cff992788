using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;

namespace Fair.Game.Online;

/// <summary>
/// One session with the server. It survives broken lines: it connects again, sends anew what was not confirmed and goes on.
/// Once closed it stays closed, unless it is reset.
/// </summary>
public sealed partial class MsgConnClient
{
    private readonly FrameTimer frameTimer = new(Stage.Current.Clock);
    private readonly Updater updater = Updater.Instance;
    private readonly StartupRpcOptions rpc = Ux3.options.rpc;
    private readonly StateMachine<State> sm = new();
    private ConnParam connParam;
    private TaskCompletionSource<bool> connTask;
    private ConnectOptions connectOptions = new();
    private IEncryptor enc = Encryptor.GetEncryptor("");
    private IMsgConn? conn;
    private CloseReason closeReason = new(ErrorCode.UNKNOWN, "");
    private bool destroyed;

    public MsgConnClient()
    {
        BeginSession();
        sm.Register(State.Connecting, () => StartPhase(isRestore: 0), OnConnectingExit, OnConnectingUpdate);
        sm.Register(State.Reconnecting, () => StartPhase(isRestore: 1), OnConnectingExit, OnConnectingUpdate);
        sm.Register(State.Running, OnRunningEnter, update: OnRunningUpdate);
        sm.Register(State.Error, OnErrorEnter);
        updater.OnPreUpdate.Add(Update);
        updater.OnPreFixedUpdate.Add(Update);
        updater.OnPostDestroy.Add(Destroy);
    }

    public enum State
    {
        Idle = 0,
        Connecting = 1,
        Running = 2,
        Reconnecting = 3,
        Error = 4,
    }

    public event Action<EventPreconnectArgs>? OnPreconnect;

    public event Action<EventConnectedArgs>? OnConnected;

    /// <summary>The last thing that this client tells.</summary>
    public event Action<CloseReason>? OnClose;

    public event Action<ReceiveMsg>? OnMsg;

    public State Current => sm.curState;

    /// <summary>A word from the server is due.</summary>
    public bool IsWaiting => asyncList.Count > 0 || isHeartbeatOpen || sm.curState is State.Connecting or State.Reconnecting;

    /// <summary>The second session's id, for the log.</summary>
    public string SidInfo => string.IsNullOrEmpty(connectOptions.sid2) ? "" : $"[ {connectOptions.sid2}]";

    private long Now => frameTimer.Now;

    /// <summary>True once the session runs, false if it could not come about.</summary>
    public Task<bool> Connect(ConnectOptions options)
    {
        if (destroyed || !sm.StaysIn(State.Idle))
        {
            Logger.Error("state error");
            return Task.FromResult(false);
        }
        connectOptions = options;
        connParam.roleToken = options.token;
        enc = Encryptor.GetEncryptor(options.encoding);
        sm.ChangeStateNextFrame(State.Connecting);
        return connTask.Task;
    }

    /// <summary>Drops the line, as a change of the network would.</summary>
    public void Interrupt()
    {
        if (sm.curState == State.Running) sm.ChangeState(State.Reconnecting);
    }

    /// <summary>Ends the session. Who connects next begins another one.</summary>
    public void Reset()
    {
        if (destroyed) return;
        EndSession(new CloseReason(ErrorCode.UNKNOWN, "reset"));
        sm.ChangeStateNextFrame(State.Idle); // in place of any other change that waits
        sm.Update();
    }

    public void Destroy()
    {
        if (destroyed) return;
        destroyed = true;
        updater.OnPreUpdate.Remove(Update);
        updater.OnPreFixedUpdate.Remove(Update);
        updater.OnPostDestroy.Remove(Destroy);
        EndSession(new CloseReason(ErrorCode.UNKNOWN, "destroy"));
    }

    private void Update()
    {
        if (destroyed) return;
        frameTimer.Update();
        try
        {
            sm.Update();
            EndOverdueCalls();
        }
        catch (Exception fault)
        {
            Log.Fault(fault, "the connection");
        }
    }

    private void ChangeStateOnError(int code, string error) => Leave(State.Reconnecting, code, error);

    private void ChangeToError(int code, string error) => Leave(State.Error, code, error);

    private void Leave(State inFor, int code, string error)
    {
        closeReason = new CloseReason(code, error);
        Logger.Warning($"the connection: {code} {error}");
        sm.ChangeState(inFor);
    }

    private void OnErrorEnter()
    {
        Logger.Debug($"~~~~ {SidInfo}OnErrorEnter");
        EndSession(closeReason);
    }

    [MemberNotNull(nameof(connParam), nameof(connTask), nameof(sndQueue))]
    private void BeginSession()
    {
        var last = Stage.Current.Get<LastNumbers>();
        last.Session = Math.Max(TimeUtil.LoaclTime * 100 + RandomNumberGenerator.GetInt32(101), last.Session + 1);
        connParam = new ConnParam { sessId = last.Session };
        connTask = new TaskCompletionSource<bool>(TaskCreationOptions.RunContinuationsAsynchronously);
        sndQueue = new SndQueue();
        (recSeq, ack) = (0, 0);
    }

    /// <summary>Nobody waits for a closed session, and it tells nothing more.</summary>
    private void EndSession(CloseReason reason)
    {
        CleanConn();
        connTask.TrySetResult(false);
        CancelCalls();
        BeginSession();
        var close = OnClose;
        (OnClose, OnMsg, OnPreconnect, OnConnected) = (null, null, null, null);
        close?.Invoke(reason);
    }

    private void CleanConn()
    {
        isHeartbeatOpen = false;
        var old = conn;
        conn = null;
        old?.Close();
    }

    /// <summary>Tells the server who comes. The order of the fields is the protocol.</summary>
    private sealed class ConnParam
    {
        public string roleToken = "";
        public long sessId;
        public long connId;
        public int isRestore;
    }

    /// <summary>No session and no line ever has the number of an earlier one.</summary>
    private sealed class LastNumbers
    {
        public long Session, Line;
    }
}
