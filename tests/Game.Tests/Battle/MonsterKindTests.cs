/*
 * Checks the special traits of single kinds of monster. Fight places plain fighters in a row, in
 * the order of the list ours, sets the monster at 3, 0 and begins. The test then strikes by hand,
 * lets time pass with Run, or calls Release to fill the gauge and wait for the skill. Losses are
 * read from health or through a hook in OnDamageFuncDic. Tests that fight twice in one skirmish
 * end the wave, dispose of the unit control and clear ours in between, so that ours[0] is the new
 * fighter.
 */
using System.Numerics;
using Fair.Game.Battle.Kinds;

namespace Fair.Game.Tests.Battle;

/// <summary>What tells monsters apart. Ours are plain fighters with 100 attack and 1000 health.</summary>
public sealed class MonsterKindTests
{
    private readonly Skirmish skirmish = new(inReal: Skirmish.BOSS);
    private readonly List<Bruiser> ours = [];

    /// <summary>
    /// A million damage costs it 1 health and a critical blow 2, which makes 3 below the start.
    /// </summary>
    [Fact]
    public void APebbleSnailCountsBlowsNotTheirStrength()
    {
        var snail = Fight(201015);
        int health = snail.statData.CurrentHp;
        ours[0].Strike(snail, hit => hit.Damage = 1_000_000);
        Assert.Equal(health - 1, snail.statData.CurrentHp);
        ours[0].Strike(snail, hit => hit.DamageType = eDamageType.CRITICAL);
        Assert.Equal(health - 3, snail.statData.CurrentHp);
    }

    [Fact]
    public void AHollowTrumpetTakesAShareOfHealthWithEveryFourthBlast()
    {
        var trumpet = Fight(201016, -1);
        var taken = new List<int>();
        Watch(ours[0], taken);
        skirmish.Run(12);
        int plain = trumpet.statData.AttackValue;
        // The fourth is 8 percent of the target's 1000 health, and the fifth shows that the count
        // starts again.
        Assert.Equal([plain, plain, plain, 80, plain], taken.Take(5));
    }

    /// <summary>
    /// A plain blow costs the striker a share of the thistle's health, not of the damage dealt; the
    /// same blow as a skill costs nothing.
    /// </summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void AThistlePricksThoseWhoStrikePlainly(bool isSkill, bool isPricked)
    {
        var thistle = Fight(201017);
        int before = ours[0].statData.CurrentHp;
        ours[0].Strike(thistle, isSkill: isSkill);
        int thorns = isPricked ? Ratio.Of(thistle.statData.HpValue, 30) : 0;
        Assert.Equal(thorns, before - ours[0].statData.CurrentHp);
    }

    [Fact]
    public void AHushMaskPunishesShowsOfSkillButNotTwiceInARow()
    {
        Fight(201018);
        var losses = new List<int>();
        Watch(ours[0], losses);
        ours[0].SkillAction!(ours[0]);
        Assert.Empty(losses); // it has only just arrived
        skirmish.Run(3.1);
        // Blows taken during the wait are dropped, so that the list holds what the two shows
        // bring: one loss for both.
        losses.Clear();
        ours[0].SkillAction!(ours[0]);
        ours[0].SkillAction!(ours[0]);
        Assert.Equal([Ratio.Of(ours[0].statData.HpValue, 2000)], losses);
    }

    [Fact]
    public void GnatsDoubleOnlySoFarAndInEachFightAnew()
    {
        for (int fight = 0; fight < 2; fight++)
        {
            var gnat = Fight(201019);
            // Ours must not kill the gnats by themselves; the strikes below are made by hand,
            // which a stun does not prevent.
            foreach (var one in ours) one.ChangeState(StunState.Instance, 1000);
            for (int i = 0; i < 10; i++)
            {
                skirmish.Run(4.1);
                // A copy is walked, since a strike can add clones to the live list. Ten rounds are
                // enough to run into the limit of four.
                foreach (var one in skirmish.Battle.Unit.SpawnedConsumableEnemyUnits.Append(gnat).ToArray()) ours[0].Strike(one, hit => hit.Damage = 1);
            }
            var clones = skirmish.Battle.Unit.SpawnedConsumableEnemyUnits;
            Assert.Equal(4, clones.Count);
            Assert.True(clones[0].statData.CurrentHp <= Ratio.Of(gnat.statData.HpValue, 4000));
            skirmish.Arena.EndWave();
            skirmish.Battle.UnitControl.Dispose();
            ours.Clear();
        }
    }

    [Fact]
    public void ARootCrawlerDigsAwayFromOneDeadlyBlowToWhoeverIsFarthest()
    {
        var crawler = Fight(201021);
        // Joins after the start at 12 from the crawler, against 3 for ours[0], so it is the
        // farthest when the deadly blow lands.
        var far = AddOurs(-9);
        ours[0].Strike(crawler, hit => hit.Damage = 100_000);
        Assert.Equal(Ratio.Of(crawler.statData.HpValue, 2500), crawler.statData.CurrentHp);
        Assert.Equal(crawler.UnitAreaSize, Vector2.Distance(crawler.WorldPosition, far.WorldPosition), 3);
        Assert.True(far.statData.CurrentHp < far.statData.HpValue);
        ours[0].Strike(crawler, hit => hit.Damage = 100_000);
        Assert.False(crawler.isInBattle);
        ours[0].Strike(crawler, hit => hit.Damage = 1);
        Assert.Equal(0, crawler.statData.CurrentHp);
    }

    [Fact]
    public void ARotCapPoisonsOneAfterAnother()
    {
        Fight(201023, -1, -2, -3);
        skirmish.Run(7);
        Assert.All(ours, one => Assert.Contains(eDebuffType.POISON, one.ActiveDebuffDic));
    }

    [Fact]
    public void AGloomBellSlowsThoseNearIt()
    {
        var bell = Fight(201024, 1, -9);
        // Stunned, the bell does not fight, so the slowing at distance 2 and its absence at 12
        // come from nearness.
        bell.ChangeState(StunState.Instance, 100);
        skirmish.Run(1.1);
        Assert.Equal(0.8f, ours[0].statData.AtkSpdValue, 3);
        Assert.Equal(0.7f, ours[0].statData.HealWeight, 3);
        Assert.Equal(1, ours[1].statData.AtkSpdValue);
    }

    [Fact]
    public void APowderKegShootsInTurnsAndItsEndStuns()
    {
        var keg = Fight(201025, -0.5f, -1);
        var order = new List<int>();
        for (int i = 0; i < 2; i++)
        {
            // The handler needs its own copy: the loop variable is shared, and both handlers would
            // report 2.
            int who = i;
            ours[i].OnDamageFuncDic["test"] = damage =>
            {
                order.Add(who);
                return damage;
            };
        }
        skirmish.Run(9);
        Assert.True(order.Count >= 4);
        Assert.DoesNotContain(true, order.Zip(order.Skip(1), (one, next) => one == next));
        var far = AddOurs(-9);
        // Back to idle first, so that a stun seen afterwards comes from the keg's end.
        ours[0].ChangeState(IdleState.Instance);
        ours[0].Strike(keg, hit => hit.Damage = 100_000);
        skirmish.Run(0.6);
        Assert.Equal(StunState.Instance, ours[0].CurrentState);
        Assert.NotEqual(StunState.Instance, far.CurrentState);
    }

    [Fact]
    public void AKegThatFallsLastKeepsQuiet()
    {
        var keg = Fight(201025, 2.5f);
        ours[0].Strike(keg, hit => hit.Damage = 100_000);
        // The phase ends after the deadly blow but before the 0.6 seconds within which a keg's end
        // otherwise stuns.
        skirmish.Arena.Scene.IsSimulatePhase = false;
        skirmish.Run(0.6);
        Assert.NotEqual(StunState.Instance, ours[0].CurrentState);
    }

    /// <summary>The great ones feel no second stun before four seconds after the first; lesser ones do, and some never feel any.</summary>
    [Theory]
    [InlineData(202002, true, false, true)]
    [InlineData(202003, true, false, true)]
    [InlineData(201012, true, true, true)]
    [InlineData(202004, false, false, false)]
    [InlineData(201014, false, false, false)]
    [InlineData(203004, false, false, false)]
    [InlineData(203104, true, true, true)]
    public void StunsHold(int inId, bool isFirst, bool isSecond, bool isLast)
    {
        var monster = Fight(inId);
        // Blows come at about 1, 3.1 and 7.1 seconds. The first stun of 2 seconds has run out by
        // the second blow, so a monster found stunned there has been stunned anew.
        skirmish.Run(1);
        Assert.Equal(isFirst, IsStunned());
        skirmish.Run(2.1);
        Assert.Equal(isSecond, IsStunned());
        skirmish.Run(4);
        Assert.Equal(isLast, IsStunned());

        bool IsStunned()
        {
            ours[0].Strike(monster, hit =>
            {
                hit.Damage = 0;
                hit.Stun(2);
            });
            return monster.CurrentState == StunState.Instance;
        }
    }

    [Fact]
    public void TheEmptyArmourHealsFromBlowsWhileItShines()
    {
        var armour = (MonsterSkillPointUnitBase)Fight(202001, 2.5f);
        armour.statData.currentHp = 1000;
        Release(armour);
        int before = armour.statData.CurrentHp;
        ours[0].Strike(armour, hit => hit.Damage = 10);
        // The blow still takes its 10 and the healing comes on top, so both are in the sum.
        Assert.Equal(before + Ratio.Of(armour.statData.HpValue, 8) - 10, armour.statData.CurrentHp);
        // Longer than the shine lasts: the same blow now costs 10 and heals nothing.
        skirmish.Run(3.1);
        before = armour.statData.CurrentHp;
        ours[0].Strike(armour, hit => hit.Damage = 10);
        Assert.Equal(before - 10, armour.statData.CurrentHp);
    }

    [Theory]
    [InlineData(202002)]
    [InlineData(203003)]
    public void TheyPushEverybodyToTheEdgeOfTheirReach(int inId)
    {
        var drum = (MonsterSkillPointUnitBase)Fight(inId, 2.2f, 2.4f);
        foreach (var one in ours) one.statData.currentHp = one.statData.hpValue = 1_000_000;
        // One pushes when its gauge is full, the other of itself within 0.6 seconds of the start.
        if (inId == 202002) Release(drum);
        else skirmish.Run(0.6);
        // Held still, so that they stay where the push leaves them instead of walking back into
        // reach.
        foreach (var one in ours) one.ChangeState(StunState.Instance, 9);
        skirmish.Run(0.15);
        Assert.All(ours, one => Assert.Equal(drum.statData.AttackRange, Vector2.Distance(one.WorldPosition, drum.WorldPosition), 1));
    }

    [Fact]
    public void TheNightCricketLeapsAtTheFarthest()
    {
        var cricket = Fight(202003, 2, -4);
        skirmish.Run(0.9);
        Assert.True(Vector2.Distance(cricket.WorldPosition, ours[1].WorldPosition) < 1.5f);
        Assert.Equal(ours[1], cricket.MainTarget?.TargetUnit);
    }

    [Fact]
    public void TheWaxCountessAnswersSkillsWithFireAndComesHerselfInEveryLife()
    {
        for (int life = 0; life < 2; life++)
        {
            var countess = Fight(202004, -4);
            // The stun keeps her own fighting out of it; she answers a skill all the same. Missing
            // gauges are the sign that she is on her way.
            countess.ChangeState(StunState.Instance, 100);
            ours[0].statData.hpValue = ours[0].statData.currentHp = 1_000_000;
            ours[0].SkillAction!(ours[0]);
            Assert.False(countess.HasGauges);
            skirmish.Run(0.7);
            Assert.True(countess.HasGauges);
            Assert.Equal(countess.UnitAreaSize * 1.2f, Vector2.Distance(countess.WorldPosition, ours[0].WorldPosition), 1);
            skirmish.Run(1);
            Assert.True(ours[0].statData.CurrentHp < ours[0].statData.HpValue);
            skirmish.Battle.Pause().Dispose(); // her rest is not over with it
            Assert.False(ComesAgain());
            skirmish.Run(7);
            Assert.True(ComesAgain());
            countess.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
            Assert.False(countess.shadowTrans.IsActive, "She falls on her way, and leaves no shadow behind.");
            skirmish.Arena.EndWave();
            skirmish.Battle.UnitControl.Dispose();
            ours.Clear();

            bool ComesAgain()
            {
                // Placed 5 away, so that she has a way to go if she answers.
                ours[0].WorldPosition = countess.WorldPosition + new Vector2(5, 0);
                ours[0].SkillAction!(ours[0]);
                return !countess.HasGauges;
            }
        }
    }

    [Fact]
    public void TheBoneShepherdRaisesEachWhoFallsOnHisGroundOnce()
    {
        var shepherd = (Unit_202005)Fight(202005, 2, 1.5f, -20);
        foreach (var one in ours) one.statData.currentHp = 1;
        int attack = shepherd.statData.AttackValue;
        // With 1 health left, the two near him fall to the skill and are raised; the one at -20 is
        // out of reach and must not count.
        Release(shepherd);
        Assert.Equal(2, skirmish.Battle.Unit.SpawnedConsumableEnemyUnits.Count(static unit => unit is Unit_201010));
        Assert.Equal(attack + 2 * Ratio.Of(shepherd.statData.AttackOriginValue, 500), shepherd.statData.AttackValue);
        shepherd.SpawnSkeleton(ours[0].spawnId, default);
        Assert.Equal(2, skirmish.Battle.Unit.SpawnedConsumableEnemyUnits.Count);
    }

    [Fact]
    public void TheMoonMothDrivesHerSideOnAndMissingHerMakesHerAngry()
    {
        skirmish.Arena.AddMonster(201002, 1, new Vector2(5, 5));
        var moth = (MonsterSkillPointUnitBase)Fight(202006, 2.5f);
        var stub = skirmish.Battle.Unit.SpawnedEnemyUnits[0];
        Assert.Equal([1000, 1000], new[] { moth, stub }.Select(static unit => unit.statData.DodgeProb));
        Release(moth);
        Assert.Equal(1.3f, stub.statData.AtkSpdValue, 3);
        skirmish.Run(5.1);
        Assert.Equal(1, stub.statData.AtkSpdValue, 3);
        // The miss raises her attack, measured on its origin value and not on what it has become
        // in the fight.
        moth.OnDamaged(ours[0], eDamageType.MISS, 10, false);
        Assert.Equal(Ratio.Of(moth.statData.AttackOriginValue, 13000), moth.statData.AttackValue);
    }

    [Fact]
    public void TheRootWormComesUpBesideTheWeakestAndShakesTheGround()
    {
        var worm = (MonsterSkillPointUnitBase)Fight(202007, 2, -5, -5.5f);
        ours[1].statData.currentHp = 5;
        int attack = worm.statData.AttackValue;
        // This stun of one second is over before the check at 1.1, so one found then is the
        // worm's. Release would hold ours for 100 seconds and hide the difference, hence AddSp.
        foreach (var one in ours) one.ChangeState(StunState.Instance, 1);
        worm.AddSp(100);
        skirmish.Run(1.1);
        Assert.False(ours[1].isInBattle);
        Assert.True(Vector2.Distance(worm.WorldPosition, new Vector2(-4, 0)) < 0.5f);
        Assert.Equal(attack + Ratio.Of(attack, 1500), worm.statData.AttackValue);
        Assert.Equal(StunState.Instance, ours[2].CurrentState);
        Assert.NotEqual(StunState.Instance, ours[0].CurrentState);
    }

    [Fact]
    public void TheOldScarecrowCallsFriends()
    {
        var scarecrow = (MonsterSkillPointUnitBase)Fight(202008, 2);
        Release(scarecrow);
        var friends = skirmish.Battle.Unit.SpawnedConsumableEnemyUnits;
        Assert.Equal(2, friends.Count);
        Assert.All(friends, friend => Assert.Contains(friend.UnitId, (int[])[201001, 201005]));
    }

    [Fact]
    public void MotherScalesStrikesTheStrongestAndRemembersHerFallen()
    {
        var stub = skirmish.Arena.AddMonster(201002, 1, new Vector2(9, 9))!;
        var scales = (MonsterSkillPointUnitBase)Fight(202009, 2.5f, -7, -8, -9);
        // With 1 attack the first is the weakest of four and is spared; the other three, at 100,
        // lose 250 health each.
        ours[0].statData.attackValue = 1;
        Release(scales);
        Assert.Equal([1000, 750, 750, 750], ours.Select(static one => one.statData.CurrentHp));
        ours[0].Strike(stub, hit => hit.Damage = 100_000);
        Assert.Equal(2, scales.statData.CurrentSp);
        // The stub's death gives her 2 points and costs ours 80 health in total, whoever bears it.
        Assert.Equal(1000 + 3 * 750 - 80, ours.Sum(static one => one.statData.CurrentHp));
    }

    [Theory]
    [InlineData(202010, 1500)]
    [InlineData(203005, 1500)]
    public void OnceAFightTheGreatestHoldOut(int inId, int inShare)
    {
        var monster = Fight(inId, -9);
        int least = Ratio.Of(monster.statData.HpValue, inShare);
        // Neither a shield nor a dodge may take part, or the health left would not be exactly the
        // share.
        monster.statData.shieldValue = monster.statData.dodgeProb = 0;
        ours[0].Strike(monster, hit => hit.Damage = int.MaxValue);
        Assert.Equal(least, monster.statData.CurrentHp);
        if (inId == 202010)
        {
            skirmish.Run(5.1);
            // One healing a second makes about five in this time; one more or less is allowed for
            // when the first comes.
            Assert.InRange(monster.statData.CurrentHp, least + 4 * Ratio.Of(monster.statData.HpValue, 200), least + 6 * Ratio.Of(monster.statData.HpValue, 200));
        }
        else Assert.Single(skirmish.Battle.Unit.SpawnedConsumableEnemyUnits); // one rock for the only one of us, and its chip
        monster.statData.dodgeProb = 0;
        ours[0].Strike(monster, hit => hit.Damage = int.MaxValue);
        Assert.False(monster.isInBattle);
    }

    /// <summary>A monster at 3, 0 against plain fighters at these places of its row.</summary>
    private MonsterUnitBase Fight(int inId, params float[] inOurs)
    {
        // Without places one fighter stands at 0, so ours[0] exists either way.
        foreach (float x in inOurs.Length == 0 ? [0f] : inOurs) AddOurs(x);
        var monster = skirmish.Arena.AddMonster(inId, 1, new Vector2(3, 0))!;
        skirmish.Begin();
        return monster;
    }

    private Bruiser AddOurs(float inX)
    {
        var one = skirmish.AddOurs(inX);
        one.Plain = true;
        // The stats are worked out again after Plain is set. Health is then filled by hand, so
        // that one who joins after Begin also starts whole.
        one.RefreshStat();
        one.statData.currentHp = one.statData.HpValue;
        ours.Add(one);
        return one;
    }

    /// <summary>
    /// The hook returns the damage as it came, so watching changes nothing. Its key is fixed: a
    /// second Watch on the same unit replaces the first.
    /// </summary>
    private static void Watch(UnitBase inUnit, List<int> inTaken) => inUnit.OnDamageFuncDic["test"] = damage =>
    {
        inTaken.Add(damage);
        return damage;
    };

    /// <summary>Ours stand still while its gauge is full and its skill strikes.</summary>
    private void Release(MonsterSkillPointUnitBase inMonster)
    {
        // The stun outlasts this method, so later steps of a test have no blows of ours to reckon
        // with but those struck by hand.
        foreach (var one in ours) one.ChangeState(StunState.Instance, 100);
        bool isDone = false;
        // The handler is in place before the gauge fills, so a skill that strikes at once is not
        // missed. It gets up to 300 frames, and one more afterwards lets its effects land.
        inMonster.SkillAction += _ => isDone = true;
        inMonster.AddSp(100);
        for (int i = 0; i < 300 && !isDone; i++) skirmish.Run(Skirmish.FRAME);
        Assert.True(isDone);
        skirmish.Run(Skirmish.FRAME);
    }
}
