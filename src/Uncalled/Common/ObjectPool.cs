namespace Fair.Game.Common;

/// <summary>Placed in a scene, it makes copies ahead of time. The copies themselves wait in the scene's one pool.</summary>
public sealed class ObjectPool(eStartPoolMode startPoolMode, params StartPool[] startPool) : Node
{
    private bool isStartPoolCreated;

    /// <summary>Puts back everything that is out, whatever it was made from.</summary>
    public static void DespawnAllObject() => ObjectPoolExtensions.ScenePool().ReturnAll();

    public static int CountAllPooled() => ObjectPoolExtensions.ScenePool().CountIdle();

    /// <summary>Only the first call counts.</summary>
    public void CreateStartPool()
    {
        if (isStartPoolCreated) return;
        isStartPoolCreated = true;
        foreach (var (template, size) in startPool) template.CreatePool(size);
    }

    protected override void OnAwake()
    {
        if (startPoolMode == eStartPoolMode.OnCreate) CreateStartPool();
    }

    protected override void OnStart()
    {
        if (startPoolMode == eStartPoolMode.OnFirstFrame) CreateStartPool();
    }
}

public sealed record StartPool(NodeTemplate template, int size);
