/*
 * Checks what artifacts do to a unit, both broadly and in detail. Fight plays one fixed series of
 * blows with a single artifact and records the figures after each, so that two runs can be
 * compared moment by moment. The other tests use the shared skirmish, mostly through Begin, which
 * gives a plain unit one artifact at level 1 and starts the battle.
 */
namespace Fair.Game.Tests.Battle;

/// <summary>Artifacts at the values of their sheet on a unit of 100 attack and 1000 health.</summary>
public sealed class ArtifactTests
{
    /// <summary>Those that are not named do nothing to units.</summary>
    private const string ALL = """
        101 start: attack+; hit: damage+; boss: damage+; skill: damage+; critical: damage+; stunned: damage+
        102 start: health+; hit: lost+; wound: lost-
        103 start: pace+
        104 start: speed+
        105 stunned: damage+
        106 hit: foe's pace-
        107 start: critical+
        108 start: critical hit+; critical: damage+
        109 hit: damage+; boss: damage+; critical: damage+
        110 start: shield+; wound: shield- lost-
        111 start: points+
        112 start: skills+
        201 boss: damage+
        202 start: attack+; hit: damage+; boss: damage+; skill: damage+; critical: damage+; stunned: damage+
        203 start: health+; hit: lost+; wound: lost-
        204 start: speed+
        207 skill: damage+
        208 wound: lost-
        303 critical: lost-; wound: lost+
        304 start: attack+; hit: damage+; boss: damage+; skill: damage+; critical: damage+; stunned: damage+
        401 skill: points+
        """;

    private readonly Skirmish skirmish = new();

    [Fact]
    public void EveryArtifactForUnitsChangesTheirFight()
    {
        // The fight with id 0 is the baseline that each artifact in the table is held against.
        // Artifacts without any difference are left out, so a new one that affects units must get
        // a line in ALL, in the order of the table.
        var plain = Fight(0);
        Assert.Equal(ALL, string.Join('\n', skirmish.Battle.Table.ArtifactInfo.Values
            .Select(row => (row.Id, Text: Pages.Compare(plain, Fight(row.Id))))
            .Where(static one => one.Text.Length > 0)
            .Select(static one => $"{one.Id} {one.Text}")));
    }

    [Theory]
    [InlineData(1, 500)]
    [InlineData(3, 1000)]
    [InlineData(0, 0)]
    public void TheValueGrowsWithTheLevel(int level, int expected)
    {
        skirmish.Arena.Run.Artifacts[101] = level;
        var bonus = new UnitStatBonus();
        skirmish.AddOurs().Artifacts.SetArtifactStatWeight(bonus);
        Assert.Equal(expected, bonus.Attack);
    }

    /// <summary>
    /// The threshold itself does not count: 100 coins leave the attack at 100, and one more makes
    /// it 108.
    /// </summary>
    [Theory]
    [InlineData(100, 100)]
    [InlineData(101, 108)]
    public void MoreCoinsThanTheThresholdMakeStronger(int coins, int attack)
    {
        skirmish.Arena.Run.CurrentCoin = coins;
        Assert.Equal(attack, Begin(304).statData.AttackValue);
    }

    [Fact]
    public void APlainHitSlowsForTwoSecondsAndASkillDoesNot()
    {
        var unit = Begin(106);
        var foe = skirmish.AddTheirs(30);
        // Enough health to outlive both strikes, as the foe's speed is read after each.
        foe.statData.hpValue = foe.statData.currentHp = 100_000;
        float speed = foe.statData.MoveSpeed;
        unit.Strike(foe, isSkill: true);
        Assert.Equal(speed, foe.statData.MoveSpeed);
        unit.Strike(foe);
        Assert.Equal(speed * 0.9f, foe.statData.MoveSpeed, 1e-4f);
        // The two seconds are fenced in from both sides: still slowed at 1.9, back to the old
        // speed at 2.1.
        skirmish.Run(1.9);
        Assert.Equal(speed * 0.9f, foe.statData.MoveSpeed, 1e-4f);
        skirmish.Run(0.2);
        Assert.Equal(speed, foe.statData.MoveSpeed, 1e-4f);
    }

    [Fact]
    public void OnlyThoseWhoWearSomethingGainFromIt()
    {
        var unit = Begin(202);
        Assert.Equal(100, unit.statData.AttackValue);
        skirmish.Arena.Backpack.AddEquipment(1001);
        unit.Equipment.MountEquipment(1);
        // The item counts only from the next start of a battle, so the battle is begun again
        // before the attack is read: 100 without it, 106 with it.
        skirmish.Begin();
        Assert.Equal(106, unit.statData.AttackValue);
    }

    private Bruiser Begin(int inArtifact)
    {
        skirmish.Arena.Run.Artifacts[inArtifact] = 1;
        var unit = skirmish.AddOurs();
        // Must be set before the battle begins, when the unit's stats are drawn up.
        unit.Plain = true;
        skirmish.Begin();
        return unit;
    }

    /// <summary>The blows of a rich unit with an item, told one by one.</summary>
    private static Pages Fight(int inArtifact)
    {
        // A skirmish of its own, so that nothing from one artifact's fight reaches the next.
        var skirmish = new Skirmish();
        skirmish.Arena.Run.Artifacts[inArtifact] = 1;
        // Coins and the item below are there for artifacts that need them: 304 asks for more than
        // 100 coins, 202 for something worn.
        skirmish.Arena.Run.CurrentCoin = 1000;
        var unit = skirmish.AddOurs();
        var (foe, boss) = (skirmish.AddTheirs(), skirmish.AddTheirs(inId: Skirmish.BOSS));
        skirmish.Arena.Backpack.AddEquipment(1001);
        unit.Equipment.MountEquipment(1);
        skirmish.Begin();
        var stat = unit.statData;
        // Done after Begin and with far more health than the blows can take, so both foes stay
        // alive and all damage can be read from their health.
        foreach (var monster in (Brute[])[foe, boss]) monster.statData.hpValue = monster.statData.currentHp = 100_000_000;
        var pages = new Pages();
        // Once this is noted, the unit is left with 1 health, so that healing has room to show. It
        // also explains 102: with a higher maximum, 1 health means more is lost, hence "hit:
        // lost+".
        Turn("start");
        (stat.currentHp, stat.criProbWeight) = (1, 0);
        unit.Strike(foe);
        Turn("hit");
        unit.Strike(boss);
        Turn("boss");
        // Only this blow passes the artifacts' own SP handler, which is why 207 appears under
        // "skill" and not under "stunned", though both strike as skills.
        unit.Strike(foe, unit.Artifacts.OnSpAttackFromArtifact, isSkill: true);
        Turn("skill");
        // Raised for one blow to make it critical and put back to 0 after it, so that chance
        // decides nothing in the other moments.
        stat.criProbWeight = 100;
        unit.Strike(foe);
        Turn("critical");
        stat.criProbWeight = 0;
        foe.ChangeState(StunState.Instance, 1);
        // Struck as a skill, so bonuses for plain hits stay out: 109 shows up at "hit", "boss" and
        // "critical" but not here.
        unit.Strike(foe, isSkill: true);
        Turn("stunned");
        // The wound of 1000 is measured from full health, not from the 1 point left since the
        // start.
        stat.currentHp = stat.HpValue;
        foe.Strike(unit, 1000);
        Turn("wound");
        return pages;

        // Reads everything anew at each call. "damage" is the negated health of both foes
        // together, so it rises whichever is hit, and "lost" falls when the unit is healed.
        void Turn(string inMoment) => pages.Turn(inMoment, new Dictionary<string, double>
        {
            ["attack"] = stat.AttackValue, ["health"] = stat.HpValue, ["speed"] = stat.AtkSpdValue, ["pace"] = stat.MoveSpeed, ["critical"] = stat.criProbOriginValue,
            ["critical hit"] = stat.CriValue, ["shield"] = stat.shieldValue, ["lost"] = stat.HpValue - stat.CurrentHp, ["points"] = stat.currentSp,
            ["skills"] = unit.Artifacts.SkillProbBonus, ["damage"] = -foe.statData.currentHp - boss.statData.currentHp, ["foe's pace"] = foe.statData.MoveSpeed,
        });
    }
}
