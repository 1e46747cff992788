namespace Fair.Engine;

internal static class AllCores
{
    /// <summary>
    /// Whoever is done takes the next piece. <see cref="Parallel"/> by itself hands out neighbours together, and what is dear to paint stands side by side.
    /// </summary>
    public static void Each(int inPieces, Action<int> inDo)
    {
        int taken = 0;
        Parallel.For(0, Math.Min(inPieces, Environment.ProcessorCount), _ =>
        {
            for (int i = Interlocked.Increment(ref taken) - 1; i < inPieces; i = Interlocked.Increment(ref taken) - 1) inDo(i);
        });
    }
}
