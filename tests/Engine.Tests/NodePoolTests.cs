/*
 * Checks how NodePool lends and takes back copies of a NodeTemplate. The constructor puts both the
 * field and the pool on the stage, and the tests then follow copies by identity and by the pool's
 * counts of idle and taken ones.
 */
using System.Numerics;

namespace Fair.Engine.Tests;

public sealed class NodePoolTests
{
    private static readonly NodeTemplate<Node> arrow = new("arrow", () => new Node("arrow"));

    private readonly Stage stage = new();
    private readonly NodePool pool = new();
    private readonly Field field = new();

    public NodePoolTests()
    {
        stage.Root.Add(field);
        stage.Root.Add(pool);
    }

    [Fact]
    public void TheCopyReturnedLastIsTakenFirstAndKeepsItsPlaceOnTheField()
    {
        var (first, second) = (pool.Take(arrow, field), pool.Take(arrow, field));
        second.WorldPosition = new(3, 4);
        pool.Return(first);
        pool.Return(second);
        Assert.Equal((false, 2, 0), (second.IsActive, pool.CountIdle(arrow), pool.CountTaken(arrow)));
        field.Camera.Position = new(50, 50);
        // The camera has moved and the hand is shifted and mirrored, yet the copy must keep world
        // position (3, 4) and scale 1.
        var hand = new Node { Position = new(1, 1), Scale = new(-1, 1) };
        field.Add(hand);
        Assert.Same(second, pool.Take(arrow, hand));
        Assert.Equal((new Vector2(3, 4), Vector2.One, true), (second.WorldPosition, second.Scale, second.IsLive));
    }

    [Fact]
    public void ReturningTwiceIsHarmlessAndLoggedAndDestroyedCopiesAreForgotten()
    {
        var log = new List<string>();
        Log.Sink = log.Add;
        var (kept, lost) = (pool.Take(arrow, field), pool.Take(arrow, field));
        Assert.True(pool.Return(kept));
        Assert.False(pool.Return(kept));
        Assert.Equal(1, pool.CountIdle(arrow));
        Assert.Contains(log, line => line.Contains("arrow"));
        pool.Return(lost);
        lost.Destroy();
        stage.Advance(0.02);
        // The copy returned last would be next, but it is destroyed, so kept comes out, and after
        // it a new one.
        Assert.Same(kept, pool.Take(arrow, field));
        Assert.NotSame(lost, pool.Take(arrow, field));
    }
}
