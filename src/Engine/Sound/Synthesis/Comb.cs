namespace Fair.Engine;

/// <summary>A delay that feeds itself.</summary>
internal sealed class Comb(int inDelay, double inAgain)
{
    private readonly double[] past = new double[inDelay];
    private int at;

    public double Next(double inSample)
    {
        double now = inSample + inAgain * past[at];
        Keep(now);
        return now;
    }

    /// <summary>What comes back now; the sample itself is heard a delay later.</summary>
    public double Past(double inSample)
    {
        double back = past[at];
        Keep(inSample + inAgain * back);
        return back;
    }

    private void Keep(double inSample)
    {
        past[at] = inSample;
        if (++at == past.Length) at = 0;
    }
}
