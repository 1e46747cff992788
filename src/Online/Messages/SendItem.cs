namespace Fair.Game.Online;

/// <summary>A call whose answer is awaited.</summary>
internal sealed class SendItem(SendMsg inSendMsg, int inSeq, long inTime)
{
    private readonly TaskCompletionSource<ReceiveMsg> tcs = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public SendMsg sendMsg { get; } = inSendMsg;

    public int seq { get; } = inSeq;

    public long time { get; } = inTime;

    public Task<ReceiveMsg> Answer => tcs.Task;

    public void Complete(ReceiveMsg inMsg) => tcs.TrySetResult(inMsg);

    /// <summary>Ends the call without a word from the server.</summary>
    public void Complete(int inCode, string inError) => Complete(new ReceiveMsg { cmd = sendMsg.cmd, code = inCode, error = inError, sendMsg = sendMsg });
}
