namespace Fair.Game.Battle.Control;

/// <summary>What the boards offer and the game does without.</summary>
public static class FurtherBoard
{
    public static ISlotData? FindSlotInPlayer(this ISlotControl inSlots, int inPlayerSpawnId) => inSlots.GetUnitSlotData(inPlayerSpawnId);

    public static void SetEnemySide(this CameraControl inCamera) => inCamera.SetSide(inCamera.EnemySidePosition);
}
