namespace Fair.Engine;

/// <summary>What flows do with tasks, on the main thread.</summary>
public static class Flow
{
    private static readonly AsyncLocal<object?> errand = new();

    /// <summary>
    /// What the present flow was begun for: the nearest <see cref="IErrand"/> round the button that was clicked. It goes along through all that is
    /// awaited. Setting it counts for the rest of the method that sets it and for what that begins.
    /// </summary>
    public static object? Errand { get => errand.Value; set => errand.Value = value; }

    /// <summary>Ends with the task, or is cancelled with the token, whichever comes first. <c>WaitAsync</c> would go on in a later frame, or in none.</summary>
    public static async Task OrUntil(this Task inTask, CancellationToken inEnd)
    {
        if (!inTask.IsCompleted)
        {
            var left = new TaskCompletionSource();
            using var leaving = inEnd.Register(() => left.TrySetCanceled(inEnd));
            await await Task.WhenAny(inTask, left.Task);
        }
        await inTask;
    }

    /// <inheritdoc cref="OrUntil(Task, CancellationToken)"/>
    public static async Task<T> OrUntil<T>(this Task<T> inTask, CancellationToken inEnd)
    {
        await OrUntil((Task)inTask, inEnd);
        return await inTask;
    }

    /// <summary>Starts what nobody awaits, so that its faults are told and never lost. A cancelled one ends silently, a failed one is logged.</summary>
    public static async void Forget(this Task inTask, string inWhere = "a flow")
    {
        try
        {
            await inTask;
        }
        catch (OperationCanceledException)
        {
            // Its owner left.
        }
        catch (Exception fault)
        {
            Log.Fault(fault, inWhere);
        }
    }
}
