namespace Fair.Game.Battle.Units;

/// <summary>The items that a myth unit wears.</summary>
public sealed class UnitEquipment(PlayerUnitBase inOwner) : UnitEffects(inOwner)
{
    public override void Init() { }

    public override void Dispose() { }

    public bool isMountedEquipment(int inEquipId) => false;

    /// <summary>A myth unit has room for so many items; others have none.</summary>
    public void AddSlots(int inCount) { }

    public void UpdateEquipmentApply() { }

    /// <summary>Each wave's ready phase.</summary>
    public void OnBattleReady() { }

    /// <summary>After all others have heard of the start.</summary>
    public void OnBattleStartFromEquipment() { }
}
