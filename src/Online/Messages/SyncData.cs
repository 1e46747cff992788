namespace Fair.Game.Online;

/// <summary>The player's state, into which whatever the server says is merged.</summary>
public sealed class SyncData
{
    public static SyncData Default => Stage.Current.Get<SyncData>();

    /// <summary>The record that holds the state; none before the log-in.</summary>
    public object? root { get; set; }

    /// <summary>The messages that count when not all do.</summary>
    public HashSet<string> syncCmds { get; } = [CommandTable.PushName<RespSync>()];

    public bool syncAllCmd { get; set; } = true;

    internal void Merge(ReceiveMsg msg)
    {
        if (root == null || msg.body == null) return;
        if (syncAllCmd || syncCmds.Contains(msg.cmd ?? "")) QevUtils.D2O(msg.body, root, root.GetType());
    }
}
