/*
 * Checks tweens by running a stage frame by frame and reading the node they change. Calls such as
 * FadeIn or Over begin a tween on the node, chained calls add to it, and Run or Advance then
 * passes the time it needs. Linear easing is used where values are read midway, so that they can
 * be worked out by hand.
 */
using System.Numerics;

namespace Fair.Engine.Tests;

public sealed class TweenTests
{
    private readonly Stage stage = new();
    private readonly Node node = new("thing");

    public TweenTests() => stage.Root.Add(node);

    private void Run(double inSeconds, double inFrame = 0.05)
    {
        // The small amount taken off keeps rounding in the sum from adding a frame: 0.1 in frames
        // of 0.05 gives two. A frame longer than the time asked for is still passed whole.
        for (double time = 0; time < inSeconds - 1e-9; time += inFrame) stage.Advance(inFrame);
    }

    [Fact]
    public void WhatIsSaidInOneBreathHappensTogetherAndThenComesAfterwards()
    {
        var said = new List<string>();
        node.Scale = new(2, 2);
        var tween = node.FadeIn(0.2f, Ease.Linear).ScaleFrom(0.5f, Ease.Linear)
            .Then(() => said.Add("shown"))
            .Then(0.1f)
            .Then(0.2f).MoveTo(new(100, 0), Ease.Linear)
            .Then(() => said.Add("there"));
        Assert.Equal((0, 1), (node.Alpha, node.Scale.X));
        Run(0.1);
        // Halfway through 0.2 seconds. ScaleFrom(0.5f) starts at half of the node's own 2, so 1
        // has become 1.5.
        Assert.Equal((0.5f, 1.5f), (node.Alpha, node.Scale.X));
        Run(0.15);
        Assert.Equal((1f, 2f, 0f), (node.Alpha, node.Scale.X, node.X));
        Assert.Equal(["shown"], said);
        Run(0.15);
        // 0.4 seconds in all: 0.2 for showing, 0.1 of waiting and half of the 0.2 for the move.
        Assert.Equal(50, node.X, 0.01);
        Run(0.2);
        Assert.Equal((100f, false), (node.X, tween.IsRunning));
        Assert.Equal(["shown", "there"], said);
    }

    [Fact]
    public void AMoveStartsFromWhereTheNodeStandsWhenItsTurnComes()
    {
        node.Over(0.1f).MoveBy(new(10, 0), Ease.Linear).Delay(0.1f);
        // Set after the tween was made but before its delay ends, so the move runs from 5 to 15.
        node.X = 5;
        Run(0.1);
        Assert.Equal(5, node.X, 0.01);
        Run(0.1);
        Assert.Equal(15, node.X, 0.01);
    }

    [Theory]
    [InlineData(0.05)]
    [InlineData(0.25)]
    [InlineData(0.0125)]
    public void LoopsRepeatAndYoyosComeBackWhateverTheFrame(double inFrame)
    {
        int rounds = 0;
        node.Over(0.1f).MoveBy(new(10, 0), Ease.Linear).Then(() => rounds++).Loop(4);
        var swing = new Node();
        stage.Root.Add(swing);
        var yoyo = swing.MoveTo(new(10, 0), 0.1f, Ease.Linear).Yoyo();
        // Two and a half legs of 0.1 each; with a frame of 0.25 they all pass in a single step.
        Run(0.25, inFrame);
        Assert.Equal(5, swing.X, 0.01);
        Run(0.25, inFrame);
        // Each round starts from the same place, so four of them end at 10 and not at 40.
        Assert.Equal((10f, 4), (node.X, rounds));
        Run(0.05);
        yoyo.Complete();
        Assert.False(yoyo.IsRunning);
        Assert.Equal(0, swing.X, 0.01);
    }

    [Fact]
    public void ItPausesAndEndsWhereItIsOrInItsLastPlace()
    {
        var tween = node.MoveTo(new(100, 0), 1, Ease.Linear);
        Run(0.5);
        tween.Pause();
        Run(0.5);
        Assert.Equal(50, node.X, 0.01);
        tween.Resume();
        Run(0.2);
        Assert.Equal(70, node.X, 0.01);
        tween.Stop();
        Run(0.4);
        Assert.Equal((70f, false), ((float)Math.Round(node.X, 2), tween.IsRunning));
        node.MoveTo(new(7, 0), 1);
        node.StopTweens(isCompleting: true);
        Assert.Equal(7, node.X);
    }

    [Theory]
    [InlineData(350, 10, 350, 0)]
    [InlineData(10, 350, 370, 350)]
    public void ATurnTakesTheShortWayOrTheFullDifference(float inFrom, float inTo, float inFullBy, float inShortEnd)
    {
        node.Rotation = inFrom;
        node.TurnTo(inTo, 0.1f);
        Run(0.1);
        // 350 to 10 goes up by 20 to 370, and 10 to 350 goes down by 20 to -10.
        Assert.Equal(inFrom == 350 ? 370 : -10, node.Rotation, 0.01);
        Assert.Equal(inTo, (node.Rotation + 360) % 360, 0.01);
        // Despite its name this is where the second turn starts: 0 + 350 = 350 and 350 + 370 =
        // 720, neither shortened nor wrapped.
        node.Rotation = inShortEnd;
        node.Over(0.1f).TurnBy(inFullBy);
        Run(0.1);
        Assert.Equal(inShortEnd + inFullBy, node.Rotation, 0.01);
    }

    [Fact]
    public void APathPassesThroughItsPointsAtAnEvenPace()
    {
        node.MoveAlong([new(100, 0), new(100, 100), new(0, 100)], 3, Ease.Linear);
        var last = node.Position;
        var steps = new List<float>();
        float nearest = float.MaxValue;
        for (int i = 0; i < 60; i++)
        {
            stage.Advance(0.05);
            steps.Add(Vector2.Distance(last, node.Position));
            last = node.Position;
            nearest = Math.Min(nearest, Vector2.Distance(last, new(100, 100)));
        }
        Assert.Equal(new Vector2(0, 100), node.Position);
        // The path is at least 300 long, so one of the 60 frames covers 5 or more, and the point
        // may be missed by half a step.
        Assert.InRange(nearest, 0, 3);
        Assert.InRange(steps.Max() / steps.Min(), 1, 1.1f);
    }

    [Fact]
    public void OnAFieldItFollowsGameTimeElsewhereRealTime()
    {
        var unit = new Node();
        stage.Root.Add(new Meadow { unit });
        unit.MoveTo(new(10, 0), 1, Ease.Linear);
        node.MoveTo(new(10, 0), 1, Ease.Linear);
        // Stops game time, which a child of an ISpace lives by; the node on the root runs on.
        stage.Clock.Scale = 0;
        Run(0.5);
        Assert.Equal((0f, 5f), (unit.X, MathF.Round(node.X, 3)));
    }

    [Fact]
    public void WaitingForItEndsWithTheTweenAndIsCancelledWithTheNode()
    {
        var first = node.MoveTo(new(10, 0), 0.1f);
        var second = node.MoveTo(new(10, 0), 10);
        var (done, orphan) = (first.Done, second.Done);
        Run(0.1);
        Assert.True(done.IsCompletedSuccessfully);
        node.Destroy();
        Run(0.1);
        Assert.True(orphan.IsCanceled);
        Assert.True(second.Done.IsCanceled);
    }

    [Fact]
    public void WhatBeginsAnewAtItsEndIsCompletedOnce()
    {
        int rounds = 0;
        void Begin() => node.Over(0.2f).MoveBy(new(1, 0)).Then(() =>
        {
            if (++rounds < 100) Begin();
        });
        Begin();
        // Completing runs the Then step, which begins a new tween. That one must be left alone, or
        // this call would go through all 100 rounds.
        node.StopTweens(isCompleting: true);
        Assert.Equal((1, 1f), (rounds, node.X));
    }

    [Fact]
    public void RunningTweensAllocateNothing()
    {
        for (int i = 0; i < 100; i++) node.Over(100).MoveBy(new(1, 1)).ScaleTo(2).FadeTo(0.5f).TurnBy(720);
        // Lets allocations that happen only once, in the first frames, pass before the count. The
        // 5 seconds after it are 100 frames for 100 tweens, so the limit leaves 10 bytes for each
        // step.
        Run(1);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Run(5);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000); // a little is counted in blocks; one object for each tween and frame would be millions
    }

    private sealed class Meadow : Node, ISpace;
}
