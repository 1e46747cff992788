/*
 * Converts by ticks alone, without shifting between time zones; results carry the UTC kind of
 * Epoch.
 */
namespace Fair.Protocol;

/// <summary>Date-times travel as milliseconds since 1970; what kind of clock they were read from does not count.</summary>
public static class UnixTime
{
    public static readonly DateTime Epoch = DateTime.UnixEpoch;

    /// <summary>
    /// Division cuts towards zero, so half a millisecond before the epoch gives 0.
    /// </summary>
    public static long ToMilliseconds(DateTime time) => (time.Ticks - Epoch.Ticks) / TimeSpan.TicksPerMillisecond;

    public static DateTime FromMilliseconds(long milliseconds)
    {
        // Checking first also keeps the multiplication below from overflowing.
        if (!Fits(milliseconds)) throw new ArgumentOutOfRangeException(nameof(milliseconds), milliseconds, "Outside the years 1 to 9999");
        return Epoch.AddTicks(milliseconds * TimeSpan.TicksPerMillisecond);
    }

    /// <summary>
    /// Halves round away from zero: 2.5 becomes 3 and -2.5 becomes -3.
    /// </summary>
    public static DateTime FromMilliseconds(double milliseconds) =>
        FromMilliseconds((long)Math.Round(milliseconds, MidpointRounding.AwayFromZero));

    public static bool Fits(long milliseconds) =>
        milliseconds >= -Epoch.Ticks / TimeSpan.TicksPerMillisecond && milliseconds <= ToMilliseconds(DateTime.MaxValue);
}
