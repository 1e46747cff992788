namespace Fair.Engine;

/// <summary>What a flow can await. Everything resumes on the main thread inside a frame and ends with its token.</summary>
public sealed class Waits
{
    private readonly Stage stage;
    private readonly List<Pending> conditions = [];
    private readonly List<Pending> fixedSteps = [];
    private readonly List<Pending> frameEnds = [];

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
    public Task Until(Func<bool> inCondition, CancellationToken inToken = default) =>
        !inToken.IsCancellationRequested && inCondition() ? Task.CompletedTask : Put(conditions, inCondition, inToken);

    public Task While(Func<bool> inCondition, CancellationToken inToken = default) => Until(() => !inCondition(), inToken);

    public Task FixedStep(CancellationToken inToken = default) => Put(fixedSteps, null, inToken);

    public Task EndOfFrame(CancellationToken inToken = default) => Put(frameEnds, null, inToken);

    internal void TestConditions() => Complete(conditions);

    internal void CompleteFixedStep() => Complete(fixedSteps);

    /// <summary>While time stands no fixed step comes, yet whoever left must not wait for one.</summary>
    internal void CompleteFrame()
    {
        Complete(frameEnds);
        Complete(fixedSteps, isOnlyForLeavers: true);
    }

    private static Task Put(List<Pending> inList, Func<bool>? inCondition, CancellationToken inToken)
    {
        if (inToken.IsCancellationRequested) return Task.FromCanceled(inToken);
        var pending = new Pending(inCondition, inToken);
        inList.Add(pending);
        return pending.Source.Task;
    }

    /// <summary>What is added while the list is walked waits for the next round.</summary>
    private static void Complete(List<Pending> inList, bool isOnlyForLeavers = false)
    {
        int count = inList.Count, kept = 0;
        for (int i = 0; i < count; i++)
        {
            var pending = inList[i];
            if ((isOnlyForLeavers && !pending.HasLeft) || !pending.TryEnd()) inList[kept++] = pending;
        }
        if (kept < count) inList.RemoveRange(kept, count - kept);
    }

    private sealed class Pending(Func<bool>? condition, CancellationToken token)
    {
        public TaskCompletionSource Source { get; } = new();

        public bool HasLeft => token.IsCancellationRequested;

        public bool TryEnd()
        {
            try
            {
                if (token.IsCancellationRequested) return Source.TrySetCanceled(token);
                if (condition is { } holds && !holds()) return false;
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
