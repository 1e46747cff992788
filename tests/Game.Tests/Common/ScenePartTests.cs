/*
 * Checks what belongs to a scene and what outlasts it: single components, pooled copies, pools
 * filled ahead and resources found by name. The tests show a scene, use the static entry points,
 * and often show a second scene to see what was left behind. Pools are reached through the node
 * template, so spawning, counting and deleting work on the template itself.
 */
namespace Fair.Game.Tests;

public sealed class ScenePartTests
{
    private static readonly NodeTemplate<Node> spark = new("spark", () => new Node("spark"));

    private readonly Stage stage = new();

    [Fact]
    public void ASceneHasOneOfItsKindAndTakesItAlong()
    {
        // No scene is shown yet, so there is nothing to hold the component. Once there is one, the
        // first request makes it.
        Assert.Throws<InvalidOperationException>(() => Judge.Instance);
        stage.ShowScene(() => new Node());
        var judge = Judge.Instance;
        var second = new Judge();
        stage.Scene!.Add(second);
        // The second one is destroyed by the time a frame has passed, and the first stays the
        // instance.
        stage.Advance(0.1);
        Assert.True(second.IsDestroyed);
        Assert.Same(judge, Judge.Instance);
        stage.ShowScene(() => new Node());
        Assert.NotSame(judge, Judge.Instance);
    }

    [Fact]
    public void CopiesOutliveNeitherTheirSceneNorItsPool()
    {
        stage.ShowScene(() => new Node());
        var (first, second) = (spark.SpawnObject(stage.Scene), spark.SpawnObject(stage.Scene));
        first.DespawnObject();
        // Returning a copy twice must not store it twice, or the two spawns below would both hand
        // out the same node.
        first.DespawnObject();
        Assert.Same(first, spark.SpawnObject(stage.Scene));
        Assert.NotSame(first, spark.SpawnObject(stage.Scene));
        stage.ShowScene(() => new Node());
        // This copy went with its scene. Returning it now must not put a destroyed node where the
        // next spawn would find it.
        second.DespawnObject();
        Assert.False(spark.SpawnObject(stage.Scene).IsDestroyed);
    }

    /// <summary>
    /// The numbers are the copies there right after the pool joins the scene, and after one frame.
    /// </summary>
    [Theory]
    [InlineData(eStartPoolMode.OnCreate, 3, 3)]
    [InlineData(eStartPoolMode.OnFirstFrame, 0, 3)]
    [InlineData(eStartPoolMode.CallManually, 0, 0)]
    public void CopiesAreMadeAheadWhenTheSceneSaysSo(eStartPoolMode inMode, int inAtOnce, int inAfterAFrame)
    {
        stage.ShowScene(static () => new Node());
        var pool = new ObjectPool(inMode, new StartPool(new NodeTemplate<Node>("leaf", static () => new Node("leaf")), 3));
        stage.Scene!.Add(pool);
        Assert.Equal(inAtOnce, ObjectPool.CountAllPooled());
        stage.Advance(0.1);
        Assert.Equal(inAfterAFrame, ObjectPool.CountAllPooled());
        pool.CreateStartPool();
        // Filling happens once, so calling it again leaves 3 copies and not 6, even if the mode
        // had filled the pool before.
        pool.CreateStartPool();
        Assert.Equal(3, ObjectPool.CountAllPooled());
    }

    [Fact]
    public void WhatIsDrawnIsFoundByNameAndItsCopiesAreKnown()
    {
        stage.ShowScene(() => new Node());
        var raccoon = ResourceUtil.GetPrefab("101005")!;
        raccoon.CreatePool(3);
        // Asking for the same name again leads to the same pool: one of the three copies is taken,
        // which leaves two.
        Assert.StartsWith("101005-", ResourceUtil.GetPrefab("101005")!.SpawnObject(stage.Scene).Picture);
        Assert.Equal((2, 1), (raccoon.CountPooled(), raccoon.CountSpawned()));
        // Deletes the copies in use as well as those in store.
        raccoon.DeleteAll();
        Assert.Equal((0, 0), (raccoon.CountPooled(), raccoon.CountSpawned()));
        Assert.NotNull(ResourceUtil.GetSprite("2001", "icons", "equipment"));
        Assert.Null(ResourceUtil.GetPrefab("999999"));
        Assert.Null(ResourceUtil.GetSprite("no-such-icon", "icons"));
    }

    [Fact]
    public void NamedThingsOutliveTheirSceneAndOfTwoWithOneNameTheFirstCounts()
    {
        stage.ShowScene(static () => new Node());
        var shelf = Shelf.Instance;
        Assert.Equal(["first"], shelf.Things);
        stage.ShowScene(static () => new Node());
        Assert.Same(shelf, Shelf.Instance);
    }

    private sealed class Judge : SingletonComponent<Judge>;

    /// <summary>
    /// The key is the first letter, so "first" and "fourth" both claim "f" and the first one keeps
    /// it. The null entry is passed over.
    /// </summary>
    private sealed class Shelf() : ResourceEditorTool<Shelf, string>(["first", null, "fourth"], static thing => thing[..1])
    {
        public IEnumerable<string> Things => DictResources.Values;
    }
}
