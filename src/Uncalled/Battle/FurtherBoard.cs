namespace Fair.Game.Battle.Control;

/// <summary>What the boards offer and the game does without.</summary>
public static class FurtherBoard
{
    public static ISlotData? FindSlotInPlayer(this ISlotControl inSlots, int inPlayerSpawnId) => inSlots.GetUnitSlotData(inPlayerSpawnId);

    /// <summary>The place with the fewest units of a kind; -1 and none if it has none there.</summary>
    public static (int SlotId, ISlotData? Slot) GetSpawnIdInPriorityUnit(this ISlotControl inSlots, int inUnitId) =>
        inSlots.PlayerSlotDic.Where(slot => slot.Value.UnitId == inUnitId).OrderBy(static slot => slot.Value.InUnitSpawnIdList.Count)
            .Select(static slot => (slot.Key, (ISlotData?)slot.Value)).FirstOrDefault((-1, null));

    /// <summary>Looks at the whole field at once.</summary>
    public static void SetBattleField(this CameraControl inCamera)
    {
        inCamera.SetSide(inCamera.BattleFieldPosition);
        inCamera.WaveStartZoom(0).Forget("the view of the field");
    }

    public static void SetEnemySide(this CameraControl inCamera) => inCamera.SetSide(inCamera.EnemySidePosition);
}
