using Fair.Game.Common;

namespace Fair.Game.Tests;

public sealed class ScenePartTests
{
    private static readonly NodeTemplate<Node> spark = new("spark", () => new Node("spark"));

    private readonly Stage stage = new();

    [Fact]
    public void ASceneHasOneOfItsKindAndTakesItAlong()
    {
        Assert.Throws<InvalidOperationException>(() => Judge.Instance);
        stage.ShowScene(() => new Node());
        var judge = Judge.Instance;
        var second = new Judge();
        stage.Scene!.Add(second);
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
        first.DespawnObject();
        Assert.Same(first, spark.SpawnObject(stage.Scene));
        Assert.NotSame(first, spark.SpawnObject(stage.Scene));
        stage.ShowScene(() => new Node());
        second.DespawnObject();
        Assert.False(spark.SpawnObject(stage.Scene).IsDestroyed);
    }

    private sealed class Judge : SingletonComponent<Judge>;
}
