using System.Collections.Concurrent;

namespace Fair.Engine;

/// <summary>Brings everything awaited back to the main thread, at the points of a frame where the stage pumps it.</summary>
public sealed class MainContext : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Run, object? State)> queue = new();

    public override void Post(SendOrPostCallback d, object? state) => queue.Enqueue((d, state));

    public override SynchronizationContext CreateCopy() => this;

    public void Pump()
    {
        while (queue.TryDequeue(out var work))
        {
            try
            {
                work.Run(work.State);
            }
            catch (Exception fault)
            {
                Log.Fault(fault, "a flow that nobody awaits");
            }
        }
    }
}
