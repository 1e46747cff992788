namespace Fair.Game.Common;

/// <summary>A node that exists once: whoever asks first brings it in, and it goes with its scene.</summary>
public abstract class SingletonComponent<T> : Node where T : SingletonComponent<T>, new()
{
    private static State Own => Stage.Current.Get<State>();

    public static T Instance
    {
        get
        {
            if (Own.instance is { IsDestroyed: false } known && known.Stage == Stage.Current) return known;
            var made = new T { Name = $"[{typeof(T).Name}]" };
            var home = made.OptionDontDestroy ? Stage.Current.Root : Stage.Current.Scene;
            (home ?? throw new InvalidOperationException($"No scene is there to hold the {typeof(T).Name}.")).Add(made);
            return Own.instance = made;
        }
    }

    /// <summary>It stays when its scene goes.</summary>
    protected virtual bool OptionDontDestroy => false;

    /// <summary>The first one stays; a second leaves again.</summary>
    protected override void OnAwake()
    {
        if (Own.instance is { IsDestroyed: false } known && known != this && known.Stage == Stage) Destroy();
        else Own.instance = (T)this;
    }

    private sealed class State
    {
        public T? instance;
    }
}
