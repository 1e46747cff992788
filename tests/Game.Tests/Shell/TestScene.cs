/*
 * Gives the shell tests a small scene whose tasks, screen and popups write short notes, so that a
 * test can compare the order of events as a list of texts. Start loads the texts and tables and
 * returns a player on a new stage; Open goes on from there and shows the scene. The popups are
 * chosen by their numbers, for which Of makes the fitting wish. Some of them misbehave on purpose:
 * they close while opening, close late or throw.
 */
namespace Fair.Game.Tests.Shell;

/// <summary>A scene of the tests' own, with two tasks, a screen and some popups that write down what happens to them.</summary>
internal sealed class TestScene() : SceneBase((eSceneType)9)
{
    public const eSceneTaskType First = (eSceneTaskType)901, Second = (eSceneTaskType)902, Spoilt = (eSceneTaskType)903;
    public const ePopupType Plain = (ePopupType)10901, Other = (ePopupType)10902, Hasty = (ePopupType)10903, Broken = (ePopupType)10904, Slow = (ePopupType)10906;

    /// <summary>
    /// Can be set before Open has made a stage, which is needed because the tasks are created while
    /// the scene opens.
    /// </summary>
    private static readonly Preset<bool> isSpoilt = new(false);

    /// <summary>
    /// The list belongs to the current stage, so each Start leads to an empty one and notes do not
    /// run over from test to test.
    /// </summary>
    public static List<string> Notes => Stage.Current.Get<List<string>>();

    /// <summary>The third task cannot be made.</summary>
    public static bool IsSpoilt { get => isSpoilt.Value; set => isSpoilt.Value = value; }

    /// <summary>In none by itself.</summary>
    public eSceneTaskType Rest { get; set; }

    protected override eSceneTaskType RestingTask => Rest;

    /// <summary>A popup of one of these types, by its name.</summary>
    public static Note Of(ePopupType inType, string inText) => inType switch
    {
        Plain => new PlainNote(inText),
        Other => new OtherNote(inText),
        Hasty => new HastyNote(inText),
        Slow => new SlowNote(inText),
        _ => new BrokenNote(inText),
    };

    /// <summary>Begins anew, with everything loaded that the game has after its start.</summary>
    public static (TestScene Scene, TestKit.Player Player) Open()
    {
        // Start has to come first, since the scene needs the loaded tables. The short watch at the
        // end lets the scene begin its first task before the test goes on.
        var player = Start();
        ScenebaseSystem.Initialize();
        var scene = new TestScene();
        player.Stage.ShowScene(() => scene);
        player.Watch(0.1);
        return (scene, player);
    }

    /// <param name="inFolder">Of a machine on which somebody has played already.</param>
    public static TestKit.Player Start(string? inFolder = null)
    {
        // Makes the tasks, screens and popups of this assembly known, so it must run before a
        // scene looks for its parts.
        SceneParts.Include(typeof(TestScene).Assembly);
        var stage = PlayerFolder.NewStage(inFolder);
        // Each step is asserted, so a failed load stops the test here and not later with a
        // confusing error.
        Assert.True(Common.LocalizationManager.Load());
        Assert.True(Common.TableLoader.Load());
        Assert.True(GameControl.Init());
        GameControl.SetTable();
        SDK.Host = new DesktopHost();
        return new TestKit.Player(stage);
    }

    [Task(First)]
    private sealed class FirstTask : NotingTask;

    [Task(Second)]
    private sealed class SecondTask : NotingTask;

    [Task(Spoilt)]
    private sealed class SpoiltTask : TaskBase
    {
        /// <summary>
        /// Throws only while IsSpoilt is set; otherwise the task is made like the others but writes
        /// no notes.
        /// </summary>
        public SpoiltTask()
        {
            if (IsSpoilt) throw new InvalidOperationException("spoilt");
        }

        public override void OnActivateTask() { }
    }

    /// <summary>
    /// Notes the stages of a task's life with its number, as in "begin 902 a,1". A task begun
    /// without data leaves a space at the end, "begin 901 ".
    /// </summary>
    private abstract class NotingTask : TaskBase
    {
        public override void OnInit() => Notes.Add($"init {TaskType:D}");

        public override void OnActivateTask() => Notes.Add($"begin {TaskType:D} {string.Join(',', TaskData)}");

        public override void OnDeactivateTask() => Notes.Add($"end {TaskType:D}");

        public override void OnDispose() => Notes.Add($"dispose {TaskType:D}");

        public override void OnTouchAndroidBackKeyClear() => Notes.Add($"back {TaskType:D}");
    }

    [Screen(Second)]
    private sealed class SecondScreen : UIBase
    {
        public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
        {
            // The base comes first, as it sets whether the screen is active, which the note then
            // reports.
            base.UpdateView(inCurrentViewType, inData);
            Notes.Add($"view {inCurrentViewType:D} {IsActive}");
        }

        protected override void OnRegistEvent() => Notes.Add("regist");

        protected override void OnReleaseEvent() => Notes.Add("release");
    }

    public abstract record Note(string Text) : PopupWish<string>;

    public sealed record PlainNote(string Text) : Note(Text);

    public sealed record OtherNote(string Text) : Note(Text);

    public sealed record HastyNote(string Text) : Note(Text);

    public sealed record SlowNote(string Text) : Note(Text);

    public sealed record BrokenNote(string Text) : Note(Text);

    public sealed record CountedNote : PopupWish;

    /// <summary>
    /// Static and therefore shared by the scenes, so a test sets the value it needs before it
    /// looks.
    /// </summary>
    public static Reactive<int> Gold { get; } = new(0);

    /// <summary>
    /// Does not build on NotingPopup: it has no button and writes no "open", only "hold" and "let
    /// go".
    /// </summary>
    [Popup((ePopupType)10905)]
    private sealed class CountedPopup : PopupBase<CountedNote>
    {
        public CountedPopup() => Content = new AssetItemView(Icons.Coin, Gold);

        protected override Task OnOpenPopup()
        {
            Notes.Add("hold");
            // The hold is given to the popup, which releases it however the popup ends; nothing
            // here does so by hand.
            HoldWhileOpen(new Hold(static () => Notes.Add("let go")));
            return Task.CompletedTask;
        }
    }

    [Popup(Plain)]
    private sealed class PlainPopup : NotingPopup<PlainNote>;

    [Popup(Other)]
    private sealed class OtherPopup : NotingPopup<OtherNote>;

    [Popup(Hasty)]
    private sealed class HastyPopup : NotingPopup<HastyNote>
    {
        /// <summary>
        /// Closes before the opening is over and leaves out the base, so no "open" is noted.
        /// </summary>
        protected override Task OnOpenPopup()
        {
            Close("hasty");
            return Task.CompletedTask;
        }
    }

    /// <summary>It closes a second after it was asked to.</summary>
    [Popup(Slow)]
    private sealed class SlowPopup : NotingPopup<SlowNote>
    {
        protected override async Task Leave()
        {
            await Delay(1);
            // By now the popup may have been closed and the next one of its type opened; this
            // Close must then do nothing.
            Close("late");
        }

        /// <summary>
        /// Sends Escape the same slow way as the button, so both can be tested alike.
        /// </summary>
        protected override void OnTouchAndroidBackKey() => Leave().Forget();
    }

    [Popup(Broken)]
    private sealed class BrokenPopup : NotingPopup<BrokenNote>
    {
        /// <summary>
        /// Throws directly instead of returning a failed task, and closing throws too, so the popup
        /// system has to cope with both in one popup.
        /// </summary>
        protected override Task OnOpenPopup() => throw new InvalidOperationException("broken");

        protected override void OnClosePopup() => throw new InvalidOperationException("still broken");
    }

    /// <summary>
    /// A popup that is one button. Pressing it calls Leave, which closes with "pressed" unless a
    /// derived popup overrides it.
    /// </summary>
    private abstract class NotingPopup<TNote> : PopupBase<TNote, string> where TNote : Note
    {
        private readonly FairButton button;

        /// <summary>
        /// The text stays empty here, because the wish arrives only with the opening; OnOpenPopup
        /// fills it in.
        /// </summary>
        protected NotingPopup() => Content = button = new FairButton(eButtonKind.Mint, "") { OnClick = Leave };

        protected virtual Task Leave()
        {
            Close("pressed");
            return Task.CompletedTask;
        }

        protected override Task OnOpenPopup()
        {
            button.Text = Wish.Text;
            Notes.Add($"open {Wish.Text}");
            return Task.CompletedTask;
        }
    }
}
