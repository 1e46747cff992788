namespace Fair.Game.Online;

/// <summary>Milliseconds since 1970 that only move forward, whatever happens to the machine's clock after the start.</summary>
public static class TimeUtil
{
    private const long SMALLEST_STEP_BACK = 1000;

    private static State Own => Stage.Current.Get<State>();

    public static long LoaclTime => Own.start + (long)(Stage.Current.Clock.RealTime * 1000);

    /// <summary>The server's clock as its last message told it. Small steps back come from slow messages and do not count.</summary>
    public static long ServerTime
    {
        get => LoaclTime + (Own.serverAhead ?? 0);
        set
        {
            long ahead = value - LoaclTime;
            if (value < 1 || ahead < Own.serverAhead && ahead > Own.serverAhead - SMALLEST_STEP_BACK) return;
            Own.serverAhead = ahead;
            TimeStandard.Follow(TimeStandard.ConvertMSToDateTime(value));
        }
    }

    /// <summary>The server has told its time.</summary>
    public static bool IsValid => Own.serverAhead != null;

    private sealed class State
    {
        public readonly long start = TimeStandard.Device.GetUtcNow().ToUnixTimeMilliseconds() - (long)(Stage.Current.Clock.RealTime * 1000);
        public long? serverAhead;
    }
}
