/*
 * Carries an item from the touch that takes it to its release. TakeEquipment notes the item and
 * its widget, DragEquipment looks at what lies below the pointer, a slot or another item, and
 * DropEquipment mounts or combines by what was noted last. The state sits in equipTouch and
 * equipItem, so DropEquipment has to run before ResetTouch clears them. Listeners are told through
 * EquipmentTouchAction.
 */
using System.Numerics;

namespace Fair.Game.Battle.Control;

public sealed partial class TouchControl
{
    /// <summary>The widget that the item was taken from.</summary>
    private IBattleEquipmentItem? equipItem;

    public int DragEquipId => equipTouch.CheckDragging ? equipTouch.SelectEquipId : 0;

    /// <summary>The first battle wants an item on the myth.</summary>
    private bool IsMountStep => Battle.Player.Lesson.End == eLessonEnd.Item;

    /// <summary>
    /// OfType drops the nulls that stand for units not found.
    /// </summary>
    private IEnumerable<UnitBase> Myths => Battle.Unit.MythUnitSlot.Values.Select(Battle.Unit.GetSpawnedPlayerUnit).OfType<UnitBase>();

    /// <summary>An item's widget is made of others, and any of them may be touched.</summary>
    private static IBattleEquipmentItem? ItemOf(Node? inTouched)
    {
        for (var node = inTouched; node != null; node = node.Parent)
            if (node is IBattleEquipmentItem item) return item;
        return null;
    }

    private void TakeEquipment(IBattleEquipmentItem inItem)
    {
        equipItem = inItem;
        GameViewTouchAction?.Invoke(ITEM);
        (equipTouch.SelectEquipId, equipTouch.SelectEquipSpawnId) = (inItem.EquipId, inItem.EquipSpawnId);
        equipTouch.Start(TakenAt);
        if (IsMountStep) Battle.Scene.ShowDragCursor(false);
        inItem.OnTouchStarted();
    }

    private void DragEquipment(Vector2 inScreenPlace, float inSeconds)
    {
        // The myths are lit up once, at the first step of a drag; from then on DragEquipId gives
        // the item.
        if (!equipTouch.CheckDragging)
        {
            equipTouch.CheckDragging = true;
            Tell(0);
            foreach (var myth in Myths) myth.UpdateMaterial(true, MaterialType.EquipTarget);
        }
        if (SlotAt(Battle.Field.ScreenToWorld(inScreenPlace)) is { } slot) HoldOverSlot(slot.SlotId);
        else HoldOverBackpack(inScreenPlace, inSeconds);
    }

    private void HoldOverSlot(int inSlotId)
    {
        // Without this the listeners would be told again in each frame spent over the same slot.
        if (inSlotId == equipTouch.TargetSlotId) return;
        equipTouch.TargetSlotId = inSlotId;
        var slot = Battle.Slot.GetPlayerSlotData(inSlotId);
        if (slot is not { UnitGrade: >= UnitBase.MYTH_GRADE }) Tell(0);
        else if (Battle.Unit.GetSpawnedPlayerUnit(slot.InUnitSpawnIdList[0]) is { } myth
            && myth.Equipment.GetEnableCombEquipSlot(equipTouch.SelectEquipSpawnId, out int result) >= 0)
            Tell(result, true);
    }

    private void HoldOverBackpack(Vector2 inScreenPlace, float inSeconds)
    {
        equipTouch.TargetSlotId = -1;
        var other = ItemOf(Input.Find(inScreenPlace));
        if (other?.EquipSpawnId == equipTouch.SelectEquipSpawnId) other = null;
        // A change of target starts the time anew: 0.3 s over one item do not count for the next.
        if (other?.EquipSpawnId != equipTouch.TargetEquipSpawnId) equipTouch.combTime = 0;
        equipTouch.TargetEquipSpawnId = other?.EquipSpawnId ?? 0;
        // A target above 0 means that other is not null. A null result means that the two do not
        // combine, and the time stays at 0.
        int? result = equipTouch.TargetEquipSpawnId > 0 ? Battle.Equipment.ResultOf(equipTouch.SelectEquipId, other!.EquipId) : null;
        equipTouch.combTime = result == null ? 0 : equipTouch.combTime + inSeconds;
        Tell(result ?? 0);
    }

    private void DropEquipment()
    {
        foreach (var myth in Myths) myth.UpdateMaterial(false, MaterialType.EquipTarget);
        if (equipTouch.SelectEquipSpawnId > 0)
        {
            // A tap mounts and combines nothing: listeners get the item with result 0, or during
            // the lesson the reminder comes instead.
            if (equipTouch.isDragging)
            {
                LetGo();
                EquipmentTouchAction?.Invoke(0, 0, equipTouch.TargetSlotId, false);
            }
            else if (!Remind())
            {
                Tell(0);
            }
        }
        equipItem?.OnTouchEnd();
    }

    private void LetGo()
    {
        // A mount that fails goes on to the else branch, where the lesson reminds the player.
        // combTime may still hold seconds from an item passed before the slot, so isOverSlot has
        // to rule out combining there.
        bool isOverSlot = equipTouch.TargetSlotId >= 0;
        if (isOverSlot && Battle.Slot.MountEquipSlotUnit(equipTouch.SelectEquipSpawnId, equipTouch.TargetSlotId))
        {
            Battle.Player.TellLesson(eLessonEnd.Item);
        }
        else if (!Remind() && !isOverSlot && equipTouch.combTime >= Battle.Settings.EquipCombTime)
        {
            Battle.Equipment.CombEquipment(equipTouch.SelectEquipSpawnId, equipTouch.TargetEquipSpawnId);
        }
    }

    /// <summary>During the lesson nothing else goes on: the paw shows once more what to do.</summary>
    private bool Remind()
    {
        if (!IsMountStep) return false;
        Battle.Scene.ShowDragCursor(true, isRestart: true);
        Battle.Scene.Say(Battle.Player.Lesson.Reminder());
        return true;
    }

    private void Tell(int inResult, bool isWorn = false) => EquipmentTouchAction?.Invoke(equipTouch.SelectEquipId, inResult, equipTouch.TargetSlotId, isWorn);
}
