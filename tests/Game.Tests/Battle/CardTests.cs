/*
 * Checks upgrade cards by their effect on one unit's stats, blows and points. Cards are added to
 * the skirmish first and Begin then starts the battle, which is when they reach the unit; a card
 * added later would miss that step. Most card values are in ten-thousandths, so 1000 stands for 10
 * percent. The foe stands far off at 50 and is struck by direct calls.
 */
namespace Fair.Game.Tests.Battle;

/// <summary>Upgrade cards on a unit of 100 attack, 1000 health and attack speed 1.</summary>
public sealed class CardTests
{
    private readonly Skirmish skirmish = new();
    private readonly Bruiser unit;
    private readonly Brute foe;

    public CardTests()
    {
        unit = skirmish.AddOurs();
        foe = skirmish.AddTheirs(50);
    }

    [Theory]
    [InlineData(eUpgradeType.STEP_UPGRADE_STAT_02, 1, 1100, 100, 1f, 1000)]
    [InlineData(eUpgradeType.STEP_UPGRADE_STAT_03, 1, 1000, 110, 1f, 1000)]
    [InlineData(eUpgradeType.STEP_UPGRADE_STAT_04, 1, 1000, 100, 1.1f, 1000)]
    [InlineData(eUpgradeType.ATTACK_INSTEAD_CRITICAL, 1, 1000, 110, 1f, 1000)]
    [InlineData(eUpgradeType.GOLD_ATTACK, 1, 1000, 102, 1f, 1000, 50)]
    [InlineData(eUpgradeType.HEALTHY_SLOT, 3, 4000, 100, 1f, 1000)]
    [InlineData(eUpgradeType.WARRIORS_SLOT, 2, 1200, 100, 1.2f, 1000)]
    [InlineData(eUpgradeType.BLOODY_SLOT, 2, 1000, 120, 1f, 1000)]
    [InlineData(eUpgradeType.ATK_BACK_LINE, 2, 1000, 120, 1f, 1000)]
    [InlineData(eUpgradeType.HP_BACK_LINE, 2, 1200, 100, 1f, 1000)]
    [InlineData(eUpgradeType.ATKSPD_FRONT_LINE, 2, 1000, 100, 1.2f, 1000)]
    [InlineData(eUpgradeType.UNIT_NUM_STAT_UP, 1, 1100, 110, 1.1f, 1000)]
    public void CardsThatChangeTheStatsOfAFight(eUpgradeType type, int level, int hp, int attack, float speed, params int[] values)
    {
        // Matters for GOLD_ATTACK: 4500 coins at 50 for each 1000 come to about 2 percent, so the
        // attack is 102. In the line cards the level multiplies the value, as in HP_BACK_LINE at
        // level 2, with 20 percent and 1200 health.
        skirmish.Arena.Run.CurrentCoin = 4500;
        skirmish.AddCard(type, values);
        Begin(type, level);
        // Current health must have risen with the maximum, so the unit starts unhurt.
        Assert.Equal((hp, hp, attack), (unit.statData.HpValue, unit.statData.CurrentHp, unit.statData.AttackValue));
        Assert.Equal(speed, unit.statData.AtkSpdValue, 1e-4f);
    }

    [Fact]
    public void TheLastStepCardMultipliesTheOthersAndHeals()
    {
        skirmish.AddCard(eUpgradeType.STEP_UPGRADE_STAT_03, 1000);
        skirmish.AddCard(eUpgradeType.STEP_UPGRADE_STAT_05, 1000, 2);
        Begin();
        // The 2 of the last card doubles the 10 percent of the other, which makes 120.
        Assert.Equal(120, unit.statData.AttackValue);
        unit.statData.currentHp = 500;
        unit.OnDealDamage(eDamageType.NORMAL, 100);
        // Dealing 100 gives back 20. Health was lowered to 500 first, since a full unit could not
        // show it.
        Assert.Equal(520, unit.statData.CurrentHp);
    }

    /// <summary>
    /// Type 10 reaches a unit of another id, 20 only the one with the id Skirmish.OURS, and 21 not
    /// even that one. The marked unit has the card in each row.
    /// </summary>
    [Theory]
    [InlineData(10, 101005, true)]
    [InlineData(20, 101005, false)]
    [InlineData(20, Skirmish.OURS, true)]
    [InlineData(21, Skirmish.OURS, false)]
    public void ACardActsOnThoseItIsFor(int targetType, int unitId, bool isActing)
    {
        var other = skirmish.AddOurs(inId: unitId);
        var row = new BattleUpgradeInfo { Id = 1, FunctionType = eUpgradeType.ATTACK_INSTEAD_CRITICAL, TargetType = targetType, UpgradeValues = [1000] };
        var card = new SelectUpgradeData(row, 1);
        // The card is built by hand because it must name the unit it was chosen for, and that has
        // to be there before the battle begins.
        card.DataDic[CardNotes.TARGET_SPAWN_ID] = unit.spawnId;
        skirmish.Battle.Unit.ActiveUpgradeValue[row.FunctionType] = card;
        skirmish.Begin();
        Assert.Equal(isActing, other.Upgrades.ApplyUpgradeDic.ContainsKey(row.FunctionType));
        Assert.True(unit.Upgrades.ApplyUpgradeDic.ContainsKey(row.FunctionType));
    }

    /// <summary>Five plain hits in a row, and what each deals.</summary>
    [Theory]
    [InlineData(eUpgradeType.ENHANCE_FIRST_ATTACK, "150 100 100 100 100", 5000)]
    [InlineData(eUpgradeType.SINGLE_TARGET_DAMAGE_UP, "100 110 120 130 140", 1000)]
    [InlineData(eUpgradeType.HEAL_PER_ATK_A, "100 100 200 100 100", 3, 20000, 0)]
    public void CardsThatChangeThePlainHit(eUpgradeType type, string expected, params int[] values)
    {
        skirmish.AddCard(type, values);
        Begin();
        var dealt = new List<int>();
        unit.Dealt += dealt.Add;
        for (int i = 0; i < 5; i++) unit.Strike(foe);
        Assert.Equal(expected, string.Join(' ', dealt));
    }

    /// <summary>Health in the middle of each second of a fight.</summary>
    [Theory]
    [InlineData(eUpgradeType.HP_RISING_A, "1100 1100 1200 1200 1300")]
    [InlineData(eUpgradeType.HP_RISING_B, "1000 1000 1100 1100 1200")]
    public void HealthRisesInTimeAtOnceOrAfterAWhile(eUpgradeType type, string expected)
    {
        skirmish.AddCard(type, 2, 1000);
        // The second fight expects the same numbers, which proves that the growth does not outlast
        // a reset.
        for (int fight = 0; fight < 2; fight++)
        {
            Begin();
            var most = new List<int>();
            // Readings at 0.5, 1.5 and so on keep clear of the moments when the health changes.
            skirmish.Run(0.5);
            for (int i = 0; i < 5; i++)
            {
                most.Add(unit.statData.HpValue);
                skirmish.Run(1);
            }
            Assert.Equal(expected, string.Join(' ', most));
            unit.BattleReset();
        }
    }

    [Fact]
    public void KillsQuickenForTheRestOfTheRunOrForAWhile()
    {
        skirmish.AddCard(eUpgradeType.ATKSPD_PER_KILL_A, 1000);
        skirmish.AddCard(eUpgradeType.ATKSPD_KILLER_A, 2, 5000);
        Begin();
        foe.statData.currentHp = 1;
        unit.Strike(foe);
        // One kill gives 10 percent for good and 50 percent for 2 seconds, together 1.6. After 2.1
        // seconds only the 10 percent is left.
        Assert.Equal(1.6f, unit.statData.AtkSpdValue, 1e-4f);
        skirmish.Run(2.1);
        Assert.Equal(1.1f, unit.statData.AtkSpdValue, 1e-4f);
        unit.BattleReset();
        Begin();
        // The bonus of the first card outlives the reset without a new kill, and the new start
        // does not add it twice.
        Assert.Equal(1.1f, unit.statData.AtkSpdValue, 1e-4f);
    }

    [Fact]
    public void WhoeverGaveUpSkillsGetsNoPointsFromAnywhere()
    {
        skirmish.AddCard(eUpgradeType.NO_SKILL_STAT_UP, 1000);
        skirmish.AddCard(eUpgradeType.MANUAL_FILL_SP_A, 1, 5000);
        skirmish.AddModifier(eBattleEffectType.SPEED_DECREASE_MANA_GAIN, 0, 5);
        Begin();
        unit.EnterAttack(isSp: true, isSkill: true);
        // Points stand at -1, not 0, and stay there through an SP attack, a plain attack and 3
        // seconds of time, although the other card and the modifier are active too.
        Assert.Equal((1100, 110, -1), (unit.statData.HpValue, unit.statData.AttackValue, unit.statData.currentSp));
        unit.EnterAttack(isSp: false, isSkill: false);
        skirmish.Run(3);
        Assert.Equal((1100, -1), (unit.statData.HpValue, unit.statData.currentSp));
    }

    [Fact]
    public void TheSpSkillIsCastAsOftenAsTheCardSays()
    {
        skirmish.AddCard(eUpgradeType.TWICE_SKILL, 0, 3);
        Begin();
        var full = new List<bool>();
        for (int i = 0; i < 4; i++)
        {
            // Emptied before each cast, so points above 0 afterwards can only come from the card.
            unit.statData.currentSp = 0;
            unit.EnterAttack(isSp: true, isSkill: true);
            full.Add(unit.statData.currentSp > 0);
        }
        // With 3 casts for one gauge, the first two fill it again and the third leaves it empty.
        // The fourth starts a new round.
        Assert.Equal([true, true, false, true], full);
    }

    [Fact]
    public void AfterAKillItLeapsAtAnotherAndStrikesHarder()
    {
        skirmish.AddCard(eUpgradeType.GENOCIDE, 30000, 300);
        var next = skirmish.AddTheirs(4);
        Begin();
        // Enough health to survive the harder strike, and the cooldown below keeps this foe from
        // attacking meanwhile.
        next.statData.hpValue = next.statData.currentHp = 10_000;
        next.attackCoolTime = 100;
        foe.statData.currentHp = 1;
        unit.Strike(foe);
        // Going idle after the kill starts the leap, with no time needing to pass; the run below
        // lets the unit arrive near the other foe at 4.
        unit.ChangeState(IdleState.Instance);
        Assert.True(unit.ForceActionController.IsEnforceActionApply);
        skirmish.Run(0.85);
        Assert.InRange(unit.X, 3.9f, 5);
        int before = next.statData.currentHp;
        unit.Strike(next);
        // Three times the plain 100.
        Assert.Equal(300, before - next.statData.currentHp);
    }

    private void Begin(eUpgradeType inType = default, int inLevel = 1)
    {
        unit.Plain = true; // the sheet's own stats would change with its balance
        // A level above 1 replaces the card by one with the same row, so the card must have been
        // added before; a missing type would fail on the lookup.
        if (inLevel > 1) skirmish.Battle.Unit.ActiveUpgradeValue[inType] = new(skirmish.Battle.Unit.ActiveUpgradeValue[inType].TableData, inLevel);
        skirmish.Begin();
    }
}
