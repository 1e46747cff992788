namespace Fair.Game.Tests.Online;

internal static class TaskAnswer
{
    /// <summary>What the task brought. One that still runs is a fault of the game and must not hang the test.</summary>
    public static T Ended<T>(this Task<T> inTask) =>
        inTask.IsCompleted ? inTask.GetAwaiter().GetResult() : throw new TimeoutException("It has not ended.");
}
