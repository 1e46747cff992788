/*
 * Stands in for a loudspeaker: Listen gives the sounds a mixer and starts a background thread, on
 * which Take mixes block after block and notes the time each one needs. Tell ends that loop and
 * prints the summary, which needs at least one block in the list.
 */
using System.Diagnostics;
using Fair.Engine;

namespace Fair.Bench;

/// <summary>Takes the sound as a loudspeaker does, one block after the other, and notes how long each is awaited.</summary>
public sealed class Ear
{
    private const int BLOCK = 1024;
    private const double BLOCK_MILLISECONDS = 1000.0 * BLOCK / Mixer.RATE;

    private readonly List<double> waits = [];
    private volatile bool isOver;

    public void Listen(Sounds inSounds)
    {
        var mixer = new Mixer();
        inSounds.PlayThrough(mixer);
        new Thread(() => Take(mixer)) { IsBackground = true, Priority = ThreadPriority.Highest }.Start();
    }

    public void Tell()
    {
        isOver = true;
        // The thread may still be adding its last block after the flag is set, hence the lock.
        lock (waits)
            Console.WriteLine($"{waits.Count} blocks of sound: one is mixed in {waits.Order().ElementAt(waits.Count / 2):0.00} ms, the slowest in {waits.Max():0.0}; "
                + $"{waits.Count(static wait => wait > BLOCK_MILLISECONDS)} came too late");
    }

    private void Take(Mixer inMixer)
    {
        float[] block = new float[BLOCK];
        var watch = Stopwatch.StartNew();
        for (int i = 0; !isOver; i++)
        {
            // Block i is due at i block lengths from the start, not from the block before, so one
            // late block does not postpone the rest.
            SpinWait.SpinUntil(() => watch.Elapsed.TotalMilliseconds >= i * BLOCK_MILLISECONDS);
            double start = watch.Elapsed.TotalMilliseconds;
            inMixer.Mix(block);
            lock (waits) waits.Add(watch.Elapsed.TotalMilliseconds - start);
        }
    }
}
