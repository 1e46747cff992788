/*
 * Holds the callbacks for touches on the view, the unit slots and the equipment. The touch
 * handlers and the switches have empty bodies, so nothing here invokes a callback.
 */
namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="ITouchControl"/>
public sealed class TouchControl(BattleManager inBattle) : IngameControlBase(inBattle), ITouchControl
{
    public Action<int>? GameViewTouchAction { get; set; }

    public Action<int>? UnitSlotTouchAction { get; set; }

    public Action<int, int, int, bool>? EquipmentTouchAction { get; set; }

    public Action? EquipCombStartAction { get; set; }

    public Action? EquipCombEndAction { get; set; }

    public void OnTouchDown() { }

    public void OnTouch() { }

    public void OnTouchUp() { }

    public void SetEquipTouch(bool isOn) { }

    public void SetUnitTouch(bool isOn) { }
}
