using System.Security.Cryptography;
using Fair.Protocol;

namespace Fair.Game.Online;

/// <summary>
/// One session with the server. It survives broken lines: it connects again, sends anew what was not confirmed and goes on.
/// Once closed it stays closed.
/// </summary>
public sealed partial class MsgConnClient
{
    private static long lastConnId;
    private static long lastSessId;

    private readonly Stage stage = Stage.Current;
    private readonly StartupRpcOptions rpc = Ux3.options.rpc;
    private readonly StateMachine<State> sm = new();
    private readonly ConnParam connParam = new();
    private readonly TaskCompletionSource<bool> connTask = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private ConnectOptions connectOptions = new();
    private IEncryptor enc = Encryptor.GetEncryptor("");
    private IMsgConn? conn;
    private CloseReason closeReason = new(ErrorCode.UNKNOWN, "");
    private bool destroyed;

    public MsgConnClient()
    {
        connParam.sessId = lastSessId = Math.Max(TimeUtil.LocalTime * 100 + RandomNumberGenerator.GetInt32(101), lastSessId + 1);
        sm.Register(State.Connecting, () => StartPhase(isRestore: 0), DropOutcome, OnConnectingUpdate);
        sm.Register(State.Reconnecting, () => StartPhase(isRestore: 1), DropOutcome, OnConnectingUpdate);
        sm.Register(State.Running, OnRunningEnter, update: OnRunningUpdate);
        sm.Register(State.Error, OnErrorEnter);
        stage.FrameStarted += Update;
        stage.FixedStarted += Update;
        stage.Quitting += Destroy;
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

    private long Now => (long)(stage.Clock.RealTime * 1000);

    /// <summary>True once the session runs, false if it could not come about.</summary>
    public Task<bool> Connect(ConnectOptions options)
    {
        if (destroyed || !sm.StaysIn(State.Idle))
        {
            Log.Error("state error");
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

    public void Destroy()
    {
        if (destroyed) return;
        destroyed = true;
        stage.FrameStarted -= Update;
        stage.FixedStarted -= Update;
        stage.Quitting -= Destroy;
        EndSession(new CloseReason(ErrorCode.UNKNOWN, "destroy"));
    }

    private void Update()
    {
        if (destroyed) return;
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
        Log.Warning($"the connection: {code} {error}");
        sm.ChangeState(inFor);
    }

    private void OnErrorEnter() => EndSession(closeReason);

    /// <summary>Nobody waits for a closed session, and it tells nothing more.</summary>
    private void EndSession(CloseReason reason)
    {
        CleanConn();
        connTask.TrySetResult(false);
        CancelCalls();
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
}
