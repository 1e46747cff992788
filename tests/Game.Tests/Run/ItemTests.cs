/*
 * Tests what becomes of the items a player holds in battle: added, sold for want of room,
 * combined, converted, mounted and given back. The tests drive a HandRun and read the outcome from
 * the inventory's numbers and values, the battle log and the coins. xUnit builds a new instance
 * for each test case, so the run and the refresh count start afresh, and the constructor hooks
 * that count to the equipment before a test adds anything.
 */
namespace Fair.Game.Tests.Run;

public sealed class ItemTests
{
    private readonly HandRun run = new();
    private int refreshes;

    public ItemTests() => Bag.RefreshEquipmentAction = () => refreshes++;

    private IEquipmentControl Bag => run.Battle.Equipment;

    [Fact]
    public void WhatFindsNoRoomIsSoldAndARewardCountsAllTheSame()
    {
        var log = run.Battle.BattleLog;
        Bag.AddEquipment([.. Enumerable.Repeat(1001, 8)]);
        int coins = run.Battle.Asset.CurrentCoin, price = run.Battle.Settings.EquipmentPrice;
        // Ten items find room, so 1001 and 1002 stay while 2001 and 1003 are sold. The log still
        // counts 8 + 4 = 12, of which 11 are normal, without 2001; the 10 refreshes match the
        // items kept.
        Bag.AddEquipment([1001, 1002, 2001, 1003]);
        Assert.Equal([1001, 1002], Bag.InventoryEquipDic.Values.TakeLast(2));
        Assert.Equal((10, 12, 11, 2 * price), (refreshes, log.TotalEquipCount, log.NormalEquipCount, run.Battle.Asset.CurrentCoin - coins));
        // Adding a single item sells it too, but leaves the count of the log at 12.
        Bag.AddEquipment(1001);
        Assert.Equal((10, 12, 3 * price), (refreshes, log.TotalEquipCount, run.Battle.Asset.CurrentCoin - coins));
    }

    [Fact]
    public void TwoBecomeOneInThePlaceOfTheSecondAndNumbersAreUsedAgain()
    {
        Bag.AddEquipment([1002, 1001, 1003]);
        Bag.CombEquipment(1, 2);
        // Neither this pair, 2004 with 1003, nor an item with itself may combine, so the merge
        // count stays at 1.
        Bag.CombEquipment(2, 3);
        Bag.CombEquipment(3, 3);
        Assert.Equal([(2, 2004), (3, 1003)], Bag.InventoryEquipDic.Select(item => (item.Key, item.Value)));
        Assert.Equal(1, run.Battle.BattleLog.MergeEquipCount);
        Bag.AddEquipment([1001, 1001]);
        // The merge freed number 1, which is given out again before 4.
        Assert.Equal([2, 3, 1, 4], Bag.InventoryEquipDic.Keys);
    }

    [Fact]
    public void SimpleItemsTurnIntoOthersAndTheirIconsFollow()
    {
        Bag.AddEquipment([1001, 2001, 1001]);
        // Adding has already refreshed the icons; from zero, the last assertion sees what the
        // conversion does.
        refreshes = 0;
        run.Battle.Chance.Force(1, 2);
        run.Take(eUpgradeType.ALL_ITEM_CONVERSION);
        Assert.Equal([1002, 2001, 1003], Bag.InventoryEquipDic.Values);
        Assert.True(refreshes > 0);
    }

    /// <summary>One tool takes off what a myth wears, the other exchanges it on the way.</summary>
    [Theory]
    [InlineData(eUpgradeType.ITEM_DISARM, 1001)]
    [InlineData(eUpgradeType.ITEM_CONVERSION, 1003)]
    public void ToolsBringItemsBack(eUpgradeType card, int expected)
    {
        run.MakeMyth();
        int myth = run.Battle.Slot.GetUnitSlotId(run.Battle.Unit.MythUnitSlot[0]);
        Bag.AddEquipment(1001);
        Assert.True(run.Battle.Slot.MountEquipSlotUnit(Bag.InventoryEquipDic.Keys.Single(), myth));
        run.Take(card);
        // Forced once the card has been taken, so that the draw is left for the second mount.
        // There the tool is the single item in the bag, and mounting it brings back 1001 as it
        // was, or 1003 in exchange.
        run.Battle.Well512.Force(2);
        Assert.True(run.Battle.Slot.MountEquipSlotUnit(Bag.InventoryEquipDic.Keys.Single(), myth));
        Assert.Equal([expected], Bag.InventoryEquipDic.Values);
    }

    [Fact]
    public void ItemsComeWhenThePlayerHasSeenThemAndNeverAfterTheRun()
    {
        var seen = new TaskCompletionSource();
        run.Seen = seen.Task;
        run.Take(eUpgradeType.COMPLETION_ITEM);
        Assert.Empty(Bag.InventoryEquipDic);
        seen.SetResult();
        run.Wait(0.1);
        Assert.Single(Bag.InventoryEquipDic);
    }
}
