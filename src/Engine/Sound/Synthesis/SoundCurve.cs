namespace Fair.Engine;

/// <summary>A value that changes while a sound lasts: straight lines between points, steady before the first and after the last.</summary>
internal sealed class SoundCurve(double[] inTimes, double[] inValues)
{
    public bool IsSteady { get; } = inValues.Length == 1;

    public double First => inValues[0];

    /// <summary>The value at every sample. Frequencies move evenly to the ear, which is in their logarithm.</summary>
    public double[] Draw(int inLength, double inSlow, bool isFrequency = false)
    {
        var drawn = new double[inLength];
        if (IsSteady)
        {
            Array.Fill(drawn, First);
            return drawn;
        }
        int next = 0;
        for (int i = 0; i < drawn.Length; i++)
        {
            double time = (double)i / Tape.Rate;
            while (next < inTimes.Length && inTimes[next] * inSlow <= time) next++;
            drawn[i] = next == 0 ? First : next == inTimes.Length ? inValues[^1] : Between(next - 1, time, inSlow, isFrequency);
        }
        return drawn;
    }

    private double Between(int inIndex, double inTime, double inSlow, bool isFrequency)
    {
        double start = inTimes[inIndex] * inSlow, end = inTimes[inIndex + 1] * inSlow;
        double share = (inTime - start) / (end - start);
        double from = inValues[inIndex], to = inValues[inIndex + 1];
        return isFrequency ? from * Math.Pow(to / from, share) : from + (to - from) * share;
    }
}
