namespace Fair.Game.Online;

/// <summary>Runs routines that belong to no scene.</summary>
public static class CoroutineUtil
{
    private const string PROXY = "__async__";

    /// <summary>Their owner, which outlives every scene.</summary>
    public static Node Proxy
    {
        get
        {
            var root = Stage.Current.Root;
            if (root.Children.FirstOrDefault(static node => node.Name == PROXY) is { } known) return known;
            var proxy = new Node(PROXY);
            root.Add(proxy);
            return proxy;
        }
    }

    public static Routine Do(IEnumerable<Step> routine) => Proxy.StartRoutine(routine);
}
