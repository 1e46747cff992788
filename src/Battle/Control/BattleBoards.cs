using System.Numerics;
using Fair.Game.Battle.Units;

namespace Fair.Game.Battle.Control;

/// <summary>The stones of both sides: four lines of four, the front line first.</summary>
public static class BattleBoards
{
    private const int LINES = 4;

    /// <summary>From stone to stone.</summary>
    private static readonly Vector2 step = new(2.62f, 1.435f);

    /// <param name="inDirection">1 for a side that looks to the right, -1 for the other.</param>
    public static List<PlayerUnitSlot> Make(Vector2 inMiddle, int inDirection)
    {
        List<PlayerUnitSlot> slots = [];
        for (int id = 0; id < LINES * LINES; id++)
        {
            (int line, int row) = Math.DivRem(id, LINES);
            var place = new Vector2(inDirection * (1.5f - line), 1.5f - row) * step;
            slots.Add(new PlayerUnitSlot(id, line + 1) { Position = inMiddle + place, DrawOrder = -2 });
        }
        foreach (var slot in slots)
        {
            (int line, int row) = Math.DivRem(slot.SlotId, LINES);
            slot.UpperSlot = At(line, row - 1);
            slot.BottomSlot = At(line, row + 1);
            slot.LeftSlot = At(line + inDirection, row);
            slot.RightSlot = At(line - inDirection, row);
        }
        return slots;

        PlayerUnitSlot? At(int inLine, int inRow) =>
            inLine is >= 0 and < LINES && inRow is >= 0 and < LINES ? slots[inLine * LINES + inRow] : null;
    }
}
