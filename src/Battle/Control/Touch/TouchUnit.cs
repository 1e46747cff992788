namespace Fair.Game.Battle.Control;

/// <summary>Units on their way from one slot to another.</summary>
public sealed class TouchUnit() : DragTouchDataBase(1)
{
    /// <summary>-1 when there is none.</summary>
    public int SelectSlotId { get; set; } = -1;

    /// <summary>The slot they were held over last.</summary>
    public int TargetSlotId { get; set; } = -1;

    public override void Reset()
    {
        base.Reset();
        SelectSlotId = TargetSlotId = -1;
    }
}
