/*
 * Checks how timed effects on a unit begin, stack, repeat and end. The constructor starts a battle
 * with two units and then overwrites their stats with round numbers, so each expected value can be
 * worked out by hand. Tests apply an effect, let the skirmish run to just before and just after a
 * deadline, and compare.
 */
namespace Fair.Game.Tests.Battle;

public sealed class BuffTests
{
    private readonly Skirmish skirmish = new();
    private readonly Bruiser unit, other;

    public BuffTests()
    {
        (unit, other) = (skirmish.AddOurs(), skirmish.AddOurs(3));
        // The stats below are set after this call, which would otherwise replace them. They are
        // current values only: whatever draws up the stats again, such as RefreshStat, loses them.
        skirmish.Begin();
        foreach (var one in (Bruiser[])[unit, other])
        {
            (one.statData.attackValue, one.statData.moveSpeed, one.statData.defWeight) = (300, 2, 0);
            one.statData.hpValue = one.statData.currentHp = 1000;
        }
    }

    [Theory]
    [InlineData(eBuffType.ATK_UP, 0.1f, 380f)]
    [InlineData(eBuffType.ATK_SPD_UP, 0.5f, 1.5f)]
    [InlineData(eBuffType.DODGE_PROB_UP, 500f, 500f)]
    [InlineData(eBuffType.DEF_WEIGHT, 0.2f, 0.2f)]
    [InlineData(eBuffType.CRI_PROB_UP, 700f, 700f)]
    public void ABuffRaisesEachReceiverByItselfAndGivesAllBack(eBuffType type, float value, float expected)
    {
        // Speed and critical chance are built on the origin values, so these are fixed as well.
        unit.statData.atkSpdOrigin = other.statData.atkSpdOrigin = 1;
        unit.statData.criProbOriginValue = other.statData.criProbOriginValue = 0;
        float before = Read(unit, type);
        // For attack both parts count: 300 + 10 percent of 300 + 50 = 380.
        var buff = new UnitBuffData("song") { Value = value, PerValue = value, FixedValue = type == eBuffType.ATK_UP ? 50 : 0 };
        buff.SetActiveSec(1);
        unit.OnActiveBuff(type, buff);
        skirmish.Run(0.5);
        other.OnActiveBuff(type, buff);
        // The same buff given twice is not added twice; the expected value is that of one.
        other.OnActiveBuff(type, buff);
        Assert.Equal((expected, expected), (Read(unit, type), Read(other, type)));
        // Now 1.1 seconds have passed for the first unit and 0.6 for the second, so only the first
        // has lost the buff, though both share one data object.
        skirmish.Run(0.6);
        Assert.Equal((before, expected), (Read(unit, type), Read(other, type)));
        skirmish.Run(0.5);
        Assert.Equal(before, Read(other, type));
    }

    [Fact]
    public void WhatIsAppliedAgainAndAgainIsGivenBackInFull()
    {
        foreach (var type in (eBuffType[])[eBuffType.DODGE_PROB_UP, eBuffType.ATK_UP])
        {
            var buff = new UnitBuffData("drum") { Value = 500, FixedValue = 10 };
            buff.SetActiveSec(1);
            buff.SetCoolTime(0.3f);
            unit.OnActiveBuff(type, buff);
        }
        skirmish.Run(0.95);
        // With a period of 0.3 the buff is applied at 0, 0.3, 0.6 and 0.9: four times 500 dodge,
        // and four times the fixed 10 on 300 attack.
        Assert.Equal((2000, 340), (unit.statData.dodgeProb, unit.statData.attackValue));
        skirmish.Run(0.2);
        Assert.Equal((0, 300), (unit.statData.dodgeProb, unit.statData.attackValue));
    }

    [Fact]
    public void ASlowThatStacksCountsTwiceAtFirst()
    {
        var slow = new UnitDebuffData(7) { Value = 0.2f, MaxStackCount = 3 };
        slow.SetActiveSec(1);
        unit.OnActiveDebuff(eDebuffType.MOV_SPD_DOWN_STK, slow);
        // The first slow takes a fifth off twice: 2 * 0.8 * 0.8 = 1.28. The second counts two
        // stacks, 1.28 * 0.6 = 0.768.
        Assert.Equal(1.28f, unit.statData.MoveSpeed, 1e-5f);
        unit.OnActiveDebuff(eDebuffType.MOV_SPD_DOWN_STK, slow);
        Assert.Equal(0.768f, unit.statData.MoveSpeed, 1e-5f);
        skirmish.Run(1.1);
        Assert.Equal(2, unit.statData.MoveSpeed, 1e-5f);
    }

    [Fact]
    public void APoisonOnSeveralRunsItsFullTimeOnEach()
    {
        var poison = new UnitDebuffData(7) { PoisonDamage = 10, PoisonStack = 3, PoisonHp = 0.01f, StackCount = 5 };
        poison.SetActiveSec(2.1f);
        poison.SetCoolTime(1);
        unit.OnActiveDebuff(eDebuffType.POISON_MUSHROOM, poison);
        other.OnActiveDebuff(eDebuffType.POISON_MUSHROOM, poison);
        skirmish.Run(3);
        // In 2.1 seconds with a period of 1 there are two beats, each taking 40 of the 1000. Both
        // units lose the same, so sharing the data does not split the beats between them.
        Assert.Equal((920, 920), (unit.statData.currentHp, other.statData.currentHp));
    }

    /// <summary>
    /// The first beat falls after one full period, not at once, so 3 seconds give 3 beats. 4.5
    /// seconds at 0.9 give 5, the last exactly at the end, where rounding must not swallow it.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 3)]
    [InlineData(4.5f, 1, 4)]
    [InlineData(4.5f, 0.9f, 5)]
    [InlineData(0.1f, 0.01f, 10)] // several in a frame
    public void TheBeatThatIsDueAtTheVeryEndStillFalls(float seconds, float period, int beats)
    {
        var poison = new UnitDebuffData(7) { PoisonDamage = 10 };
        poison.SetActiveSec(seconds);
        poison.SetCoolTime(period);
        unit.OnActiveDebuff(eDebuffType.POISON, poison);
        // The extra 2 seconds would show a beat that falls too late.
        skirmish.Run(seconds + 2);
        Assert.Equal(1000 - 10 * beats, unit.statData.currentHp);
    }

    [Fact]
    public void AnImmunityEndsWhatIsBadAndKeepsItOffUntilTheWaveEnds()
    {
        var weakness = new UnitDebuffData(1) { Value = 0.5f };
        weakness.SetActiveSec(10);
        unit.OnActiveDebuff(eDebuffType.ATK_DOWN, weakness);
        Assert.Equal(150, unit.statData.attackValue);
        var immunity = new UnitBuffData("bell");
        immunity.SetActiveSec(0.2f);
        unit.OnActiveBuff(eBuffType.IMMUNED, immunity);
        skirmish.Run(0.5);
        Assert.Equal(300, unit.statData.attackValue);
        // The buff itself has run out after 0.2 seconds, yet the weakness applied next still has
        // no effect. Only the end of the battle lifts that protection.
        Assert.False(unit.CheckApplyBuff(eBuffType.IMMUNED));
        unit.OnActiveDebuff(eDebuffType.ATK_DOWN, weakness);
        Assert.Equal(300, unit.statData.attackValue);
        unit.BattleEnd();
        unit.OnActiveDebuff(eDebuffType.ATK_DOWN, weakness);
        Assert.Equal(150, unit.statData.attackValue);
    }

    [Fact]
    public void BuffsOutliveNewStatsInTheMiddleOfAFight()
    {
        // Replaces the 300 of the constructor by the unit's real attack, which is then the value
        // to compare with.
        unit.RefreshStat();
        int plain = unit.statData.attackValue;
        var buff = new UnitBuffData("song") { FixedValue = 50 };
        buff.SetActiveSec(1);
        unit.OnActiveBuff(eBuffType.ATK_UP, buff);
        unit.RefreshStat();
        // The buff is put on top of the new stats once, neither lost nor doubled, and can still be
        // taken off when its time ends.
        Assert.Equal(plain + 50, unit.statData.attackValue);
        skirmish.Run(1.1);
        Assert.Equal(plain, unit.statData.attackValue);
    }

    [Fact]
    public void APauseHoldsTheTime()
    {
        var buff = new UnitBuffData("song") { FixedValue = 50 };
        buff.SetActiveSec(1);
        unit.OnActiveBuff(eBuffType.ATK_UP, buff);
        skirmish.Battle.BattlePause(true);
        // These 5 seconds must not count: the buff of 1 second is still on half a second after the
        // pause and gone at 1.1.
        skirmish.Run(5);
        skirmish.Battle.BattlePause(false);
        skirmish.Run(0.5);
        Assert.Equal(350, unit.statData.attackValue);
        skirmish.Run(0.6);
        Assert.Equal(300, unit.statData.attackValue);
    }

    /// <summary>
    /// Types without a case of their own are read as critical chance, so a test row with a new type
    /// needs a case here.
    /// </summary>
    private static float Read(UnitBase inUnit, eBuffType inType) => inType switch
    {
        eBuffType.ATK_UP => inUnit.statData.AttackValue,
        eBuffType.ATK_SPD_UP => inUnit.statData.AtkSpdValue,
        eBuffType.DODGE_PROB_UP => inUnit.statData.DodgeProb,
        eBuffType.DEF_WEIGHT => inUnit.statData.DefWeight,
        _ => inUnit.statData.CriProbValue,
    };
}
