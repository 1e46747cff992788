/*
 * Plays through the popups of a run by pressing, holding and dragging widgets that Finger finds by
 * name or text, then checks the battle's own state. Waits stand between the steps because popups,
 * pages and merges need time to pass before the next press can find its target. The tests cover
 * making myths, merging and wearing items, news popups, pausing, closing the window and the
 * mission list. The helper properties read through the run field, so they follow it when a test
 * puts another run there.
 */
using Fair.Game.Battle.Hud;
using Fair.Game.Battle.Popups;
using Fair.Game.Battle.Screens;

namespace Fair.Game.Tests.Run;

/// <summary>What the player reads, takes and makes in a run, through what he presses.</summary>
public sealed class RunPopupTests
{
    private const int BARON = 105203;

    /// <summary>
    /// Not readonly, because the test of hidden missions replaces it with a hard run.
    /// </summary>
    private HandRun run = new();

    private IPopupControl Popups => run.Scene.PopupSystem;

    private BattleUIReady Ready => run.Scene.UISystem.GetSceneControl<BattleUIReady>()!;

    private UnitCombinationInfo Recipe => run.Battle.Table.UnitCombinationInfo.GetData(BARON)!;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AMythIsMadeAsSoonAsEverybodyForItIsThere(bool isFromBook)
    {
        run.Wait(1);
        // Leaves out the first unit of the recipe, so exactly that one is missing until it is
        // added further down.
        run.Battle.Unit.AddUnit([.. Recipe.CombinationUnitIds.Skip(1)], eArrival.Warp);
        run.Wait(0.1);
        Assert.False(run.Finger.Sees($"Quick {BARON}"));
        if (isFromBook)
        {
            run.Finger.Press("Recipes");
            run.Wait(0.5);
            // Two units present out of three needed round to 67%.
            Assert.True(run.Finger.Sees("67%"));
            run.Finger.Press("Summon"); // somebody is missing
            Assert.Equal(0, run.Battle.Unit.GetMythUnitCount);
            run.Finger.Press("Close");
            run.Wait(0.5);
        }
        run.Battle.Unit.AddUnit([Recipe.CombinationUnitIds[0]], eArrival.Warp);
        run.Wait(0.5);
        // The book was closed after the vain attempt, so it has to be opened again; the quick
        // button needs no popup.
        if (isFromBook) run.Finger.Press("Recipes");
        run.Finger.Press(isFromBook ? "Summon" : $"Quick {BARON}");
        Assert.Equal(1, run.Battle.Unit.GetMythUnitCount);
        run.Wait(0.5);
        Assert.Null(Popups.CurrentPopup);
        Assert.False(run.Finger.Sees($"Quick {BARON}"));
    }

    [Fact]
    public void ItemsBecomeOneInTheBagAndAreWornByAMyth()
    {
        run.MakeMyth();
        run.Wait(1);
        run.Battle.Equipment.AddEquipment([1002, 1005, 1001]);
        var told = new List<string>();
        run.Battle.BattleTouch.EquipCombStartAction += () => told.Add("start");
        run.Battle.BattleTouch.EquipCombEndAction += () => told.Add("end");
        run.Finger.Press("Bag");
        run.Wait(0.3);
        // Both centres are taken once and used for two attempts, which works because the failed
        // first merge leaves the items where they were.
        var (blade, laces) = (run.Finger.Find("Item 1002").StageCenter, run.Finger.Find("Item 1005").StageCenter);
        run.Finger.Drag(blade, laces);
        Assert.Equal(3, run.Battle.Equipment.InventoryEquipDic.Count); // let go too early
        run.Finger.Hold(blade);
        for (int i = 0; i < 20; i++) run.Finger.Do(new PointerMoved(laces));
        // Waits by the configured merge time plus a margin, so the test still holds when the
        // setting changes.
        run.Wait(run.Battle.Settings.EquipCombTime + 0.1);
        run.Finger.LetGo(laces);
        run.Wait(0.1);
        Assert.True(run.Finger.Sees(Texts.BattleBagCombined));
        // The hasty drag also raises start and end, though it merges nothing; hence two pairs.
        Assert.Equal(["start", "end", "start", "end"], told);
        // Of the three items two became one, so the bag holds 1001 and the new item, whose id is
        // the larger.
        int made = run.Battle.Equipment.InventoryEquipDic.Values.Max();
        Assert.Equal(2, run.Battle.Equipment.InventoryEquipDic.Count);
        int myth = run.Battle.Unit.MythUnitSlot[0];
        // MythUnitSlot yields a unit id, while PlaceOf wants a board slot, so GetUnitSlotId
        // translates between them.
        run.Finger.Drag(run.Finger.Find($"Item {made}").StageCenter, run.PlaceOf(run.Battle.Slot.GetUnitSlotId(myth)));
        // OfType drops slots that hold null, so only items really worn are compared.
        Assert.Equal([made], run.Battle.Unit.GetSpawnedPlayerUnit(myth)!.Equipment.MountEquipSlotDic.Values.OfType<UnitMountEquipData>().Select(static item => item.Id));
        run.Finger.Press("Bag");
        run.Finger.Press("Myth 1");
        run.Wait(0.3);
        run.Finger.Press($"Worn {made}");
        Assert.True(run.Finger.Sees(ItemTexts.Name(made)));
    }

    [Fact]
    public void ThePageOfTheBagTurnsForAnItemThatIsHeldOverItsButton()
    {
        run.Wait(1);
        run.Battle.Equipment.AddEquipment([1001, 1001, 1001, 1001, 1002, 1005]);
        run.Finger.Press("Bag");
        run.Wait(0.3);
        var blade = run.Finger.Find("Item 1002").StageCenter;
        run.Finger.Hold(blade);
        // Staying over the Page button with an item in hand turns the page without letting the
        // item go.
        for (int i = 0; i < 20; i++) run.Finger.Do(new PointerMoved(run.Finger.Find("Page").StageCenter));
        run.Wait(0.5);
        // Looked up only now, because this item can be found only once its page is shown.
        var laces = run.Finger.Find("Item 1005").StageCenter;
        for (int i = 0; i < 20; i++) run.Finger.Do(new PointerMoved(laces));
        run.Wait(run.Battle.Settings.EquipCombTime + 0.1);
        run.Finger.LetGo(laces);
        // Six items, less the two merged, plus the one made.
        Assert.Equal(5, run.Battle.Equipment.InventoryEquipDic.Count);
        run.Wait(0.1);
        Assert.True(run.Finger.Sees("1/2")); // nothing is left on the second page
    }

    /// <summary>What a spin or a boss brought is the player's, whether he watches or not, and the run goes on.</summary>
    [Fact]
    public void NewsGoByThemselves()
    {
        var popups = new BattlePopups(run.Scene);
        // The four popups are requested together, before any is awaited, so they have to get along
        // with one another.
        Task[] news =
        [
            popups.ShowEquipment([1002]), popups.ShowBossClear(20, 1), popups.ShowChallengeResult(false, run.Battle.Table.ChallengeWaveInfo.Values.First()),
            popups.ShowFirstBattleEffect(run.Battle.Table.BattleEffectInfo.Values.First()),
        ];
        run.Finger.Press(eKey.Escape);
        // One Escape is the only key pressed; the tasks must then finish without further input, or
        // this wait would not end well.
        run.Do(Task.WhenAll(news));
        run.Wait(0.5);
        Assert.Null(Popups.CurrentPopup);
        Assert.False(run.Battle.isPause);
    }

    [Fact]
    public void AFightStandsStillUnderStatisticsAndIsGivenUpOnlyAfterAQuestion()
    {
        run.StartWave();
        run.WaitFor(eSceneTaskType.BATTLE_SIMULATE);
        run.Scene.Open(new ReadStatistics());
        run.Wait(0.5);
        run.Finger.Press(Texts.BattleGiveUp);
        run.Wait(0.5);
        run.Finger.Press(Texts.No);
        run.Wait(0.5);
        // Refusing to give up leads back to the statistics, which still hold the pause; only
        // Resume lifts it.
        Assert.True(run.Battle.isPause);
        Assert.Equal(eSceneTaskType.BATTLE_SIMULATE, run.Scene.TaskSystem.CurrentSceneTask);
        run.Finger.Press(Texts.BattleResume);
        Assert.False(run.Battle.isPause);
    }

    /// <summary>What he has won would be lost without a word.</summary>
    [Fact]
    public void WhoClosesTheWindowInARunIsAskedFirst()
    {
        var (stage, window) = (run.Finger.Stage, new NoWindow());
        stage.Window = window;
        stage.TellClosing();
        run.Wait(0.5);
        Assert.True(run.Finger.Sees(Texts.BattleGiveUpQuestion) && run.Battle.isPause);
        run.Finger.Press(Texts.No);
        run.Wait(0.5);
        Assert.False(window.IsClosed || run.Battle.isPause);
        // After a refusal the question starts over: this signal asks again, and only the next one,
        // sent without an answer in between, closes the window.
        stage.TellClosing();
        run.Wait(1.5);
        stage.TellClosing(); // he means it
        Assert.True(window.IsClosed);
    }

    [Fact]
    public void AHiddenMissionKeepsItsSecretUntilItIsDone()
    {
        run = new HandRun(eBattleMode.HARD);
        var hidden = run.Battle.Mission.BattleMissionDatas.Where(static mission => mission.InfoData.MissionType == 10).ToList();
        run.Scene.Open(new ReadMissions());
        run.Wait(0.5);
        var rows = run.Scene.FindAll<BattleMissionListItem>().ToList();
        // Missions whose isUse is false get no row.
        Assert.Equal(run.Battle.Mission.BattleMissionDatas.Count(static mission => mission.InfoData.isUse), rows.Count);
        Assert.Equal(hidden.Count, rows.Count(static row => row.FindAll<Label>().Any(static label => label.Text == "? ? ?")));
        // Without a hidden mission the count above would compare zero with zero and prove nothing.
        Assert.NotEmpty(hidden);
    }
}
