/*
 * Keeps timers in a queue by due time and fires them only inside AdvanceTo. That takes them one by
 * one from Next, which moves now to each timer's due time before its callback runs. A timer that
 * is changed or disposed leaves its old entry in the queue, and Take turns it away when it comes
 * up. The gate guards the queue, the numbers and the timers' state.
 */
namespace Fair.Engine;

/// <summary>A time provider that moves only when it is told to, so that delays and timers end inside a frame and tests can turn the clock.</summary>
public sealed class TimeLine : TimeProvider
{
    /// <summary>
    /// The number settles ties, so timers due at the same tick fire in the order they were put in.
    /// </summary>
    private readonly PriorityQueue<Timer, (long At, int Number)> due = new();
    private readonly Lock gate = new();
    private long now;
    private int number;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override long GetTimestamp() => Volatile.Read(ref now);

    public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddTicks(GetTimestamp());

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, callback, state);
        timer.Change(dueTime, period);
        return timer;
    }

    /// <summary>Fires what falls due, in order, and lets waiting flows go on after each.</summary>
    public void AdvanceTo(TimeSpan inTime, Action inPump)
    {
        long end = Math.Max(now, inTime.Ticks);
        // Asking anew each time also catches timers set by a callback: on the way to 100, one
        // fired at 30 that sets another for 20 later sees it fire at 50.
        while (Next(end) is { } timer)
        {
            timer.Fire();
            inPump();
        }
        Volatile.Write(ref now, end);
    }

    private Timer? Next(long inEnd)
    {
        lock (gate)
        {
            while (due.TryPeek(out var timer, out var key) && key.At <= inEnd)
            {
                due.Dequeue();
                if (!timer.Take(key)) continue; // changed or disposed since
                Volatile.Write(ref now, Math.Max(now, key.At));
                return timer;
            }
        }
        return null;
    }

    private sealed class Timer(TimeLine line, TimerCallback callback, object? state) : ITimer
    {
        private (long At, int Number) key;
        private long period;
        private bool isOn;

        public bool Change(TimeSpan dueTime, TimeSpan newPeriod)
        {
            lock (line.gate)
            {
                period = newPeriod.Ticks;
                isOn = false;
                // A negative due time, such as Timeout.InfiniteTimeSpan, leaves the timer off.
                if (dueTime >= TimeSpan.Zero) Put(line.now + dueTime.Ticks);
            }
            return true;
        }

        public bool Take((long, int) inKey)
        {
            if (!isOn || inKey != key) return false;
            isOn = false;
            // Counted from the due time, not from the end of the step, so nothing drifts: with a
            // period of 10, a step from 0 to 35 fires at 10, 20 and 30.
            if (period > 0) Put(key.At + period);
            return true;
        }

        public void Fire() => callback(state);

        public void Dispose()
        {
            lock (line.gate) isOn = false;
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }

        /// <summary>
        /// Callers hold the gate.
        /// </summary>
        private void Put(long inAt)
        {
            key = (inAt, line.number++);
            isOn = true;
            line.due.Enqueue(this, key);
        }
    }
}
