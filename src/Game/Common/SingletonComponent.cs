namespace Fair.Game.Common;

/// <summary>A part of a scene that exists once: whoever asks first brings it in, and it goes with its scene.</summary>
public abstract class SingletonComponent<T> : Node where T : SingletonComponent<T>, new()
{
    private static T? instance;

    public static T Instance
    {
        get
        {
            if (instance is { IsDestroyed: false } known && known.Stage == Stage.Current) return known;
            var scene = Stage.Current.Scene ?? throw new InvalidOperationException($"No scene is there to hold the {typeof(T).Name}.");
            instance = new T { Name = $"[{typeof(T).Name}]" };
            scene.Add(instance);
            return instance;
        }
    }

    /// <summary>The first one stays; a second leaves again.</summary>
    protected override void OnAwake()
    {
        if (instance is { IsDestroyed: false } known && known != this && known.Stage == Stage) Destroy();
        else instance = (T)this;
    }
}
