namespace Fair.Game.Battle.Control;

/// <summary>The board: who stands on which stone.</summary>
public interface ISlotControl
{
    ISlotData? GetPlayerSlotData(int inSlotId);

    ISlotData? GetUnitSlotData(int inUnitSpawnId);

    /// <summary>-1 when it stands on none.</summary>
    int GetUnitSlotId(int inUnitSpawnId);

    void UpdateMergableSlot(int inSlotId);

    void RemoveSpawnedPlayerUnitInSlot(int inRemoveUnitSpawnId);

    void RefreshSortSlotUnit(bool inPlayEffect);

    void AddSpawnEnemyUnitInSlot(int inSlotId, int inSpawnUnitId);

    void SetEnemySlotUnitPosition(int inSlotId);

    void ClearSpawnedEnemyUnitInSlot();
}
