using Fair.Game.Common;

namespace Fair.Game.Online;

/// <summary>Milliseconds since 1970 that only move forward, whatever happens to the machine's clock after the start.</summary>
public static class TimeUtil
{
    private const long SMALLEST_STEP_BACK = 1000;

    private static Stage? stage;
    private static long start;
    private static long? serverAhead;

    public static long LocalTime => Start + (long)(Stage.Current.Clock.RealTime * 1000);

    /// <summary>The server's clock as its last message told it. Small steps back come from slow messages and do not count.</summary>
    public static long ServerTime
    {
        get => LocalTime + (serverAhead ?? 0);
        set
        {
            long ahead = value - LocalTime;
            if (value < 1 || ahead < serverAhead && ahead > serverAhead - SMALLEST_STEP_BACK) return;
            serverAhead = ahead;
            TimeStandard.Follow(TimeStandard.ConvertMSToDateTime(value));
        }
    }

    /// <summary>The server has told its time.</summary>
    public static bool IsValid => serverAhead != null;

    private static long Start
    {
        get
        {
            if (stage == Stage.Current) return start;
            stage = Stage.Current;
            serverAhead = null;
            return start = TimeStandard.Device.GetUtcNow().ToUnixTimeMilliseconds() - (long)(stage.Clock.RealTime * 1000);
        }
    }
}
