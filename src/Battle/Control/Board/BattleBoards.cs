/*
 * Lays out sixteen slots per side around a given middle: Make turns an id into a line and a place,
 * and OfPlayer then links each slot to its neighbours, with null beyond the edge.
 */
using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <summary>The stones of both sides: four lines of four, the front line first.</summary>
public static class BattleBoards
{
    private const int LINES = 4;

    /// <summary>From stone to stone.</summary>
    private static readonly Vector2 step = new(2.62f, 1.435f);

    /// <summary>Lines of monsters are seldom full; filled in this order they come from everywhere.</summary>
    private static readonly int[][] rowsOfMonsters = [[1, 3, 2, 0], [2, 0, 1, 3]];

    public static List<PlayerUnitSlot> OfPlayer(Vector2 inMiddle)
    {
        List<PlayerUnitSlot> slots = [.. Enumerable.Range(0, LINES * LINES).Select(id => Make(id, id % LINES, inMiddle, 1))];
        foreach (var slot in slots)
        {
            (int line, int row) = Math.DivRem(slot.SlotId, LINES);
            slot.UpperSlot = At(line, row - 1);
            slot.BottomSlot = At(line, row + 1);
            // Player lines count from the front towards smaller x, so the left neighbour has the
            // higher line.
            slot.LeftSlot = At(line + 1, row);
            slot.RightSlot = At(line - 1, row);
        }
        return slots;

        PlayerUnitSlot? At(int inLine, int inRow) =>
            inLine is >= 0 and < LINES && inRow is >= 0 and < LINES ? slots[inLine * LINES + inRow] : null;
    }

    /// <summary>
    /// Evaluated lazily: each enumeration makes new slots, so store the result once.
    /// </summary>
    public static IEnumerable<PlayerUnitSlot> OfMonsters(Vector2 inMiddle) =>
        Enumerable.Range(0, LINES * LINES).Select(id => Make(id, rowsOfMonsters[id / LINES % 2][id % LINES], inMiddle, -1));

    private static PlayerUnitSlot Make(int inId, int inRow, Vector2 inMiddle, int inDirection)
    {
        int line = inId / LINES;
        var place = new Vector2(inDirection * (1.5f - line), 1.5f - inRow) * step;
        return new PlayerUnitSlot(inId, line + 1) { Position = inMiddle + place, DrawOrder = -2 };
    }
}
