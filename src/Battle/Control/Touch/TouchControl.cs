/*
 * Turns touches into moves of units and items. OnTouchDown takes either a slot's units into
 * slotDragTouch or an item into equipTouch. OnTouch and OnTouchUp pass the pointer's place to
 * Follow, which serves whichever is held, and the release then carries out the drop. A slot of -1
 * or an item spawn id of 0 means that nothing is held. Units move in the ready phase alone, while
 * items can be dragged outside it too.
 */
using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <inheritdoc cref="ITouchControl"/>
public sealed partial class TouchControl(BattleManager inBattle) : IngameControlBase(inBattle), ITouchControl
{
    private const int FIELD = 1, ITEM = 2, LEFT_OUT = -1;

    private readonly TouchUnit slotDragTouch = new();
    private readonly TouchEquipment equipTouch = new();

    private bool tutorialUnitTouch, tutorialEquipTouch;

    public Action<int>? GameViewTouchAction { get; set; }

    public Action<int>? UnitSlotTouchAction { get; set; }

    public Action<int, int, int, bool>? EquipmentTouchAction { get; set; }

    public Action? EquipCombStartAction { get; set; }

    public Action? EquipCombEndAction { get; set; }

    /// <summary>The first battle asks for one move, and no other.</summary>
    private bool IsMoveStep => Battle.Player.Lesson.End == eLessonEnd.Move;

    private static Input Input => Stage.Current.Input;

    /// <summary>Where he took hold. In a single frame a fast hand is somewhere else already.</summary>
    private Vector2 TakenAt => Battle.Field.ScreenToWorld(Input.Pointer.Start);

    public override void Init()
    {
        GameViewTouchAction = UnitSlotTouchAction = null;
        EquipmentTouchAction = null;
        tutorialUnitTouch = tutorialEquipTouch = false;
        ResetTouch();
    }

    public void SetEquipTouch(bool isOn) => tutorialEquipTouch = isOn;

    public void SetUnitTouch(bool isOn) => tutorialUnitTouch = isOn;

    public void OnTouchDown()
    {
        // A press whose release never came may have left a selection, and Follow would go on with
        // it.
        ResetTouch();
        // With no node under the pointer the touch belongs to the field. A node takes the touch
        // even where a slot lies behind it.
        if (Input.Pointer.Met is not { } touched)
        {
            if (tutorialUnitTouch || Battle.isPause) return;
            TakeUnits();
            GameViewTouchAction?.Invoke(FIELD);
        }
        else if (!tutorialEquipTouch)
        {
            if (ItemOf(touched) is { } item) TakeEquipment(item);
            else GameViewTouchAction?.Invoke(IsLeftOut(touched) ? LEFT_OUT : 0);
        }
    }

    /// <summary>
    /// Unscaled time keeps the hold that makes a drag equally long at any battle speed.
    /// </summary>
    public void OnTouch() => Follow(Input.Pointer.Place, Stage.Current.Clock.UnscaledDelta);

    public void OnTouchUp()
    {
        Follow(Input.Pointer.End, 0); // it may have moved since the last frame
        if (slotDragTouch.SelectSlotId >= 0 && Battle.Scene.IsReadyPhase) DropUnits();
        DropEquipment();
        // Both drops read what the touch noted, so the reset comes after them. The masks are
        // updated last, when both ids are -1 and no slot matches.
        ResetTouch();
        UpdateSlotSelect();
    }

    private void Follow(Vector2 inScreenPlace, float inSeconds)
    {
        var place = Battle.Field.ScreenToWorld(inScreenPlace);
        if (slotDragTouch.SelectSlotId >= 0)
        {
            slotDragTouch.Go(place, inSeconds);
            // Letting go sets the slot to -1, so the rest of this touch moves nothing.
            if (!Battle.Scene.IsReadyPhase) LetGoOfUnits();
            else if (slotDragTouch.isDragging) DragUnits(place);
        }
        else if (equipTouch.SelectEquipSpawnId > 0)
        {
            equipTouch.Go(place, inSeconds);
            if (equipTouch.isDragging) DragEquipment(inScreenPlace, inSeconds);
        }
    }

    private void ResetTouch()
    {
        slotDragTouch.Reset();
        equipTouch.Reset();
        equipItem = null;
    }

    /// <summary>What is named so, and everything in it.</summary>
    private static bool IsLeftOut(Node? inTouched) =>
        inTouched != null && (inTouched.Name.Contains("_ignore", StringComparison.Ordinal) || IsLeftOut(inTouched.Parent));

    private PlayerUnitSlot? SlotAt(Vector2 inPlace) => Battle.PlayerSpawnSlotList.Find(slot => slot.IsActive && slot.Holds(inPlace));

    /// <summary>The wave has begun under the finger: they stay where they are, or they would miss the fight.</summary>
    private void LetGoOfUnits()
    {
        slotDragTouch.Reset();
        UpdateSlotSelect();
    }

    private void TakeUnits()
    {
        if (!Battle.Scene.IsReadyPhase) return;
        // An empty slot cannot be taken hold of, and neither can an inactive one, which SlotAt
        // passes over.
        if (SlotAt(TakenAt) is not { } slot || Battle.Slot.GetPlayerSlotData(slot.SlotId) is not { InUnitSpawnIdList.Count: > 0 }) return;
        slotDragTouch.SelectSlotId = slot.SlotId;
        slotDragTouch.Start(TakenAt);
        if (IsMoveStep) Battle.Scene.ShowDragCursor(false);
    }

    private void DragUnits(Vector2 inPlace)
    {
        // Between slots the last target stays, so a release there still moves the units to it.
        // Back over the first slot both ids are equal, and DropUnits moves nothing.
        if (SlotAt(inPlace) is { } slot) slotDragTouch.TargetSlotId = slot.SlotId;
        UpdateSlotSelect();
    }

    private void DropUnits()
    {
        var (from, to) = (slotDragTouch.SelectSlotId, slotDragTouch.TargetSlotId);
        var asked = Battle.Player.Lesson.Move;
        bool isLesson = IsMoveStep, isAskedFor = false;
        // Under 0.25 s and less than 1 unit of the field away is a tap: 0.1 s and 0.4 units tell
        // the slot, 0.1 s and 1.2 units count as a drag.
        if (!slotDragTouch.isDragging)
        {
            UnitSlotTouchAction?.Invoke(from);
        }
        else if (from != to)
        {
            // The lesson lets one kind of unit go to one place. The right unit in a wrong place
            // and a wrong unit each get their own line.
            bool isUnit = Battle.Slot.GetPlayerSlotData(from)?.UnitId == asked.Unit;
            isAskedFor = isUnit && to == asked.Place;
            if (!isLesson || isAskedFor) Battle.Slot.MoveSlotUnit(from, to);
            else Battle.Scene.Say(isUnit ? Texts.TutorialToMarkedPlace : Texts.TutorialTakeArcher);
        }
        // After a tap or a return to the first slot isAskedFor is still false, so the cursor comes
        // back then too.
        if (isLesson && !isAskedFor) Battle.Scene.ShowDragCursor(true, slotDragTouch.isDragging);
    }

    /// <summary>Shows from where to where the units would go.</summary>
    private void UpdateSlotSelect()
    {
        var (from, to) = (slotDragTouch.SelectSlotId, slotDragTouch.TargetSlotId);
        foreach (var slot in Battle.PlayerSpawnSlotList)
        {
            slot.ActiveSelectMask(slot.SlotId == from);
            slot.ActiveTargetMask(slot.SlotId == to);
            // The target id also serves as an index into the list, so ids must match positions and
            // -1 must not get that far.
            bool isStart = slot.SlotId == from && to >= 0 && to != from;
            slot.ActiveLine(isStart ? Battle.PlayerSpawnSlotList[to].WorldPosition : Vector2.Zero);
        }
    }
}
