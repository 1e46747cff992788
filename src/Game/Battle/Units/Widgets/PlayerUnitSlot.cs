using System.Numerics;

namespace Fair.Game.Battle.Units;

/// <summary>A stone of the board, for one unit, two or three alike.</summary>
public sealed class PlayerUnitSlot(int inSlotId, int inLineNum) : Node($"Slot {inSlotId}")
{
    private static readonly Vector2[][] anchors =
        [[Vector2.Zero], [new(-0.35f, 0), new(0.35f, 0)], [new(-0.5f, -0.1f), new(0, 0.15f), new(0.5f, -0.1f)]];

    public int SlotId => inSlotId;

    /// <summary>1 and 2 are the front lines.</summary>
    public int LineNum => inLineNum;

    public PlayerUnitSlot? UpperSlot { get; set; }

    public PlayerUnitSlot? BottomSlot { get; set; }

    public PlayerUnitSlot? LeftSlot { get; set; }

    public PlayerUnitSlot? RightSlot { get; set; }

    public PlayerUnitSlot? UpperLeftSlot => UpperSlot?.LeftSlot;

    public PlayerUnitSlot? UpperRightSlot => UpperSlot?.RightSlot;

    public PlayerUnitSlot? BottomLeftSlot => BottomSlot?.LeftSlot;

    public PlayerUnitSlot? BottomRightSlot => BottomSlot?.RightSlot;

    /// <summary>Where the units stand when there are this many of them.</summary>
    public Vector2 PlaceOf(int inIndex, int inCount) => WorldPosition + anchors[Math.Clamp(inCount, 1, anchors.Length) - 1][inIndex];
}
