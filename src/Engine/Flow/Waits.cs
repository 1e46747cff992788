namespace Fair.Engine;

/// <summary>What a flow can await. Everything resumes on the main thread inside a frame and ends with its token.</summary>
public sealed class Waits
{
    private readonly Stage stage;
    private readonly List<Pending> conditions = [];

    internal Waits(Stage inStage) => stage = inStage;

    /// <summary>Scaled game seconds: they stand while the game's time scale is 0.</summary>
    public Task Seconds(double inSeconds, CancellationToken inToken = default)
    {
        double end = stage.Clock.Time + inSeconds;
        return Until(() => stage.Clock.Time >= end, inToken);
    }

    /// <summary>Steady real time, for everything of the interface.</summary>
    public Task Milliseconds(double inMilliseconds, CancellationToken inToken = default)
    {
        double end = stage.Clock.RealTime + inMilliseconds / 1000;
        return Until(() => stage.Clock.RealTime >= end, inToken);
    }

    public Task Frames(int inCount = 1, CancellationToken inToken = default)
    {
        int end = stage.Clock.Frame + inCount;
        return Until(() => stage.Clock.Frame >= end, inToken);
    }

    /// <summary>Tested once a frame; a condition that already holds returns at once.</summary>
    public Task Until(Func<bool> inCondition, CancellationToken inToken = default)
    {
        if (inToken.IsCancellationRequested) return Task.FromCanceled(inToken);
        if (inCondition()) return Task.CompletedTask;
        var pending = new Pending(inCondition, inToken);
        conditions.Add(pending);
        return pending.Source.Task;
    }

    public Task While(Func<bool> inCondition, CancellationToken inToken = default) => Until(() => !inCondition(), inToken);

    /// <summary>What is added meanwhile waits for the next round.</summary>
    internal void TestConditions()
    {
        int count = conditions.Count, kept = 0;
        for (int i = 0; i < count; i++)
            if (!conditions[i].TryEnd()) conditions[kept++] = conditions[i];
        if (kept < count) conditions.RemoveRange(kept, count - kept);
    }

    private sealed class Pending(Func<bool> condition, CancellationToken token)
    {
        public TaskCompletionSource Source { get; } = new();

        public bool TryEnd()
        {
            try
            {
                if (token.IsCancellationRequested) return Source.TrySetCanceled(token);
                if (!condition()) return false;
                Source.TrySetResult();
            }
            catch (Exception fault)
            {
                Source.TrySetException(fault);
            }
            return true;
        }
    }
}
