/*
 * Checks how a single blow is worked out and what it sets off: damage, defence, shield, health,
 * dodging, reflection, splash, credit and healing. The constructor puts one attacker against one
 * target and starts the fight for each test. It then writes round stats over both, so most
 * expected numbers can be checked by hand. Some tests call the target's damage method directly,
 * while others go through a full strike with a callback that alters the hit. What the attacker is
 * told is collected by a small listener that must be attached before the blow.
 */
namespace Fair.Game.Tests.Battle;

public sealed class DamageTests
{
    private readonly Skirmish skirmish = new();
    private readonly Bruiser ours;
    private readonly Brute theirs;

    public DamageTests()
    {
        ours = skirmish.AddOurs();
        theirs = skirmish.AddTheirs();
        skirmish.Begin();
        ours.statData.criProbOriginValue = 0;
        // Health is written after Begin, so nothing done at the start of the fight can overwrite
        // it. Critical chance is zero so that no test meets a critical hit unasked.
        Give(theirs, 1000);
        Give(ours, 1000);
    }

    /// <summary>
    /// The fixed part is added last and is not multiplied by a critical hit: 120 * 1.5 + 10 = 190,
    /// and with a certain critical (10000) 120 * 1.5 * 1.8 + 10 = 334. Results below zero become 0,
    /// as in 120 * 0.1 - 50.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 10, 0, 190)]
    [InlineData(1.5f, 10, 10000, 334)]
    [InlineData(-2f, 0, 0, 0)]
    [InlineData(0.1f, -50, 0, 0)]
    public void AHitIsDamageTimesWeightsAndAFixedRest(float weight, int plus, int critical, int expected)
    {
        ours.statData.criProbOriginValue = critical;
        ours.statData.criValue = 1.8f;
        var hit = new UnitDamageData(true);
        hit.Init();
        hit.Ready(ours, false);
        (hit.DamageWeight, hit.FixedDamage) = (weight, plus);
        hit.SetDamage(120);
        Assert.Equal(expected, hit.ApplyDamage);
    }

    /// <summary>
    /// Defence comes first and fractions are dropped: 101 * 0.75 = 75.75 costs 75. A shield of 50
    /// takes its part of 80 and leaves 30 for health. The last number is what the attacker hears:
    /// 30 when the shield breaks, 80 when it holds.
    /// </summary>
    [Theory]
    [InlineData(101, 0.25f, 0, 75, 0, 75)]
    [InlineData(80, 0f, 50, 30, 0, 30)]
    [InlineData(80, 0f, 100, 0, 20, 80)]
    [InlineData(1, 0.01f, 0, 0, 0, 0)]
    public void DefenceThenShieldThenHealth(int damage, float defence, int shield, int lostHp, int leftShield, int dealt)
    {
        (theirs.statData.defWeight, theirs.statData.shieldValue) = (defence, shield);
        var heard = new Listener(ours);
        theirs.OnDamaged(ours, eDamageType.NORMAL, damage, false);
        Assert.Equal((1000 - lostHp, leftShield), (theirs.statData.currentHp, theirs.statData.shieldValue));
        Assert.Equal(dealt, heard.Dealt);
    }

    [Theory]
    [InlineData(2499, false)]
    [InlineData(2500, true)]
    public void DodgingIsOneDraw(int draw, bool isHit)
    {
        theirs.statData.dodgeProb = 2500;
        // The forced number replaces chance. A draw below 2500 dodges, and 2500 itself already
        // hits.
        skirmish.Battle.Well512.Force(draw);
        Assert.Equal(isHit, theirs.OnDamaged(ours, eDamageType.NORMAL, 10, false));
    }

    [Fact]
    public void WhatIsSentBackIsReducedByDefenceAndNeverReturns()
    {
        // Both sides reflect half. Of 75 damage 37.5 goes back, and the attacker's defence halves
        // that to about 19, leaving 981. The target stays at 925, so the attacker's own reflection
        // did not answer.
        theirs.statData.dmgRefWeight = ours.statData.dmgRefWeight = 0.5f;
        ours.statData.defWeight = 0.5f;
        theirs.OnDamaged(ours, eDamageType.NORMAL, 75, false);
        Assert.Equal((981, 925), (ours.statData.currentHp, theirs.statData.currentHp));
    }

    [Fact]
    public void EachTargetOfASplashGetsTheHitAsItWasSent()
    {
        var near = skirmish.AddTheirs(2);
        var far = skirmish.AddTheirs(6);
        foreach (var unit in (Brute[])[near, far]) Give(unit, 1000);
        // The card makes each hit on a new target harder ; on the way from one to the next it must not add up.
        skirmish.AddCard(eUpgradeType.ENHANCE_FIRST_ATTACK);
        // The fight has already begun when the card is added, so the unit's upgrades are refreshed
        // by hand.
        ours.Upgrades.UpdateActiveUpgrade();
        ours.statData.attackValue = 100;
        ours.Strike(theirs, hit => hit.DamageRange = 1.5f);
        // Each target in range loses 180 from an attack of 100. If the card's bonus piled up, the
        // second would lose more. The packet must still read 100 afterwards.
        Assert.Equal((820, 820, 1000), (theirs.statData.currentHp, near.statData.currentHp, far.statData.currentHp));
        Assert.Equal((100, 1.5f), (ours.Packet.Damage, ours.Packet.DamageRange));
    }

    [Fact]
    public void AReactionInTheMiddleOfADeliveryLeavesTheHitAlone()
    {
        ours.statData.attackValue = 100;
        // This runs while the hit is being delivered and empties the attacker's packet. The stun
        // and the 100 damage must arrive all the same.
        theirs.OnDamageFuncDic["counter"] = _ =>
        {
            ours.Packet.Init(); // as the attacker does when it dies, or strikes again
            return 0;
        };
        ours.Strike(theirs, hit =>
        {
            hit.ApplyStatusType = eUnitStatusType.STUN;
            hit.ApplyStatusSec = 2;
        });
        Assert.Equal(StunState.Instance, theirs.CurrentState);
        Assert.Equal(900, theirs.statData.currentHp);
    }

    [Fact]
    public void TheLastBlowAndAllWhoHelpedAreCreditedOnce()
    {
        var helper = skirmish.AddOurs(0, 1);
        var heard = new Listener(ours);
        var helped = new Listener(helper);
        helper.Strike(theirs, hit => hit.Damage = 1);
        ours.Strike(theirs, hit => hit.Damage = 5000);
        Assert.False(theirs.isInBattle);
        // The one who strikes the last blow counts as a killer and as involved, the helper as
        // involved only.
        Assert.Equal((1, 1, 0, 1), (heard.Kills, heard.Involved, helped.Kills, helped.Involved));
        Assert.Equal(1, skirmish.Battle.LastKilledMonsterCount[Skirmish.THEIRS]);
    }

    /// <summary>
    /// 1500 stands for 15 % of 1000 health. At 151 left the target lives, at exactly 150 it dies.
    /// </summary>
    [Theory]
    [InlineData(849, false)]
    [InlineData(850, true)]
    public void ExecutionEndsWhoeverIsNearlyDone(int damage, bool isDead)
    {
        skirmish.AddModifier(eBattleEffectType.EXECUTION, 1500);
        theirs.OnDamaged(null, eDamageType.NORMAL, damage, false);
        Assert.Equal(isDead, !theirs.isInBattle);
    }

    [Fact]
    public void HealingStopsAtTheTopAndCountsWhatWasGiven()
    {
        ours.statData.healWeightAddValues["wound"] = -0.4f;
        ours.statData.currentHp = 970;
        ours.OnHealed(100);
        ours.OnHealed(100);
        Assert.Equal(1000, ours.statData.currentHp);
        // A heal of 100 weighted by 1 - 0.4 is 60, of which only 30 fit below 1000. After both
        // heals the log holds 60, the weighted amount of one.
        Assert.Equal(60, skirmish.Arena.Log.Healed[ours.spawnId]);
    }

    private static void Give(UnitBase inUnit, int inHp)
    {
        inUnit.statData.hpValue = inUnit.statData.currentHp = inHp;
        inUnit.statData.defWeight = 0;
    }

    /// <summary>What an attacker is told.</summary>
    private sealed class Listener
    {
        public Listener(Bruiser inUnit)
        {
            inUnit.Dealt += damage => Dealt += damage;
            inUnit.Killed += () => Kills++;
            inUnit.Helped += () => Involved++;
        }

        public int Dealt { get; private set; }

        public int Kills { get; private set; }

        public int Involved { get; private set; }
    }
}
