namespace Fair.Game.Common;

/// <summary>The backend's clock. As long as there is none, the machine's.</summary>
public static class NollvikTime
{
    private static State Own => Stage.Current.Get<State>();

    public static bool IsServerTime { get => Own.IsServerTime; private set => Own.IsServerTime = value; }

    /// <summary>The time of the last update and what has passed since, whatever happens to the machine's clock.</summary>
    public static DateTime Utc =>
        IsServerTime ? Own.serverTime.AddSeconds(Stage.Current.Clock.RealTime - Own.updatedAt) : TimeStandard.Device.GetUtcNow().UtcDateTime;

    public static async Task UpdateServerTimeAsync()
    {
        IsServerTime = false;
        await Stage.Current.Waits.Seconds(0.1);
        (Own.serverTime, Own.updatedAt, IsServerTime) = (TimeStandard.Device.GetUtcNow().UtcDateTime, Stage.Current.Clock.RealTime, true);
    }

    private sealed class State
    {
        public DateTime serverTime;
        public double updatedAt;
        public bool IsServerTime;
    }
}
