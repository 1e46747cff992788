namespace Fair.Rules;

/// <summary>Results that a test lays down for the next draws of a generator.</summary>
internal sealed class ForcedDraws
{
    private readonly Queue<double> draws = new();

    public void Add(IEnumerable<double> inDraws)
    {
        foreach (double draw in inDraws) draws.Enqueue(draw);
    }

    /// <summary>Takes the next result. One outside the range means that the test forces a draw other than it thinks.</summary>
    public bool TryTake(double inFrom, double inTo, out double outDraw)
    {
        if (!draws.TryDequeue(out outDraw)) return false;
        if (outDraw < inFrom || outDraw > inTo)
            throw new InvalidOperationException($"The forced draw {outDraw} lies outside {inFrom} to {inTo}");
        return true;
    }
}
