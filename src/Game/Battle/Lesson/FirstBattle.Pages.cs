using System.Numerics;

namespace Fair.Game.Battle.Lesson;

// What the hare says, and what it points at.
public sealed partial class FirstBattle
{
    private const float ABOVE_STONE = 26;

    private static readonly Vector2 stone = new(250, 200);

    /// <summary>So many sentences wait for the next page, and what they speak of stands in the light there.</summary>
    private int foretold;

    private Func<Area[]>? alsoLit;

    private Area[] Everybody => [.. Battle.Slot.PlayerSlotDic.Where(static slot => slot.Value.InUnitSpawnIdList.Count > 0).Select(slot => AreaOf(slot.Key))];

    private Area[] MythPlace => MythSlot < 0 ? [] : [AreaOf(MythSlot)];

    private Task Greet() => Show(new TutorialPageData(eTutorialType.DIALOGUE) { IsGreeting = true });

    /// <summary>Where these friends stand is in the light, the larger group first.</summary>
    private Task TellOf(int inUnitId) => TellOf(PlacesOf(inUnitId));

    private Task TellOf(Area[] inSubjects) =>
        Show(new TutorialPageData(inSubjects.Length > 0 ? eTutorialType.DIALOGUE_MASKING : eTutorialType.DIALOGUE, null, eMSGPosType.BOTTOM) { Place = inSubjects.FirstOrDefault() });

    private Task Foretell() => Foretell(static () => []);

    /// <summary>What leads to the next thing to do is said together with it, so nobody has to press for it.</summary>
    private Task Foretell(Func<Area[]> inSubjects)
    {
        TutorialControl.Tell(ID, Step);
        (foretold, alsoLit) = (foretold + 1, inSubjects);
        return Task.CompletedTask;
    }

    /// <summary>The screen slides in after a fight, and popups spring open.</summary>
    private async Task Tap(Widget inTarget, eMSGPosType inPlace = eMSGPosType.BOTTOM)
    {
        await Settle(inTarget);
        await Show(new TutorialPageData(eTutorialType.DIALOGUE_TAP, null, inPlace) { Target = inTarget });
    }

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
        Begin(inPage with { TouchAction = () => touched.TrySetResult() });
        await touched.Task.OrUntil(Battle.RunEnded);
    }

    /// <summary>The player drags in the game itself, and only from where he shall.</summary>
    private async Task Drag(Vector2 inFrom, Vector2 inTo, Widget inCarried, Vector2 inSize, Func<bool> isDone)
    {
        Begin(new TutorialPageData(eTutorialType.DIALOGUE_DRAG, null, eMSGPosType.BOTTOM) { DragStart = inFrom, DragTarget = inTo, Size = inSize, TargetSize = stone, Carried = inCarried });
        Pages.SetTutorialGuard(true, new Area(inFrom - inSize / 2, inSize));
        await Wait(isDone, double.PositiveInfinity);
        Pages.SetTutorialGuard(true);
        Pages.ClearTutorialPage();
    }

    private void Begin(TutorialPageData inPage)
    {
        Pages.StartTutorialPage(inPage with { Sentences = 1 + foretold, Also = alsoLit?.Invoke() ?? [] });
        (foretold, alsoLit) = (0, null);
    }

    private Area[] PlacesOf(int inUnitId) =>
        [.. Battle.Slot.PlayerSlotDic.Where(slot => slot.Value.UnitId == inUnitId).OrderByDescending(static slot => slot.Value.InUnitSpawnIdList.Count).Select(slot => AreaOf(slot.Key))];

    /// <summary>The middle of those who stand there.</summary>
    private Vector2 PlaceOf(int inSlot) => Battle.Field.WorldToScreen(Battle.PlayerSpawnSlotList[inSlot].WorldPosition) - new Vector2(0, ABOVE_STONE);

    private Area AreaOf(int inSlot) => new(PlaceOf(inSlot) - stone / 2, stone);

    private static Area AreaOf(Widget inWidget) => new(inWidget.StageCenter - inWidget.Size / 2, inWidget.Size);
}
