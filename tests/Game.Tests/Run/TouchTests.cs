/*
 * Tests what a pointer does to units on the board and to items, from taps and drags to merges. The
 * constructor hooks three touch callbacks that write short texts into told, so a test can compare
 * which events came and in what order, beside the state of slots and bag. Most input goes through
 * run.Finger; the Do helper posts raw events to the stage instead, to decide how many fall into
 * one frame. Slot numbers are turned into screen points by run.PlaceOf, and a UnitId of 0 marks an
 * empty slot.
 */
using System.Numerics;

namespace Fair.Game.Tests.Run;

/// <summary>The board and the backpack under the player's finger.</summary>
public sealed class TouchTests
{
    private readonly HandRun run = new();
    private readonly List<string> told = [];

    /// <summary>
    /// The callbacks are set before any test body runs, so told begins with the first touch of the
    /// test.
    /// </summary>
    public TouchTests()
    {
        Touch.GameViewTouchAction = what => told.Add($"touch {what}");
        Touch.UnitSlotTouchAction = slot => told.Add($"slot {slot}");
        Touch.EquipmentTouchAction = (item, result, slot, isWorn) => told.Add($"item {item} {result} {slot} {isWorn}");
    }

    private ITouchControl Touch => run.Battle.BattleTouch;

    private IReadOnlyDictionary<int, SlotData> Slots => run.Battle.Slot.PlayerSlotDic;

    [Fact]
    public void UnitsAreTappedMovedAndExchanged()
    {
        int unit = Slots[0].UnitId;
        run.Finger.Press(run.PlaceOf(0));
        run.Finger.Press(run.PlaceOf(9));
        // Slot 9 is empty, so pressing it reports the touch on the field but no slot.
        Assert.Equal(["touch 1", "slot 0", "touch 1"], told);
        run.Finger.Drag(run.PlaceOf(0), run.PlaceOf(9));
        Assert.Equal((0, unit), (Slots[0].UnitId, Slots[9].UnitId));
        int other = Slots[1].UnitId;
        run.Finger.Drag(run.PlaceOf(9), run.PlaceOf(1));
        // Dropping onto an occupied slot exchanges the two units instead of refusing the move.
        Assert.Equal((unit, other), (Slots[1].UnitId, Slots[9].UnitId));
        run.Finger.Drag(run.PlaceOf(9), run.PlaceOf(9) + new Vector2(5, 5), 30); // held for a while, and let go where it was
        Assert.Equal((unit, other), (Slots[1].UnitId, Slots[9].UnitId));
        // The long hold ended on slot 9 itself, yet it must not be reported as a tap.
        Assert.DoesNotContain("slot 9", told);
    }

    /// <summary>The frame sees only where the hand is by now, not where it went down and let go.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void HoweverFastTheHandIsUnitsGoFromWhereItTookThemToWhereItLetThemGo(bool isTakenInOneFrame, bool isDroppedInOneFrame)
    {
        int unit = Slots[0].UnitId;
        // When these share a frame, the pointer is already over slot 5 by the time the frame runs;
        // the unit must still be taken from slot 0.
        Do(isTakenInOneFrame, new PointerMoved(run.PlaceOf(0)), new PointerPressed(run.PlaceOf(0)), new PointerMoved(run.PlaceOf(5)));
        // Likewise the pointer has gone on to slot 1, but the unit belongs in slot 9, where it was
        // released.
        Do(isDroppedInOneFrame, new PointerMoved(run.PlaceOf(9)), new PointerReleased(run.PlaceOf(9)), new PointerMoved(run.PlaceOf(1)));
        Assert.Equal((0, unit), (Slots[0].UnitId, Slots[9].UnitId));
    }

    [Fact]
    public void ATapWithinOneFrameIsHeard()
    {
        Do(true, new PointerMoved(run.PlaceOf(0)), new PointerPressed(run.PlaceOf(0)), new PointerReleased(run.PlaceOf(0)));
        run.Wait(0.1);
        Assert.Equal(["touch 1", "slot 0"], told);
    }

    [Fact]
    public void AnotherHandTakesNobodyOutOfTheFirst()
    {
        int unit = Slots[0].UnitId, other = Slots[1].UnitId;
        run.Finger.Hold(run.PlaceOf(0));
        run.Finger.Do(new PointerMoved(run.PlaceOf(9)));
        // A second pointer presses, moves and releases while the first still holds its unit. It
        // must neither carry the unit of slot 1 to slot 5 nor end the first drag.
        run.Finger.Do(new PointerPressed(run.PlaceOf(1)) { Hand = eHand.Finger });
        run.Finger.Do(new PointerMoved(run.PlaceOf(5)) { Hand = eHand.Finger });
        run.Finger.Do(new PointerReleased(run.PlaceOf(5)) { Hand = eHand.Finger });
        run.Finger.LetGo(run.PlaceOf(9));
        Assert.Equal((other, unit), (Slots[1].UnitId, Slots[9].UnitId));
    }

    /// <summary>Else they would miss it.</summary>
    [Fact]
    public void WhoIsDraggedWhenTheWaveStartsStaysAndFights()
    {
        int unit = Slots[0].UnitId;
        run.Finger.Hold(run.PlaceOf(0));
        run.Finger.Do(new PointerMoved(run.PlaceOf(9)));
        // Measured before the wave starts, so the finger lets go at the point it was already
        // holding.
        var goal = run.PlaceOf(9);
        run.StartWave();
        run.Wait(0.2);
        run.Finger.LetGo(goal);
        // StartWave ends the drag: the later release over slot 9 no longer moves the unit.
        Assert.Equal((unit, 0), (Slots[0].UnitId, Slots[9].UnitId));
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        run.Finger.Drag(run.PlaceOf(1), run.PlaceOf(9));
        // Once the simulation runs, a new drag has no effect either.
        Assert.Equal(0, Slots[9].UnitId);
        Assert.All(run.Battle.Unit.SpawnedPlayerUnits, static one => Assert.True(one.activeSimulation));
    }

    [Fact]
    public void ATapAtTheRimOfAStoneIsATap()
    {
        // 110 units off the centre still belongs to slot 0, and pressing there must count as a tap
        // rather than a drag.
        run.Finger.Hold(run.PlaceOf(0) + new Vector2(110, 0));
        run.Wait(0.05);
        run.Finger.LetGo(run.PlaceOf(0) + new Vector2(110, 0));
        Assert.Equal(["touch 1", "slot 0"], told);
    }

    [Fact]
    public void NothingOnTheFieldMovesInAPauseOrWhileALessonForbidsIt()
    {
        // The pause ends with this statement, so the second drag is stopped by the lesson's lock
        // alone.
        using (run.Battle.Pause()) run.Finger.Drag(run.PlaceOf(0), run.PlaceOf(9));
        // Passing true switches unit touches off, not on.
        Touch.SetUnitTouch(true);
        run.Finger.Drag(run.PlaceOf(0), run.PlaceOf(9));
        Assert.Empty(told);
        Assert.NotEqual(0, Slots[0].UnitId);
    }

    [Fact]
    public void ItemsGoOntoMythsAndIntoEachOther()
    {
        run.MakeMyth();
        run.Battle.Equipment.AddEquipment([1001, 1002, 1002]);
        // The cells are 120 wide and start 200 apart, at 100, 300 and 500, so they never overlap
        // and a drop hits one item at most.
        var items = run.Battle.Equipment.InventoryEquipDic.Select((item, i) => new ItemCell(item.Key, item.Value, 100 + 200 * i)).ToArray();
        run.Scene.Add(new ScreenBox { items });
        run.Wait(0.1);
        int myth = run.Battle.Slot.GetUnitSlotId(run.Battle.Unit.MythUnitSlot[0]);

        run.Finger.Press(items[0].StageCenter);
        // An item tapped on its own has no merge result and no slot, which is told as 0 and -1.
        Assert.Equal(["touch 2", "item 1001 0 -1 False"], told);
        run.Finger.Drag(items[0].StageCenter, run.PlaceOf(myth));
        Assert.Equal([1002, 1002], run.Battle.Equipment.InventoryEquipDic.Values);

        told.Clear();
        run.Finger.Hold(items[1].StageCenter);
        run.Finger.Do(new PointerMoved(run.PlaceOf(myth)));
        run.Wait(0.1);
        // The myth already wears 1001, so holding 1002 over it announces 2004, the outcome of
        // merging the two, before anything is dropped. DragEquipId carries the item id, not the
        // spawn id.
        Assert.Equal((1002, $"item 1002 2004 {myth} True"), (Touch.DragEquipId, told[^1]));
        run.Finger.Do(new PointerMoved(items[2].StageCenter));
        run.Wait(0.3);
        run.Finger.LetGo(items[2].StageCenter);
        Assert.Equal((0, 2), (Touch.DragEquipId, run.Battle.Equipment.InventoryEquipDic.Count)); // too hasty

        run.Finger.Hold(items[1].StageCenter);
        run.Finger.Do(new PointerMoved(items[2].StageCenter));
        // Twice the hold that failed above; this time the two 1002 merge into one 2001.
        run.Wait(0.6);
        run.Finger.LetGo(items[2].StageCenter);
        Assert.Equal([(3, 2001)], run.Battle.Equipment.InventoryEquipDic.Select(item => (item.Key, item.Value)));
    }

    [Fact]
    public void AMythStopsShiningWhenTheItemIsLetGoInAnotherPhase()
    {
        run.MakeMyth();
        run.Battle.Equipment.AddEquipment(1001);
        var item = new ItemCell(1, 1001, 100);
        run.Scene.Add(new ScreenBox { item });
        run.Wait(0.1);
        var myth = run.Battle.Unit.GetSpawnedPlayerUnit(run.Battle.Unit.MythUnitSlot[0])!;
        run.Finger.Hold(item.StageCenter);
        run.Wait(0.3);
        // Holding an item is enough to make the myth glow; no pointer move is needed.
        Assert.NotNull(myth.unitGO.Glow);
        run.StartWave();
        // The phase changes between hold and release, so the glow has to be taken away although
        // the drag did not end in the phase that began it.
        run.Finger.LetGo(item.StageCenter);
        Assert.Null(myth.unitGO.Glow);
    }

    /// <summary>
    /// With isInOneFrame the events are all posted before the single wait at the end; otherwise
    /// 0.02 seconds pass after each, so they are handled apart.
    /// </summary>
    private void Do(bool isInOneFrame, params InputEvent[] inInputs)
    {
        foreach (var input in inInputs)
        {
            run.Finger.Stage.Input.Post(input);
            if (!isInOneFrame) run.Wait(0.02);
        }
        run.Wait(0.02);
    }

    /// <summary>
    /// A bare widget with just the ids the touch code reads, so items can be dragged without
    /// opening the bag.
    /// </summary>
    private sealed class ItemCell : Widget, IBattleEquipmentItem
    {
        public ItemCell(int inSpawnId, int inId, float inX)
        {
            (EquipSpawnId, EquipId, IsTouchable) = (inSpawnId, inId, true);
            this.Sized(120, 120).Anchored(eAlign.Start, eAlign.Center, inX, 450);
        }

        public int EquipId { get; }

        public int EquipSpawnId { get; }

        public void OnTouchStarted() { }

        public void OnTouchEnd() { }
    }
}
