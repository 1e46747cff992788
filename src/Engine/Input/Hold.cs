namespace Fair.Engine;

/// <summary>Something held until it is disposed; disposing it twice is harmless.</summary>
public sealed class Hold(Action inRelease) : IDisposable
{
    private Action? release = inRelease;

    public void Dispose() => Interlocked.Exchange(ref release, null)?.Invoke();
}
