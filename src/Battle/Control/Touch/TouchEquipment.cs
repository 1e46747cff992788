namespace Fair.Game.Battle.Control;

/// <summary>An item on its way from the backpack to a unit or to another item.</summary>
public sealed class TouchEquipment() : DragTouchDataBase(0.15f)
{
    public int SelectEquipId { get; set; }

    public int SelectEquipSpawnId { get; set; }

    /// <summary>The item below it; 0 when there is none.</summary>
    public int TargetEquipSpawnId { get; set; }

    /// <summary>The slot below it; -1 when there is none.</summary>
    public int TargetSlotId { get; set; } = -1;

    /// <summary>Seconds that it has been held over an item it fits.</summary>
    public float combTime { get; set; }

    /// <summary>It follows the pointer, and everybody who could wear it shines.</summary>
    public bool CheckDragging { get; set; }

    public override void Reset()
    {
        base.Reset();
        SelectEquipId = SelectEquipSpawnId = TargetEquipSpawnId = 0;
        TargetSlotId = -1;
        combTime = 0;
        CheckDragging = false;
    }
}
