namespace Fair.Engine;

/// <summary>A value that tells its listeners when it becomes another one. Nodes listen with <see cref="Following.Follow{T}(Node, Reactive{T}, Action{T})"/>.</summary>
public sealed class Reactive<T>(T inValue)
{
    private T current = inValue;
    private Action<T>? listeners;

    public T Value
    {
        get => current;
        set
        {
            if (EqualityComparer<T>.Default.Equals(current, value)) return;
            current = value;
            listeners?.Invoke(value);
        }
    }

    /// <summary>Tells the value of now at once, and then each new one until the token ends.</summary>
    public void Subscribe(Action<T> inListener, CancellationToken inEnd = default)
    {
        listeners += inListener;
        inEnd.Register(() => listeners -= inListener);
        inListener(current);
    }
}
