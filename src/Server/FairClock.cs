namespace Fair.Server;

/// <summary>The server's time. A day of the fair begins at midnight in UTC+8.</summary>
public sealed class FairClock(TimeProvider inTime)
{
    public const long DAY_SECONDS = 24 * 60 * 60;
    private const long ZONE_SECONDS = 8 * 60 * 60;

    /// <summary>Added to the real time: testers turn the day with it.</summary>
    public TimeSpan Offset { get; set; }

    /// <summary>Unix time in milliseconds.</summary>
    public long Milliseconds => (inTime.GetUtcNow() + Offset).ToUnixTimeMilliseconds();

    /// <summary>Unix time in seconds, as most fields of a role hold it.</summary>
    public long Seconds => Milliseconds / 1000;

    public DateTime Utc => DateTime.UnixEpoch.AddMilliseconds(Milliseconds);

    /// <summary>What the clocks of the fair show.</summary>
    public DateTime Standard => Utc.AddSeconds(ZONE_SECONDS);

    /// <summary>When the running day began, Unix seconds.</summary>
    public long Today => DayOf(Seconds);

    /// <summary>When the next day begins, Unix seconds.</summary>
    public long Tomorrow => Today + DAY_SECONDS;

    /// <summary>When the running week began, on Monday, Unix seconds.</summary>
    public long ThisWeek => Today - (Today + ZONE_SECONDS + 3 * DAY_SECONDS) / DAY_SECONDS % 7 * DAY_SECONDS; // 1970 began on a Thursday

    /// <summary>The beginning of the day in which a moment lies, all in Unix seconds.</summary>
    public static long DayOf(long inSeconds) => inSeconds - (inSeconds + ZONE_SECONDS) % DAY_SECONDS;

    /// <summary>A Unix time as ticks of the fair's clock, as some answers hold it.</summary>
    public static long TicksOf(long inSeconds) => DateTime.UnixEpoch.AddSeconds(inSeconds + ZONE_SECONDS).Ticks;

    /// <summary>Ticks of the fair's clock as Unix seconds.</summary>
    public static long SecondsOf(long inTicks) => (inTicks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond - ZONE_SECONDS;
}
