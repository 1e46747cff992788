/*
 * Checks the life of nodes in a Stage: the order of their moments, changes of scene, waits,
 * routines and changes of parent. stage.Advance runs one frame by hand, so time passes only where
 * a test says so. Teller nodes write their moments into the list told, which the tests compare
 * with the order they expect; hooks let a test act from inside a show or an update.
 */
using System.Numerics;

namespace Fair.Engine.Tests;

public sealed class FrameTests
{
    private const double FRAME = 0.02;

    private readonly Stage stage = new();
    private readonly List<string> told = [];

    [Fact]
    public void MomentsComeInTheirOrderParentsFirst()
    {
        var child = new Teller("child", told);
        var parent = new Teller("parent", told) { child };
        stage.Root.Add(parent);
        stage.Advance(FRAME);
        // Destroy hides the child at once, so it takes no part in the next frame, but its destroy
        // comes only after that frame's late updates.
        child.Destroy();
        stage.Advance(FRAME);

        // Start comes right before a node's first update, so the parent's update runs before the
        // child's start.
        Assert.Equal(
            [
                "parent awake", "parent show", "child awake", "child show",
                "parent fixed", "child fixed", "parent start", "parent update", "child start", "child update", "parent late", "child late",
                "child hide",
                "parent fixed", "parent update", "parent late", "child destroy",
            ],
            told);
    }

    [Fact]
    public void WhatStandsBelowAHiddenNodeIsHiddenBeforeItAndComesBackWithIt()
    {
        var child = new Teller("child", told);
        var parent = new Teller("parent", told) { child };
        stage.Root.Add(parent);
        told.Clear();
        parent.IsActive = false;
        // The child's own IsActive was not touched; to be live it needs an active parent too.
        Assert.False(child.IsLive);
        parent.IsActive = true;
        Assert.Equal(["child hide", "parent hide", "parent show", "child show"], told);
    }

    [Fact]
    public void ANodeAddedDuringTheUpdatesTakesPartFromTheNextFrame()
    {
        var late = new Teller("late", told);
        var parent = new Teller("parent", told) { Updated = self => { if (late.Parent == null) self.Add(late); } };
        stage.Root.Add(parent);
        stage.Advance(FRAME);
        Assert.DoesNotContain("late update", told);
        stage.Advance(FRAME);
        Assert.Contains("late update", told);
    }

    [Fact]
    public void ASceneChangeEndsTheOldSceneBeforeTheNewOneWakesAndSparesWhatStandsBesideIt()
    {
        var beside = new Teller("beside", told);
        stage.Root.Add(beside);
        stage.ShowScene(() => new Teller("old", told));
        stage.SceneUnloaded += scene => told.Add($"{scene.Name} unloaded");
        told.Clear();
        // No frame runs between the two scenes, so the whole change must happen inside ShowScene.
        stage.ShowScene(() => new Teller("new", told));
        Assert.Equal(["old hide", "old destroy", "old unloaded", "new awake", "new show"], told);
        Assert.True(beside.IsLive);
    }

    [Fact]
    public void WaitsResumeInsideTheFrameAndEndWithTheirOwner()
    {
        var owner = new Node();
        stage.Root.Add(owner);
        // Writes down the frame in which a wait resumed. What is cancelled throws at the await and
        // tells nothing.
        async Task Tell(Func<Task> inWait, string inName)
        {
            await inWait();
            told.Add($"{inName} at {stage.Clock.Frame}");
        }
        Tell(() => stage.Waits.Seconds(0.04, owner.Ended), "seconds").Forget();
        Tell(() => stage.Waits.Milliseconds(40), "real").Forget();
        Tell(() => Task.Delay(TimeSpan.FromSeconds(0.06), stage.Clock.Real), "timer").Forget();
        Tell(() => stage.Waits.Seconds(0.2, owner.Ended), "orphan").Forget();
        // At half speed a frame adds 0.01 s to scaled time: 0.04 s take four frames, while the 40
        // ms and the timer's 0.06 s of real time take two and three.
        stage.Clock.Scale = 0.5f;
        for (int i = 0; i < 8; i++) stage.Advance(FRAME);
        // After 8 frames the orphan has waited 0.08 of its 0.2 s. The 20 frames that follow would
        // end it, were it not cancelled with its owner.
        owner.Destroy();
        for (int i = 0; i < 20; i++) stage.Advance(FRAME);
        Assert.Equal(["real at 2", "timer at 3", "seconds at 4"], told);
    }

    [Fact]
    public void WhoeverLeavesWaitsNoLongerThoughTimeStands()
    {
        var owner = new Node();
        stage.Root.Add(owner);
        stage.Clock.Scale = 0;
        // Neither can end by itself: scaled time stands still and the condition stays false.
        Task[] waits = [stage.Waits.Seconds(1, owner.Ended), stage.Waits.Until(static () => false, owner.Ended)];
        stage.Advance(FRAME);
        Assert.All(waits, static wait => Assert.False(wait.IsCompleted));
        owner.Destroy();
        for (int i = 0; i < 2; i++) stage.Advance(FRAME);
        Assert.All(waits, static wait => Assert.True(wait.IsCanceled));
    }

    [Fact]
    public void ARoutineStepsAtOnceIsReplacedByNameAndKeepsTheRestOfItsWaitWhenHeld()
    {
        var owner = new Node();
        stage.Root.Add(owner);
        IEnumerable<Step> Count(string inName)
        {
            for (int i = 1; ; i++)
            {
                told.Add(inName + i);
                // The half frame keeps the end of the wait clear of rounding: after 10 frames it
                // still lasts, in the eleventh it is over.
                yield return Step.Seconds(10.5 * FRAME);
            }
        }
        owner.StartRoutine("flash", Count("a"));
        // The same name ends the first routine after its a1, and b1 is told before any frame runs.
        var second = owner.StartRoutine("flash", Count("b"));
        // Sixty frames go by but only ten count, since the wait stands still between Stop and
        // Resume.
        for (int i = 0; i < 10; i++)
        {
            stage.Advance(FRAME);
            second.Stop();
            for (int held = 0; held < 5; held++) stage.Advance(FRAME);
            second.Resume();
        }
        Assert.Equal(["a1", "b1"], told);
        stage.Advance(FRAME);
        Assert.Equal(["a1", "b1", "b2"], told);
        owner.IsActive = false;
        Assert.False(second.IsRunning);
    }

    [Fact]
    public void ARoutineThatBeginsInAnUpdateTakesOneStepAFrame()
    {
        IEnumerable<Step> Count()
        {
            for (; ; )
            {
                told.Add($"{stage.Clock.Frame}");
                yield return Step.NextFrame;
            }
        }
        // Started inside the update, the routine takes its first step there and must not take
        // another in the same frame.
        stage.Root.Add(new Teller("owner", []) { Updated = self => { if (!self.IsRoutineRunning("count")) self.StartRoutine("count", Count()); } });
        for (int i = 0; i < 3; i++) stage.Advance(FRAME);
        Assert.Equal(["1", "2", "3"], told);
    }

    [Fact]
    public void WhoChangesPlacesOnComingLeavesNobodyAsleep()
    {
        // Moving first changes the order of the children while they are being shown; a walk by
        // index could then step over second.
        var siblings = new[] { new Teller("first", told) { Shown = static self => self.MoveToFront() }, new Teller("second", told), new Teller("third", told) };
        stage.Root.Add(new Node { siblings });
        Assert.All(siblings, static sibling => Assert.True(sibling.IsLive));
    }

    [Fact]
    public void AFaultInOneNodeKeepsNobodyElseFromTheirFrame()
    {
        stage.Root.Add(new Teller("broken", told) { Updated = _ => throw new InvalidOperationException("on purpose") });
        stage.Root.Add(new Teller("sound", told));
        stage.Advance(FRAME);
        Assert.Contains("sound late", told);
    }

    [Fact]
    public void AnotherParentCanLeaveTheNodeWhereItIsSeen()
    {
        var child = new Node { Position = new(10, 0) };
        var old = new Node { Position = new(100, 50), Scale = new(-2, 2), Rotation = 30 };
        old.Add(child);
        var next = new Node { Position = new(-7, 3), Scale = new(0.5f, 0.5f), Rotation = -45 };
        stage.Root.Add(old);
        stage.Root.Add(next);
        // A point off both axes shows turning and mirroring too; the origin would prove the
        // position only.
        var corner = new Vector2(3, 4);
        var seen = Vector2.Transform(corner, child.StageMatrix);
        child.SetParent(next, isKeepingPlace: true);
        Assert.Equal(0, Vector2.Distance(seen, Vector2.Transform(corner, child.StageMatrix)), 0.001);
    }

    private sealed class Teller(string inName, List<string> told) : Node(inName)
    {
        public Action<Node>? Updated { get; init; }

        protected override void OnAwake() => Tell("awake");

        public Action<Node>? Shown { get; init; }

        /// <summary>
        /// Told before the hook runs, so that what the hook sets off stands after it in the list.
        /// </summary>
        protected override void OnShow()
        {
            Tell("show");
            Shown?.Invoke(this);
        }

        protected override void OnStart() => Tell("start");

        protected override void OnFixedStep() => Tell("fixed");

        protected override void OnLateUpdate() => Tell("late");

        protected override void OnHide() => Tell("hide");

        protected override void OnDestroy() => Tell("destroy");

        protected override void OnUpdate()
        {
            Tell("update");
            Updated?.Invoke(this);
        }

        private void Tell(string inMoment) => told.Add($"{Name} {inMoment}");
    }
}
