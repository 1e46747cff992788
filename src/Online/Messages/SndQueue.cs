namespace Fair.Game.Online;

/// <summary>Every message from the oldest that the server has not confirmed to the newest. Those before the mark have been sent.</summary>
internal sealed class SndQueue
{
    private readonly List<byte[]> arr = [];
    private int idx;

    /// <summary>The number of the newest message.</summary>
    public int seq { get; private set; }

    public int Count => arr.Count;

    public void Enqueue(byte[] inFrame)
    {
        seq++;
        arr.Add(inFrame);
    }

    /// <summary>The next message to send; none when all have been sent.</summary>
    public byte[]? Dequeue() => idx < arr.Count ? arr[idx++] : null;

    /// <summary>The server has everything up to this number. Only what was sent can be confirmed.</summary>
    public void Confirm(int ack)
    {
        int oldest = seq - arr.Count + 1;
        int count = Math.Min(ack - oldest + 1, idx);
        if (count <= 0) return;
        arr.RemoveRange(0, count);
        idx -= count;
    }

    /// <summary>After a break everything unconfirmed goes out again.</summary>
    public void Restore() => idx = 0;
}
