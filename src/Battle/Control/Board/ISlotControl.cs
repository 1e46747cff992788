namespace Fair.Game.Battle.Control;

/// <summary>The board: who stands on which stone.</summary>
public interface ISlotControl : IIngameControlBase
{
    IReadOnlyDictionary<int, SlotData> PlayerSlotDic { get; }

    /// <summary>None for a slot that does not exist.</summary>
    ISlotData? GetPlayerSlotData(int inSlotId);

    /// <inheritdoc cref="GetPlayerSlotData"/>
    ISlotData? GetEnemySlotData(int inSlotId);

    /// <summary>None when it stands in no slot.</summary>
    ISlotData? GetUnitSlotData(int inUnitSpawnId);

    /// <summary>-1 when it stands in none.</summary>
    int GetUnitSlotId(int inUnitSpawnId);

    /// <summary>The first empty slot; -1 when the board is full.</summary>
    int GetEmptySlotId();

    /// <summary>The first slot where one more of this kind finds room; -1 when there is none.</summary>
    int GetEnableUnitSlotId(int inUnitId);

    void AddSpawnPlayerUnitInSlot(int inSlotId, int inSpawnUnitId);

    void AddSpawnEnemyUnitInSlot(int inSlotId, int inSpawnUnitId);

    void RemoveSpawnedPlayerUnitInSlot(int inRemoveUnitSpawnId);

    void ClearSpawnedPlayerUnitInSlot(int inSlotId);

    void ClearSpawnedEnemyUnitInSlot();

    /// <summary>Packs units of a kind together.</summary>
    void RefreshSortSlotUnit(bool inPlayEffect);

    /// <param name="inMoveSec">
    /// Seconds for each unit of distance that they walk; 0 puts them there at once; below 0 only those walk who are on their way already.
    /// </param>
    void SetPlayerSlotUnitPosition(int inSlotId, float inMoveSec, bool inPlayEffect);

    void SetEnemySlotUnitPosition(int inSlotId);

    /// <summary>Gives an item of the backpack to the myth there; false if it does not take it.</summary>
    bool MountEquipSlotUnit(int inEquipSpawnId, int inTargetSlotId);

    /// <summary>Moves the units of a slot to an empty one, or exchanges those of two.</summary>
    void MoveSlotUnit(int inStartSlotId, int inTargetSlotId);
}
