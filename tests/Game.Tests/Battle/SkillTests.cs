/*
 * Pits one special unit after another against a target and checks what its skills do. A Duel is
 * built from the unit's number and its skills written as text, "number: values", then begun with
 * or without a full gauge; after that a test reads the blows that landed or runs time and looks at
 * health, states and helpers. Skill shares are mostly ten-thousandths, so against a plain blow of
 * 100 a value of 15000 shows as 150. Gauges, health and attack are also set by hand in mid-fight
 * to bring about the moment in question.
 */
using Fair.Game.Battle.Kinds;

namespace Fair.Game.Tests.Battle;

public sealed class SkillTests
{
    /// <summary>
    /// The same count can mean different things: with 3, unit 105104 strikes hard after three plain
    /// blows, while 105204 does so on the third itself. With 4, units 102001, 103001 and 103005
    /// change their fourth blow, which for the last is a weaker one of 90.
    /// </summary>
    [Theory]
    [InlineData(101007, "1 always: 15000|80", 150, 150)]
    [InlineData(102001, "1: 4|12000|150", 100, 100, 100, 120, 100)]
    [InlineData(102002, "1 always: 15000|100", 150, 150)]
    [InlineData(102006, "1: 15000", 250, 100, 100)]
    [InlineData(103001, "1: 4|4|13000", 100, 100, 100, 130, 100)]
    [InlineData(103003, "1 always: 16000|300", 160, 160)]
    [InlineData(103005, "1: 4|3|9000", 100, 100, 100, 90, 100)]
    [InlineData(104004, "11: 9000|200", 90, 90)]
    [InlineData(105104, "98: 3|25000", 100, 100, 100, 250, 100)]
    [InlineData(105204, "98: 3|22000", 100, 100, 220, 100, 100, 220)]
    [InlineData(105212, "2: 5000|3", 50, 50, 50, 50)]
    public void BlowsComeInTheirOrder(int id, string skill, params int[] expected) => Assert.Equal(expected, Fight(id, false, expected.Length, skill));

    /// <summary>
    /// Shares split over several blows lose their remainder: 20000 over 3 is 200 / 3, so 66 each.
    /// The 500 of unit 105202 is 2500 ten-thousandths of 1000 health, 250, doubled by the critical
    /// hit.
    /// </summary>
    [Theory]
    [InlineData(104003, "2: 20000|3|350", 66, 66, 66, 100)]
    [InlineData(104004, "99: 60000|3|250", 200, 200, 200, 100)]
    [InlineData(105007, "99: 35000", 350, 100)]
    [InlineData(105104, "99: 60000|3", 200, 200, 100, 200)] // the beam goes on while it cuts
    [InlineData(105106, "99: 38000|200", 380, 100)]
    [InlineData(105202, "99: 2500|1500", 500, 100)] // a quarter of its own health, and critical
    [InlineData(105203, "99: 25000|6|180", 250, 100)]
    [InlineData(105211, "1: 8", 100, 100)]
    public void AFullGaugeGoesFirst(int id, string skill, params int[] expected) => Assert.Equal(expected, Fight(id, true, expected.Length, skill));

    [Fact]
    public void TheAdmiralFiresAllShotsAtOneTargetAndAtOnce()
    {
        var duel = new Duel(104007, "99: 4", "2: 2");
        duel.Begin(isGaugeFull: true);
        Assert.Equal([200, 200, 200, 200, 200, 200], duel.Blows(6, 2));
        Assert.Equal([100], duel.Blows(1));
    }

    [Fact]
    public void EachFullGaugeBringsOneLuckyMarbleMore()
    {
        // The 9 is set higher than the five blows of this test, so the count cannot bring a marble
        // and those of 220 come from the gauge: one the first time, two the second.
        var duel = new Duel(105204, "98: 9|22000", "99: 1");
        duel.Begin(isGaugeFull: true);
        Assert.Equal([220, 100], duel.Blows(2));
        duel.Unit.statData.currentSp = duel.Unit.statData.SpValue;
        Assert.Equal([220, 220, 100], duel.Blows(3));
    }

    [Theory]
    [InlineData(105205, "11: 1500|400", 150)]
    [InlineData(105206, "2: 2000|200", 200)]
    public void ABlowThatShouldKillLeavesThemWithTheirLastHealthOnce(int id, string skill, int left)
    {
        var duel = new Duel(id, skill);
        duel.Begin();
        duel.Unit.OnDamaged(null, eDamageType.NORMAL, 5000, false);
        Assert.Equal(left, duel.Unit.statData.CurrentHp);
        // Long enough for the protection after the first rescue to run out; the next deadly blow
        // then has to count.
        duel.Skirmish.Run(5);
        duel.Unit.OnDamaged(null, eDamageType.NORMAL, 5000, false);
        Assert.False(duel.Unit.isInBattle);
    }

    [Fact]
    public void InItsRageNothingHurtsTheBoar()
    {
        var duel = new Duel(105205, "11: 1500|400");
        duel.Begin();
        duel.Unit.OnDamaged(null, eDamageType.NORMAL, 5000, false);
        // The 400 are hundredths of a second, so this stops just before the four seconds end.
        duel.Skirmish.Run(3.9);
        duel.Unit.OnDamaged(null, eDamageType.NORMAL, 5000, true);
        Assert.Equal(150, duel.Unit.statData.CurrentHp);
    }

    [Fact]
    public void ThePandaTakesItsPartOfEachWoundAsLongAsBothStand()
    {
        var duel = new Duel(105206);
        // With 3000 the panda bears 30 of a wound of 100, which leaves 970 to it and 930 to its
        // partner. Once it has fallen, the partner bears the next 100 whole, from 930 to 830.
        var (partner, panda) = (duel.Unit, (Unit_105207)duel.Add(105207, ["2: 3000", "4: 1"], new(-1, 0)));
        duel.Begin();
        Assert.Same(partner, panda.SupportTarget);
        partner.OnDamaged(null, eDamageType.NORMAL, 100, false);
        Assert.Equal((930, 970), (partner.statData.CurrentHp, panda.statData.CurrentHp));
        ((SkillPointUnitBase)partner).AddSP(2, true);
        Assert.Equal(2, panda.statData.currentSp);
        panda.OnDamaged(null, eDamageType.NORMAL, 5000, true);
        partner.OnDamaged(null, eDamageType.NORMAL, 100, false);
        Assert.Equal(830, partner.statData.CurrentHp);
        Assert.Null(panda.SupportTarget);
    }

    [Fact]
    public void TheRoostersCallHastensItsNeighboursOnly()
    {
        var duel = new Duel(104004, "1: 1500");
        PlayerUnitBase[] others = [.. Enumerable.Range(0, 5).Select(_ => duel.Add(105206, []))]; // on the stones 1 to 5; 0 has 1, 4 and 5 around it
        duel.Begin();
        // In the order of the stones 1 to 5; 1500 ten-thousandths are 0.15.
        Assert.Equal([0.15f, 0, 0, 0.15f, 0.15f], others.Select(unit => MathF.Round(unit.statData.AtkSpdValue - unit.statData.AtkSpdOrigin, 3)));
    }

    [Fact]
    public void TheRoostersSabresReachAsFarAsItsArms()
    {
        var duel = new Duel(104004, "11: 9000|200");
        duel.Begin();
        // Changed after the start, so the sabres have to go by the range of the moment; both must
        // still land.
        duel.Unit.statData.attackRange++;
        Assert.Equal([90, 90], duel.Blows(2));
    }

    [Fact]
    public void SporesGoToThoseWhoNeverHadThem()
    {
        var duel = new Duel(105209, "1: 600|100|9000", "92: 2");
        var other = duel.Skirmish.AddTheirs(4);
        duel.Begin(isGaugeFull: true);
        // Both values are set, as the current health alone would leave the share of the full one
        // wrong.
        other.statData.hpValue = other.statData.currentHp = Duel.HEALTH;
        other.ChangeState(StunState.Instance, 1000);
        duel.Skirmish.Run(1.2);
        Assert.Equal((true, false), (IsIll(duel.Target), IsIll(other)));
        // A second full gauge, while the first target is already ill, has to pick the other one.
        duel.Unit.statData.currentSp = duel.Unit.statData.SpValue;
        duel.Skirmish.Run(3);
        Assert.True(IsIll(other));

        static bool IsIll(UnitBase inUnit) => inUnit.ActiveDebuffDic.ContainsKey(eDebuffType.POISON_MUSHROOM);
    }

    [Fact]
    public void TheNurseHealsAtOnceAndEverySecond()
    {
        var duel = new Duel(105208, "1: 300|4000", "4: 2000");
        var patient = duel.Add(105206, [], new(-1, 0));
        duel.Begin(isGaugeFull: true);
        patient.statData.currentHp = 100;
        duel.Skirmish.Run(5);
        // 4000 ten-thousandths of 1000 health are 400 over the whole healing, first portion
        // included.
        Assert.Equal(100 + 400, patient.statData.CurrentHp); // all that was promised
        Assert.Equal(0, patient.statData.DefWeight);
    }

    [Fact]
    public void TheWeakestOfTheFamilyMakeRoom()
    {
        var duel = new Duel(105201, "99: 101101|3|2", "2: 1");
        duel.Begin();
        var battle = duel.Skirmish.Battle;
        // The query spawns a bot for each number, so it is turned into an array at once; left
        // lazy, it would spawn new ones whenever it was read.
        var old = new[] { 900, 100, 500 }.Select(health =>
        {
            var bot = battle.Unit.SpawnConsumablePlayerUnit(101101, 1)!;
            bot.statData.currentHp = health;
            return bot;
        }).ToArray();
        battle.Unit.SpawnConsumablePlayerUnit(101102, 1); // no family
        // Raised before the gauge is filled, so that the new bots can be seen to take over the
        // 200.
        duel.Unit.statData.attackValue += 200;
        duel.Unit.statData.currentSp = duel.Unit.statData.SpValue;
        duel.Skirmish.Run(1);
        Assert.All(old, bot => Assert.False(bot.isInBattle));
        var family = battle.Unit.SpawnedConsumablePlayerUnits.Where(bot => bot.UnitId == 101101 && bot.isInBattle).ToArray();
        Assert.Equal(3, family.Length);
        Assert.All(family, bot => Assert.Equal(bot.statData.AttackOriginValue + 200, bot.statData.AttackValue));
    }

    [Fact]
    public void TheBaronCountsItsRaccoonsAgainInEachWave()
    {
        var duel = new Duel(105203, "2: 400|40", "98: 10");
        for (int i = 0; i < 2; i++) duel.Add(101005, []);
        for (int wave = 1; wave <= 3; wave++)
        {
            duel.Unit.BattleReset();
            duel.Unit.SetStartBattle();
            // Two raccoons at 40 each add 80 per wave, and the waves add up: 80, 160, 240.
            Assert.Equal(duel.Unit.InfoData.AtkValue + wave * 2 * 40, duel.Unit.statData.AttackValue);
        }
    }

    [Fact]
    public void TheBaronIsAsFastAsTheCoinsHeEarned()
    {
        var duel = new Duel(105203, "99: 25000|100|180", "11: 20");
        duel.Begin(isGaugeFull: true);
        float before = duel.Unit.statData.AtkSpdValue;
        duel.Blows(1);
        Assert.Equal(1.2f * before, duel.Unit.statData.AtkSpdValue, 3);
        // A refresh has to arrive at the same speed, neither dropping the fifth gained nor adding
        // it twice.
        duel.Unit.RefreshStat();
        Assert.Equal(1.2f * before, duel.Unit.statData.AtkSpdValue, 3);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(7.5, true)]
    [InlineData(8.5, false)]
    public void ThePupIsAWolfForWholeSeconds(double seconds, bool isWolf)
    {
        var duel = new Duel(105211, "1: 8");
        duel.Begin(isGaugeFull: true);
        var pup = (Unit_105211)duel.Unit;
        while (!pup.IsWolf) duel.Skirmish.Run(Skirmish.FRAME);
        pup.statData.currentSp = -1; // it does not change again
        // Counted from the frame of the change: with 8 seconds given, 7.5 is still a wolf and 8.5
        // no longer.
        duel.Skirmish.Run(seconds);
        Assert.Equal((isWolf, isWolf), (pup.IsWolf, pup.unitGO.Picture == "105211-wolf"));
    }

    [Theory]
    [InlineData(105211, "1: 8")]
    [InlineData(103003, "1 always: 16000|450")]
    public void ABlowReachesWhomTheyWalkedUpTo(int id, string skill)
    {
        var duel = new Duel(id, skill);
        // Set before the start and well away, so the unit has to walk before its blows can land.
        duel.Target.WorldPosition = new(8, 3);
        duel.Begin(isGaugeFull: true);
        Assert.Equal(6, duel.Blows(6, 10).Length);
    }

    [Theory]
    [InlineData(102006, "1: 15000")]
    [InlineData(105007, "98: 200")]
    public void AStunBringsThemBackIntoSight(int id, string skill)
    {
        var duel = new Duel(id, skill);
        duel.Begin();
        while (duel.Unit.HasGauges) duel.Skirmish.Run(Skirmish.FRAME);
        // A single point of damage, to show that being hit does not end the hiding, while the stun
        // below does.
        duel.Unit.OnDamaged(null, eDamageType.NORMAL, 1, true);
        Assert.False(duel.Unit.HasGauges, "A blow shows where it hides.");
        duel.Unit.ChangeState(StunState.Instance, 1);
        Assert.True(duel.Unit.HasGauges && duel.Unit.HpBar.IsActive);
    }

    /// <summary>So little health that no share of it is left.</summary>
    [Fact]
    public void TheChameleonBlendsInWithOnePointAtLeast()
    {
        // One ten-thousandth of 1000 health is 0.1, which would round down to nothing and mean
        // death.
        var duel = new Duel(105206, "2: 1|500");
        duel.Begin();
        duel.Unit.OnDamaged(null, eDamageType.NORMAL, 5000, true);
        Assert.Equal((true, 1, 1f / 1000), (duel.Unit.isInBattle, duel.Unit.statData.CurrentHp, duel.Unit.HpBar.curAmount));
    }

    [Fact]
    public void TheTurtlesFallStunsAndMendsTheBeaver()
    {
        var duel = new Duel(105210, "1: 500|200|350", "2: 150|250", "3: 2500");
        duel.Begin(isGaugeFull: true);
        duel.Skirmish.Run(1.5);
        var guard = Assert.IsType<Unit_101102>(Assert.Single(duel.Skirmish.Battle.Unit.SpawnedConsumablePlayerUnits));
        Assert.Same(guard, duel.Target.MainTarget?.TargetUnit);
        // Wipes out whatever state the target was in, so that the stun found at the end comes from
        // the guard's death.
        duel.Target.ChangeState(IdleState.Instance);
        duel.Unit.statData.currentHp = 100;
        guard.CallDead();
        // The 100 left plus 250, a quarter of 1000.
        Assert.Equal(350, duel.Unit.statData.CurrentHp);
        Assert.Equal(StunState.Instance, duel.Target.CurrentState);
    }

    /// <summary>
    /// Runs a duel with a single skill and returns as many blows as the caller expects, so that the
    /// order can be compared as a whole.
    /// </summary>
    private static int[] Fight(int inId, bool isGaugeFull, int inBlows, string inSkill)
    {
        var duel = new Duel(inId, inSkill);
        duel.Begin(isGaugeFull);
        return duel.Blows(inBlows);
    }
}
