namespace Fair.Game.Player;

/// <summary>Rewards of one kind that wait to be shown, one row for each thing. It knows how much of each the player's state holds already.</summary>
public sealed class RewardQueue<TRow>(Func<TRow, (int Id, uint Count)> inRead, Func<int, uint, TRow> inMake)
{
    private readonly List<TRow> rows = [];
    private readonly Dictionary<int, uint> held = [];

    public IReadOnlyList<TRow> Rows => rows;

    /// <param name="isHeld">The player's state holds them already.</param>
    public void Add(IEnumerable<TRow> inRewards, bool isHeld = false)
    {
        foreach (var (id, count) in inRewards.Select(inRead).ToList())
        {
            if (isHeld) held[id] = held.GetValueOrDefault(id) + count;
            int place = rows.FindIndex(row => inRead(row).Id == id);
            if (place < 0) rows.Add(inMake(id, count));
            else rows[place] = inMake(id, (uint)Math.Min((ulong)inRead(rows[place]).Count + count, uint.MaxValue));
        }
    }

    /// <summary>Empties the queue and gives what the player's state does not hold yet.</summary>
    public Dictionary<int, int> Take()
    {
        var taken = new Dictionary<int, int>();
        foreach (var (id, count) in rows.Select(inRead))
            if (count > held.GetValueOrDefault(id)) taken[id] = (int)Math.Min(count - held.GetValueOrDefault(id), int.MaxValue);
        rows.Clear();
        held.Clear();
        return taken;
    }

    /// <summary>The player's state was read anew from the server, and with it came all that waits here.</summary>
    public void SetHeld()
    {
        foreach (var (id, count) in rows.Select(inRead)) held[id] = count;
    }
}
