/*
 * Checks how popups queue, lie over each other, close, answer their callers and survive a change
 * of scene or language. Most tests open a TestScene, whose popups write to a list of notes, and
 * compare that list with the expected order of events. Wish builds a registration whose callback
 * writes a note as well, so openings and callbacks stand in one sequence. Opening the scene
 * already writes notes of its tasks, so a test that compares the whole list clears it first. The
 * last tests go over the popups found through SceneParts instead of naming them.
 */
namespace Fair.Game.Tests.Shell;

public sealed class PopupTests
{
    /// <summary>
    /// Asks again on each use, because TestScene.Notes belongs to the current stage and Open makes
    /// a new one. A list kept in a field would be that of an earlier stage.
    /// </summary>
    private static List<string> notes => TestScene.Notes;

    /// <summary>
    /// The task that Show returned has to end as cancelled, not with a made-up answer, so that the
    /// code after an await does not run on in a scene that is gone.
    /// </summary>
    [Fact]
    public void WhoeverWaitsForAPopupIsLetGoWhenItsSceneEnds()
    {
        var (scene, player) = TestScene.Open();
        var waiting = scene.Show(new TestScene.PlainNote("a"));
        player.Stage.ShowScene(static () => new TestScene());
        player.WaitUntil(() => waiting.IsCompleted, "the flow was let go");
        Assert.True(waiting.IsCanceled);
    }

    /// <summary>
    /// Three popups are registered at once, two of them of the same type, and they must come
    /// strictly in the order of registration. "while True" in each note shows that the closing
    /// popup still counted as the current one when its callback ran; only then does the next "open"
    /// follow.
    /// </summary>
    [Fact]
    public void MainPopupsOpenOneAfterAnotherEachAfterTheCallbackOfTheLast()
    {
        var (scene, player) = TestScene.Open();
        var popups = scene.PopupSystem;
        notes.Clear();
        popups.RegistPopup(Wish(TestScene.Plain, "a"));
        popups.RegistPopup(Wish(TestScene.Plain, "b"));
        popups.RegistPopup(Wish(TestScene.Other, "c"));
        for (int i = 1; i <= 3; i++)
        {
            player.Watch(0.3);
            // Closes with its turn number as the result, so the notes tell which close reached
            // which popup: 1 for a, 2 for b, 3 for c.
            popups.ClosePopup(i);
        }
        player.Watch(0.3);
        Assert.Equal(["open a", "a closed with 1 while True", "open b", "b closed with 2 while True", "open c", "c closed with 3 while True"], notes);
        Assert.Null(popups.CurrentPopup);
        Assert.DoesNotContain(scene.FindAll<PopupBase>(), static popup => popup.IsActive);
    }

    /// <summary>
    /// The main popup is closed from beneath the one that lies over it, which must stay open until
    /// it is closed itself.
    /// </summary>
    [Fact]
    public void ASecondaryPopupOpensOverTheMainOneAndAPopupClosesOnlyItself()
    {
        var (scene, player) = TestScene.Open();
        var popups = scene.PopupSystem;
        popups.RegistPopup(Wish(TestScene.Plain, "main"));
        popups.RegistAddPopup(Wish(TestScene.Other, "over"));
        var main = popups.CurrentPopup!;
        notes.Clear();

        main.Close();
        // Closing again must neither call back a second time nor fall through to the popup above;
        // the single note below proves both.
        main.Close();
        player.Watch(0.3);

        // The two spaces are right: a close without a result passes no data, so FirstOrDefault
        // gives null, which prints as nothing.
        Assert.Equal(["main closed with  while True"], notes);
        Assert.Equal(TestScene.Other, popups.CurrentAddPopup?.PopupType);
        popups.ClosePopup();
        Assert.Empty(popups.AddPopups);
    }

    /// <summary>Whatever goes wrong in a popup, its caller is told once and the queue goes on.</summary>
    [Theory]
    [InlineData(TestScene.Hasty, "x closed with hasty while True")]
    [InlineData(TestScene.Broken, "x closed with  while True")]
    [InlineData((ePopupType)12345, "x closed with  while False")]
    public void TheQueueGoesOn(ePopupType inFirst, string inNote)
    {
        // The cases are a popup that closes itself while it opens, one that throws both on opening
        // and on closing, and a number for which there is no popup. Only in the last is no popup
        // current when the callback runs, hence "while False".
        var (scene, player) = TestScene.Open();
        // Swallows the log lines that these failures cause, since this test only looks at the
        // notes.
        Log.Sink = static _ => { };
        notes.Clear();
        scene.PopupSystem.RegistPopup(Wish(inFirst, "x"));
        scene.PopupSystem.RegistPopup(Wish(TestScene.Other, "next"));
        player.Watch(0.3);
        // There is no "open x", because HastyPopup and BrokenPopup replace OnOpenPopup without
        // calling the base that writes it.
        Assert.Equal([inNote, "open next"], notes);
        Assert.True(player.Sees("next"));
    }

    /// <summary>
    /// The first callback throws, and b must open all the same. The second asks for another popup
    /// from inside the callback, while b is still being closed, and that one must open too.
    /// </summary>
    [Fact]
    public void ACallbackThatFailsOrAsksAgainStopsNothing()
    {
        var (scene, player) = TestScene.Open();
        Log.Sink = static _ => { };
        var popups = scene.PopupSystem;
        popups.RegistPopup(new PopupRegistData(TestScene.Plain, _ => throw new InvalidOperationException("callback"), new TestScene.PlainNote("a")));
        popups.RegistPopup(new PopupRegistData(TestScene.Plain, _ => popups.OpenAddPopup(Wish(TestScene.Plain, "asked")).Forget(), new TestScene.PlainNote("b")));
        popups.ClosePopup();
        // No time passes after the close before it, so the test counts on b being open as soon as
        // a has been closed.
        popups.ClosePopup();
        player.Watch(0.3);
        Assert.True(player.Sees("asked"));
        notes.Clear();
        popups.ClosePopup("end");
        Assert.Equal(["asked closed with end while True"], notes);
    }

    /// <summary>
    /// Each key press may take away one layer only, from front to back: tooltip, added popup, main
    /// popup, and at last the task of the scene.
    /// </summary>
    [Fact]
    public void EscapeReachesWhatLiesInFront()
    {
        var (scene, player) = TestScene.Open();
        scene.PopupSystem.RegistPopup(Wish(TestScene.Plain, "main"));
        scene.PopupSystem.RegistAddPopup(Wish(TestScene.Other, "over"));
        scene.TooltipSystem.ShowText(scene, Texts.Yes);
        notes.Clear();
        player.Watch(0.5);
        // Four presses give three notes, because the first one closes the tooltip, which writes
        // none. The last finds no popup and goes to the task, which notes "back 901".
        for (int i = 0; i < 4; i++) player.Press(eKey.Escape);
        Assert.Equal(["over closed with  while True", "main closed with  while True", "back 901"], notes);
        Assert.Null(scene.TooltipSystem.CurrentTooltip);
    }

    /// <summary>
    /// The first question sets a title, hides No and renames Yes; the second sets nothing. Whatever
    /// the dialog kept of the first would show in the second.
    /// </summary>
    [Fact]
    public void TheDialogAnswersAndForgetsItsLastQuestion()
    {
        var (scene, player) = TestScene.Open();
        // Null means that nobody has answered yet, which keeps a missing answer apart from No.
        bool? answer = null;
        async Task Ask(DialogContext inQuestion) => answer = await scene.Show(inQuestion);

        Ask(new DialogContext("Leave?") { Title = "Wait", IsUseNo = false, YesText = "Go" }).Forget();
        player.Watch(0.5);
        Assert.True(player.Sees("Wait") && !player.Sees("No"));
        player.Press("Go");
        player.WaitUntil(() => answer == true, "yes was answered");

        Ask(new DialogContext("Sure?")).Forget();
        player.Watch(0.5);
        Assert.True(player.Sees("Yes") && !player.Sees("Wait"));
        player.Press("No");
        // The answer is still true from the first question, so the change to false can only come
        // from the second.
        player.WaitUntil(() => answer == false, "no was answered");
    }

    /// <summary>
    /// Both questions use the same dialog, so the next Yes turns up where the last one was. The
    /// extra tap and the Escape that follow at once must not answer a question that has only just
    /// appeared.
    /// </summary>
    [Fact]
    public void ADoubleClickAnswersOnlyWhatThePlayerHasRead()
    {
        var (scene, player) = TestScene.Open();
        var first = scene.Show(new DialogContext("One?"));
        var second = scene.Show(new DialogContext("Two?"));
        player.Watch(0.5);
        // The position is taken once and used for all clicks, as a hand that does not move would
        // do.
        var place = player.Find("Yes").StageCenter;
        player.Press(place);
        player.Tap(place);
        player.Hit(eKey.Escape);
        player.WaitUntil(() => first.IsCompleted, "the first question is answered");
        player.Watch(0.5);
        Assert.False(second.IsCompleted);
        Assert.True(player.Sees("Two?"));
        // The same place works once the second question has been on show for half a second, so the
        // input was held back only for a time.
        player.Press(place);
        player.WaitUntil(() => second.IsCompleted, "now it is answered too");
    }

    /// <summary>The first Escape closes it. The second one was meant for the same popup, which is still seen to go.</summary>
    [Fact]
    public void ASecondEscapeDoesNotReachWhatComesToTheFront()
    {
        var (scene, player) = TestScene.Open();
        scene.PopupSystem.RegistPopup(Wish(TestScene.Plain, "main"));
        notes.Clear();
        player.Press(eKey.Escape);
        player.Watch(0.1);
        player.Hit(eKey.Escape);
        player.Watch(0.15);
        player.Hit(eKey.Escape);
        // Two more Escapes came within about a quarter of a second, and neither may reach the
        // task, which would have added "back 901". The press after this check does reach it.
        Assert.Equal(["main closed with  while True"], notes);
        player.Press(eKey.Escape);
        Assert.Equal("back 901", notes[^1]);
    }

    /// <summary>Something in the first one ends late, when the player has closed it long ago and reads the second.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatEndsLateClosesOnlyWhatItWasBegunFor(bool isByKey)
    {
        // SlowPopup waits a second between the press and its Close. Both popups are of that same
        // type, so a late Close that only looked at the type would hit the second.
        var (scene, player) = TestScene.Open();
        notes.Clear();
        scene.PopupSystem.RegistPopup(Wish(TestScene.Slow, "first"));
        scene.PopupSystem.RegistPopup(Wish(TestScene.Slow, "second"));
        if (isByKey) player.Press(eKey.Escape);
        else player.Press("first");
        // Ends the first popup while its own delayed Close is still under way, and lets the second
        // open.
        scene.PopupSystem.ClosePopup("at once");
        // Two seconds are more than the delay of one, so the late Close has run by the time the
        // notes are compared.
        player.Watch(2);
        Assert.Equal(["open first", "first closed with at once while True", "open second"], notes);
        player.Press("second");
        player.Watch(2);
        Assert.Equal("second closed with late while True", notes[^1]);
    }

    /// <summary>
    /// Main and added popups share one limit: a type that is already open cannot open again.
    /// "later" and "urgent" wait for the open Plain popup, while "other", registered last, opens
    /// past them because its type is free.
    /// </summary>
    [Fact]
    public void WhoWaitsForHisOwnKindHoldsUpNobodyElse()
    {
        var (scene, _) = TestScene.Open();
        var popups = scene.PopupSystem;
        notes.Clear();
        popups.RegistPopup(Wish(TestScene.Plain, "main"));
        popups.RegistAddPopup(Wish(TestScene.Plain, "later"));
        popups.OpenAddPopup(Wish(TestScene.Plain, "urgent")).Forget();
        popups.RegistAddPopup(Wish(TestScene.Other, "other"));
        Assert.Equal(["open main", "open other"], notes);
        notes.Clear();
        // Frees the Plain type. "urgent" came through OpenAddPopup and goes before "later", which
        // was registered earlier; the three closes after this end the remaining popups.
        popups.CloseCurrentPopup();
        popups.ClosePopup();
        popups.ClosePopup();
        popups.ClosePopup();
        // Only the openings are compared, since the closes write notes too.
        Assert.Equal(["open urgent", "open later"], notes.Where(static note => note.StartsWith("open")));
        Assert.Empty(popups.AddPopups);
    }

    /// <summary>
    /// Screens and popups are built anew in the new language, while the task goes on and the
    /// waiting callers keep waiting for the same answers.
    /// </summary>
    [Fact]
    public void ANewLanguageIsSpokenByWhatShowsAndNothingIsLost()
    {
        var (scene, player) = TestScene.Open();
        var question = scene.Show(new DialogContext("Leave?"));
        var over = scene.ShowOver(new TestScene.PlainNote("note"));
        scene.UpdateActiveTask(TestScene.Second, "data");
        player.Watch(0.5);
        // Fetched before the change, so that the test still holds the replaced dialog afterwards.
        var old = scene.PopupSystem.GetPopup<CommonDialogPopup>(ePopupType.COMMON_DIALOG)!;
        notes.Clear();
        try
        {
            NLocalization.ChangeLanguage("ko");
            player.Watch(0.1);
            // The old screen releases its events before the new one registers its own, and the
            // view is then updated again. No "end" or "begin" is among the notes, so the task was
            // not restarted.
            Assert.Equal(["release", "regist", $"view {TestScene.Second:D} True", "open note"], notes);
            player.Press("note");
            player.WaitUntil(() => over.IsCompleted, "it lay in front as before");
            Assert.True(player.Sees("네") && player.Sees("Leave?") && !player.Sees("Yes"));
            old.Close(true); // a flow that began in the old one ends the new one
            player.WaitUntil(() => question.IsCompleted, "the question is answered");
            Assert.Null(scene.PopupSystem.CurrentPopup);
        }
        finally
        {
            // Runs even when a check above fails, so that the language does not stay Korean. The
            // last check needs English as well, as it looks for "Yes".
            NLocalization.ChangeLanguage("en");
        }
        player.Watch(0.5);
        Assert.True(scene.Show(new DialogContext("Leave?")) is { IsCompleted: false } && player.Sees("Yes"));
    }

    /// <summary>
    /// The popup is bound to the Reactive itself and not to a number read on opening. The second
    /// check follows the change with no time in between, so the text has to change at once.
    /// </summary>
    [Fact]
    public void ACounterInAnOpenPopupShowsWhatWasBoughtOverIt()
    {
        var (scene, player) = TestScene.Open();
        TestScene.Gold.Value = 100;
        scene.Show(new TestScene.CountedNote()).Forget();
        player.Watch(0.5);
        Assert.True(player.Sees("100"));
        TestScene.Gold.Value = 1250;
        Assert.True(player.Sees("1,250"));
    }

    /// <summary>Whatever ends it, a pause that a popup holds ends with it, once.</summary>
    [Theory]
    [InlineData("closed from outside")]
    [InlineData("another scene")]
    [InlineData("another language")]
    public void WhatAPopupHoldsIsLetGoWithIt(string inEnd)
    {
        // CountedPopup notes "hold" when it opens and "let go" when what it holds is released. The
        // list is cleared after the opening, so only what the ending causes is left to compare.
        var (scene, player) = TestScene.Open();
        scene.Show(new TestScene.CountedNote()).Forget();
        scene.ShowOver(new TestScene.PlainNote("over it")).Forget();
        notes.Clear();
        // Closes the main popup although another lies over it.
        if (inEnd == "closed from outside") scene.PopupSystem.CloseCurrentPopup();
        if (inEnd == "another scene") ScenebaseSystem.MoveScene(eSceneType.TITLE);
        // Sets the language that is already in use, which still has to rebuild the popups.
        if (inEnd == "another language") NLocalization.ChangeLanguage(NLocalization.CurrentLanguage);
        player.Watch(0.5);
        // A rebuilt popup lets go of the old hold and takes a new one, in that order; the other
        // two endings only let go. A second "let go" would fail the test in all three cases.
        Assert.Equal(inEnd == "another language" ? ["let go", "hold"] : ["let go"], notes.Where(static note => note is "hold" or "let go"));
    }

    /// <summary>
    /// Groups the popup classes by the type of their wish and allows one popup for each, because
    /// two that share a wish would leave open which of them is meant.
    /// </summary>
    [Fact]
    public void APopupIsOpenedOnlyWithItsOwnWish()
    {
        var wishes = SceneParts.All<PopupAttribute>().Select(static part => part.Type).ToLookup(static popup =>
        {
            while (popup.BaseType != typeof(PopupBase)) popup = popup.BaseType!;
            // The loop stops at the class directly below PopupBase, where the wish is the first
            // type argument: PlainPopup leads through NotingPopup to PlainNote. A popup derived
            // straight from PopupBase has no such argument and fails here.
            return popup.GenericTypeArguments[0];
        });
        Assert.All(wishes, static popups => Assert.Single(popups));
    }

    /// <summary>
    /// Pairs the lobby and the battle with the popups registered for them. Numbers without a name
    /// in ePopupType are dropped, so popups numbered by a cast, like those of a test scene, are not
    /// tried.
    /// </summary>
    public static TheoryData<eSceneType, ePopupType> AllPopups => [.. new[] { eSceneType.LOBBY, eSceneType.BATTLE }.SelectMany(
        static scene => SceneParts.Of<PopupAttribute>(scene).Select(part => (scene, part.Number.Type)).Where(static popup => Enum.IsDefined(popup.Type)))];

    /// <summary>
    /// Opens each popup in its real scene with the sample from PopupSamples, then closes it and
    /// checks that the caller heard of it exactly once.
    /// </summary>
    [Theory]
    [MemberData(nameof(AllPopups))]
    public void EveryPopupOpensAndCloses(eSceneType inScene, ePopupType inPopup)
    {
        var player = TestScene.Start();
        var told = new List<string>();
        // An exception inside a popup does not reach the test, as TheQueueGoesOn shows, so the log
        // is collected and searched for one at the end.
        Log.Sink = told.Add;
        ContentsPartSystem.Instance.Load(new GDRole());
        ScenebaseSystem.Initialize();
        ScenebaseSystem.MoveScene(inScene);
        var scene = ScenebaseSystem.CurrentScene!;
        int closed = 0;
        scene.PopupSystem.OpenAddPopup(new PopupRegistData(inPopup, _ => closed++, PopupSamples.For(inPopup))).Forget();
        player.Watch(1);
        scene.PopupSystem.GetPopup<PopupBase>(inPopup)!.Close();
        player.Watch(0.5);
        Assert.Equal(1, closed);
        Assert.False(scene.PopupSystem.GetPopup<PopupBase>(inPopup)!.IsActive);
        Assert.DoesNotContain(told, static line => line.Contains("Exception"));
    }

    /// <summary>
    /// Builds a registration for a popup of TestScene. The callback notes the name, the first
    /// result and whether a main or added popup is current at that moment, as in "a closed with 1
    /// while True". It reads CurrentScene when it runs, so it must not be called during a move
    /// between scenes, when that is null.
    /// </summary>
    private static PopupRegistData Wish(ePopupType inType, string inName) => new(inType, data => notes.Add(
        $"{inName} closed with {data.FirstOrDefault()} while {ScenebaseSystem.CurrentScene!.PopupSystem is { } popups && (popups.CurrentPopup ?? popups.CurrentAddPopup) != null}"),
            TestScene.Of(inType, inName));
}
