namespace Fair.Protocol;

/// <summary>Keeps a few used objects for the next message. Each thread has its own, since the server answers on many.</summary>
internal static class IdlePool<T> where T : class, new()
{
    private const int MOST_IDLE = 4;

    [ThreadStatic] private static Stack<T>? idle;

    public static T Get() => idle != null && idle.TryPop(out var used) ? used : new T();

    public static void Return(T used)
    {
        idle ??= new(MOST_IDLE);
        if (idle.Count < MOST_IDLE) idle.Push(used);
    }
}
