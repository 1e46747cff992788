namespace Fair.Engine;

/// <summary>A value that changes while a sound lasts: straight lines between points, steady before the first and after the last.</summary>
internal sealed class SoundCurve(double[] inTimes, double[] inValues)
{
    public bool IsSteady { get; } = inValues.Length == 1;

    public double First => inValues[0];

    /// <summary>The value at every sample. Frequencies move evenly to the ear, which is in their logarithm.</summary>
    public LongRow<double> Draw(int inLength, double inSlow, bool isFrequency = false)
    {
        var row = new LongRow<double>(inLength);
        var drawn = row.Span;
        if (IsSteady)
        {
            drawn.Fill(First);
            return row;
        }
        for (int i = 0, next = 0; i < drawn.Length;)
        {
            while (next < inTimes.Length && inTimes[next] * inSlow * Tape.RATE <= i) next++;
            int end = next == inTimes.Length ? drawn.Length : Math.Min(drawn.Length, (int)Math.Ceiling(inTimes[next] * inSlow * Tape.RATE));
            var part = drawn[i..end];
            if (next == 0 || next == inTimes.Length) part.Fill(inValues[Math.Max(next - 1, 0)]);
            else DrawLine(part, next - 1, i, inSlow * Tape.RATE, isFrequency);
            i = end;
        }
        return row;
    }

    private void DrawLine(Span<double> inPart, int inIndex, int inAt, double inPace, bool isFrequency)
    {
        double start = inTimes[inIndex] * inPace, length = inTimes[inIndex + 1] * inPace - start;
        double from = inValues[inIndex], to = inValues[inIndex + 1], share = (inAt - start) / length;
        double value = isFrequency ? from * Math.Pow(to / from, share) : from + (to - from) * share;
        double factor = isFrequency ? Math.Pow(to / from, 1 / length) : 1, step = isFrequency ? 0 : (to - from) / length;
        foreach (ref double sample in inPart)
        {
            sample = value;
            value = value * factor + step;
        }
    }
}
