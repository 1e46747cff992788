namespace Fair.Game.Common;

/// <summary>
/// The clock of the fair: UTC+8, whatever the player's machine says. Before the log-in it follows the machine, afterwards the server.
/// It watches for midnight and has the player's state read anew then.
/// </summary>
public static class TimeStandard
{
    private const double DAY_CHECK_MS = 2000;
    private static readonly TimeSpan zone = TimeSpan.FromHours(8), largestDrift = TimeSpan.FromSeconds(2);
    private static readonly long firstSecond = DateTimeOffset.MinValue.ToUnixTimeSeconds(), lastSecond = DateTimeOffset.MaxValue.ToUnixTimeSeconds();

    private static State Own => Stage.Current.Get<State>();

    /// <summary>The machine's own clock.</summary>
    public static TimeProvider Device { get => Own.Device; set => Own.Device = value; }

    /// <summary>The id of the player's role; its last digit spreads the players' refreshes after midnight.</summary>
    public static Func<string> RoleId { get => Own.RoleId; set => Own.RoleId = value; }

    /// <summary>Has the server start the player's new day; false if it could not, and it is asked again.</summary>
    public static Func<Task<bool>> RefreshUser { get => Own.RefreshUser; set => Own.RefreshUser = value; }

    public static DateTime Now => Own.serverTime == default
        ? Device.GetUtcNow().UtcDateTime + zone
        : Own.serverTime + TimeSpan.FromSeconds(Stage.Current.Clock.RealTime - Own.timeOffset);

    public static DateTime Utc => Now;

    public static DateTime KoreaUtc => Now;

    /// <summary>The midnight at which the player's state is read anew; not set before the log-in.</summary>
    public static DateTime NextDay { get => Own.NextDay; private set => Own.NextDay = value; }

    public static DateTime TomorrowStandardUtcTime => Now.AddDays(1).ToStandardTime();

    public static DateTime TomorrowStandardKoreaTime => TomorrowStandardUtcTime;

    /// <summary>Seconds from 1970 to <see cref="Now"/>: eight hours ahead of a true Unix time.</summary>
    public static long CurrentLocalTimeStamp => (Now - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerSecond;

    /// <summary>The player's own time of day; it goes on steadily even if the machine's clock is set anew.</summary>
    public static DateTime CurrentLocal => Own.pivotTime.AddSeconds(Stage.Current.Clock.RealTime - Own.gameStartTime);

    /// <summary>Starts <see cref="CurrentLocal"/> by the machine, and sets it right once the backend has told its time.</summary>
    public static void Init()
    {
        SetPivot(Device.GetUtcNow());
        SetPivotByBackend().Forget("the backend's time");
    }

    /// <summary>Sets the clock by the server, after every log-in.</summary>
    /// <param name="serverDateTime">What the server said, as standard time.</param>
    /// <param name="inTimeOffset">The engine's real time at that moment.</param>
    public static void Initialize(DateTime serverDateTime, double inTimeOffset)
    {
        (Own.serverTime, Own.timeOffset) = (serverDateTime, inTimeOffset);
        ChangeDataUpdate();
        Own.dayCheck?.Dispose();
        var interval = TimeSpan.FromMilliseconds(DAY_CHECK_MS);
        Own.dayCheck = Stage.Current.Clock.Real.CreateTimer(_ => CheckDay().Forget("the refresh at midnight"), null, interval, interval);
    }

    /// <summary>
    /// Keeps to the server's clock, which every message tells: the machine may have slept, or its clock been set.
    /// The player's state is read anew if that leads into another day.
    /// </summary>
    public static void Follow(DateTime serverDateTime)
    {
        if (Own.serverTime == default || (serverDateTime - Now).Duration() < largestDrift) return;
        (Own.serverTime, Own.timeOffset) = (serverDateTime, Stage.Current.Clock.RealTime);
        if (TomorrowStandardUtcTime < NextDay) NextDay = Now;
    }

    /// <summary>Back to the machine's clock, as before any log-in.</summary>
    public static void Reset()
    {
        Own.dayCheck?.Dispose();
        (Own.serverTime, NextDay, Own.isTasking, Own.dayCheck) = (default, default, false, null);
    }

    public static void ChangeDataUpdate() => NextDay = TomorrowStandardUtcTime;

    /// <summary>The next such day after today, at midnight or at the given hour.</summary>
    public static DateTime GetSpecificDayStandardKoreaTime(DayOfWeek weekDay, int targetTime)
    {
        int days = weekDay - Now.DayOfWeek;
        if (days <= 0) days += 7;
        return Now.AddDays(days).ToStandardTime().AddHours(targetTime is >= 1 and <= 23 ? targetTime : 0);
    }

    /// <summary>Whole seconds of a Unix time as standard time; the first or last moment of the calendar for one outside.</summary>
    public static DateTime ConvertTimestampToDateTime(long timestamp, bool isMilliseconds) =>
        FromUtc(DateTimeOffset.FromUnixTimeSeconds(Math.Clamp(isMilliseconds ? timestamp / 1000 : timestamp, firstSecond, lastSecond)).UtcDateTime);

    /// <summary>A moment in UTC as standard time.</summary>
    public static DateTime FromUtc(DateTime utc) => utc < DateTime.MaxValue - zone ? utc + zone : utc;

    /// <inheritdoc cref="ConvertTimestampToDateTime"/>
    public static DateTime ConvertMSToDateTime(long unixTimeStamp) =>
        FromUtc(DateTimeOffset.FromUnixTimeMilliseconds(Math.Clamp(unixTimeStamp, firstSecond * 1000, lastSecond * 1000)).UtcDateTime);

    public static long ConvertStampToTicks(long secondsTimestamp, bool isMilliseconds) =>
        ConvertTimestampToDateTime(secondsTimestamp, isMilliseconds).Ticks;

    private static async Task SetPivotByBackend()
    {
        if (!NollvikTime.IsServerTime) await NollvikTime.UpdateServerTimeAsync();
        SetPivot(new DateTimeOffset(NollvikTime.Utc, TimeSpan.Zero));
    }

    private static void SetPivot(DateTimeOffset inUtc) =>
        (Own.pivotTime, Own.gameStartTime) = (TimeZoneInfo.ConvertTime(inUtc, Device.LocalTimeZone).DateTime, Stage.Current.Clock.RealTime);

    private static async Task CheckDay()
    {
        if (Own.isTasking || Now < NextDay) return;
        Own.isTasking = true;
        try
        {
            var nextDay = TomorrowStandardUtcTime;
            await Stage.Current.Waits.Milliseconds(RoleId().LastOrDefault());
            if (await RefreshUser()) NextDay = nextDay;
        }
        finally
        {
            Own.isTasking = false;
        }
    }

    private sealed class State
    {
        public DateTime serverTime, pivotTime;
        public double timeOffset, gameStartTime;
        public bool isTasking;
        public ITimer? dayCheck;
        public TimeProvider Device = TimeProvider.System;
        public Func<string> RoleId = () => "";
        public Func<Task<bool>> RefreshUser = () => Task.FromResult(true);
        public DateTime NextDay;
    }
}
