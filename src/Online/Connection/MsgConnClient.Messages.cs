namespace Fair.Game.Online;

/// <summary>
/// Both sides number their messages and confirm the other's, so that none is lost or taken twice, however often the line breaks.
/// </summary>
public sealed partial class MsgConnClient
{
    /// <summary>The answer to a call that was never sent.</summary>
    internal const string OFFLINE = "offline";

    private SndQueue sndQueue;
    private readonly List<SendItem> asyncList = []; // calls without an answer yet, the oldest first
    private int recSeq; // the last message of the server that came in order
    private int ack; // a message of the server that waits to be confirmed; 0 for none

    /// <summary>The number of the last request.</summary>
    public int Sent => sndQueue.seq;

    /// <summary>The number of the server's last message.</summary>
    public int Received => recSeq;

    /// <summary>Requests that the server may not have.</summary>
    public int Unconfirmed => sndQueue.Count;

    /// <summary>Calls that wait for their answer.</summary>
    public int Unanswered => asyncList.Count;

    /// <summary>Sends without waiting for an answer.</summary>
    public void Send(SendMsg sendMsg)
    {
        if (SendInternal(sendMsg) != null) SendQueuedNow();
    }

    /// <summary>The answer, however many breaks lie between, or a code of <see cref="ErrorCode"/>.</summary>
    public Task<ReceiveMsg> SendAsync(SendMsg sendMsg)
    {
        if (SendInternal(sendMsg) is not { } item) return Task.FromResult(Offline(sendMsg));
        asyncList.Add(item);
        SendQueuedNow();
        return item.Answer;
    }

    internal static ReceiveMsg Offline(SendMsg inSendMsg) =>
        new() { cmd = inSendMsg.cmd, code = ErrorCode.CANCELED, error = OFFLINE, sendMsg = inSendMsg };

    private SendItem? SendInternal(SendMsg sendMsg)
    {
        if (destroyed || sm.curState == State.Error) return null;
        var item = new SendItem(sendMsg, sndQueue.seq + 1, TimeUtil.LoaclTime);
        byte[] frame = enc.Encrypt(sendMsg.Encode(item.seq, item.time, ack));
        sndQueue.Enqueue(frame);
        TakeAck();
        Logger.Debug(() => $">>>>{SidInfo} {attempt.use} send: {sendMsg.ToLogString(item.seq)}", Logger.GREEN);
        return item;
    }

    private void SendQueuedNow()
    {
        if (sm.StaysIn(State.Running)) SendQueued();
    }

    private int TakeAck()
    {
        int seen = ack;
        ack = 0;
        return seen;
    }

    /// <summary>Takes one message off the line; none if it is not for the game.</summary>
    private ReceiveMsg? ProcessResp(byte[] inFrame)
    {
        connectionTimeout = Now + rpc.heartbeatTimeout;
        isHeartbeatOpen = false;
        if (inFrame.Length < 2) return null;
        var msg = Encryptor.DecodeMsg(inFrame, enc);
        if (msg.ack > 0) sndQueue.Confirm(msg.ack);
        switch (msg.cmd)
        {
            case SysCmd.Ack:
                TimeUtil.ServerTime = msg.time;
                return null;
            case SysCmd.Error:
                ChangeStateOnError(msg.code, msg.error ?? "");
                return null;
            case SysCmd.Fatal:
                ChangeToError(msg.code, msg.error ?? "");
                return null;
        }
        if (msg.seq <= 0) return msg;
        if (msg.seq <= recSeq) return null; // sent again after a break, though it had come
        if (msg.seq > recSeq + 1) throw new IOException($"over seq: {msg.seq} > ${recSeq + 1}");
        return Accept(msg);
    }

    /// <summary>Only what came in order is confirmed: the server forgets what it sees confirmed.</summary>
    private ReceiveMsg Accept(ReceiveMsg inMsg)
    {
        recSeq = ack = inMsg.seq;
        return inMsg;
    }

    /// <summary>Tells everyone of the message first, so that the player's state is up to date when the caller goes on.</summary>
    private void DoReceive(ReceiveMsg msg)
    {
        var answered = TakeAnswered(msg);
        Logger.Debug(() => $"<<<<{SidInfo} {attempt.use} recieve: {msg.ToLogString()}", Logger.CYAN);
        Tell(OnMsg, msg);
        foreach (var item in answered)
        {
            if (item.seq == msg.resp)
            {
                item.Complete(msg);
                continue;
            }
            Logger.Warning($"{item.sendMsg.cmd} has no response, use send instead");
            item.Complete(ErrorCode.SKIP, "skip");
        }
        if (msg.code < 0) ChangeToError(msg.code, msg.error ?? "");
    }

    /// <summary>The call that the message answers, after all older ones: the server answers in order, so they were left out.</summary>
    private List<SendItem> TakeAnswered(ReceiveMsg msg)
    {
        int at = msg.resp > 0 ? asyncList.FindIndex(item => item.seq == msg.resp) : -1;
        var answered = asyncList.GetRange(0, at + 1);
        asyncList.RemoveRange(0, at + 1);
        if (at >= 0)
        {
            msg.sendMsg = answered[at].sendMsg;
            msg.rtt = TimeUtil.LoaclTime - answered[at].time;
        }
        return answered;
    }

    /// <summary>The time of a break does not count: afterwards the server answers whatever it was asked.</summary>
    private void EndOverdueCalls()
    {
        if (sm.curState == State.Reconnecting) return;
        while (asyncList.Count > 0 && Math.Max(asyncList[0].time, TimeUtil.LoaclTime - (Now - openedAt)) + rpc.answerTimeout < TimeUtil.LoaclTime)
        {
            var item = asyncList[0];
            asyncList.RemoveAt(0);
            item.Complete(ErrorCode.TIMEOUT, "timeout");
        }
    }

    private void CancelCalls()
    {
        foreach (var item in asyncList) item.Complete(ErrorCode.CANCELED, "canceled");
        asyncList.Clear();
    }
}
