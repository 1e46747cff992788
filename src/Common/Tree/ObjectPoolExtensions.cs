namespace Fair.Game.Common;

/// <summary>The pool of the scene on show, for everything that comes and goes often.</summary>
public static class ObjectPoolExtensions
{
    private static State Own => Stage.Current.Get<State>();

    /// <summary>Makes copies ahead of time, for a template that has none yet.</summary>
    public static void CreatePool(this NodeTemplate template, int initialPoolSize) => ScenePool().Prepare(template, initialPoolSize);

    /// <summary>Destroys the copies that wait; those that are out stay.</summary>
    public static void DeletePool(this NodeTemplate template) => ScenePool().Drop(template);

    /// <summary>Destroys every copy.</summary>
    public static void DeleteAll(this NodeTemplate template)
    {
        template.RecycleAll();
        template.DeletePool();
    }

    public static T SpawnObject<T>(this NodeTemplate<T> template, Node? parent) where T : Node => ScenePool().Take(template, parent);

    /// <summary>Puts a copy back; one that is back already is left alone.</summary>
    public static void DespawnObject(this Node copy)
    {
        if (Own.pool is { IsDestroyed: false }) Own.pool.Return(copy);
        else copy.Destroy(); // the scene is going, and its pool went first
    }

    /// <summary>Puts every copy back.</summary>
    public static void RecycleAll(this NodeTemplate template) => ScenePool().ReturnAll(template);

    public static bool IsSpawned(this Node copy) => ScenePool().IsTaken(copy);

    public static int CountPooled(this NodeTemplate template) => ScenePool().CountIdle(template);

    public static int CountSpawned(this NodeTemplate template) => ScenePool().CountTaken(template);

    internal static NodePool ScenePool()
    {
        if (Own.pool is { IsDestroyed: false } && Own.pool.Stage == Stage.Current) return Own.pool;
        var scene = Stage.Current.Scene ?? throw new InvalidOperationException("No scene is there to hold the pool.");
        scene.Add(Own.pool = new NodePool("[ObjectPool]"));
        return Own.pool;
    }

    private sealed class State
    {
        public NodePool? pool;
    }
}
