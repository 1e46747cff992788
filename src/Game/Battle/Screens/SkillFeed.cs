/*
 * Keeps a short stack of skill messages, oldest first in rows. Tell adds one at the end, and
 * Remove, which each row also receives as a callback, takes it out of the list, destroys it and
 * closes the gap.
 */
namespace Fair.Game.Battle.Screens;

/// <summary>Who of a side uses a skill just now; the last one stands lowest.</summary>
public sealed class SkillFeed(bool isOurs) : Widget
{
    private const int MOST = 5;
    private const float STEP = 55;

    private readonly List<BattleSkillLogItem> rows = [];

    public IReadOnlyList<BattleSkillLogItem> Rows => rows;

    public void Tell(int inUnitId, string inSkill)
    {
        if (rows.Count == MOST) Remove(rows[0]);
        var row = new BattleSkillLogItem(inUnitId, inSkill, isOurs, Remove);
        rows.Add(row);
        Add(row);
        Place();
    }

    public new void Clear()
    {
        while (rows.Count > 0) Remove(rows[0]);
    }

    private void Remove(BattleSkillLogItem inRow)
    {
        rows.Remove(inRow);
        inRow.Destroy();
        Place();
    }

    private void Place()
    {
        // The newest stays at 0 and older ones go up: three rows stand at -110, -55 and 0.
        for (int i = 0; i < rows.Count; i++) rows[i].Y = (i + 1 - rows.Count) * STEP;
    }
}
