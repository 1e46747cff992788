/*
 * Checks who gets a press when widgets overlap, turn, hide, come or are blocked, and when a
 * release counts as a click. Show puts the widgets into a ScreenBox and runs one short frame; then
 * the Player presses, drags or waits on the same stage. Teller widgets write press, release and
 * click into the list told, other tests count the clicks of buttons, and the asserts compare the
 * outcome.
 */
using System.Numerics;
using Fair.TestKit;

namespace Fair.Engine.Tests;

public sealed class InputTests
{
    private readonly Stage stage = new();
    private readonly Player player;
    private readonly List<string> told = [];

    public InputTests() => player = new Player(stage);

    [Fact]
    public void APressReachesOnlyTheFrontMostThatTakesIt()
    {
        // At x = 150 both tellers lie under the press, at 50 only below does. The plain Widget
        // covers them but takes no press, so it must let them through.
        Show(new Teller("below", told).At(0, 0, 200, 200), new Teller("front", told).At(100, 0, 200, 200), new Widget().At(0, 0, 300, 300));
        player.Press(new Vector2(150, 50));
        player.Press(new Vector2(50, 50));
        Assert.Equal(["front press", "front release", "front click", "below press", "below release", "below click"], told);
    }

    [Fact]
    public void DrawingOrderDecidesWhoIsInFront()
    {
        var low = new Teller("low", told) { DrawOrder = 5 };
        Show(low.At(0, 0, 100, 100), new Teller("late", told).At(0, 0, 100, 100));
        player.Press(new Vector2(50, 50));
        Assert.Contains("low click", told);
    }

    [Fact]
    public void ATurnedAndMirroredWidgetIsTouchedWhereItIsSeen()
    {
        // Turned about its middle (250, 210) and twice as long, it spans x 240 to 260 and y 110 to
        // 310. The first press lies inside; the second would hit only the sheet unturned.
        var sheet = new Teller("sheet", told) { Rotation = 90, Scale = new Vector2(-2, 1) };
        Show(sheet.At(200, 200, 100, 20)); // stands upright now: 20 wide, 200 high
        player.Press(new Vector2(250, 300));
        player.Press(new Vector2(290, 210));
        Assert.Single(told, "sheet click");
    }

    [Fact]
    public void BlocksAreCountedAndEndAPressUnderWay()
    {
        Show(new Teller("a", told).At(0, 0, 100, 100));
        player.Hold(new Vector2(50, 50));
        var first = stage.Input.Block();
        var second = stage.Input.Block();
        player.LetGo(new Vector2(50, 50));
        first.Dispose();
        // Disposing twice takes back one block only; otherwise the second would be lifted as well
        // and the next press would arrive.
        first.Dispose();
        player.Press(new Vector2(50, 50));
        Assert.Equal(["a press", "a release"], told);
        second.Dispose();
        player.Press(new Vector2(50, 50));
        Assert.Contains("a click", told);
    }

    [Fact]
    public void OfTwoHandsTheFirstIsServedAndTheOtherDisturbsNothing()
    {
        Show(new Teller("a", told).At(0, 0, 100, 100), new Teller("b", told).At(200, 0, 100, 100));
        player.Hold(new Vector2(50, 50));
        // The finger comes while the other hand holds a: its press, move and release tell b
        // nothing and leave a's click whole.
        player.Do(new PointerPressed(new Vector2(250, 50)) { Hand = eHand.Finger });
        player.Do(new PointerMoved(new Vector2(280, 90)) { Hand = eHand.Finger });
        player.Do(new PointerReleased(new Vector2(280, 90)) { Hand = eHand.Finger });
        player.LetGo(new Vector2(50, 50));
        player.Do(new PointerPressed(new Vector2(250, 50)) { Hand = eHand.Finger });
        player.Do(new PointerReleased(new Vector2(250, 50)) { Hand = eHand.Finger });
        Assert.Equal(["a press", "a release", "a click", "b press", "b release", "b click"], told);
    }

    /// <summary>So some systems tell it when a mouse is clicked while a palm rests on the screen: two releases of the mouse, and none of the palm.</summary>
    [Fact]
    public void AHandWhoseReleaseIsToldInTheNameOfTheOtherBlocksNobody()
    {
        Show(new Teller("a", told).At(0, 0, 100, 100), new Teller("b", told).At(200, 0, 100, 100));
        player.Watch(0.5);
        player.Do(new PointerPressed(new Vector2(50, 50)) { Hand = eHand.Finger });
        player.Do(new PointerPressed(new Vector2(250, 50)));
        player.Do(new PointerReleased(new Vector2(250, 50)));
        Assert.Equal(["a press"], told);
        // The mouse has nothing left to release, so this one ends the finger's press on a, without
        // a click. Were it passed over, a would stay held and the press on b would be lost.
        player.Do(new PointerReleased(new Vector2(250, 50)));
        player.Press(new Vector2(250, 50));
        Assert.Equal(["a press", "a release", "b press", "b release", "b click"], told);
    }

    [Fact]
    public void LeavingBeforeLettingGoIsNoClick()
    {
        Show(new Teller("a", told).At(0, 0, 100, 100), new Teller("b", told).At(200, 0, 100, 100));
        player.Drag(new Vector2(50, 50), new Vector2(250, 50));
        Assert.Equal(["a press", "a release"], told);
    }

    [Fact]
    public void AWidgetThatHidesWhilePressedIsReleased()
    {
        var a = new Teller("a", told);
        Show(a.At(0, 0, 100, 100));
        player.Hold(new Vector2(50, 50));
        a.IsActive = false;
        player.Watch(0.05);
        Assert.Equal(["a press", "a release"], told);
    }

    /// <summary>Something comes to the place that is just being tapped. Seconds: when it comes after the first tap, and the taps after that.</summary>
    [Theory]
    [InlineData(0, new[] { 0.15 }, 0)] // a double click
    [InlineData(0, new[] { 0.3, 0.6, 0.9, 1.2, 1.5 }, 0)] // somebody taps on and on
    [InlineData(1, new[] { 1.2 }, 0)] // a late one
    [InlineData(0, new[] { 0.7 }, 1)] // he has seen it
    [InlineData(0, new[] { 0.2, 0.4, 1.1 }, 1)]
    public void WhatHasJustComeTakesNoPressThatWasMeantForWhatStoodThere(double inComing, double[] inTaps, int inClicks)
    {
        int old = 0, clicks = 0;
        var next = new Button { OnClick = () => clicks++, IsActive = false };
        Show(new Button { OnClick = () => old++ }.At(0, 0, 100, 100), next.At(0, 0, 100, 100));
        player.Press(new Vector2(50, 50));
        double start = stage.Clock.RealTime;
        WaitTill(inComing);
        next.IsActive = true;
        // A tap counts after a pause: 0.7 s is enough, 0.3 s is not however often repeated, so of
        // 0.2, 0.4 and 1.1 only the last one clicks.
        foreach (double tap in inTaps)
        {
            WaitTill(tap);
            // A little beside the first press, as the rule must hold for the place and not for the
            // exact point.
            player.Tap(new Vector2(60, 40));
        }
        // The old button keeps its one click, so a press that is ignored does not fall through to
        // what lies below.
        Assert.Equal((1, inClicks), (old, clicks));

        void WaitTill(double inTime) => player.Watch(start + inTime - stage.Clock.RealTime);
    }

    /// <summary>What lay below all the time is as new to him as what comes. What fills the screen is tapped to hurry it, after the first half second.</summary>
    [Fact]
    public void WhatIsUncoveredWaitsForAPauseToo()
    {
        var (below, ground, cover) = (new Button { OnClick = () => told.Add("below") }, new TouchArea { OnClick = () => told.Add("ground") }, new Button());
        cover.OnClick = () => cover.IsActive = false;
        Show(ground.At(0, 0, 1080, 1920), below.At(0, 0, 100, 100), cover.At(0, 0, 300, 100));
        // At 50 the button lies under the cover, at 250 only the ground. The taps follow too
        // quickly on each other for the button, while the ground takes one of its three.
        foreach (int x in (int[])[50, 250])
        {
            cover.IsActive = true;
            player.Press(new Vector2(x, 50));
            for (int i = 0; i < 3; i++)
            {
                player.Watch(0.15);
                player.Tap(new Vector2(x, 50));
            }
            player.Watch(1);
        }
        Assert.Equal(["ground"], told);
    }

    /// <summary>What has stood there all the time is meant, however fast one presses: the same again, or its neighbour under the next finger.</summary>
    [Fact]
    public void NoQuickPressIsIgnored()
    {
        Show(new Teller("left", told).At(0, 0, 100, 100), new Teller("right", told).At(100, 0, 100, 100));
        player.Watch(0.5);
        // 70 and 130 lie 60 apart on either side of the border at 100; 250 hits nobody, so seven
        // taps make six clicks.
        foreach (int x in (int[])[70, 130, 70, 70, 130, 250, 130])
        {
            player.Watch(0.05);
            player.Tap(new Vector2(x, 50));
        }
        Assert.Equal(["left", "right", "left", "left", "right", "right"], told.Where(static one => one.EndsWith("click", StringComparison.Ordinal)).Select(static one => one.Split(' ')[0]));
    }

    [Fact]
    public void AButtonIsNotBegunAgainByTheSecondHalfOfADoubleClick()
    {
        int answers = 0, steps = 0;
        Show(
            new Button { OnClick = async () => { await stage.Waits.Seconds(0.05); answers++; } }.At(0, 0, 100, 100),
            new Button { OnClick = () => steps++ }.At(200, 0, 100, 100));
        // The first button works for 0.05 s, yet the tap after 0.1 s is still ignored; the one 0.3
        // s later is taken. The second is done at once and takes all three.
        foreach (int x in (int[])[50, 250])
        {
            player.Press(new Vector2(x, 50));
            player.Watch(0.1);
            player.Tap(new Vector2(x, 50));
            player.Watch(0.3);
            player.Tap(new Vector2(x, 50));
            player.Watch(0.5);
        }
        Assert.Equal((2, 3), (answers, steps)); // what is done at once can be done as fast as one taps
    }

    [Fact]
    public void AListThatHasJustComeCanBeDragged()
    {
        var list = new ScrollView { new Column { Enumerable.Range(0, 30).Select(static _ => (Widget)new Button().Sized(300, 100)) } };
        Show(list.At(0, 0, 300, 900));
        // Posted straight to the input right after the first frame, without the player, so the
        // list has only just come.
        stage.Input.Post(new PointerMoved(new Vector2(50, 800)));
        stage.Input.Post(new PointerPressed(new Vector2(50, 800)));
        for (int y = 700; y > 300; y -= 100) player.Do(new PointerMoved(new Vector2(50, y)));
        // The pointer goes from 800 up to 400. Less than the full 400 is asked, which leaves some
        // for the start of the drag.
        Assert.True(list.Offset > 300);
    }

    private void Show(params Widget[] inWidgets)
    {
        stage.Root.Add(new ScreenBox { inWidgets });
        stage.Advance(0.01);
    }

    private sealed class Teller : Widget
    {
        private readonly List<string> told;

        public Teller(string inName, List<string> inTold)
        {
            (Name, told, IsTouchable) = (inName, inTold, true);
        }

        protected override void HandlePress(Pointer inPointer) => told.Add($"{Name} press");

        protected override void HandleRelease(Pointer inPointer) => told.Add($"{Name} release");

        protected override void HandleClick() => told.Add($"{Name} click");
    }
}
