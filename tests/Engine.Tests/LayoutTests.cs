/*
 * Checks where widgets land and how often they are measured. A test builds a small tree from
 * widgets made by Box, hands it to Show, which adds it to the root and runs one frame, and then
 * reads Bounds, Size or StageCenter. Counter serves as the leaf where the number of measurings
 * matters. xUnit makes a new instance for each test, so no two tests share a stage.
 */
using System.Numerics;

namespace Fair.Engine.Tests;

public sealed class LayoutTests
{
    private readonly Stage stage = new();

    [Fact]
    public void RowsAndColumnsPlaceTheirChildrenByContentGapsAndShares()
    {
        Widget small, grown, low;
        Show(new Column(gap: 10, padding: 20, align: eAlign.Start)
        {
            new Row(gap: 5, align: eAlign.End) { (small = Box(40, 20)), (grown = new Widget { Height = 30 }.Growing()), Box(50, 50) }.Sized(300, 60),
            (low = Box(100, 100)),
        });
        Assert.Equal(new Area(0, 40, 40, 20), small.Bounds);
        // The row is fixed at 300, so 300 - 40 - 50 - 2 * 5 = 200 is left for the growing child.
        // Bounds count from the parent, and eAlign.End puts a child 30 high at 60 - 30 = 30.
        Assert.Equal(new Area(45, 30, 200, 30), grown.Bounds);
        Assert.Equal(new Area(20, 90, 100, 100), low.Bounds);
        // The column wraps its content: 300 + 2 * 20 wide and 20 + 60 + 10 + 100 + 20 high.
        Assert.Equal(new Vector2(340, 210), ((Widget)low.Parent!).Size);
    }

    [Fact]
    public void AGridCentersItsLastRowAndLeavesOutHiddenCells()
    {
        var cells = Enumerable.Range(0, 6).Select(_ => Box(100, 50)).ToArray();
        Show(new Grid(3, gap: 10, align: eAlign.Center) { cells });
        Assert.Equal(new Area(110, 60, 100, 50), cells[4].Bounds);
        cells[0].IsActive = false;
        stage.Advance(0.01);
        // With the first cell hidden, cells[4] opens a last row of two, 210 wide in a grid of 320,
        // so it starts at (320 - 210) / 2 = 55.
        Assert.Equal(new Area(55, 60, 100, 50), cells[4].Bounds);
    }

    [Fact]
    public void OnlyWhatChangedIsLaidOutAgain()
    {
        var still = new Counter();
        var moving = Box(10, 10);
        Show(new Column { new Row { still }, new Row { moving } });
        int before = still.Count;
        stage.Advance(0.01);
        moving.Width = 400;
        stage.Advance(0.01);
        Assert.Equal(400, moving.Size.X);
        Assert.Equal(before, still.Count);
    }

    [Fact]
    public void ADeepTreeIsMeasuredAFewTimesOnly()
    {
        var leaf = new Counter();
        Widget tree = leaf;
        for (int i = 0; i < 20; i++) tree = i % 2 == 0 ? new Row(padding: 3) { tree } : new Column(padding: 3) { tree };
        Show(tree);
        // Measuring a child twice on each of the 20 levels would reach the leaf about a million
        // times.
        Assert.InRange(leaf.Count, 1, 25);
    }

    [Fact]
    public void ABackgroundFillsAWideWindowWhileTheScreenStaysInTheMiddle()
    {
        stage.Viewport = new Viewport(1920, 1080);
        var back = new ScreenBox(eScreenPart.Whole);
        var front = new ScreenBox();
        Show(back);
        Show(front);
        // The screen's 1920 units of height fit into 1080 pixels, a scale of 0.5625, and the whole
        // width is divided by it.
        Assert.Equal(1920 / 0.5625f, back.Size.X, 0.01);
        Assert.Equal(front.StageCenter.X, back.StageCenter.X, 0.5);
        Assert.Equal(new Vector2(1080, 1920), front.Size);
    }

    [Fact]
    public void AWidgetGrowsAboutItsMiddle()
    {
        var box = Box(100, 40);
        Show(new Overlay { box }.Sized(300, 300));
        var centre = box.StageCenter;
        (box.Scale, box.Rotation) = (new Vector2(2), 90);
        Assert.Equal(0, Vector2.Distance(centre, box.StageCenter), 0.001);
    }

    private void Show(Node inNode)
    {
        stage.Root.Add(inNode);
        stage.Advance(0.01);
    }

    private static Widget Box(float inWidth, float inHeight) => new Widget().Sized(inWidth, inHeight);

    private sealed class Counter : Widget
    {
        public int Count { get; private set; }

        protected override Vector2 MeasureContent(Vector2 inRoom)
        {
            Count++;
            return new Vector2(10, 10);
        }
    }
}
