/*
 * Plays the board part of a run through the real BattleManager that a HandRun owns. xUnit builds a
 * new instance of the class for each test case, so no test sees the board of another. A test first
 * shapes the board with Clear, Fill or AddUnit, then acts, then reads slots, coins and units back.
 * Where chance has a part, Well512.Force must come before the action that draws, because it fixes
 * the coming draws.
 */
namespace Fair.Game.Tests.Run;

/// <summary>What the player does between the fights: spins, sales, merges and recipes.</summary>
public sealed class BoardTests
{
    private const int COMMON = 101005, OTHER = 101007, RARE = 102001, MYTH = 105203;

    private readonly HandRun run = new();

    private BattleManager Battle => run.Battle;

    private int Coins => Battle.Asset.CurrentCoin;

    /// <summary>
    /// Evaluated anew at each use, so an assertion sees the units that stand there at that moment,
    /// in the order of SpawnedPlayerUnits.
    /// </summary>
    private IEnumerable<int> Units => Battle.Unit.SpawnedPlayerUnits.Select(static unit => unit.UnitId);

    [Fact]
    public void NobodySellsOrMergesWhatIsNotThere()
    {
        Clear();
        run.MakeMyth();
        run.Rule(eBattleEffectType.SELL_PENALTY, 0, 5);
        // The myth is the only unit left after Clear and MakeMyth. Its own slot, an empty one and
        // two numbers outside the board must all be refused, and no coin may move although a
        // penalty rule is in force.
        int coins = Coins, myth = Battle.Slot.GetUnitSlotId(Battle.Unit.MythUnitSlot[0]);
        foreach (int slot in (int[])[myth, Battle.Slot.GetEmptySlotId(), 99, -1])
        {
            Assert.False(Battle.SellUnit(slot));
            Battle.Unit.MergeUnit(slot);
        }
        // Single throws unless exactly one unit is left, so this also proves that no merge removed
        // or made anybody.
        Assert.Equal((coins, MYTH), (Coins, Units.Single()));
    }

    /// <summary>
    /// The second argument is the difference to the usual price while the rule is in force, the
    /// rest are the values of the rule.
    /// </summary>
    [Theory]
    [InlineData(eBattleEffectType.SELL_SPIN_INCREASE, 3, 10000, 3)]
    [InlineData(eBattleEffectType.SELL_PENALTY, -6, 6, 8)]
    [InlineData(eBattleEffectType.RANDOM_SPIN_COST, -7, 15)]
    public void ARuleChangesThePriceOfASpinForAsLongAsItRules(eBattleEffectType type, int more, params int[] values)
    {
        int usual = Battle.Spin.CurrentSpinCost;
        run.Rule(type, values);
        Battle.ReadyWave();
        Battle.Well512.Force(0, 0, 8); // reels, symbol, price
        Battle.Spin.TrySpin();
        Assert.Equal(usual + more, Battle.Spin.CurrentSpinCost);
        // A rule of another kind takes the place of the first, and with it the price must return
        // to the usual one.
        run.Rule(eBattleEffectType.ALL_STAT_UP, 1500);
        Assert.Equal(usual, Battle.Spin.CurrentSpinCost);
    }

    /// <summary>The menu lies over the next stone, and is gone before the board hears of a tap that was over within a frame.</summary>
    [Fact]
    public void WhoeverTapsOnMergeChoosesNobodyBelow()
    {
        int unit = Battle.Slot.PlayerSlotDic[0].UnitId;
        // Two more of the kind already on stone 0 make three, which is what lets the menu offer a
        // merge. The other two kinds take further stones, so that somebody stands below the menu.
        Battle.Unit.AddUnit([unit, unit, 101006, 101007], eArrival.Warp);
        run.Wait(1);
        run.Finger.Press(run.PlaceOf(0));
        run.Wait(0.5);
        var merge = run.Finger.Find("Merge").StageCenter;
        // Move and press are only posted and the release follows without a wait between them, so
        // the whole tap falls into one frame.
        run.Finger.Stage.Input.Post(new PointerMoved(merge));
        run.Finger.Stage.Input.Post(new PointerPressed(merge));
        run.Finger.Do(new PointerReleased(merge));
        run.Wait(0.5);
        // A stone chosen by the same tap would have opened its own menu, and that one shows
        // "Sell".
        Assert.False(run.Finger.Sees("Sell"));
    }

    [Fact]
    public void ThreeAlikeBecomeOneOfTheNextGradeWhoJoinsItsOwn()
    {
        Clear();
        // Equal units gather: the three COMMON stand on stone 0 and the RARE on stone 1. The
        // merged unit is a RARE too, so it must go to stone 1, which then holds two.
        Battle.Unit.AddUnit([COMMON, COMMON, RARE, COMMON], eArrival.None);
        Assert.True(Battle.Slot.PlayerSlotDic[0].IsMergeable);
        Battle.Well512.Force(0); // the first of its grade
        Battle.Unit.MergeUnit(0);
        Assert.Equal([RARE, RARE], Units);
        Assert.Equal(2, Battle.Slot.PlayerSlotDic[1].InUnitSpawnIdList.Count);
    }

    [Fact]
    public void OfSeveralStonesTheEmptiestIsFound()
    {
        Clear();
        Battle.Unit.AddUnit([OTHER, COMMON, COMMON, COMMON, COMMON], eArrival.None);
        // OTHER takes stone 0, three COMMON fill stone 1 and the fourth stands alone on stone 2,
        // hence place 2 with one unit. The pattern only gives names to the two parts of the
        // result.
        Assert.Equal((2, 1), Battle.Slot.GetSpawnIdInPriorityUnit(COMMON) is var (place, slot) ? (place, slot!.InUnitSpawnIdList.Count) : default);
        Assert.Equal((-1, null), Battle.Slot.GetSpawnIdInPriorityUnit(RARE));
    }

    [Fact]
    public void AnotherTakesThePlaceOfAllWhoShareAStone()
    {
        Clear();
        Battle.Unit.AddUnit([COMMON, COMMON, OTHER], eArrival.None);
        // Both COMMON on stone 0 give way to a single RARE of level 7. It is spawned last, which
        // is why it follows OTHER in the list below.
        var other = Battle.UnitControl.ChangeSlotPlayerUnit(0, default, RARE, 7)!;
        Assert.Equal((0, 7), (Battle.Slot.GetUnitSlotId(other.spawnId), other.unitLevel));
        Assert.Equal([OTHER, RARE], Units);
        // A refused guest would be null and fail the next line. The count of two after it shows
        // that guests are not listed among the player's units.
        var guests = Enumerable.Range(0, 67).Select(_ => Battle.UnitControl.SpawnChangePlayerUnit(0, COMMON, 3)).ToArray(); // the field is never full for them
        Assert.All(guests, static guest => Assert.True(guest!.activeSimulation));
        Assert.Equal(2, Units.Count());
    }

    [Fact]
    public void WhoeverLeavesMakesTheOthersMoveTogether()
    {
        Clear();
        Battle.Unit.AddUnit([.. Enumerable.Repeat(COMMON, 6)], eArrival.None);
        // Six units stand as 3 and 3. Two sales leave four, and they must stand as 3 and 1, not as
        // the 2 and 2 that one sale from each stone would leave without regrouping.
        Battle.SellUnit(0);
        Battle.SellUnit(1);
        Assert.Equal([3, 1], Battle.Slot.PlayerSlotDic.Values.Select(static slot => slot.InUnitSpawnIdList.Count).Where(static count => count > 0));
    }

    [Fact]
    public void AFullBoardPaysForWhoFindsNoPlace()
    {
        Fill(COMMON);
        int coins = Coins;
        Battle.Unit.AddUnit([RARE], eArrival.None);
        // The full board holds 48 units, sixteen stones of three. The RARE finds no place, so the
        // second entry of the price list is paid out and the count stays.
        Assert.Equal((coins + Battle.Settings.UnitSellPrice[1], 48), (Coins, Units.Count()));
    }

    [Theory]
    [InlineData(1, MYTH)] // its materials stand alone: their places become free
    [InlineData(3, 0)] // others stay in their places
    public void AMythNeedsAPlaceAndTakesNobodyWithoutOne(int inOfEach, int inMade)
    {
        Clear();
        int[] recipe = Battle.Table.UnitCombinationInfo.GetData(MYTH)!.CombinationUnitIds;
        foreach (int id in recipe) Battle.Unit.AddUnit([.. Enumerable.Repeat(id, inOfEach)], eArrival.None);
        // The filler must not belong to the recipe, or it would join the materials, and isFirst is
        // false so that those stay on the board.
        Fill(recipe.Contains(OTHER) ? COMMON : OTHER, isFirst: false);
        int count = Units.Count();
        // The recipe is listed in both cases, since the check asks for materials and not for a
        // place. With three of each, two remain on every material's stone, nothing becomes free,
        // and CombineUnit returns 0 with all units kept.
        Assert.Contains(MYTH, Battle.Unit.CheckEnableCombine());
        Assert.Equal(inMade, Battle.Unit.CombineUnit(MYTH));
        Assert.Equal(inMade == 0 ? count : count - recipe.Length + 1, Units.Count());
        Assert.Equal(inMade == 0 ? 0 : 1, Battle.BattleLog.MythUnitCount);
    }

    [Fact]
    public void AllFreeSpinsComeEvenIfTheCostChangesWithEachSpin()
    {
        run.Rule(eBattleEffectType.RANDOM_SPIN_COST, 10);
        run.Take(eUpgradeType.REMOVE_COIN_FREE_SPIN);
        Assert.Equal(0, Coins);
        // Without coins only a free spin can succeed, so the loop ends when the free ones are used
        // up.
        int spins = 0;
        while (Battle.Spin.TrySpin() != eSpinType.NONE) spins++;
        Assert.Equal(run.RowOf(eUpgradeType.REMOVE_COIN_FREE_SPIN).UpgradeValues[0], spins);
    }

    [Fact]
    public void TheDearMachineWorksAgainWhenItsCardIsTakenAgain()
    {
        // The usual cost is read once before both waves, so a surcharge left over from the first
        // would fail the second.
        int cost = Battle.Spin.CurrentSpinCost, dearer = run.RowOf(eUpgradeType.OVER_COST_SPIN).UpgradeValues[0];
        for (int wave = 1; wave <= 2; wave++)
        {
            run.Take(eUpgradeType.OVER_COST_SPIN);
            Assert.Equal(cost + dearer, Battle.Spin.CurrentSpinCost);
            Battle.Asset.AddCoin(1000, 1);
            Battle.Spin.TrySpin();
            Assert.Equal(6, Battle.Spin.GetHighMatchCount());
            run.StartWave();
            run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
            run.WinWave();
            Assert.Equal(cost, Battle.Spin.CurrentSpinCost);
        }
    }

    [Fact]
    public void ARuleMayRaiseTheMachineAboveItsFormerBest()
    {
        int best = Battle.Table.GameConfig.GetData("SpinMaxLevel")!.Value;
        run.Rule(eBattleEffectType.SPIN_LEVEL_INC, best + 1, best + 2);
        Assert.Equal(best + 1, Battle.Spin.CurrentSpinLevel);
    }

    [Fact]
    public void SmallGainsAddUpToTheirWholeShare()
    {
        run.Take(eUpgradeType.FIXED_SLOTMACHINE); // a fifth more
        int coins = Coins;
        // Each coin is worth 1.2, so five make 6. Rounding every gain down by itself would give
        // only 5.
        for (int i = 0; i < 5; i++) Battle.Asset.AddCoin(1, 1);
        Assert.Equal(coins + 6, Coins);
    }

    /// <summary>
    /// A run begins with units on the board, so tests that count units or name a stone call this
    /// first.
    /// </summary>
    private void Clear()
    {
        foreach (var unit in Battle.Unit.SpawnedPlayerUnits) Battle.UnitControl.DespawnPlayerUnit(unit.spawnId);
    }

    /// <summary>Three of them on each free stone.</summary>
    private void Fill(int inUnit, bool isFirst = true)
    {
        // A stone holds three, so each round of the loop closes one free stone, until
        // GetEmptySlotId answers with a negative number.
        if (isFirst) Clear();
        while (Battle.Slot.GetEmptySlotId() >= 0) Battle.Unit.AddUnit([inUnit, inUnit, inUnit], eArrival.None);
    }
}
