/*
 * Checks how UnitControl fills and frees the places of a side, counts its units and prepares them
 * for a wave. Units come through the helpers of Skirmish or straight from the spawn methods, which
 * return null when nobody can come. The phase matters: WaveReady sets up the lanes, WaveSimulate
 * starts those placed during the march, and a unit spawned into a running fight begins at once.
 */
namespace Fair.Game.Tests.Battle;

public sealed class UnitControlTests
{
    private readonly Skirmish skirmish = new();

    private UnitControl Units => skirmish.Battle.UnitControl;

    [Fact]
    public void ANewUnitTakesThePlaceOfTheOneThatLeftLastAndANumberOfItsOwn()
    {
        var first = skirmish.AddOurs();
        int second = skirmish.AddOurs().spawnId;
        int third = skirmish.AddOurs().spawnId;
        Assert.Equal((1, 2, 3), (first.spawnId, second, third));
        // The place of the third unit is freed first and that of the first unit last, so the next
        // spawn takes the front place. Numbers go on from 4 and are not given out again.
        Units.DespawnPlayerUnit(third);
        Units.DespawnPlayerUnit(1);
        skirmish.AddOurs();
        // The still empty third place is skipped in the list; the next unit fills it and becomes
        // number 5.
        Assert.Equal([4, 2], Units.SpawnedPlayerUnits.Select(unit => unit.spawnId));
        skirmish.AddOurs();
        Assert.Equal([4, 2, 5], Units.SpawnedPlayerUnits.Select(unit => unit.spawnId));
    }

    [Fact]
    public void NobodyComesForAnUnknownNumber()
    {
        Assert.Null(Units.SpawnPlayerUnit(999, 1, static _ => { }));
        // A number that exists on the other side is as unknown here as one that exists nowhere.
        Assert.Null(Units.SpawnEnemy(Skirmish.OURS, 1, static _ => { }));
        Assert.Null(Units.SpawnConsumableMonsterUnit(999, 1));
        // An unknown number at the head of a lane must not keep the rest of the wave from coming.
        skirmish.Arena.Run.CurrentLanes = [[new(999, 1, 2), new(Skirmish.THEIRS, 1, 5)], [new(0, 1, 1), new(Skirmish.THEIRS, 3, 0)]];
        Units.WaveReady();
        Assert.Equal(3, Units.SpawnedEnemyUnits.Count);
    }

    [Fact]
    public void TheFieldHoldsSixtySixSummonedUnitsOfASide()
    {
        for (int i = 0; i < 66; i++) Assert.NotNull(Units.SpawnConsumableMonsterUnit(Skirmish.THEIRS, 1));
        // The 67th is refused with null, while the other side has a count of its own and still has
        // room.
        Assert.Null(Units.SpawnConsumableMonsterUnit(Skirmish.THEIRS, 1));
        Assert.NotNull(Units.SpawnConsumablePlayerUnit(Skirmish.OURS, 1));
        // A death frees its place at once; no time passes before the next spawn succeeds.
        Units.SpawnedConsumableEnemyUnits[5].OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        Assert.NotNull(Units.SpawnConsumableMonsterUnit(Skirmish.THEIRS, 1));
    }

    [Fact]
    public void TheBarOfASideCountsTheFallenOfTheBoardButOnlyLivingHelpers()
    {
        (long Most, long Left) bar = default;
        // The action receives the total of the full health first and what is left of it second.
        Units.UpdatePlayerHpAction = (most, left) => bar = (most, left);
        var board = skirmish.AddOurs();
        skirmish.Begin();
        var helper = Units.SpawnConsumablePlayerUnit(Skirmish.OURS, 1)!;
        (board.statData.hpValue, board.statData.currentHp) = (int.MaxValue, int.MaxValue);
        (helper.statData.hpValue, helper.statData.currentHp) = (int.MaxValue, 5);
        Units.UpdateTotalHp(eUnitSide.PLAYER);
        // The sums exceed an int, so they have to be added up as long: twice int.MaxValue in full,
        // and int.MaxValue + 5 left.
        Assert.Equal((2L * int.MaxValue, int.MaxValue + 5L), bar);
        board.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        helper.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        skirmish.Run(3);
        Units.UpdateTotalHp(eUnitSide.PLAYER);
        // The dead helper is gone from both figures. The dead board unit still counts with its
        // full health, so the bar shows a loss and does not shrink.
        Assert.Equal((int.MaxValue, 0L), bar);
    }

    [Theory]
    [InlineData(0, 4)]
    [InlineData(3, 7)]
    public void AnArtifactMakesRoomForMoreMyths(int level, int places)
    {
        // The level must be set before Init, which works out the places: 4 without the artifact,
        // and 4 + 3 = 7 at level 3.
        skirmish.Arena.Run.Artifacts[403] = level;
        Units.Init();
        Assert.Equal((0, places), (Units.GetMythUnitCount, Units.GetEmptyMythSlotCount));
        Assert.Equal(Enumerable.Range(0, places), Units.MythUnitSlot.Keys);
    }

    [Fact]
    public void WhoeverIsPlacedDuringTheMarchFightsOnceItIsOver()
    {
        (skirmish.Arena.Scene.IsReadyPhase, skirmish.Arena.Scene.IsMarchPhase) = (false, true);
        var late = skirmish.AddOurs();
        int gone = skirmish.AddOurs().spawnId;
        // A unit that comes and goes during the march must not trip WaveSimulate, which starts the
        // newcomers later.
        Units.DespawnPlayerUnit(gone);
        skirmish.Run(1);
        // Time alone does not make it a fighter; that takes the WaveSimulate below, which also
        // leaves it with full health.
        Assert.False(late.IsTargetAble());
        (skirmish.Arena.Scene.IsMarchPhase, skirmish.Arena.Scene.IsSimulatePhase) = (false, true);
        Units.WaveSimulate();
        Assert.Equal((true, late.statData.HpValue), (late.IsTargetAble(), late.statData.CurrentHp));
    }

    /// <summary>Hidden until its light has arrived, it fights already.</summary>
    [Fact]
    public void WhoeverJoinsARunningFightBeginsOnItsOwnStone()
    {
        var foe = skirmish.AddTheirs();
        skirmish.Begin();
        // The card is in play before the unit comes, and the callback then puts a level of 3 on
        // the stone beneath it. The health above its origin value shows that the spawn counted
        // that stone.
        skirmish.AddCard(eUpgradeType.HEALTHY_SLOT);
        var late = (Bruiser)Units.SpawnPlayerUnit(Skirmish.OURS, 1, unit =>
        {
            unit.WorldPosition = new(-3, 2);
            skirmish.Arena.Board.Place(unit.spawnId);
            skirmish.Arena.Board.UpgradesUnder(unit.spawnId)![eUpgradeType.HEALTHY_SLOT] = 3;
            unit.IsSeen = false;
        })!;
        Assert.True(late.statData.HpValue > late.statData.HpOriginValue, "Its stone makes it healthier.");
        Assert.Equal(new(-3, 2), late.WorldPosition);
        skirmish.Run(5);
        // It has attacked although IsSeen was set to false in the callback, so being hidden does
        // not hold it back.
        Assert.NotEmpty(late.Attacks);
        Assert.True(foe.statData.CurrentHp < foe.statData.HpValue);
    }

    [Fact]
    public void HelpersLieDownWhenTheWaveIsOver()
    {
        var (fallen, foe) = (skirmish.AddOurs(), skirmish.AddTheirs(20));
        skirmish.Begin();
        // The foe is 20 away, so after half a second the helper is still walking, and it is alive
        // when the wave ends.
        var helper = Units.SpawnConsumablePlayerUnit(Skirmish.OURS, 1)!;
        skirmish.Run(0.5);
        Assert.Equal(MoveState.Instance, helper.CurrentState);
        // Both board units are struck down, which leaves the helper as the survivor. Its "Dead"
        // pose below therefore comes from the end of the wave and not from a blow.
        foreach (var one in (UnitBase[])[fallen, foe]) one.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        skirmish.Arena.EndWave();
        skirmish.Run(0.5);
        Assert.Equal("Dead", helper.unitGO.Animator.State);
        Assert.Equal((false, false), (helper.shadowTrans.IsActive, fallen.shadowTrans.IsActive)); // no ring without somebody on it
        // BattleReset brings the ring back together with the unit.
        fallen.BattleReset();
        Assert.True(fallen.shadowTrans.IsActive);
    }

    [Fact]
    public void AWonWaveCountsItsMonstersAndItsBosses()
    {
        skirmish.AddTheirs();
        skirmish.AddTheirs(inId: Skirmish.BOSS);
        Units.WaveWin();
        // The boss counts twice, once among the monsters and once among the bosses. Nobody has
        // been struck down here: WaveWin itself counts those on the field.
        Assert.Equal((2, 1), (Units.killedEnemyCount, Units.killedBossCount));
    }
}
