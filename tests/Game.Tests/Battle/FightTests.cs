/*
 * Lets two sides meet in a Skirmish and checks the outcome: first a duel of up to sixty seconds,
 * then a battle of two crowds whose end, told as text, must repeat for the same seed and change
 * for another.
 */
namespace Fair.Game.Tests.Battle;

public sealed class FightTests
{
    private readonly Skirmish skirmish = new();

    [Fact]
    public void TheyFindEachOtherAndFightUntilOneFalls()
    {
        var ours = skirmish.AddOurs(-4);
        var theirs = skirmish.AddTheirs(4);
        skirmish.Arena.StartWave();
        skirmish.Run(60);
        Assert.NotEmpty(ours.Attacks);
        Assert.True(ours.IsLookingRight);
        Assert.False(theirs.isInBattle);
        Assert.False(theirs.IsActive);
        Assert.Equal(theirs.StatData.HpValue, skirmish.Arena.Log.Dealt[ours.spawnId]);
    }

    [Fact]
    public void TheSameSeedBringsTheSameFight()
    {
        Assert.Equal(Tell(5), Tell(5));
        Assert.NotEqual(Tell(5), Tell(6));
    }

    private static string Tell(int inSeed)
    {
        var fight = new Skirmish(inSeed);
        for (int i = 0; i < 8; i++) fight.AddOurs(-3 - i % 2, i - 4);
        // Integer division puts three on a line: i = 0 to 2 stand at y -4, i = 9 to 11 at y 2.
        for (int i = 0; i < 12; i++) fight.AddTheirs(3 + i % 3, i / 3 * 2 - 4, 400);
        fight.Arena.StartWave();
        fight.Run(20);
        return string.Join(' ', fight.Battle.Unit.SpawnedAllUnits.Select(unit => $"{unit.WorldPosition} {unit.StatData.CurrentHp}"));
    }
}
