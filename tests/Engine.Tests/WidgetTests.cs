/*
 * Checks buttons, lists and text fields as a player uses them. Show puts a widget into a ScreenBox
 * and runs one frame; the Player then presses, drags and types on the same stage, reaching widgets
 * by text, name, place or reference. Watch lets time pass, which a gliding list or an awaited
 * answer needs before its result is read.
 */
using System.Numerics;
using Fair.TestKit;
using SkiaSharp;

namespace Fair.Engine.Tests;

public sealed class WidgetTests
{
    private static readonly TextStyle letters = new(30, SKColors.White);

    private readonly Stage stage = new();
    private readonly Player player;

    public WidgetTests() => player = new Player(stage);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AButtonIsBusyUntilItsAwaitedAnswerEndsAlsoWhenItFails(bool isFailing)
    {
        int clicks = 0;
        var answer = new TaskCompletionSource();
        var button = new Button { Width = 200, Height = 80 };
        button.OnClick = () => clicks += 100;
        // Replaces the handler set above; were both kept, the first click would count 101.
        button.OnClick = async () =>
        {
            clicks++;
            await answer.Task;
        };
        button.Add(new Label("Go", letters));
        Show(button);
        player.Press("Go");
        player.Press("Go");
        Assert.Equal((1, eButtonState.Busy), (clicks, button.State));
        if (isFailing) answer.SetException(new InvalidOperationException("on purpose"));
        else answer.SetResult();
        player.Watch(0.05);
        player.Press("Go");
        // The second press counted for nothing because the button was busy. Once the answer has
        // ended, by result or by exception, the third is taken, and the pointer still rests on the
        // button, hence Hovered.
        Assert.Equal((2, eButtonState.Hovered), (clicks, button.State));
        Assert.True(((NoWindow)stage.Window).IsHandShown);
    }

    [Fact]
    public void ADisabledButtonTellsWhyAndDoesNothing()
    {
        var told = new List<string>();
        Show(new Button { Name = "b", Width = 99, Height = 99, IsEnabled = false, OnClick = () => told.Add("click"), OnRefuse = () => told.Add("why") });
        player.Press("b");
        Assert.Equal(["why"], told);
    }

    [Fact]
    public void AListFollowsTheFingerRunsOnAndLeavesItsButtonsUnpressed()
    {
        int clicks = 0;
        var buttons = Enumerable.Range(0, 40).Select(i => new Button { Name = $"row {i}", Width = 300, Height = 90, OnClick = () => clicks++ }).ToArray();
        var view = new ScrollView { new Column(gap: 10) { buttons } }.Sized(300, 800);
        Show(view);
        var finger = view.StageCenter;
        player.Drag(finger, finger - new Vector2(0, 200), inFrames: 5);
        float atLetGo = view.Offset;
        player.Watch(2);
        Assert.Equal(0, clicks);
        // The finger moved up by 200 and the list followed about as far; being a drag, it clicked
        // no button.
        Assert.InRange(atLetGo, 190, 260);
        Assert.True(view.Offset > atLetGo + 50, $"it stood still at {view.Offset}");

        view.Offset = 5000;
        // 5000 is cut to the furthest offset: 40 rows of 90 + 10, less the gap after the last and
        // the 800 in sight, so 3190.
        Assert.Equal(40 * 100 - 10 - 800, view.Offset);
        view.ShowItem(buttons[20], isGliding: true);
        player.Watch(2);
        Assert.Equal(finger.Y, buttons[20].StageCenter.Y, 1);
        player.Press("row 20");
        Assert.Equal(1, clicks);
        player.Do(new WheelTurned(finger, new Vector2(0, 1)));
        player.Watch(1);
        Assert.True(buttons[20].StageCenter.Y > finger.Y + 100);
    }

    [Fact]
    public void AListOfThousandsNeedsOnlyTheRowsInSight()
    {
        int made = 0;
        Label Make()
        {
            made++;
            return new Label(letters);
        }
        var list = new LongList<int, Label>(height: 50, Make, (row, item) => row.Text = $"item {item}", gap: 10).Sized(400, 600);
        list.Items = Enumerable.Range(0, 5000).ToArray();
        Show(list);
        for (int i = 0; i < 100; i++)
        {
            list.Offset += 777;
            stage.Advance(0.01);
        }
        // Rows repeat every 50 + 10. Row 4321 begins at 4321 * 60, its middle is 25 further, and
        // 300 is half the list's height.
        list.Offset = 4321 * 60 + 25 - 300; // its middle in the middle
        stage.Advance(0.01);
        // 600 / 60 makes ten rows in sight, or eleven when the outer ones are cut; the jumps of
        // 777 must fill the same labels again instead of making new ones.
        Assert.InRange(made, 10, 13);
        for (int i = -5; i <= 5; i++) Assert.Equal(list.StageCenter.Y + 60 * i, player.Find($"item {4321 + i}").StageCenter.Y, 1);
        Assert.False(player.Sees("item 0"));
        list.Items = [7];
        stage.Advance(0.01);
        Assert.True(player.Sees("item 7"));
        // A single row leaves nothing to scroll, so the old offset falls back to 0.
        Assert.Equal(0, list.Offset);
    }

    [Fact]
    public void AFieldTakesTextSyllablesAndKeysAndCountsCharacters()
    {
        string entered = "";
        Show(new TextField(letters, hint: "name", mostCharacters: 6) { Width = 300, OnEnter = text => entered = text });
        player.Press("name");
        var field = player.Stage.Root.Find<TextField>()!;
        player.Do(new TextComposed("하"));
        player.Press(eKey.Backspace); // belongs to the input method
        player.Do(new TextComposed(""));
        // Counts as four characters, the joined and the tinted picture being one each, so two
        // letters of "abc" still fit into the 6.
        player.Type("한글👩‍🚀👍🏽");
        player.Type("abc");
        Assert.Equal("한글👩‍🚀👍🏽ab", field.Text);
        player.Press(eKey.Left);
        player.Press(eKey.Left);
        // Two steps left put the caret right behind the tinted picture, and one Backspace takes it
        // away whole.
        player.Press(eKey.Backspace);
        Assert.Equal("한글👩‍🚀ab", field.Text);
        // Selects from the caret back to the start; cut there and pasted at the end, this part
        // comes to stand after "ab".
        player.Press(eKey.Home, isShift: true);
        player.Press(eKey.X, isControl: true);
        player.Press(eKey.End);
        player.Press(eKey.V, isControl: true);
        player.Press(eKey.Enter);
        Assert.Equal("ab한글👩‍🚀", entered);
        player.Press(new Vector2(5, 5));
        player.Type("lost");
        Assert.Equal(entered, field.Text);
    }

    /// <summary>What an input method has under way is lost to it as soon as the player touches something else.</summary>
    [Fact]
    public void TheSyllableBeingWrittenStaysWhenTheFieldIsLeft()
    {
        int changes = 0;
        Show(new TextField(letters, hint: "name", mostCharacters: 2) { Width = 300, OnChange = _ => changes++ });
        var field = player.Stage.Root.Find<TextField>()!;
        // The third syllable finds the field full at 2 and is not kept.
        foreach (string expected in (string[])["글", "글글", "글글"])
        {
            player.Press(field);
            player.Do(new TextComposed("그"));
            player.Do(new TextComposed("글"));
            player.Press(new Vector2(5, 5));
            Assert.Equal(expected, field.Text);
        }
        player.Press(field);
        player.Do(new TextComposed("글"));
        // An empty composition takes the syllable back, so leaving the field afterwards has
        // nothing to keep.
        player.Do(new TextComposed("")); // given up
        player.Press(new Vector2(5, 5));
        Assert.Equal(("글글", 3), (field.Text, changes));
    }

    private void Show(Widget inWidget)
    {
        stage.Root.Add(new ScreenBox { inWidget });
        stage.Advance(0.01);
    }
}
