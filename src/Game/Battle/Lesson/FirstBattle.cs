using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Lesson;

/// <summary>
/// The first battle explains itself: the judge hare tells what to do, and does it with the player's finger. Nothing else can be touched
/// meanwhile. What a step needs and does not find is brought, and a step that still comes to nothing is passed over, so nobody gets stuck.
/// </summary>
public sealed partial class FirstBattle(BattleScene scene)
{
    public const int ID = LessonScript.ID;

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
            if (ScenebaseSystem.CurrentScene != scene)
            {
                Progress.BreakOff(ID); // the game begins anew, and so does the lesson
                return;
            }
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
        Bring(UnitIds.HEDGEHOG, 3);
        await Pass(() => TellOf(UnitIds.HEDGEHOG));
        await Pass(Foretell); // 5
        await Pass(TapTrio);
        await Pass(Merge);
        Bring(UnitIds.FOX, 1);
        await Pass(() => TellOf(UnitIds.FOX));
        await Pass(Foretell);
        await Pass(MoveArcher); // 10
        await Pass(() => Foretell(() => Everybody));
        await Pass(Fight);
        await Pass(() => Foretell(() => [AreaOf(ready.Machine.Purse)]));
        await Pass(Spin);
        alsoLit = () => PlacesOf(UnitIds.RACCOON);
        await Pass(Spin); // 15
        await Pass(() => Foretell(() => [ready.Machine.ReelPlace]));
        await Pass(Spin);
        await Pass(() => TellOf(UnitIds.SQUIRREL));
        await Pass(() => Foretell(() => Everybody));
        await Pass(OpenRecipes); // 20
        await Pass(() => Foretell(() => Book is { } book ? [AreaOf(book.Myths.Materials)] : []));
        await Pass(MakeMyth);
        await Pass(Fight);
        await Pass(() => TellOf(MythPlace));
        await Pass(() => Foretell(() => [AreaOf(ready.Recipes.MythSlotView)])); // 25
        await Pass(Spin);
        await Wait(() => Battle.Equipment.InventoryEquipDic.Count > 0, 4);
        Bring(LessonScript.BLADE);
        await Pass(static () => Task.CompletedTask);
        await Pass(OpenBag);
        await Pass(() => Foretell(() => [AreaOf(ready.EquipmentInventory.Panel)]));
        await Pass(GiveItem); // 30
        await Pass(CloseBag);
        await Pass(Foretell);
        await Pass(Spin);
        await Wait(() => Battle.Equipment.InventoryEquipDic.Count > 0, 4);
        Bring(LessonScript.LACES);
        await Pass(OpenBag);
        await Pass(Foretell); // 35
        await Pass(GiveItem);
        await Pass(CloseBag);
        await Pass(() => Foretell(() => MythPlace));
        await Pass(Fight);
        await Pass(Spin); // 40
        await ChooseCard();
        await Pass(Fight);
        await Pass(Foretell);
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
}
