/*
 * Checks the numbers of single units on both sides: health by level, passive skills, the draw
 * among skills, the skill gauge, bosses and the coins a kill leaves. Tests that need units take
 * them from a Skirmish, and those that need a running fight call Begin before they act. Where
 * chance decides, the next draws are forced, so that a case can sit right at the edge of a
 * threshold. xUnit builds a new instance for each case, so no fight leaks into the next.
 */
namespace Fair.Game.Tests.Battle;

public sealed class PlayerUnitTests
{
    private readonly Skirmish skirmish = new();

    [Fact]
    public void LevelsAddACeiledShareOfTheBase()
    {
        var row = skirmish.Battle.LocalSheet.UnitInfo.UnitDic[Skirmish.OURS];
        var first = skirmish.AddOurs();
        var fifth = skirmish.AddOurs(inLevel: 5);
        Assert.Equal(row.AtkRange + 1, first.statData.AttackRange);
        // The step is rounded up once and then taken four times, from level 1 to 5; rounding only
        // the total could come out lower.
        int growth = (int)Math.Ceiling((decimal)row.HpUpgradePerValue * row.HpValue);
        int percent = fifth.abilityData.activeStatAbilityList.Where(skill => PassiveStats.OfPlayer(skill.SkillIndex).HasFlag(PassiveStat.Hp)).Sum(skill => skill.SkillValues[0]);
        int before = row.HpValue + 4 * growth;
        // Passive shares are ten-thousandths of the levelled health, rounded up again: 250 on 1001
        // health adds 26.
        Assert.Equal(before + (int)Math.Ceiling(before * percent / 10000m), fifth.statData.HpValue);
    }

    [Theory]
    [InlineData(100, 100, 0, 0, 0, 0, 0)]
    [InlineData(104, 0, 0, 0, 0, 100, 0)]
    [InlineData(200, 100, 100, 0, 0, 0, 0)]
    [InlineData(204, 0, 0, 100, 100, 0, 0)]
    [InlineData(206, 0, 0, 0, 0, 0, 100)]
    [InlineData(207, 100, 0, 0, 0, 100, 0)]
    [InlineData(99, 0, 0, 0, 0, 0, 0)]
    public void PassiveSkillsRaiseWhatTheirNumberSays(int index, int hp, int attack, int speed, int critical, int defence, int points)
    {
        var bonus = new UnitStatBonus();
        bonus.Add(PassiveStats.OfPlayer(index), 100);
        Assert.Equal((hp, attack, speed, critical, defence, points),
            (bonus.Hp, bonus.Attack, bonus.AttackSpeed, bonus.CriticalProb, bonus.Defence, bonus.SkillPoints));
    }

    [Theory]
    [InlineData(104, PassiveStat.None)]
    [InlineData(206, PassiveStat.None)]
    [InlineData(207, PassiveStat.Defence)]
    [InlineData(205, PassiveStat.Hp | PassiveStat.Critical)]
    public void MonstersReadSomeNumbersTheirOwnWay(int index, PassiveStat expected) => Assert.Equal(expected, PassiveStats.OfMonster(index));

    /// <summary>
    /// The chances lie end to end: 0 to 29 is the first skill, 30 to 49 the second, the rest a
    /// plain attack. A bonus of 5 moves both edges, to 35 and 55, so only the first skill gains.
    /// Skill 12 stays out despite its 100.
    /// </summary>
    [Theory]
    [InlineData(0, 29, "Skill_1")]
    [InlineData(0, 30, "Skill_2")]
    [InlineData(0, 49, "Skill_2")]
    [InlineData(0, 50, "Attack_1")]
    [InlineData(5, 34, "Skill_1")]
    [InlineData(5, 54, "Skill_2")]
    [InlineData(5, 55, "Attack_1")]
    public void OneDrawDecidesAmongTheSkills(int bonus, int draw, string clip)
    {
        var unit = skirmish.AddOurs();
        skirmish.Begin();
        skirmish.Battle.Chance.Force(draw);
        unit.Roll([(1, 30), (2, 20), (3, 0), (12, 100)], bonus);
        Assert.Equal(clip, unit.unitGO.Animator.State);
    }

    [Fact]
    public void TheGaugeFillsUpToItsCostAndALockedOneNotAtAll()
    {
        var unit = skirmish.AddOurs();
        var heard = new List<int>();
        unit.GetSpAction += heard.Add;
        (unit.statData.spValue, unit.statData.currentSp) = (100, 98);
        unit.AddSP(5, true);
        Assert.Equal(100, unit.statData.currentSp);
        unit.statData.currentSp = -1;
        unit.AddSP(5, true);
        Assert.Equal(-1, unit.statData.currentSp);
        // Heard once over both calls, with the 5 offered and not the 2 that still fitted.
        Assert.Equal([5], heard);
    }

    [Theory]
    [InlineData(Skirmish.THEIRS, false)]
    [InlineData(Skirmish.BOSS, true)]
    public void BossesAreKnownByTheirNumber(int id, bool isBoss) => Assert.Equal(isBoss, skirmish.AddTheirs(inId: id).isBoss);

    [Theory]
    [InlineData(1499, 4)]
    [InlineData(1500, 0)]
    public void PlunderedMonstersLeaveCoins(int draw, int coins)
    {
        skirmish.AddModifier(eBattleEffectType.PLUNDERER, 1500, 4);
        var unit = skirmish.AddTheirs();
        skirmish.Begin();
        // Forced numbers go out in order, the second one to the plunder: 1499 is below its 1500
        // and pays.
        skirmish.Battle.Well512.Force(9999, draw); // it does not dodge
        unit.OnDamaged(null, eDamageType.NORMAL, int.MaxValue, true);
        Assert.Equal(coins, skirmish.Arena.Run.CurrentCoin);
    }
}
