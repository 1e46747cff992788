/*
 * Checks how Follow hands values to a node, both from a Reactive, which tells of its changes, and
 * from a function that is read again as the stage advances.
 */
namespace Fair.Engine.Tests.Live;

public sealed class FollowingTests
{
    [Fact]
    public void ANodeFollowsAValueFromItsConstructorToItsEnd()
    {
        var stage = new Stage();
        var gold = new Reactive<int>(3);
        var shown = new List<int>();
        // The callback gets 3 at once, before the node is on a stage.
        var node = new Node().Follow(gold, (_, number) => shown.Add(number));
        stage.Root.Add(node);
        gold.Value = 4;
        node.IsActive = false; // who is hidden may be shown by the very value
        gold.Value = 5;
        node.Destroy();
        stage.Advance(0.1);
        gold.Value = 6;
        Assert.Equal([3, 4, 5], shown);
    }

    [Fact]
    public void WhatCanOnlyBeReadIsLookedAtWhileItShows()
    {
        var stage = new Stage();
        int time = 10;
        var (screen, badge) = (new Node(), new Node());
        screen.Add(badge);
        stage.Root.Add(screen);
        badge.Follow(() => time, left => badge.IsActive = left > 5);
        Assert.True(badge.IsActive);
        Set(1);
        Assert.False(badge.IsActive);
        Set(9);
        Assert.True(badge.IsActive);
        // With its parent hidden the badge is no longer looked at, so 2 leaves its own flag true.
        // Hidden by itself it was still read, or 9 could not have brought it back.
        screen.IsActive = false;
        Set(2);
        Assert.True(badge.IsActive);

        void Set(int inTime)
        {
            time = inTime;
            stage.Advance(0.1);
        }
    }

    [Fact]
    public void OneWhoFailsKeepsNothingFromTheOthers()
    {
        _ = new Stage();
        Log.Sink = static _ => { };
        var gold = new Reactive<int>(1);
        int seen = 0;
        // Joins first and throws for 1 as well as for 2; neither fault may reach the caller.
        new Node().Follow(gold, static (int _) => throw new InvalidOperationException("broken"));
        new Node().Follow(gold, number => seen = number);
        gold.Value = 2;
        Assert.Equal(2, seen);
    }
}
