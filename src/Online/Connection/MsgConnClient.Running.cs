/*
 * Keeps an open line busy and decides when it counts as lost. OnRunningEnter resets the clocks and
 * announces the connection; then each OnRunningUpdate checks the timeout and the network before it
 * sends a heartbeat, queued frames and finally reads. ProcessResp pushes connectionTimeout forward
 * with every frame that arrives. A fault in reading or writing changes the state at once, in the
 * middle of a step, so the loops ask StaysIn before each further frame.
 */
namespace Fair.Game.Online;

/// <summary>While the line holds: sending, receiving, and noticing when it no longer does.</summary>
public sealed partial class MsgConnClient
{
    private const int MOST_A_STEP = 100;
    private static readonly byte[] HEARTBEAT_DATA = [0];

    private long nextHeartbeatTime;
    private long connectionTimeout;
    private long openedAt;
    private int lastNetworkState;
    private bool isHeartbeatOpen;

    private void OnRunningEnter()
    {
        Logger.Debug($"~~~~ {SidInfo}OnRunningEnter");
        if (connectOptions.connVer == "2") DoSend(HEARTBEAT_DATA);
        if (!sm.StaysIn(State.Running)) return; // the line broke at the first word
        sndQueue.Restore();
        nextHeartbeatTime = Now + rpc.heartbeatInterval;
        connectionTimeout = Now + rpc.heartbeatTimeout;
        // PauseAfterHaste measures from here how soon the line broke, and EndOverdueCalls does not
        // count waiting time before it.
        openedAt = Now;
        lastNetworkState = rpc.networkState();
        Tell(OnConnected, attempt);
        // After a reconnect the task is already complete, and the Try form then does nothing.
        connTask.TrySetResult(true);
    }

    private void OnRunningUpdate()
    {
        if (connectionTimeout < Now)
        {
            ChangeStateOnError(ErrorCode.TIMEOUT, "connection timeout");
            return;
        }
        int network = rpc.networkState();
        // Going from 1 to 0 keeps the line and only halts heartbeats and the queue; 0 to 1 or 1 to
        // 2 reconnects.
        if (network != lastNetworkState)
        {
            lastNetworkState = network;
            if (network > 0) // another network than before: the line belongs to the old one
            {
                sm.ChangeState(State.Reconnecting);
                return;
            }
        }
        if (nextHeartbeatTime < Now && network > 0) SendHeartbeat();
        SendQueued();
        Receive();
    }

    private void SendQueued()
    {
        if (lastNetworkState <= 0) return;
        // Dequeue stands last in the condition, so that no frame is taken once the limit is
        // reached or the last write broke the line.
        for (int left = Limit(rpc.maxSendOnce); left > 0 && sm.StaysIn(State.Running) && sndQueue.Dequeue() is { } frame; left--) DoSend(frame);
    }

    private void Receive()
    {
        try
        {
            for (int left = Limit(rpc.maxRecvOnce); left > 0 && sm.StaysIn(State.Running) && conn?.ReadMsg() is { } frame;)
            {
                // Confirmations, repeats and other frames not meant for the game do not use up the
                // limit.
                if (ProcessResp(frame) is not { } msg) continue;
                DoReceive(msg);
                left--;
            }
        }
        catch (Exception fault)
        {
            ChangeStateOnError(ErrorCode.UNKNOWN, fault.Message);
        }
    }

    /// <summary>Has the server speak another language from its next word on, over later lines too.</summary>
    public void Speak(string inLanguage)
    {
        connectOptions = connectOptions with { lang = inLanguage };
        // Sent with number 0 and past the queue, so it is not repeated after a break; the next
        // address carries the language instead.
        if (sm.StaysIn(State.Running)) DoSend(enc.Encrypt(new SendMsg(SysCmd.Language) { hint = inLanguage }.Encode(0, TimeUtil.LoaclTime, TakeAck())));
    }

    private void SendHeartbeat()
    {
        nextHeartbeatTime = Now + rpc.heartbeatInterval;
        isHeartbeatOpen = true;
        int seen = TakeAck();
        Logger.Debug($"~~~~ {SidInfo}sendHeartbeat {seen}");
        // A waiting confirmation travels with the heartbeat; without one a single byte is enough.
        DoSend(seen == 0 ? HEARTBEAT_DATA : enc.Encrypt(new SendMsg(SysCmd.Ack).Encode(0, TimeUtil.LoaclTime, seen)));
    }

    private void DoSend(byte[] inFrame)
    {
        try
        {
            conn!.WriteMsg(inFrame);
        }
        catch (Exception fault)
        {
            ChangeStateOnError(ErrorCode.UNKNOWN, fault.Message);
        }
    }

    private static int Limit(int inMost) => inMost == 0 ? MOST_A_STEP : inMost;
}
