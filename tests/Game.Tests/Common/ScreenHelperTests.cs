/*
 * Checks where scrolling helpers bring a list item and how boxes keep clear of the screen's unsafe
 * edges. Offsets are compared within half a unit, and frames are advanced by hand where something
 * moves over time.
 */
using System.Numerics;

namespace Fair.Game.Tests;

public sealed class ScreenHelperTests
{
    private readonly Stage stage = new();

    [Fact]
    public void AnItemComesToTheTopOrTheBottomWhereverTheListStands()
    {
        // Each item takes 90 and a gap of 10, so item n begins at n * 100.
        var items = new Column(gap: 10);
        for (int i = 0; i < 20; i++) items.Add(new Widget { Width = 100, Height = 90 });
        var list = new ScrollView { Width = 100, Height = 500 };
        list.Add(items);
        stage.Root.Add(list);

        list.UpdateScrollRectPosVertical(items, 7);
        // The middle of the item comes to the top edge: 700 + 45 = 745. With anchorLeftTop it is
        // the item's upper edge, at 700.
        Assert.Equal(745, list.Offset, 0.5);
        list.UpdateScrollRectPosVertical(items, 3);
        Assert.Equal(345, list.Offset, 0.5);
        list.UpdateScrollRectPosVertical([.. items.Children.Cast<Widget>()], 7, anchorLeftTop: true, delay: 0);
        Assert.Equal(700, list.Offset, 0.5);
        list.ScrollVertical(items, 9);
        // ScrollVertical brings the item to the bottom: it ends at 990, less the view's 500.
        Assert.Equal(490, list.Offset, 0.5);
        list.UpdateScrollRectPosVertical(items, 19);
        // The middle of item 19 lies further down than the list can scroll, so the offset stops at
        // the end.
        Assert.Equal(list.Longest, list.Offset, 0.5);

        list.ScrollVertical(items, 0, delay: 0.5f);
        stage.Advance(0.1);
        // With a delay the list is still on its way after a tenth of a second.
        Assert.InRange(list.Offset, 1, list.Longest - 1);
        for (int i = 0; i < 10; i++) stage.Advance(0.1);
        Assert.Equal(0, list.Offset, 0.5);
    }

    [Fact]
    public void BoxesKeepAwayFromTheCameraOnTheirSides()
    {
        stage.SafeArea = new Area(0, 80, Stage.Width, Stage.Height - 80 - 30);
        var (box, mover) = (new SafeAreaRect(eVerticalSetType.TOP), new SafeAreaUI(eVerticalSetType.BOTTOM));
        stage.Root.Add(box, mover);
        stage.Advance(0.1);
        // One keeps its place and pads its content by the 80 at the top, the other moves up by the
        // 30 at the bottom.
        Assert.Equal(new Sides(0, 80, 0, 0), box.Padding);
        Assert.Equal(new Vector2(0, -30), mover.Position);
    }
}
