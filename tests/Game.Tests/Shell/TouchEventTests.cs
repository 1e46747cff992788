/*
 * Simulates touches on widgets and compares, word by word, the order in which handlers added
 * through AddEvent report them.
 */
using System.Numerics;
using Event = Fair.Game.Shell.TouchEventHandleExtension.Event;

namespace Fair.Game.Tests.Shell;

public sealed class TouchEventTests
{
    [Fact]
    public void AnyWidgetTellsOfItsTouchesOnceUntilNobodyAsksAnyMore()
    {
        var stage = new Stage();
        var player = new TestKit.Player(stage);
        var (told, target) = (new List<string>(), new Widget());
        stage.Root.Add(new Column { new Widget().Sized(100, 100), target.Sized(100, 100) });
        Action<Pointer> click = _ => told.Add("click");
        // The same delegate goes in three times and is accepted each time, yet the one press on
        // the target adds a single "click".
        foreach (var type in (Event[])[Event.Click, Event.Click, (Event)8]) Assert.True(target.AddEvent(click, type));
        foreach (var type in (Event[])[Event.PointerDown, Event.PointerUp, Event.BeginDrag, Event.EndDrag]) target.AddEvent(_ => told.Add($"{type}"), type);
        Assert.False(((Widget?)null).AddEvent(click, Event.Click));

        // The widgets stand one above the other, so y = 50 hits the first, which nobody listens
        // to, and y = 150 hits the target.
        player.Press(new Vector2(50, 50));
        player.Press(new Vector2(50, 150));
        Assert.Equal(["PointerDown", "PointerUp", "click"], told);
        told.Clear();
        target.ClearEvent(Event.Click);
        player.Press(new Vector2(50, 150));
        // The drag ends over the other widget, but PointerUp and EndDrag still go to the target,
        // where it began.
        player.Drag(new Vector2(50, 150), new Vector2(50, 50));
        Assert.Equal(["PointerDown", "PointerUp", "PointerDown", "BeginDrag", "PointerUp", "EndDrag"], told);
    }

    [Fact]
    public void AButtonThatIsHeardStillAnswersItself()
    {
        var stage = new Stage();
        var player = new TestKit.Player(stage);
        var told = new List<string>();
        var button = new Button { OnClick = () => told.Add("its own") }.Sized(100, 100);
        stage.Root.Add(new Column { button });
        button.AddEvent(_ => told.Add("heard"), Event.Click);
        player.Press(button);
        Assert.Equal(["heard", "its own"], told);
    }
}
