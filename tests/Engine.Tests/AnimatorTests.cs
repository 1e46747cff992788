/*
 * Checks how an Animator moves through its clips, fires their events and ends its waits. Each test
 * plays states on a Thing with two made-up clips, moves the stage by chosen times, and compares
 * the normalized time or the list of events told. The clips are short, so the expected numbers can
 * be reckoned by hand: Strike lasts 0.4 s and stops, Walk lasts 0.2 s and goes round.
 */
namespace Fair.Engine.Tests;

public sealed class AnimatorTests
{
    private readonly Stage stage = new();
    private readonly Thing thing = new();
    private readonly List<string> told = [];

    public AnimatorTests()
    {
        stage.Root.Add(thing);
        // Notes each event with the normalized time at which it came, as in "call 0.5".
        thing.Animator.EventFired += text => told.Add($"{text} {thing.Animator.NormalizedTime:0.##}");
    }

    private Animator Animator => thing.Animator;

    [Theory]
    [InlineData(0.016)]
    [InlineData(0.1)]
    [InlineData(0.25)]
    public void EventsComeOnceAndInOrderHoweverLongTheFrame(double inFrame)
    {
        // The events of Strike lie at 0, 0.2, 0.2 and 0.4 of 0.4 s, hence 0, 0.5, 0.5 and 1. The
        // "*" is told as the name of the state.
        thing.Play("Strike");
        for (double time = 0; time < 2; time += inFrame) stage.Advance(inFrame);
        Assert.Equal(["step 0", "Strike 0.5", "call 0.5", "end 1"], told);
        Assert.Equal(1, Animator.NormalizedTime);

        told.Clear();
        thing.Play("Walk");
        // Four frames of 0.25 s make 1 s, five rounds of Walk. A frame is longer than a round, and
        // yet no tap may be lost.
        for (int i = 0; i < 4; i++) stage.Advance(0.25);
        Assert.Equal(["tap 0.5", "tap 1.5", "tap 2.5", "tap 3.5", "tap 4.5"], told);
        Assert.Equal(5, Animator.NormalizedTime, 0.001);
    }

    [Fact]
    public void AStateCanBeginAnywhereAndAgainAtOnce()
    {
        // Starting half way leaves out the event at 0 but still tells both at 0.5.
        Animator.Play("Strike", 0.5f);
        stage.Advance(0.1);
        Assert.Equal(["Strike 0.5", "call 0.5"], told);
        thing.Play("Strike");
        Assert.Equal(("Strike", 0f), (Animator.State, Animator.NormalizedTime));
        Animator.Speed = 0;
        stage.Advance(0.2);
        Assert.Equal(0, Animator.NormalizedTime);
        Animator.Speed = 2;
        // At double speed 0.1 s counts as 0.2 s, half of Strike.
        stage.Advance(0.1);
        Assert.Equal(0.5f, Animator.NormalizedTime, 0.001f);
    }

    [Fact]
    public void AnEventThatBeginsAnotherStateEndsTheOldOnesEvents()
    {
        // "call" lies at the same moment as "Strike", so it would follow in this very frame if the
        // old state went on.
        Animator.EventFired += text => { if (text == "Strike") thing.Play("Walk"); };
        thing.Play("Strike");
        stage.Advance(0.25);
        Assert.Equal(["step 0", "Strike 0.5"], told);
        Assert.Equal("Walk", Animator.State);
    }

    [Fact]
    public void WaitingForTheEndNeverHangs()
    {
        Log.Sink = _ => { };
        Assert.True(thing.PlayToEnd("Unknown").IsCompleted);
        Assert.Equal(1, Animator.NormalizedTime);

        var loop = thing.PlayToEnd("Walk");
        // A loop has no end, so one round of 0.2 s counts as one.
        stage.Advance(0.2);
        Assert.True(loop.IsCompleted);

        var replaced = thing.PlayToEnd("Strike");
        Assert.False(replaced.IsCompleted);
        thing.Play("Walk");
        Assert.True(replaced.IsCompleted);

        var hidden = thing.PlayToEnd("Strike");
        // A hidden thing ends its wait at once, and so does one that is told to play while hidden.
        thing.IsActive = false;
        Assert.True(hidden.IsCompleted);
        Assert.True(thing.PlayToEnd("Strike").IsCompleted);

        thing.IsActive = true;
        var whole = thing.PlayToEnd("Strike");
        stage.Advance(0.2);
        Assert.False(whole.IsCompleted);
        stage.Advance(0.2);
        Assert.True(whole.IsCompleted);
    }

    [Fact]
    public void ItCanGoOnWhileGameTimeStands()
    {
        stage.Clock.Scale = 0;
        thing.Play("Walk");
        stage.Advance(0.1);
        // The first step moved Walk by half a round though the clock stood, so real time is the
        // default. The second must add nothing.
        Animator.IsOnRealTime = false;
        stage.Advance(0.1);
        Assert.Equal(0.5f, Animator.NormalizedTime, 0.001f);
    }

    private sealed class Thing : Animated
    {
        public Thing() => Animator.Clips = new ClipSet(new Dictionary<string, Clip>
        {
            ["Strike"] = new("strike", 0.4f, false, new Dictionary<string, PartMoves>(), [new(0, "step"), new(0.2f, "*"), new(0.2f, "call"), new(0.4f, "end")]),
            ["Walk"] = new("walk", 0.2f, true, new Dictionary<string, PartMoves>(), [new(0.1f, "tap")]),
        });
    }
}
