/*
 * Wraps a task that code elsewhere ends, and logs and drops a late second end instead of throwing.
 */
namespace Fair.Game.Bridge;

/// <summary>One question to the platform. Its first end counts.</summary>
public sealed class Promise<T>
{
    /// <summary>
    /// Awaiting code is scheduled separately, so it never runs inside Resolve or Reject.
    /// </summary>
    private readonly TaskCompletionSource<T> completion = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public Task<T> Task => completion.Task;

    public void Resolve(T inValue)
    {
        // Check and set are two steps, so both ends must come from the same thread.
        if (!CheckFulfilled()) completion.SetResult(inValue);
    }

    public void Reject(Exception inFault)
    {
        if (!CheckFulfilled()) completion.SetException(inFault);
    }

    public bool CheckFulfilled()
    {
        if (Task.IsFaulted) Console.Log("promise has rejected");
        else if (Task.IsCompleted) Console.Log("promise has resolved");
        return Task.IsCompleted;
    }
}
