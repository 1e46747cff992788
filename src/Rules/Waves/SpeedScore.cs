namespace Fair.Rules;

/// <summary>The points of a run on the boards of speed: a higher wave beats any time; of two equal ones the one that fought less long wins.</summary>
public static class SpeedScore
{
    private const int POINTS_PER_WAVE = 10_000;
    private const int HOUR = 60 * 60;

    public static long Of(int inWave, int inTimePoint) => (long)inWave * POINTS_PER_WAVE + Math.Clamp(inTimePoint, 0, POINTS_PER_WAVE - 1);

    /// <summary>None after an hour.</summary>
    public static int TimePointOf(int inSeconds) => (HOUR - Math.Clamp(inSeconds, 0, HOUR)) * (POINTS_PER_WAVE - 1) / HOUR;

    public static int WaveOf(long inScore) => (int)(inScore / POINTS_PER_WAVE);

    /// <summary>How long the fights took; an hour stands for all that took longer.</summary>
    public static int SecondsOf(long inScore) => (int)(HOUR - (inScore % POINTS_PER_WAVE * HOUR + POINTS_PER_WAVE - 2) / (POINTS_PER_WAVE - 1));
}
