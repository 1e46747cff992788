using Fair.Game.Common;

namespace Fair.Game.Common;

/// <summary>The backend's clock. As long as there is none, the machine's.</summary>
public static class NollvikTime
{
    private static DateTime serverTime;
    private static double updatedAt;

    public static bool IsServerTime { get; private set; }

    /// <summary>The time of the last update and what has passed since, whatever happens to the machine's clock.</summary>
    public static DateTime Utc =>
        IsServerTime ? serverTime.AddSeconds(Stage.Current.Clock.RealTime - updatedAt) : TimeStandard.Device.GetUtcNow().UtcDateTime;

    public static async Task UpdateServerTimeAsync()
    {
        IsServerTime = false;
        await Stage.Current.Waits.Seconds(0.1);
        (serverTime, updatedAt, IsServerTime) = (TimeStandard.Device.GetUtcNow().UtcDateTime, Stage.Current.Clock.RealTime, true);
    }
}
