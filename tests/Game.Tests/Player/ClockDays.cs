namespace Fair.Game.Tests.Player;

public sealed class ClockDays : IDisposable
{
    private readonly PlayerDays days = new();

    public void Dispose() => days.Dispose();

    /// <summary>The game's own clock stands still while the machine sleeps, and jumps nowhere when the machine's clock is set.</summary>
    [Theory]
    [InlineData(20)]
    [InlineData(-24 * 30)]
    public void TheGameFollowsTheServersClockIntoAnotherDay(int inHours)
    {
        int refreshes = 0;
        TimeStandard.RefreshUser = () =>
        {
            refreshes++;
            return PlayerDays.Hub.RefreshUser();
        };
        var before = TimeStandard.Now;
        days.Server.Game.Clock.Offset += TimeSpan.FromHours(inHours);
        days.Do(() => Stage.Current.Waits.Seconds(10));
        Assert.Equal(before.AddHours(inHours), TimeStandard.Now, TimeSpan.FromSeconds(30));
        Assert.Equal((1, before.AddHours(inHours).Date.AddDays(1)), (refreshes, TimeStandard.NextDay));
        days.AssertInStep();
    }
}
