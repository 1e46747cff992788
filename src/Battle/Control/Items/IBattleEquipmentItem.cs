namespace Fair.Game.Battle.Control;

/// <summary>A widget that stands for an item: the player can take it from there.</summary>
public interface IBattleEquipmentItem
{
    int EquipId { get; }

    /// <summary>0 for an item that is worn.</summary>
    int EquipSpawnId { get; }

    void OnTouchStarted();

    void OnTouchEnd();
}
