/*
 * Holds the actions of the guided first battle: spinning, fighting, merging, moving a unit, making
 * a myth, giving it an item and choosing cards. Most of them wait until the game is ready, point
 * at something through Tap, Show or Drag, and then call the game's own handler themselves. Steps
 * whose subject is absent mostly end at once, so that the lesson can go on. Touches on units and
 * items are opened only for a drag and closed after it.
 */
using System.Numerics;
using Fair.Game.Battle.Popups;

namespace Fair.Game.Battle.Lesson;

// What the player does in it, each with what the game has to be ready for.
public sealed partial class FirstBattle
{
    /// <summary>Who comes to the board is seen before the hare goes on. Where they stand is lit then, so a moment is enough.</summary>
    private const float ARRIVAL = 0.3f, MERGE = 0.7f, GREETING = 4;

    private const double NEAR = 0.1, LONGEST_SILENCE = 2;

    /// <summary>
    /// Without a myth the id looked up is 0. Callers take a negative slot to mean that there is
    /// none.
    /// </summary>
    private int MythSlot => Battle.Slot.GetUnitSlotId(Battle.Unit.MythUnitSlot.Values.FirstOrDefault(static spawnId => spawnId > 0));

    private async Task Spin()
    {
        await TapSpin();
        await LetChoose(ready.OnTouchSpin());
    }

    /// <summary>The card explains itself where it shows, and passes the step.</summary>
    private async Task WinCard()
    {
        // Taken before the spin, because the step may already pass during it.
        int step = Step;
        await Spin();
        double last = Now;
        await Wait(
            () =>
            {
                // The silence is counted only while no page is shown, so a page may be read for as
                // long as the player likes.
                if (Pages.IsPageShown) last = Now;
                return Step != step || Now - last > LONGEST_SILENCE;
            },
            double.PositiveInfinity);
    }

    private async Task TapSpin()
    {
        await Idle();
        // Tops the coins up to the price: with a cost of 50 and 30 coins, 20 are added.
        int missing = Battle.Spin.CurrentSpinCost - Battle.Asset.CurrentCoin;
        if (missing > 0) Battle.Asset.AddCoin(missing);
        await Wait(() => ready.Actions.SpinButton.IsLive, 1);
        await Tap(ready.Actions.SpinButton);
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
        // Without three of a kind in one slot there is nothing to point at, and the step is passed
        // over.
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
        // If no fox is on the board, the fallback entry carries QUIET_PLACE as its key, so the
        // next check covers both a missing fox and one who already stands there.
        int from = Battle.Slot.PlayerSlotDic.FirstOrDefault(static slot => slot.Value.UnitId == UnitIds.FOX, new(LessonScript.QUIET_PLACE, null!)).Key;
        if (from == LessonScript.QUIET_PLACE) return;
        var goal = Battle.PlayerSpawnSlotList[LessonScript.QUIET_PLACE];
        goal.ActiveUpgrade(eUpgradeType.HEALTHY_SLOT);
        SetTouches(isUnits: true, isItems: false);
        // The drag is over once the slot it began in no longer holds the fox.
        await Drag(PlaceOf(from), PlaceOf(LessonScript.QUIET_PLACE), new FigureImage($"{UnitIds.FOX}", scale: 1.1f), stone, () => Battle.Slot.PlayerSlotDic[from].UnitId != UnitIds.FOX);
        SetTouches(isUnits: false, isItems: false);
        goal.Init();
        // Also ends when the fox is gone from the board, and after 2 at the latest.
        await Wait(() => Battle.Unit.SpawnedPlayerUnits.FirstOrDefault(static unit => unit.UnitId == UnitIds.FOX) is not { } archer
            || Vector2.Distance(archer.WorldPosition, goal.PlaceOf(0, 1)) < NEAR, 2); // he walks
    }

    private async Task OpenRecipes()
    {
        await Idle();
        // Brings the friends for the first usable recipe, with one call for each kind: ids 7, 7, 9
        // ask for two of 7 and one of 9. Take(1) lets an empty list pass.
        foreach (var recipe in Recipes().Take(1))
            foreach (var unit in recipe.CombinationUnitIds.GroupBy(static id => id)) Bring(unit.Key, unit.Count());
        await Tap(ready.Recipes.BookButton, eMSGPosType.CENTER);
        scene.Open(new ReadRecipes());
        await Wait(() => Book is { IsAnswerable: true }, 3);
    }

    private BattleLegendPopup? Book => scene.PopupSystem.CurrentPopup as BattleLegendPopup;

    private async Task MakeMyth()
    {
        if (Book is { } book)
        {
            await Tap(book.Myths.CombineButton, eMSGPosType.CENTER);
            book.Myths.OnTouchCombine();
        }
        // Makes the myth directly if there is still none, for instance because the book was not
        // open.
        foreach (var recipe in Recipes().Take(1))
            if (Battle.Unit.GetMythUnitCount == 0) MythMaking.Make(recipe.ResultUnitId, "receipe");
        // MythArrival hides the myth until its show ends, so this waits for the show, but no
        // longer than GREETING.
        await Wait(() => Battle.Unit.SpawnedPlayerUnits.All(static unit => unit.IsSeen), GREETING);
        await Battle.Wait(ARRIVAL);
    }

    private async Task OpenBag()
    {
        await Idle();
        await Tap(ready.BagButton);
        // The call only toggles, so an open bag would be closed without this check.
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
        // Either sign is enough: the step has moved on, or the bag is empty.
        await Drag(ready.EquipmentInventory.FirstItem.StageCenter, PlaceOf(myth), picture, new Vector2(190), () => Step > step || Battle.Equipment.InventoryEquipDic.Count == 0);
        SetTouches(isUnits: false, isItems: false);
        await Battle.Wait(ARRIVAL);
    }

    /// <summary>The last spin brings three cards, and one of them must be taken before it ends.</summary>
    private async Task ChooseCard()
    {
        // Remembered before the spin, since the loop below confirms steps until two have passed:
        // from 5 it stops at 7. It also stops when Step is no longer above 0.
        int step = Step;
        await TapSpin();
        await LetChoose(ready.OnTouchSpin());
        while (Step is > 0 and var now && now < step + 2) Progress.ConfirmStep();
        await Battle.Wait(GameControl.GameSetting.TutorialBlinkDelay);
    }

    /// <summary>Whichever spin offers cards, they can be touched.</summary>
    private async Task LetChoose(Task inSpin)
    {
        // Each offer opens the cards to touch and closes them again before the next one is
        // awaited.
        while (await NextOffer(inSpin) is { } popup)
        {
            Pages.SetTutorialRayCast(false);
            var cards = new Area(new Vector2(10, 590), new Vector2(1060, 900));
            Begin(new TutorialPageData(eTutorialType.DIALOGUE_MASKING, null, eMSGPosType.FLOOR) { Place = cards });
            Pages.SetTutorialGuard(true, cards);
            // An offer ends when its popup takes no more answers, even if the spin itself goes on.
            await Wait(() => inSpin.IsCompleted || !popup.IsAnswerable, double.PositiveInfinity);
            Pages.SetTutorialGuard(true);
            Pages.ClearTutorialPage();
            Pages.SetTutorialRayCast(true);
        }
        // Waits for a spin that is still running, and lets an exception from it come out here.
        await inSpin;
        await Battle.Wait(ARRIVAL);
    }

    /// <summary>None once the spin is over. A lucky one offers cards more than once.</summary>
    private async Task<BattleUpgradePopup?> NextOffer(Task inSpin)
    {
        BattleUpgradePopup? offer = null;
        // The condition also stores the popup it finds. The spin is tested first, so a finished
        // spin is not held up by a popup.
        await Wait(() => inSpin.IsCompleted || (offer = scene.PopupSystem.CurrentPopup as BattleUpgradePopup) is { IsAnswerable: true }, double.PositiveInfinity);
        return inSpin.IsCompleted ? null : offer;
    }

    private int? Trio()
    {
        // Null means none, because 0 can be the id of a slot.
        foreach (var (id, slot) in Battle.Slot.PlayerSlotDic)
            if (slot.InUnitSpawnIdList.Count > 2) return id;
        return null;
    }

    /// <summary>
    /// Evaluated anew whenever it is enumerated, so it follows the player's current unit levels.
    /// </summary>
    private IEnumerable<UnitCombinationInfo> Recipes() => Battle.Table.UnitCombinationInfo.Values.Where(recipe => recipe.isUse && Battle.Player.GetUnitLevel(recipe.Id) > 0);
}
