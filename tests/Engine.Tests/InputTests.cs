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
        first.Dispose();
        player.Press(new Vector2(50, 50));
        Assert.Equal(["a press", "a release"], told);
        second.Dispose();
        player.Press(new Vector2(50, 50));
        Assert.Contains("a click", told);
    }

    [Fact]
    public void ALongPressIsAHoldAndNoClick()
    {
        Show(new Teller("a", told).At(0, 0, 100, 100));
        player.Hold(new Vector2(50, 50));
        player.Watch(0.6);
        player.LetGo(new Vector2(50, 50));
        Assert.Equal(["a press", "a hold", "a release"], told);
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

        protected override bool HandleHold()
        {
            told.Add($"{Name} hold");
            return true;
        }
    }
}
