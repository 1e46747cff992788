/*
 * Checks the two kinds of switching: between tasks inside one scene, through UpdateActiveTask, and
 * between whole scenes, through ScenebaseSystem. The task tests use TestScene and read the order
 * of events from its notes. The scene tests look at what is current, blocked or destroyed during a
 * move and after it. Where a failure is only logged, the test puts its own list behind Log.Sink
 * and searches that.
 */
namespace Fair.Game.Tests.Shell;

public sealed class SceneTests
{
    /// <summary>
    /// Within a switch the old task ends first, then the screens are updated, then the new task
    /// begins, so a screen is ready when the task starts to use it.
    /// </summary>
    [Fact]
    public void ScreensHearOfATaskBeforeItBeginsAndAfterTheOldOneEnds()
    {
        var (scene, _) = TestScene.Open();
        Assert.Equal(["init 901", "init 902", "begin 901 "], TestScene.Notes);

        TestScene.Notes.Clear();
        scene.UpdateActiveTask(TestScene.Second, "a", 1);
        // NONE stands for the current task: 902 ends and begins again with the new data "b".
        scene.UpdateActiveTask(eSceneTaskType.NONE, "b");
        scene.UpdateActiveTask(TestScene.First);

        // "regist" comes once, when 902 first needs its screen. On the way back to 901 the same
        // screen is told too and is already hidden, hence "view 901 False".
        Assert.Equal(
            ["end 901", "regist", "view 902 True", "begin 902 a,1", "end 902", "view 902 True", "begin 902 b", "end 902", "view 901 False", "begin 901 "],
            TestScene.Notes);
    }

    /// <summary>
    /// With Rest set to the current task, an open popup still holds back the building of screens
    /// for five seconds. After it closes they are built, but stay hidden and write neither "regist"
    /// nor "view".
    /// </summary>
    [Fact]
    public void AScreenIsBuiltBeforehandOnlyWhileThePlayerRests()
    {
        var (scene, player) = TestScene.Open();
        scene.Rest = TestScene.First;
        scene.PopupSystem.RegistPopup(new PopupRegistData(TestScene.Plain, null, new TestScene.PlainNote("a")));
        player.Watch(5);
        Assert.Empty(scene.FindAll<UIBase>());
        scene.PopupSystem.ClosePopup();
        TestScene.Notes.Clear();
        player.Watch(5);
        Assert.NotEmpty(scene.FindAll<UIBase>());
        Assert.DoesNotContain(scene.FindAll<UIBase>(), static screen => screen.IsActive);
        Assert.Empty(TestScene.Notes);
    }

    /// <summary>
    /// 903 has a class whose constructor throws, and 904 has no class at all. Both switches must
    /// leave the current task running and log exactly one line.
    /// </summary>
    [Theory]
    [InlineData(TestScene.Spoilt)]
    [InlineData((eSceneTaskType)904)]
    public void ASwitchThatLeadsNowhereIsToldAndTheSceneStays(eSceneTaskType inTask)
    {
        var told = new List<string>();
        Log.Sink = told.Add;
        TestScene.IsSpoilt = true;
        var (scene, _) = TestScene.Open();
        // From here on the task could be made. The switch below still leads nowhere, so a task
        // that failed when the scene opened is not tried again.
        TestScene.IsSpoilt = false;
        Assert.Contains(told, static line => line.Contains("spoilt"));
        told.Clear();
        TestScene.Notes.Clear();
        scene.UpdateActiveTask(inTask);
        Assert.Empty(TestScene.Notes);
        Assert.Equal(TestScene.First, scene.TaskSystem.CurrentSceneTask);
        Assert.Single(told);
    }

    /// <summary>
    /// ScenebaseSystem.Initialize is not called here, unlike in the tests that stay in the lobby,
    /// so showing the lobby has to lead to the splash scene.
    /// </summary>
    [Fact]
    public void AColdStartInAnyOtherSceneLeadsToTheFirst()
    {
        var player = TestScene.Start();
        player.Stage.ShowScene(static () => new LobbyScene());
        Assert.Equal(eSceneType.SPLASH, ScenebaseSystem.CurrentScene?.SceneType);
        Assert.IsType<SplashScene>(player.Stage.Scene);
    }

    /// <summary>
    /// Two wrong calls are tried: one on a scene that has been replaced, and one that asks the
    /// running scene for a task it does not have. Neither may end the current task.
    /// </summary>
    [Fact]
    public void AFlowOfAnEndedSceneSwitchesNothing()
    {
        var (old, player) = TestScene.Open();
        var scene = new TestScene();
        player.Stage.ShowScene(() => scene);
        TestScene.Notes.Clear();

        old.UpdateActiveTask(TestScene.Second);
        scene.UpdateActiveTask(eSceneTaskType.TITLE_COMPLETE);

        Assert.Empty(TestScene.Notes);
        Assert.Equal(TestScene.First, scene.TaskSystem.CurrentSceneTask);
    }

    [Fact]
    public void NobodyReachesASceneWhileTheNextOneComes()
    {
        var (scene, player) = TestScene.Open();
        var closed = new List<object>();
        scene.PopupSystem.RegistPopup(new PopupRegistData(TestScene.Plain, closed.Add, new TestScene.PlainNote("a")));

        // Not awaited, so that the checks below see the state in the middle of the move.
        var move = ScenebaseSystem.MoveSceneAsync(eSceneType.LOBBY);

        Assert.Null(ScenebaseSystem.CurrentScene);
        scene.PopupSystem.RegistPopup(new PopupRegistData(TestScene.Other, null, new TestScene.OtherNote("late")));
        var heard = new List<string>();
        player.Stage.Sounds.Started += clip => heard.Add(clip.Name);
        scene.SoundSystem.PlayBGM("bgm_velkarun_ingame");
        Assert.Empty(heard);
        Assert.DoesNotContain("open late", TestScene.Notes);
        // The old scene is still there at this point. Its tasks are disposed of without being
        // ended first, so OnDispose cannot count on OnDeactivateTask having run.
        Assert.False(scene.IsDestroyed);
        Assert.Contains("dispose 901", TestScene.Notes);
        Assert.DoesNotContain("end 901", TestScene.Notes);
        player.WaitUntil(() => move.IsCompleted, "the lobby is there");
        Assert.Equal(eSceneType.LOBBY, ScenebaseSystem.CurrentScene?.SceneType);
        Assert.True(scene.IsDestroyed);
        // The popup that was open when the scene went never calls back.
        Assert.Empty(closed);
        Assert.False(player.Stage.Input.IsBlocked);
    }

    /// <summary>
    /// The move changes nothing, so the loading page must not be left lying over the scene that
    /// stays.
    /// </summary>
    [Fact]
    public void AMoveToTheSceneOnShowLeavesNoLoadingPage()
    {
        var player = TestScene.Start();
        ScenebaseSystem.Initialize();
        ScenebaseSystem.MoveScene(eSceneType.LOBBY);
        var scene = player.Stage.Scene;
        player.Stage.Run(static () => ScenebaseSystem.MoveSceneAsync(eSceneType.LOBBY));
        player.Watch(0.5);
        Assert.Same(scene, player.Stage.Scene);
        Assert.False(scene!.Find<LoadingPage>()!.IsActive);
    }

    /// <summary>
    /// The first move is still under way when the second one is made. It must come to its end
    /// without putting the battle in place of the lobby.
    /// </summary>
    [Fact]
    public void TheLaterOfTwoMovesWins()
    {
        var (_, player) = TestScene.Open();
        var first = ScenebaseSystem.MoveSceneAsync(eSceneType.BATTLE);
        ScenebaseSystem.MoveScene(eSceneType.LOBBY);
        player.WaitUntil(() => first.IsCompleted, "the first move has ended");
        Assert.Equal(eSceneType.LOBBY, ScenebaseSystem.CurrentScene?.SceneType);
    }

    [Fact]
    public void ASceneThatWasReplacedAnswersNoKey()
    {
        var (_, player) = TestScene.Open();
        ScenebaseSystem.Initialize();
        player.Stage.ShowScene(static () => new TestScene());
        TestScene.Notes.Clear();
        player.Press(eKey.Escape);
        // Both scenes would write the same "back 901", so a single entry proves that only one of
        // them heard the key.
        Assert.Equal(["back 901"], TestScene.Notes);
    }

    /// <summary>
    /// The loading sign goes only when the last holder has let go: the inner one ends first and the
    /// sign stays. Disposing of the same holder twice does no harm.
    /// </summary>
    [Fact]
    public void TheBusyMoonWaitsForEveryHolder()
    {
        var (scene, _) = TestScene.Open();
        var first = scene.Busy();
        using (scene.Busy()) Assert.True(scene.IsShowingLoadingUI);
        Assert.True(scene.IsShowingLoadingUI);
        first.Dispose();
        first.Dispose();
        Assert.False(scene.IsShowingLoadingUI);
    }

    public static TheoryData<eSceneType> Scenes => [.. Enum.GetValues<eSceneType>().Except([eSceneType.NONE])];

    [Theory]
    [MemberData(nameof(Scenes))]
    public void EverySceneOpens(eSceneType inScene)
    {
        var player = TestScene.Start();
        var told = new List<string>();
        Log.Sink = told.Add;
        SDK.Host = new DesktopHost();
        // This task is never completed, so no answer arrives while the scene is watched.
        PlatformController.ProductionServer = static () => new TaskCompletionSource<string>().Task; // the title waits for its server
        ScenebaseSystem.Initialize();
        ScenebaseSystem.MoveScene(inScene);
        player.Watch(0.5);
        Assert.NotNull(player.Stage.Scene);
        Assert.DoesNotContain(told, static line => line.Contains("Exception"));
    }
}
