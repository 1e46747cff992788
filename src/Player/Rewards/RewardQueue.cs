namespace Fair.Game.Player;

/// <summary>Rewards of one kind that the player has yet to see: those that wait, one row for each thing, and those that a popup has just now.</summary>
public sealed class RewardQueue<TRow>(Func<TRow, (int Id, uint Count)> inRead, Func<int, uint, TRow> inMake)
{
    private readonly List<TRow> rows = [];
    private readonly List<IReadOnlyList<TRow>> onShow = [];

    /// <summary>Those that wait.</summary>
    public IReadOnlyList<TRow> Rows => rows;

    /// <summary>What must be shown again if the game ends now.</summary>
    public IEnumerable<TRow> Unseen => onShow.SelectMany(static shown => shown).Concat(rows);

    public long CountOf(int inId) => Unseen.Select(inRead).Where(row => row.Id == inId).Sum(static row => row.Count);

    public void Add(IEnumerable<TRow> inRewards)
    {
        foreach (var (id, count) in inRewards.Select(inRead).ToList())
        {
            int place = rows.FindIndex(row => inRead(row).Id == id);
            if (place < 0) rows.Add(inMake(id, count));
            else rows[place] = inMake(id, (uint)Math.Min((ulong)inRead(rows[place]).Count + count, uint.MaxValue));
        }
    }

    /// <summary>A popup has them now.</summary>
    public void BeginShow(IReadOnlyList<TRow> inRewards) => onShow.Add(inRewards);

    /// <summary>Its popup is gone. What nobody has seen goes on waiting, unless the queue has become another player's.</summary>
    public void EndShow(IReadOnlyList<TRow> inRewards, bool isSeen)
    {
        if (onShow.Remove(inRewards) && !isSeen) Add(inRewards);
    }

    public void Clear()
    {
        rows.Clear();
        onShow.Clear();
    }

    /// <summary>Hands over all that wait.</summary>
    public IReadOnlyList<TRow> Take()
    {
        TRow[] taken = [.. rows];
        rows.Clear();
        return taken;
    }
}
