namespace Fair.Game.Popups;

/// <summary>One of the two lists: what can be claimed stands on top, then what is nearest to its end, then what is done.</summary>
public sealed class DailyPage : ScrollView
{
    private readonly Column slots = new(gap: 14, padding: 12);

    public DailyPage() => Add(slots);

    public void Fill(IEnumerable<DailySlot> inSlots)
    {
        slots.Clear();
        var rows = inSlots.ToList();
        foreach (var row in rows) row.Refresh();
        slots.Add(rows.OrderBy(static row => row.Order).ThenByDescending(static row => row is DailyAchievementSlot ? row.Progress.Value / (float)row.Target : 0));
        Offset = 0;
    }
}
