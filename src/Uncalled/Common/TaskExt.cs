using System.Runtime.CompilerServices;

namespace Fair.Game.Online;

/// <summary>Lets a flow await a routine, or one step of it.</summary>
public static class TaskExt
{
    public static TaskAwaiter GetAwaiter(this IEnumerable<Step> routine)
    {
        var end = new TaskCompletionSource();
        CoroutineUtil.Do(Do(routine, end));
        return end.Task.GetAwaiter();
    }

    public static TaskAwaiter GetAwaiter(this Step instruction) => GetAwaiter([instruction]);

    /// <summary>A routine that makes a value each frame; the last one is the answer.</summary>
    public static TaskAwaiter<T?> GetAwaiter<T>(this IEnumerator<T> routine)
    {
        var last = default(T);
        return Run().GetAwaiter();

        async Task<T?> Run()
        {
            await Steps();
            return last;
        }

        IEnumerable<Step> Steps()
        {
            while (routine.MoveNext())
            {
                last = routine.Current;
                yield return Step.NextFrame;
            }
        }
    }

    /// <summary>A fault in the routine is the fault of whoever awaits it.</summary>
    private static IEnumerable<Step> Do(IEnumerable<Step> inRoutine, TaskCompletionSource inEnd)
    {
        using var steps = inRoutine.GetEnumerator();
        while (HasNext()) yield return steps.Current;

        bool HasNext()
        {
            try
            {
                if (steps.MoveNext()) return true;
                inEnd.TrySetResult();
            }
            catch (Exception fault)
            {
                inEnd.TrySetException(fault);
            }
            return false;
        }
    }
}
