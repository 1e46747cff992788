/*
 * Pins the game's clock, TimeStandard: where its time comes from, how server times are converted,
 * when a new day is read and how StopWatch measures. Its state is static, so Dispose resets it and
 * puts back the device clock and the refresh call. Tests set the start with Initialize and the
 * stage's real time, then let time pass by Advance, in one jump or, through Play, in small frames.
 */
namespace Fair.Game.Tests;

public sealed class TimeStandardTests : IDisposable
{
    private readonly Stage stage = new();
    private int refreshes;

    public void Dispose()
    {
        TimeStandard.Reset();
        TimeStandard.Device = TimeProvider.System;
        TimeStandard.RefreshUser = () => Task.FromResult(true);
    }

    [Fact]
    public void TheClockFollowsTheMachineUntilTheServerSetsIt()
    {
        TimeStandard.Device = new TimeLine(); // stands at 1970
        // Standard time is eight hours ahead of UTC, so the Unix epoch reads as 8 o'clock.
        Assert.Equal(new DateTime(1970, 1, 1, 8, 0, 0), TimeStandard.Now);
        stage.Advance(5);
        TimeStandard.Initialize(new DateTime(2030, 5, 1, 12, 0, 0), stage.Clock.RealTime);
        stage.Advance(90);
        Assert.Equal(new DateTime(2030, 5, 1, 12, 1, 30), TimeStandard.Now);
        Assert.Equal(new DateTime(2030, 5, 2), TimeStandard.NextDay);
    }

    [Fact]
    public void ThePlayersOwnTimeGoesOnWhateverHappensToTheMachinesClock()
    {
        var device = new TimeLine();
        TimeStandard.Device = device;
        TimeStandard.Init();
        Play(1);
        var before = TimeStandard.CurrentLocal;
        // The machine's clock leaps three days, but only the five seconds on the stage may count.
        device.AdvanceTo(TimeSpan.FromDays(3), static () => { });
        stage.Advance(5);
        Assert.Equal(5, (TimeStandard.CurrentLocal - before).TotalSeconds, 3);
    }

    /// <summary>
    /// 1 January 2024 is a Monday, so asking for Monday on that day gives the 8th. Hour 24 counts
    /// as 0 of the same day and does not lead into the next.
    /// </summary>
    [Theory]
    [InlineData("2024-01-01", DayOfWeek.Monday, 0, "2024-01-08 00:00")]
    [InlineData("2024-01-07", DayOfWeek.Monday, 0, "2024-01-08 00:00")]
    [InlineData("2024-01-01", DayOfWeek.Friday, 23, "2024-01-05 23:00")]
    [InlineData("2024-01-01", DayOfWeek.Friday, 24, "2024-01-05 00:00")]
    public void TheNextSuchDayIsNeverToday(string inToday, DayOfWeek inDay, int inHour, string inExpected)
    {
        // The hour is set late in the day to show that the search goes by the date and not by
        // 24-hour steps.
        TimeStandard.Initialize(TimeExtension.ParseShortDate(inToday).AddHours(23.99), 0);
        Assert.Equal(inExpected, $"{TimeStandard.GetSpecificDayStandardKoreaTime(inDay, inHour):yyyy-MM-dd HH:mm}");
    }

    [Fact]
    public void ServerTimesBecomeStandardTime()
    {
        // The flag marks milliseconds, and here the part below a second is dropped: 1999 gives one
        // second. ConvertMSToDateTime keeps it.
        Assert.Equal("08:00:01.000", $"{TimeStandard.ConvertTimestampToDateTime(1999, true):HH:mm:ss.fff}");
        Assert.Equal("08:00:01.999", $"{TimeStandard.ConvertMSToDateTime(1999):HH:mm:ss.fff}");
        // The ticks of the Unix epoch plus eight hours.
        Assert.Equal(621_356_256_000_000_000, TimeStandard.ConvertStampToTicks(0, false));
    }

    [Fact]
    public void ANewDayIsReadOnceHoweverLongTheMachineSleptAndAgainAfterAFailure()
    {
        // The first call throws, the second reports failure and the third succeeds, so each kind
        // of failure has to lead to another try.
        TimeStandard.RefreshUser = () => ++refreshes switch
        {
            1 => throw new IOException("The line is dead."),
            2 => Task.FromResult(false),
            _ => Task.FromResult(true),
        };
        TimeStandard.Initialize(new DateTime(2030, 1, 14, 23, 59, 50), stage.Clock.RealTime);
        Play(9);
        // It is 23:59:59 now, so nothing may have been read.
        Assert.Equal(0, refreshes);
        stage.Advance(60 * 60 * 50); // over two midnights
        Play(10);
        // Two failures and one success. The days slept through don't add calls of their own, and
        // no call follows the success.
        Assert.Equal(3, refreshes);
        Assert.Equal(new DateTime(2030, 1, 18), TimeStandard.NextDay);
    }

    [Fact]
    public void TheStopWatchCountsOnlyWhileItRuns()
    {
        TimeStandard.Initialize(new DateTime(2030, 1, 1), stage.Clock.RealTime);
        var watch = new StopWatch();
        stage.Advance(2);
        watch.Pause();
        stage.Advance(10);
        watch.Resume();
        stage.Advance(3);
        // Two seconds before the pause and three after it. The ten in between don't count, nor
        // does the one after Stop.
        Assert.Equal(5, watch.Stop(), 3);
        stage.Advance(1);
        Assert.Equal(5, watch.Stop(), 3);
    }

    /// <summary>
    /// Passes time in frames of a tenth of a second, for what has to happen frame by frame.
    /// </summary>
    private void Play(int inSeconds)
    {
        for (int i = 0; i < inSeconds * 10; i++) stage.Advance(0.1);
    }
}
