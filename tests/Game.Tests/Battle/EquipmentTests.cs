/*
 * Checks what a unit may wear, what happens to items that are refused, and what worn items do to
 * its stats in a fight. Items go into the shared backpack first and are mounted from there, so a
 * test can look at both the slots and what is left packed. The constructor also collects the
 * messages shown to the player, which give the reason for a refusal.
 */
namespace Fair.Game.Tests.Battle;

/// <summary>Items on a myth unit of 100 attack and 1000 health.</summary>
public sealed class EquipmentTests
{
    private const int HP = 1001, KILLS = 2001, CRITICAL_SKILL = 2005, LENDER = 2015, LAST_SHIELD = 2016, ORB = 2017, TAKE_OFF = 3001;

    private readonly Skirmish skirmish = new();
    private readonly Bruiser unit;
    private readonly List<string> refusals = [];

    public EquipmentTests()
    {
        unit = skirmish.AddOurs();
        unit.Plain = true;
        skirmish.Arena.Scene.Said += refusals.Add;
    }

    /// <summary>
    /// An empty slot reads as 0, so the order and number of slots can be compared too.
    /// </summary>
    private IEnumerable<int> Worn => unit.Equipment.MountEquipSlotDic.Values.Select(item => item?.Id ?? 0);

    private IEnumerable<int> Packed => skirmish.Arena.Backpack.InventoryEquipDic.Values;

    [Fact]
    public void TwoThatMakeSomethingCombineOnTheUnit()
    {
        var recipe = skirmish.Battle.LocalSheet.Equipment.CombDic[2004];
        // The second ingredient goes on first. The two then share one slot as item 2004, and
        // nothing is left in the backpack.
        Assert.True(Put(recipe.CombEquipId02));
        Assert.True(Put(recipe.CombEquipId01));
        Assert.Equal([2004, 0, 0], Worn);
        Assert.Empty(Packed);
    }

    [Fact]
    public void ARefusalSaysWhyAndChangesNothing()
    {
        Assert.False(Put(TAKE_OFF));
        foreach (int id in (int[])[CRITICAL_SKILL, KILLS, 2013]) Assert.True(Put(id));
        Assert.False(Put(LENDER));
        Assert.False(Put(KILLS));
        Assert.Equal([Texts.NothingToTakeOff, Texts.ItemDoesNotFit, Texts.ItemDoesNotFit], refusals);
        // Refused items stay in the backpack, even the one for taking off, which is only used up
        // when there is something to remove.
        Assert.Equal([TAKE_OFF, LENDER, KILLS], Packed);
        Assert.Equal([CRITICAL_SKILL, KILLS, 2013], Worn);
    }

    [Fact]
    public void OnlyOneOfSomeItems()
    {
        Put(CRITICAL_SKILL);
        Assert.False(Put(CRITICAL_SKILL));
        Assert.Equal([Texts.ItemOnlyOnce], refusals);
    }

    [Fact]
    public void LentItemsChangeWithEachWaveAndNeverStay()
    {
        Put(LENDER);
        // One item fills all three slots, as it lends two others and never itself.
        Assert.Equal((LENDER, 3), (Worn.First(), unit.Equipment.GetMountEquipCount));
        Assert.All(Worn.Skip(1), id => Assert.InRange(id, 2001, 2021));
        Assert.DoesNotContain(LENDER, Worn.Skip(1));
        unit.BattleReset();
        Assert.Equal(3, unit.Equipment.GetMountEquipCount);
        Assert.False(Put(HP));
        Assert.True(Put(TAKE_OFF));
        // Lent items vanish on taking off, and only the lender comes back. HP is there because it
        // was refused while the slots were full.
        Assert.Equal([HP, LENDER], Packed);
        Assert.Equal(0, unit.Equipment.GetMountEquipCount);
    }

    [Fact]
    public void WeightsCountForEachItemButNamedOnesOnce()
    {
        foreach (int id in (int[])[ORB, KILLS, KILLS]) Put(id);
        unit.RefreshStat();
        Assert.Equal((174, 1.15f), (unit.statData.AttackValue, unit.statData.AtkSpdValue));
        // Emptying the equipment also takes the slots, so three are opened again. Two orbs then
        // give the same 1.15 speed as one did.
        unit.Equipment.Init();
        unit.Equipment.AddSlots(3);
        Put(ORB);
        Put(ORB);
        unit.RefreshStat();
        Assert.Equal(1.15f, unit.statData.AtkSpdValue);
    }

    [Fact]
    public void KillsAddUpAsLongAsTheItemIsWorn()
    {
        Put(KILLS);
        skirmish.Begin();
        int before = unit.statData.AttackValue;
        unit.OnKill(unit);
        unit.OnKill(unit);
        Assert.Equal(before + 2, unit.statData.AttackValue); // 0.6 % of 100, rounded up, twice
        // The reset between waves must not forget the kills.
        unit.BattleReset();
        skirmish.Begin();
        Assert.Equal(before + 2, unit.statData.AttackValue); // 1.2 %, rounded up
    }

    [Fact]
    public void TheLastShieldComesOnceAWave()
    {
        Put(LAST_SHIELD);
        skirmish.Begin();
        var foe = skirmish.AddTheirs();
        unit.statData.currentHp = unit.statData.HpValue * 4 / 10;
        // Four tenths of full health, rounded up by adding 9 before dividing: 1001 health gives
        // (4004 + 9) / 10 = 401.
        int shield = (unit.statData.HpValue * 4 + 9) / 10;
        foe.Strike(unit, 10);
        Assert.InRange(unit.statData.shieldValue, shield - 10, shield - 9);
        foe.Strike(unit, 10);
        // The second blow only wears the shield down. A new one would lift it above this range.
        Assert.InRange(unit.statData.shieldValue, shield - 20, shield - 18);
    }

    [Theory]
    [InlineData(LAST_SHIELD)]
    [InlineData(2004)]
    public void TheFallenGetNothingMore(int item)
    {
        Put(item);
        skirmish.Begin();
        var foe = skirmish.AddTheirs();
        // Kills the unit first. The next strike would otherwise set off the item's shield or its
        // growing attack.
        unit.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        int attack = unit.statData.AttackValue;
        foe.Strike(unit, 10);
        Assert.Equal((0, 0, attack), (unit.statData.shieldValue, unit.statData.CurrentHp, unit.statData.AttackValue));
    }

    private bool Put(int inId)
    {
        skirmish.Arena.Backpack.AddEquipment(inId);
        // Mounts the last entry, so it relies on the backpack listing the newest item last.
        return unit.Equipment.MountEquipment(skirmish.Arena.Backpack.InventoryEquipDic.Last().Key);
    }
}
