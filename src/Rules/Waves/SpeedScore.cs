namespace Fair.Rules;

/// <summary>The points of a run on the boards of speed: a higher wave beats any time; of two equal ones the faster wins.</summary>
public static class SpeedScore
{
    private const int POINTS_PER_WAVE = 10_000;
    private const int HOUR = 60 * 60;

    public static long Of(int inWave, int inSeconds) =>
        (long)inWave * POINTS_PER_WAVE + (inSeconds >= HOUR ? 0 : (HOUR - Math.Max(0, inSeconds)) * (POINTS_PER_WAVE - 1L) / HOUR);

    public static int WaveOf(long inScore) => (int)(inScore / POINTS_PER_WAVE);

    /// <summary>How long the run took; an hour stands for all that took longer.</summary>
    public static int SecondsOf(long inScore) => (int)(HOUR - (inScore % POINTS_PER_WAVE * HOUR + POINTS_PER_WAVE - 2) / (POINTS_PER_WAVE - 1));
}
