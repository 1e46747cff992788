using Fair.Robots;

namespace Fair.Game.Tests.Run;

/// <summary>Many runs in one game, among people and servers as they are. <c>bench/Runs soak</c> does the same for longer.</summary>
public sealed class SoakTests
{
    [Theory]
    [InlineData(eBattleMode.NORMAL)]
    [InlineData(eBattleMode.HARD)]
    public void RunAfterRunLeavesNothingBehind(eBattleMode mode)
    {
        var soak = new Soak(Growth.FirstRun, mode, inSeed: 1) { MinutesOfPatience = 3 };
        soak.Play(12);
        Assert.Empty(soak.Faults);
        Assert.Equal(0, soak.LeftBehind);
        Assert.True(soak.Runs > 1 && soak.Server.Said.Count > 1);
    }
}
