/*
 * Gives the run one or more modifiers, begins a fight and compares a unit's stats with numbers
 * worked out by hand. Modifiers are added before the fight begins; to take them away, a test
 * clears the run's list, resets the unit and begins again, in this order. The constructor makes
 * the unit plain, which the round numbers rely on.
 */
namespace Fair.Game.Tests.Battle;

/// <summary>The run's modifiers on a myth unit of 100 attack, 1000 health and speed 1.</summary>
public sealed class ModifierTests
{
    private readonly Skirmish skirmish = new();
    private readonly Bruiser unit;

    public ModifierTests()
    {
        unit = skirmish.AddOurs();
        unit.Plain = true;
    }

    /// <summary>
    /// Shares are in ten-thousandths: 4000 turns 1000 health into 1400, 2500 turns 100 attack into
    /// 75, and -1500 turns speed 1 into 0.85.
    /// </summary>
    [Theory]
    [InlineData(eBattleEffectType.HEALTH_POWER, 1000, 80, 1f, 2000, 300)]
    [InlineData(eBattleEffectType.HP_INCREASE_HEAL_DECREASE, 1400, 100, 1f, 4000, -5000)]
    [InlineData(eBattleEffectType.HP_DECREASE_AND_INCREASE, 700, 100, 1f, 5000, 200)]
    [InlineData(eBattleEffectType.ATTACK_DECREASE_SPEED_INCREASE, 1000, 75, 1.45f, 2500, 4500)]
    [InlineData(eBattleEffectType.SPEED_DECREASE_MANA_GAIN, 1000, 100, 0.85f, -1500, 2)]
    [InlineData(eBattleEffectType.HP_DECREASE_DODGE, 650, 100, 1f, 3500, 0)]
    [InlineData(eBattleEffectType.MYTH_NERF_OTHERS_BUFF, 700, 70, 1f, 3000, 4000)]
    [InlineData(eBattleEffectType.ALL_STAT_UP, 1150, 115, 1.15f, 1500)]
    [InlineData(eBattleEffectType.NUM_MERIT_DEATH_PENALTY, 1015, 100, 1f, 150, 100)]
    public void AModifierRulesTheFightAndLeavesTheUnitWhenItIsReplaced(
        eBattleEffectType type, int hp, int attack, float speed, params int[] values)
    {
        skirmish.AddModifier(type, values);
        skirmish.Begin();
        Assert.Equal((hp, hp, attack), (unit.statData.HpValue, unit.statData.CurrentHp, unit.statData.AttackValue));
        Assert.Equal(speed, unit.statData.AtkSpdValue, 1e-4f);
        skirmish.Arena.Run.Modifiers.Clear();
        unit.BattleReset();
        skirmish.Begin();
        Assert.Equal((1000, 1000, 100), (unit.statData.HpValue, unit.statData.CurrentHp, unit.statData.AttackValue));
    }

    [Fact]
    public void NoTraceOfAReplacedModifierStays()
    {
        skirmish.Begin();
        var before = Trace();
        unit.BattleReset();
        skirmish.AddModifier(eBattleEffectType.MAGE_DAMAGEUP_MANA_LIMIT, 4000, 30);
        skirmish.AddModifier(eBattleEffectType.CRI_PROB_SWITCH_DAMAGE, 2);
        skirmish.AddModifier(eBattleEffectType.RANGE_LIMIT_SPEED_INCREASE, 5000);
        skirmish.AddModifier(eBattleEffectType.HP_DECREASE_DODGE, 3500, 3000);
        skirmish.Begin();
        // Without this the last comparison would prove little, as it would also pass if the
        // modifiers changed nothing that Trace reads.
        Assert.NotEqual(before, Trace());
        skirmish.Arena.Run.Modifiers.Clear();
        unit.BattleReset();
        skirmish.Begin();
        Assert.Equal(before, Trace());
    }

    [Fact]
    public void EachDeathMakesTheSurvivorsStronger()
    {
        skirmish.AddModifier(eBattleEffectType.DEATH_BUFF, 0, 1000);
        var others = new[] { skirmish.AddOurs(1), skirmish.AddOurs(2) };
        skirmish.Begin();
        foreach (var other in others) other.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        // 1000 is a tenth, and the second death builds on the first: 100, 110, 121.
        Assert.Equal(121, unit.statData.AttackValue);
    }

    [Fact]
    public void ItGrowsWithEachFightFromTheSameGround()
    {
        skirmish.AddModifier(eBattleEffectType.WAVE_HP_ATK_UP, 200);
        // Growth is added, 2 percent of the base for each fight: 102, 104, 106 attack. Compounding
        // would make the third health 1061 instead of 1060. The count has to outlast BattleReset.
        for (int fight = 1; fight <= 3; fight++)
        {
            skirmish.Begin();
            Assert.Equal((100 + 2 * fight, 1000 + 20 * fight), (unit.statData.AttackValue, unit.statData.HpValue));
            unit.BattleReset();
        }
    }

    [Fact]
    public void GrowingAndFaintingComeInTurn()
    {
        skirmish.AddModifier(eBattleEffectType.UPGRADE_AND_STUN, 100, 2500, 50);
        skirmish.Begin();
        // The growth must come between 0.9 and 1.1 seconds, and the faint that comes with it must
        // be over at 1.7.
        skirmish.Run(0.9);
        Assert.Equal((1000, IdleState.Instance), (unit.statData.HpValue, unit.CurrentState));
        skirmish.Run(0.2);
        Assert.Equal((1250, 125, StunState.Instance), (unit.statData.HpValue, unit.statData.AttackValue, unit.CurrentState));
        skirmish.Run(0.6);
        Assert.Equal(IdleState.Instance, unit.CurrentState);
    }

    [Fact]
    public void OneBearsTheHealthOfAll()
    {
        var other = skirmish.AddOurs(inId: 101005);
        skirmish.AddModifier(eBattleEffectType.SHARED_HP_POOL);
        skirmish.Arena.StartWave(0.5f);
        // Which of the two bears the pool is left open, hence Max and Min. A second later it must
        // still be as large, so the sharing is not repeated or undone.
        int pool = Math.Max(unit.statData.HpValue, other.statData.HpValue);
        Assert.True(pool > 1000);
        Assert.Equal(1, Math.Min(unit.statData.HpValue, other.statData.HpValue));
        skirmish.Run(1);
        Assert.Equal(pool, Math.Max(unit.statData.HpValue, other.statData.HpValue));
    }

    private (int, int, int, int, float, float, float) Trace() => (unit.statData.spValue, unit.statData.SpValue, unit.statData.dodgeProb,
        unit.statData.CriProbValue, unit.statData.CriValue, unit.statData.AttackRange, unit.statData.MoveSpeed);
}
