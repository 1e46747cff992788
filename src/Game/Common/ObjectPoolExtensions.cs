namespace Fair.Game.Common;

/// <summary>The pool of the scene on show, for everything that comes and goes often.</summary>
public static class ObjectPoolExtensions
{
    private static NodePool? pool;

    public static T SpawnObject<T>(this NodeTemplate<T> template, Node? parent) where T : Node => ScenePool().Take(template, parent);

    /// <summary>Puts a copy back; one that is back already is left alone.</summary>
    public static void DespawnObject(this Node copy)
    {
        if (pool is { IsDestroyed: false }) pool.Return(copy);
        else copy.Destroy(); // the scene is going, and its pool went first
    }

    private static NodePool ScenePool()
    {
        if (pool is { IsDestroyed: false } && pool.Stage == Stage.Current) return pool;
        var scene = Stage.Current.Scene ?? throw new InvalidOperationException("No scene is there to hold the pool.");
        scene.Add(pool = new NodePool("[ObjectPool]"));
        return pool;
    }
}
