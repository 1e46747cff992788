/*
 * Exercises what lies over a scene: tooltips, toasts, lesson pages, reward popups, flying rewards
 * and the touch block. The constructor opens a TestScene and loads a small role into
 * ContentsPartSystem.Instance, from which lessons and rewards are read; tests that need other
 * holdings load their own role. Time moves through player.Watch, while Stage.Clock.Scale is the
 * game's speed, which several tests stop to show that an overlay keeps running without it. Lesson
 * tests first call Begin to reach a given step.
 */
using System.Numerics;

namespace Fair.Game.Tests.Shell;

/// <summary>Toasts, tooltips, lessons and rewards over a scene.</summary>
public sealed class OverlayTests
{
    private readonly TestScene scene;
    private readonly TestKit.Player player;

    public OverlayTests()
    {
        (scene, player) = TestScene.Open();
        ContentsPartSystem.Instance.Load(new GDRole { artifact = { userArtifactList = [new GDArtifactData { id = 101 }] } });
        ContentsPartSystem.Instance.Reward.SetLoaded();
    }

    private static IContentsPartTutorial Lesson => ContentsPartSystem.Instance.Tutorial;

    [Fact]
    public void ATooltipLiesWhollyOnTheScreenAndTheNextTouchClosesIt()
    {
        // Four points close to the corners and one in the middle: a tooltip placed simply beside
        // its anchor would stick out at some of them.
        foreach (var place in (Vector2[])[new(5, 5), new(1075, 5), new(540, 960), new(5, 1915), new(1075, 1915)])
        {
            scene.TooltipSystem.ShowTooltip(new TooltipShowData(eTooltipType.ASSET, (int)eAssetType.CASH, new Node { Position = place }));
            player.Watch(0.3);
            var box = scene.TooltipSystem.CurrentTooltip!.Bounds;
            Assert.True(box.Corner is { X: >= 0, Y: >= 0 } && box.End.X <= Stage.Width && box.End.Y <= Stage.Height, $"{place}: {box}");
        }
        player.Press(new Vector2(20, 20));
        Assert.Null(scene.TooltipSystem.CurrentTooltip);
    }

    /// <summary>Nobody needs to have touched anything: the window's cross asks, too.</summary>
    [Fact]
    public void ATooltipDoesNotStayOverAPopupThatComes()
    {
        scene.TooltipSystem.ShowText(scene, Texts.Yes);
        // Not awaited, and no time passes before the check: the tooltip has to go at the very
        // moment the popup is requested.
        scene.ShowOver(new DialogContext(Texts.BattleGiveUpQuestion)).Forget();
        Assert.Null(scene.TooltipSystem.CurrentTooltip);
    }

    [Theory]
    [InlineData(eTooltipType.ASSET, 99)]
    [InlineData(eTooltipType.ARTIFACT, 1)]
    [InlineData(eTooltipType.UNIT, 1)]
    [InlineData(eTooltipType.UPGRADE, 0)]
    public void NothingToTellOpensNoTooltip(eTooltipType inType, int inId)
    {
        Log.Sink = static _ => { };
        scene.TooltipSystem.ShowTooltip(new TooltipShowData(inType, inId, scene));
        Assert.Null(scene.TooltipSystem.CurrentTooltip);
    }

    [Fact]
    public void ANewToastTakesThePlaceOfTheOldWithoutItsCallback()
    {
        var gone = new List<string>();
        // The toast must still run out with the game's clock standing still, as the last two
        // checks show.
        player.Stage.Clock.Scale = 0;
        foreach (string word in (string[])["first", "second"])
            scene.ToastSystem.ShowToast(new ToastShowData(eToastType.COMMON, () => gone.Add(word), word));
        player.Watch(0.5);
        Assert.True(player.Sees("second") && !player.Sees("first"));
        player.Watch(3);
        // The callback of the replaced toast is dropped, not called early.
        Assert.Equal(["second"], gone);
        Assert.False(player.Sees("second"));
    }

    [Fact]
    public void ACardInTheFirstLessonStaysUntilItIsReadAndGivesTheSpeedBack()
    {
        Begin(1, 3);
        // An unusual speed, so giving back a plain 1 instead of the former value would be noticed.
        player.Stage.Clock.Scale = 1.8f;
        scene.ToastSystem.ShowToast(new ToastShowData(eToastType.BATTLE_UPGRADE, null, GameControl.LocalSheet.Upgrade.InfoDic[eUpgradeType.ALL_HP_BUFF_NORMAL]));
        // Far longer than the three seconds in which a common toast is gone, yet the card stays
        // and holds the clock at 0.
        player.Watch(5);
        scene.ToastSystem.Say(Texts.TryingAgain); // in vain
        Assert.Equal(0, player.Stage.Clock.Scale);
        player.Press(new Vector2(540, 300));
        player.Watch(0.1);
        Assert.Equal(1.8f, player.Stage.Clock.Scale);
        // Reading the card leaves the lesson at step 3, and within a second the clock is stopped
        // again. The next press moves on to step 4 and returns the speed once more.
        player.Watch(1);
        Assert.Equal(0, player.Stage.Clock.Scale);
        Assert.Equal(3, Lesson.CurrentTutorialStep);
        player.Press(new Vector2(540, 300));
        player.Watch(0.1);
        Assert.Equal(4, Lesson.CurrentTutorialStep);
        Assert.Equal(1.8f, player.Stage.Clock.Scale);
    }

    /// <summary>
    /// The last argument is the gap before the bracket: one description needs a space there, the
    /// other none.
    /// </summary>
    [Theory]
    [InlineData(eUpgradeType.ALL_HP_BUFF_NORMAL, eUpgradeType.FIXED_STAT_UPGRADE_HP, " ")]
    [InlineData(eUpgradeType.ALL_ATK_BUFF_RARE, eUpgradeType.FIXED_STAT_UPGRADE_ATK, "")]
    public void WhatStrengthensACardIsToldInPerCent(eUpgradeType inCard, eUpgradeType inStronger, string inGap)
    {
        var cards = GameControl.LocalSheet.Upgrade;
        // Index 0 belongs to the level 1 entered in held below.
        int value = cards.InfoDic[inStronger].UpgradeValues[0];
        var card = cards.InfoDic[inCard];
        var held = new Dictionary<eUpgradeType, int> { [inStronger] = 1 };
        // Values are kept in hundredths of a per cent, so 500 would read as (+5%); the integer
        // division drops any remainder.
        Assert.Equal($"{UpgradeTexts.Description(card)}{inGap}(+{value / 100}%)", UpgradeTexts.DescriptionInRun(card, held, cards));
    }

    /// <summary>The first touches come too early, the last one too late.</summary>
    [Fact]
    public void AStepOfALessonTakesOneTouchAfterAMomentAndEndsWhenItIsConfirmed()
    {
        Begin(2, 1);
        // The moment before touches count must pass even while the game stands still.
        player.Stage.Clock.Scale = 0;
        int touches = 0;
        scene.TutorialSystem.SetTutorialPage(2);
        var step = scene.TutorialSystem.StartTutorialStep(2, new TutorialPageData(eTutorialType.DIALOGUE, () => touches++));
        player.Watch(0.2);
        Assert.True(player.Sees(Texts.Of("tutorial_2_1")));
        player.Press(new Vector2(500, 300));
        // Only 0.2 seconds have gone by, so this touch is ignored; after another 0.5 the next one
        // counts.
        Assert.Equal(0, touches);
        player.Watch(0.5);
        player.Press(new Vector2(500, 300));
        player.Press(new Vector2(500, 300));
        Assert.Equal(1, touches);
        // The touch alone does not end the step; that takes ConfirmStep.
        Assert.False(step.IsCompleted);
        player.Stage.Clock.Scale = 1;
        Lesson.ConfirmStep();
        player.WaitUntil(() => step.IsCompleted, "the step has ended");
    }

    [Fact]
    public void OnlyThePlaceInTheLightCountsForATapAndADragGoesThrough()
    {
        int touches = 0;
        var page = new TutorialPageData(eTutorialType.TAP, () => touches++) { Position = new Vector2(540, 960), Size = new Vector2(200, 100) };
        scene.TutorialSystem.ShowTutorialPage(page);
        player.Press(new Vector2(200, 300));
        Assert.Equal(0, touches);
        player.Press(new Vector2(560, 970));
        Assert.Equal(1, touches);
        // The same page as a drag: Find returns null inside the light, so nothing there catches
        // the pointer and the drag can reach the game.
        scene.TutorialSystem.ShowTutorialPage(page with { TutorialType = eTutorialType.DRAG });
        Assert.Null(player.Stage.Input.Find(new Vector2(560, 970)));
    }

    /// <summary>A page may come while the machine is still on its way up.</summary>
    [Fact]
    public void TheLightGoesWithWhatItIsFor()
    {
        int touches = 0;
        var button = new Widget().At(100, 1500, 200, 100);
        player.Stage.Root.Add(new ScreenBox { button });
        scene.TutorialSystem.ShowTutorialPage(new TutorialPageData(eTutorialType.TAP, () => touches++) { Target = button });
        // Moved after the page was shown. The light must follow: (200, 1550) was the button's
        // centre, (700, 350) is its new one.
        button.At(600, 300);
        player.Watch(0.1);
        player.Press(new Vector2(200, 1550));
        Assert.Equal(0, touches);
        player.Press(new Vector2(700, 350));
        Assert.Equal(1, touches);
    }

    [Fact]
    public void TheBackKeyLeavesNoLesson()
    {
        Begin(1, 1);
        scene.PopupSystem.RegistPopup(new PopupRegistData(TestScene.Plain, null, new TestScene.PlainNote("")));
        // The popup would be open to Escape otherwise; during a lesson it has to remain.
        player.Press(eKey.Escape);
        Assert.NotNull(scene.PopupSystem.CurrentPopup);
    }

    [Fact]
    public void RewardsShowKindAfterKindAndEachIsCountedWhenItsPopupCloses()
    {
        Log.Sink = static _ => { };
        // The role already contains the 5 gold that the reward below announces.
        ContentsPartSystem.Instance.Load(new GDRole { asset = { gold = 5 } });
        var shown = RewardHelper.ShowRewards(
        [
            new GDRewardData { type = 4, itemId = 101, value = 1 }, new GDRewardData { type = 1, itemId = 11, value = 5 },
            new GDRewardData { type = 1, itemId = 10, value = -5 }, new GDRewardData { type = 9, itemId = 1, value = 1 },
        ]);
        var purse = ContentsPartSystem.Instance.Assets.Data.AssetData;
        // The announced 5 is held back from the 5 loaded, so the purse shows 0 until the popup has
        // closed.
        Assert.Equal(0, purse.Gold);
        // Assets come first although the artifact leads the list, so the order goes by kind, not
        // by position.
        Assert.Equal(ePopupType.LOBBY_ASSET_REWARD, scene.PopupSystem.CurrentAddPopup?.PopupType);
        scene.PopupSystem.ClosePopup();
        player.Watch(0.3);
        // Closing the popup counts the gold; the entry with -5 leaves Cash at 0.
        Assert.Equal((5, 0), (purse.Gold, purse.Cash));
        Assert.Equal(ePopupType.LOBBY_ARTIFACT_REWARD, scene.PopupSystem.CurrentAddPopup?.PopupType);
        Assert.False(shown.IsCompleted);
        scene.PopupSystem.ClosePopup();
        player.WaitUntil(() => shown.IsCompleted, "all rewards were seen");
    }

    /// <summary>
    /// Steps only go forward: a lesson already past inStep stays where it is.
    /// </summary>
    private void Begin(int inLesson, int inStep)
    {
        Assert.True(Lesson.CheckActiveTutorial(inLesson));
        while (Lesson.CurrentTutorialStep < inStep) Lesson.ConfirmStep();
    }

    [Fact]
    public void RewardsThatFlyTellTheirCounterOnceWhenTheyHaveArrived()
    {
        var told = new List<eAssetType>();
        scene.EventHandler.SetRewardAsset += told.Add;
        var layer = new AttractorPage(scene);
        var counter = new Game.Look.AssetItemView(Game.Look.Icons.Gold);
        scene.Add(layer, counter);
        // Gives the new widgets a moment in the scene before the flight needs the counter's place.
        player.Watch(0.1);
        layer.PlayAttractor(eAssetType.GOLD, 500, counter).Forget();
        player.Watch(0.3);
        Assert.Empty(told);
        player.Watch(1);
        // Told once for the whole amount of 500, not once per flying piece.
        Assert.Equal([eAssetType.GOLD], told);

        layer.PlayAttractor(eAssetType.CASH, counter.StageCenter);
        layer.PlayAttractor((eAssetType)99, counter.StageCenter); // looks like nothing, but is the player's all the same
        player.Watch(0.1);
        // An unknown type has nothing to fly, so it is told at once and overtakes the cash sent
        // off before it.
        Assert.Equal([eAssetType.GOLD, (eAssetType)99], told);
        player.Watch(1);
        Assert.Equal([eAssetType.GOLD, (eAssetType)99, eAssetType.CASH], told);
        // The pieces must be gone from the layer after landing, or they would pile up with each
        // reward.
        Assert.All(layer.Children, static child => Assert.Empty(child.Children));
    }

    [Fact]
    public void AnAssetThatThePlayerTakesFliesToItsCounterInTheLobby()
    {
        Lesson.ConfirmTutorial(HomeLesson.ID);
        ScenebaseSystem.MoveScene(eSceneType.LOBBY);
        var lobby = ScenebaseSystem.CurrentScene!;
        var told = new List<eAssetType>();
        lobby.EventHandler.SetRewardAsset += told.Add;
        ((Node)lobby).Add(new AssetItemView(Icons.Gold).CountsIn(lobby, eAssetType.GOLD));
        lobby.Show(new AssetRewards([new((int)eAssetType.GOLD, 300), new((int)eAssetType.ARTIFACT_TOKEN, 5)])).Forget();
        player.Watch(0.5);
        player.Press(Texts.CommonClaim);
        Assert.Equal([eAssetType.ARTIFACT_TOKEN], told); // counted nowhere
        player.Watch(1.5);
        Assert.Equal([eAssetType.ARTIFACT_TOKEN, eAssetType.GOLD], told);
    }

    [Fact]
    public void ABlockIsOneFlagAndEndsWithItsScene()
    {
        var input = player.Stage.Input;
        TouchBlockManager.Instance.SetBlock(true);
        TouchBlockManager.Instance.SetBlock(true);
        // One release undoes two blocks, so this is a flag and not a count; pairs of calls cannot
        // be nested.
        TouchBlockManager.Instance.SetBlock(false);
        Assert.False(input.IsBlocked);
        TouchBlockManager.Instance.SetBlock(true);
        // The block is left standing on purpose, since leaving the scene has to lift it.
        ScenebaseSystem.MoveScene(eSceneType.LOBBY);
        player.Watch(0.1);
        Assert.False(input.IsBlocked);
    }

    [Fact]
    public void RewardsThatCannotBeShownWaitForTheLobby()
    {
        // Not awaited, so the test goes on in the gap between two scenes, where CurrentScene is
        // null.
        ScenebaseSystem.MoveSceneAsync(eSceneType.LOBBY).Forget();
        Assert.Null(ScenebaseSystem.CurrentScene);
        var shown = RewardHelper.ShowRewards([new GDRewardData { type = 1, itemId = 11, value = 5 }]);
        // With no scene to show them, the task completes at once and the reward is stored among
        // the unprocessed ones.
        Assert.True(shown.IsCompleted);
        Assert.Equal(5u, ContentsPartSystem.Instance.Reward.Data.UserRewardData.UnprocessedAssetReward.Single().rewardCount);
        ContentsPartSystem.Instance.Reward.ConfirmAssetReward(isUpdate: true);
    }
}
