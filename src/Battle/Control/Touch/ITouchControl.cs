namespace Fair.Game.Battle.Control;

/// <summary>Taps and drags on the board and in the backpack.</summary>
public interface ITouchControl : IIngameControlBase
{
    /// <summary>Told what was touched: 1 the field, 2 an item, -1 something to be left out of account, 0 anything else.</summary>
    Action<int>? GameViewTouchAction { get; set; }

    /// <summary>Told the slot whose units were tapped.</summary>
    Action<int>? UnitSlotTouchAction { get; set; }

    /// <summary>Told the item (0 when it was let go), what it would become, the slot below it (-1 for none), and whether a myth wears the other half.</summary>
    Action<int, int, int, bool>? EquipmentTouchAction { get; set; }

    /// <summary>The details of an item raise these around their slider.</summary>
    Action? EquipCombStartAction { get; set; }

    Action? EquipCombEndAction { get; set; }

    /// <summary>The item that follows the pointer; 0 for none.</summary>
    int DragEquipId { get; }

    void OnTouchDown();

    void OnTouch();

    void OnTouchUp();

    /// <summary>True keeps touches off the items.</summary>
    void SetEquipTouch(bool isOn);

    /// <summary>True keeps touches off the field.</summary>
    void SetUnitTouch(bool isOn);
}
