namespace Fair.Rules;

/// <summary>When a subscription ends and its daily goods can be taken. All times are standard time.</summary>
public static class Subscription
{
    public const long NO_END = -1;

    /// <summary>In ticks. One or two days last to the minute, more end at a midnight, and 0 days never end.</summary>
    public static long EndOf(DateTime inNow, int inDays) => inDays switch
    {
        < 1 => NO_END,
        < 3 => inNow.AddDays(inDays).Ticks,
        _ => inNow.Date.AddDays(inDays).Ticks,
    };

    public static bool IsRunning(long inEnd, DateTime inNow) => inEnd == NO_END || inEnd > inNow.Ticks;

    /// <summary>Once a day. A subscription of some days leaves one claim more than days, for the day it ends.</summary>
    /// <param name="inClaims">The ticks of each claim, the oldest first.</param>
    public static bool CanClaim(IReadOnlyList<long> inClaims, int inDays, DateTime inNow) =>
        inClaims.Count == 0 || (inNow >= new DateTime(inClaims[^1]).Date.AddDays(1) && (inDays < 1 || inClaims.Count <= inDays));
}
