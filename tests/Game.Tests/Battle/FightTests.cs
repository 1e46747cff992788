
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
}
