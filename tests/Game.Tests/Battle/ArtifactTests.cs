namespace Fair.Game.Tests.Battle;

/// <summary>Artifacts at the values of their sheet on a unit of 100 attack and 1000 health.</summary>
public sealed class ArtifactTests
{
    private readonly Skirmish skirmish = new();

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
        foe.statData.hpValue = foe.statData.currentHp = 100_000;
        float speed = foe.statData.MoveSpeed;
        unit.Strike(foe, isSkill: true);
        Assert.Equal(speed, foe.statData.MoveSpeed);
        unit.Strike(foe);
        Assert.Equal(speed * 0.9f, foe.statData.MoveSpeed, 1e-4f);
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
        skirmish.Begin();
        Assert.Equal(106, unit.statData.AttackValue);
    }

    private Bruiser Begin(int inArtifact)
    {
        skirmish.Arena.Run.Artifacts[inArtifact] = 1;
        var unit = skirmish.AddOurs();
        unit.Plain = true;
        skirmish.Begin();
        return unit;
    }
}
