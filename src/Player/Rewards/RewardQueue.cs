namespace Fair.Game.Player;

/// <summary>Rewards of one kind that the player has yet to see, one row for each thing.</summary>
public sealed class RewardQueue<TRow>(Func<TRow, (int Id, uint Count)> inRead, Func<int, uint, TRow> inMake)
{
    private readonly List<TRow> rows = [];

    public IReadOnlyList<TRow> Rows => rows;

    public long CountOf(int inId) => rows.Select(inRead).Where(row => row.Id == inId).Sum(static row => row.Count);

    public void Add(IEnumerable<TRow> inRewards)
    {
        foreach (var (id, count) in inRewards.Select(inRead).ToList())
        {
            int place = rows.FindIndex(row => inRead(row).Id == id);
            if (place < 0) rows.Add(inMake(id, count));
            else rows[place] = inMake(id, (uint)Math.Min((ulong)inRead(rows[place]).Count + count, uint.MaxValue));
        }
    }

    /// <summary>Empties the queue.</summary>
    public IReadOnlyList<TRow> Take()
    {
        TRow[] taken = [.. rows];
        rows.Clear();
        return taken;
    }
}
