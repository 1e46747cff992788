using System.Numerics;
using Fair.Game.Battle.Units;

namespace Fair.Game.Battle.Control;

/// <summary>Units that take the place of others.</summary>
public static class UnitControlExtension
{
    /// <summary>Another unit in place of all who share a stone.</summary>
    /// <param name="inSpawnPos">Where it begins when there is a fight; without one, anywhere on its side.</param>
    public static PlayerUnitBase? ChangeSlotPlayerUnit(this UnitControl inControl, int inSlotId, Vector2 inSpawnPos, int inChangeUnitId, int inChangeUnitLevel)
    {
        foreach (int spawnId in BattleManager.Instance.Slot.GetPlayerSlotData(inSlotId)?.InUnitSpawnIdList.ToArray() ?? []) inControl.DespawnPlayerUnit(spawnId, isSorting: false);
        var unit = inControl.SpawnPlayerUnitInGame(inChangeUnitId, eArrival.Warp, inChangeUnitLevel, inSlotId, inSpawnPos: inSpawnPos);
        inControl.CheckEnableCombine();
        return unit;
    }

    /// <summary>Another unit for this fight only, however many there are. It belongs to no stone.</summary>
    public static PlayerUnitBase? SpawnChangePlayerUnit(this UnitControl inControl, int inSlotId, int inUnitId, int inLevel) =>
        inControl.SpawnConsumablePlayerUnit(inUnitId, inLevel, isLimited: false);
}
