using System.Numerics;
using Fair.Game.Battle.Popups;
using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Lesson;

/// <summary>
/// The first battle explains itself: the judge hare tells what to do, and does it with the player's finger. Nothing else can be touched
/// meanwhile. What a step needs and does not find is brought, and a step that still comes to nothing is passed over, so nobody gets stuck.
/// </summary>
public sealed class FirstBattle(BattleScene scene)
{
    public const int ID = 1;

    private const int HEDGEHOG = 101007, ARCHER = 102001, SLINGER = 103005, BLADE = 1002, LACES = 1005, QUIET_PLACE = 13;
    private const float ABOVE_STONE = 16;

    /// <summary>Who comes to the board is seen before the hare goes on.</summary>
    private const float ARRIVAL = 0.8f, MERGE = 1.2f, MYTH = 1.8f;

    private const double NEAR = 0.1, LONGEST_SILENCE = 2;

    private static readonly Vector2 stone = new(250, 180);

    private readonly BattleUIReady ready = scene.UISystem.GetSceneControl<BattleUIReady>()!;

    private static IContentsPartTutorial Progress => ContentsPartSystem.Instance.Tutorial;

    private static int Step => Progress.CheckActiveStep(ID);

    private double Now => scene.Stage!.Clock.RealTime;

    private BattleManager Battle => scene.Battle;

    private ITutorialControl Pages => scene.TutorialSystem;

    /// <summary>From the greeting to the way into the fair.</summary>
    public async Task Play()
    {
        Pages.SetTutorialPage(ID);
        Pages.SetTutorialGuard(isOn: true);
        SetTouches(isUnits: false, isItems: false);
        try
        {
            await Teach();
        }
        catch (OperationCanceledException)
        {
            if (ScenebaseSystem.CurrentScene != scene) return; // the game begins anew, and so does the lesson
        }
        catch (Exception fault)
        {
            Log.Fault(fault, $"step {Step} of the first battle");
        }
        Pages.ClearTutorialPage();
        Pages.SetTutorialGuard(isOn: false);
        SetTouches(isUnits: true, isItems: true);
        LessonEnd.Tell(ID).Forget("the end of the first battle");
        if (!Battle.RunEnded.IsCancellationRequested) await ScenebaseSystem.MoveSceneAsync(eSceneType.LOBBY); // else its result leads there
    }

    private async Task Teach()
    {
        await Pass(Greet); // 1
        await Pass(Spin);
        await Pass(WinCard);
        Bring(HEDGEHOG, 3);
        await Pass(() => TellOf(HEDGEHOG));
        await Pass(() => TellOf(HEDGEHOG)); // 5
        await Pass(TapTrio);
        await Pass(Merge);
        Bring(ARCHER, 1);
        await Pass(() => TellOf(ARCHER));
        await Pass(() => TellOf(ARCHER));
        await Pass(MoveArcher); // 10
        await Pass(Tell);
        await Pass(Fight);
        await Pass(Tell);
        await Pass(Spin);
        await Pass(() => Spin(hasWords: false)); // 15
        await Pass(Tell);
        await Pass(Spin);
        await Pass(() => TellOf(SLINGER));
        await Pass(Tell);
        await Pass(OpenRecipes); // 20
        await Pass(ReadRecipe);
        await Pass(MakeMyth);
        await Pass(Fight);
        await Pass(Tell);
        await Pass(ShowMyths); // 25
        await Pass(Spin);
        await Wait(() => Battle.Equipment.InventoryEquipDic.Count > 0, 4);
        Bring(BLADE);
        await Pass(Tell);
        await Pass(() => OpenBag(hasWords: false));
        await Pass(TellOfBag);
        await Pass(GiveItem); // 30
        await Pass(CloseBag);
        await Pass(Tell);
        await Pass(Spin);
        await Wait(() => Battle.Equipment.InventoryEquipDic.Count > 0, 4);
        Bring(LACES);
        await Pass(() => OpenBag());
        await Pass(TellOfBag); // 35
        await Pass(GiveItem);
        await Pass(CloseBag);
        await Pass(() => TellOfSlot(MythSlot));
        await Pass(Fight);
        await Pass(Spin); // 40
        await ChooseCard();
        await Pass(Fight);
        await Pass(Tell);
        await Pass(Greet); // 45
    }

    /// <summary>Some steps are passed by what happens in the battle. If that has not come about, the lesson goes on all the same.</summary>
    private async Task Pass(Func<Task> inStep)
    {
        int step = Step;
        await inStep();
        if (Step == step) Progress.ConfirmStep();
        await Battle.Wait(GameControl.GameSetting.TutorialBlinkDelay);
    }

    private Task Greet() => Show(new TutorialPageData(eTutorialType.DIALOGUE) { IsGreeting = true });

    private Task Tell() => Show(new TutorialPageData(eTutorialType.DIALOGUE));

    /// <summary>With these friends in the light, if they are there.</summary>
    private Task TellOf(int inUnitId)
    {
        int slot = Battle.Slot.PlayerSlotDic.Where(one => one.Value.UnitId == inUnitId).OrderByDescending(static one => one.Value.InUnitSpawnIdList.Count).Select(static one => one.Key).FirstOrDefault(-1);
        return TellOfSlot(slot);
    }

    private Task TellOfSlot(int inSlot) =>
        inSlot < 0 ? Tell() : Show(new TutorialPageData(eTutorialType.DIALOGUE_MASKING) { Position = PlaceOf(inSlot), Size = stone });

    private Task TellOfBag() => Show(new TutorialPageData(eTutorialType.DIALOGUE_MASKING) { Target = ready.EquipmentInventory.Panel });

    private Task Tap(Widget inTarget, eMSGPosType inPlace = eMSGPosType.BOTTOM, bool hasWords = true) =>
        PointAt(inTarget, hasWords ? eTutorialType.DIALOGUE_TAP : eTutorialType.TAP, inPlace);

    private async Task PointAt(Widget inTarget, eTutorialType inType, eMSGPosType inPlace)
    {
        await Settle(inTarget);
        await Show(new TutorialPageData(inType, null, inPlace) { Target = inTarget });
    }

    /// <summary>The screen slides in after a fight, and popups spring open.</summary>
    private Task Settle(Widget inTarget)
    {
        var last = new Vector2(float.NaN);
        return Wait(
            () =>
            {
                var now = inTarget.StageCenter;
                bool isStill = now == last && now.Y < Stage.Height;
                last = now;
                return isStill;
            },
            3);
    }

    /// <summary>Ends when the player has touched what the page waits for.</summary>
    private async Task Show(TutorialPageData inPage)
    {
        var touched = new TaskCompletionSource();
        Pages.StartTutorialPage(inPage with { TouchAction = () => touched.TrySetResult() });
        await touched.Task.OrUntil(Battle.RunEnded);
    }

    private Task Spin() => Spin(hasWords: true);

    private async Task Spin(bool hasWords)
    {
        await TapSpin(hasWords);
        await LetChoose(ready.OnTouchSpin());
    }

    /// <summary>The card explains itself where it shows, and passes the step.</summary>
    private async Task WinCard()
    {
        int step = Step;
        await Spin();
        double last = Now;
        await Wait(
            () =>
            {
                if (Pages.IsPageShown) last = Now;
                return Step != step || Now - last > LONGEST_SILENCE;
            },
            double.PositiveInfinity);
    }

    private async Task TapSpin(bool hasWords = true)
    {
        await Idle();
        int missing = Battle.Spin.CurrentSpinCost - Battle.Asset.CurrentCoin;
        if (missing > 0) Battle.Asset.AddCoin(missing);
        await Wait(() => ready.Actions.SpinButton.IsLive, 1);
        await Tap(ready.Actions.SpinButton, hasWords: hasWords);
    }

    /// <summary>Whatever the fight brings, the lesson goes on after it.</summary>
    private async Task Fight()
    {
        await Idle();
        await Tap(ready.Actions.FightButton);
        ready.OnTouchPVEBattleStart();
        await Idle();
    }

    private async Task TapTrio()
    {
        if (Trio() is not { } trio) return;
        await Show(new TutorialPageData(eTutorialType.DIALOGUE_TAP, null, eMSGPosType.BOTTOM) { Position = PlaceOf(trio), Size = new Vector2(225) });
        ready.SelectUnits(trio);
    }

    private async Task Merge()
    {
        if (Trio() is not { } trio) return;
        await Tap(ready.UnitSelectView.MergeButton);
        ready.HideUnit();
        Battle.Unit.MergeUnit(trio);
        await Battle.Wait(MERGE);
    }

    private async Task MoveArcher()
    {
        int from = Battle.Slot.PlayerSlotDic.FirstOrDefault(static slot => slot.Value.UnitId == ARCHER, new(QUIET_PLACE, null!)).Key;
        if (from == QUIET_PLACE) return;
        var goal = Battle.PlayerSpawnSlotList[QUIET_PLACE];
        goal.ActiveUpgrade(eUpgradeType.HEALTHY_SLOT);
        SetTouches(isUnits: true, isItems: false);
        await Drag(PlaceOf(from), PlaceOf(QUIET_PLACE), new FigureImage($"{ARCHER}", scale: 1.1f), stone, () => Battle.Slot.PlayerSlotDic[from].UnitId != ARCHER);
        SetTouches(isUnits: false, isItems: false);
        goal.Init();
        await Wait(() => Battle.Unit.SpawnedPlayerUnits.FirstOrDefault(static unit => unit.UnitId == ARCHER) is not { } archer || Vector2.Distance(archer.WorldPosition, goal.PlaceOf(0, 1)) < NEAR, 2); // he walks
    }

    private async Task OpenRecipes()
    {
        await Idle();
        foreach (var recipe in Recipes().Take(1))
            foreach (var unit in recipe.CombinationUnitIds.GroupBy(static id => id)) Bring(unit.Key, unit.Count());
        await Tap(ready.Recipes.BookButton, eMSGPosType.CENTER);
        scene.PopupSystem.RegistPopup(new PopupRegistData(ePopupType.BATTLE_LEGEND_COMBINE));
        await Wait(() => Book is { IsAnswerable: true }, 3);
    }

    private BattleLegendPopup? Book => scene.PopupSystem.CurrentPopup as BattleLegendPopup;

    private Task ReadRecipe() => Book is { } book ? PointAt(book.Myths.Materials, eTutorialType.DIALOGUE_MASKING, eMSGPosType.CENTER) : Task.CompletedTask;

    private async Task MakeMyth()
    {
        if (Book is { } book)
        {
            await Tap(book.Myths.CombineButton, eMSGPosType.CENTER);
            book.Myths.OnTouchCombine();
        }
        foreach (var recipe in Recipes().Take(1))
            if (Battle.Unit.GetMythUnitCount == 0) MythMaking.Make(recipe.ResultUnitId, "receipe");
        await Battle.Wait(MYTH);
    }

    private Task ShowMyths() => PointAt(ready.Recipes.MythSlotView, eTutorialType.DIALOGUE_MASKING, eMSGPosType.CENTER);

    private async Task OpenBag(bool hasWords = true)
    {
        await Idle();
        await Tap(ready.BagButton, hasWords: hasWords);
        if (!ready.EquipmentInventory.IsOpen) ready.EquipmentInventory.OnTouchToggleInventory();
    }

    private Task CloseBag()
    {
        if (ready.EquipmentInventory.IsOpen) ready.EquipmentInventory.OnTouchToggleInventory();
        return Task.CompletedTask;
    }

    /// <summary>The first item of the bag, to the myth.</summary>
    private async Task GiveItem()
    {
        int step = Step, myth = MythSlot;
        if (myth < 0 || Battle.Equipment.InventoryEquipDic.Count == 0) return;
        await Settle(ready.EquipmentInventory.FirstItem);
        SetTouches(isUnits: false, isItems: true);
        var picture = new Image(AssetIcons.OfItem(Battle.Equipment.InventoryEquipDic.Values.First()), 130);
        await Drag(ready.EquipmentInventory.FirstItem.StageCenter, PlaceOf(myth), picture, new Vector2(190), () => Step > step || Battle.Equipment.InventoryEquipDic.Count == 0);
        SetTouches(isUnits: false, isItems: false);
        await Battle.Wait(ARRIVAL);
    }

    /// <summary>The last spin brings three cards, and one of them must be taken before it ends.</summary>
    private async Task ChooseCard()
    {
        int step = Step;
        await TapSpin();
        await LetChoose(ready.OnTouchSpin());
        while (Step is > 0 and var now && now < step + 2) Progress.ConfirmStep();
        await Battle.Wait(GameControl.GameSetting.TutorialBlinkDelay);
    }

    /// <summary>Whichever spin offers cards, they can be touched.</summary>
    private async Task LetChoose(Task inSpin)
    {
        while (await NextOffer(inSpin) is { } popup)
        {
            Pages.SetTutorialRayCast(false);
            var cards = new Area(new Vector2(10, 590), new Vector2(1060, 760));
            Pages.StartTutorialPage(new TutorialPageData(eTutorialType.DIALOGUE_MASKING, null, eMSGPosType.FLOOR) { Position = cards.Center, Size = cards.Size });
            Pages.SetTutorialGuard(true, cards);
            await Wait(() => inSpin.IsCompleted || !popup.IsAnswerable, double.PositiveInfinity);
            Pages.SetTutorialGuard(true);
            Pages.ClearTutorialPage();
            Pages.SetTutorialRayCast(true);
        }
        await inSpin;
        await Battle.Wait(ARRIVAL);
    }

    /// <summary>None once the spin is over. A lucky one offers cards more than once.</summary>
    private async Task<BattleUpgradePopup?> NextOffer(Task inSpin)
    {
        BattleUpgradePopup? offer = null;
        await Wait(() => inSpin.IsCompleted || (offer = scene.PopupSystem.CurrentPopup as BattleUpgradePopup) is { IsAnswerable: true }, double.PositiveInfinity);
        return inSpin.IsCompleted ? null : offer;
    }

    /// <summary>The player drags in the game itself, and only from where he shall.</summary>
    private async Task Drag(Vector2 inFrom, Vector2 inTo, Widget inCarried, Vector2 inSize, Func<bool> isDone)
    {
        Pages.StartTutorialPage(new TutorialPageData(eTutorialType.DIALOGUE_DRAG, null, eMSGPosType.BOTTOM) { DragStart = inFrom, DragTarget = inTo, Size = inSize, TargetSize = stone, Carried = inCarried });
        Pages.SetTutorialGuard(true, new Area(inFrom - inSize / 2, inSize));
        await Wait(isDone, double.PositiveInfinity);
        Pages.SetTutorialGuard(true);
        Pages.ClearTutorialPage();
    }

    private int MythSlot => Battle.Slot.GetUnitSlotId(Battle.Unit.MythUnitSlot.Values.FirstOrDefault(static spawnId => spawnId > 0));

    private void SetTouches(bool isUnits, bool isItems)
    {
        Battle.BattleTouch.SetUnitTouch(!isUnits);
        Battle.BattleTouch.SetEquipTouch(!isItems);
    }

    /// <summary>The board waits for the player, and nothing lies over it.</summary>
    private Task Idle() => Wait(() => scene.IsReadyPhase && !Battle.isSpinning && scene.PopupSystem.CurrentPopup == null, double.PositiveInfinity);

    private async Task Wait(Func<bool> isSo, double inMostSeconds)
    {
        double end = Now + inMostSeconds;
        await scene.Stage!.Waits.Until(() => isSo() || Now > end, Battle.RunEnded);
    }

    /// <summary>Those who are missing come.</summary>
    private void Bring(int inUnitId, int inCount)
    {
        int missing = inCount - Battle.Unit.SpawnedPlayerUnits.Count(unit => unit.UnitId == inUnitId);
        if (missing > 0) Battle.Unit.AddUnit([.. Enumerable.Repeat(inUnitId, missing)], eArrival.Flight);
    }

    private void Bring(int inItem)
    {
        if (Battle.Equipment.InventoryEquipDic.Count == 0) Battle.Equipment.AddEquipment(inItem);
    }

    private int? Trio()
    {
        foreach (var (id, slot) in Battle.Slot.PlayerSlotDic)
            if (slot.InUnitSpawnIdList.Count > 2) return id;
        return null;
    }

    private IEnumerable<UnitCombinationInfo> Recipes() => Battle.Table.UnitCombinationInfo.Values.Where(recipe => recipe.isUse && Battle.Player.GetUnitLevel(recipe.Id) > 0);

    /// <summary>The middle of those who stand there.</summary>
    private Vector2 PlaceOf(int inSlot) => Battle.Field.WorldToScreen(Battle.PlayerSpawnSlotList[inSlot].WorldPosition) - new Vector2(0, ABOVE_STONE);
}
