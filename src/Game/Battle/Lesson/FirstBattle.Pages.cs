using System.Numerics;

namespace Fair.Game.Battle.Lesson;

// What the hare says, and what it points at.
public sealed partial class FirstBattle
{
    private const float ABOVE_STONE = 16;

    private static readonly Vector2 stone = new(250, 180);

    private Task Greet() => Show(new TutorialPageData(eTutorialType.DIALOGUE) { IsGreeting = true });

    private Task Tell() => Show(new TutorialPageData(eTutorialType.DIALOGUE, null, eMSGPosType.BOTTOM));

    private static TutorialPageData Telling => new(eTutorialType.DIALOGUE_MASKING, null, eMSGPosType.BOTTOM);

    /// <summary>With these friends in the light, if they are there.</summary>
    private Task TellOf(int inUnitId)
    {
        int slot = Battle.Slot.PlayerSlotDic.Where(one => one.Value.UnitId == inUnitId).OrderByDescending(static one => one.Value.InUnitSpawnIdList.Count).Select(static one => one.Key).FirstOrDefault(-1);
        return TellOfSlot(slot);
    }

    private Task TellOfMyth() => TellOfSlot(MythSlot);

    /// <summary>With everybody who stands on the board in the light.</summary>
    private Task TellOfAll()
    {
        var friends = Battle.Slot.PlayerSlotDic.Where(static slot => slot.Value.InUnitSpawnIdList.Count > 0).Select(slot => AreaOf(slot.Key)).ToArray();
        return friends.Length == 0 ? Tell() : Show(Telling with { Place = friends[0], Also = friends[1..] });
    }

    private Task TellOfSlot(int inSlot) => inSlot < 0 ? Tell() : TellOf(AreaOf(inSlot));

    private Task TellOf(Widget inSubject) => PointAt(inSubject, eTutorialType.DIALOGUE_MASKING, eMSGPosType.BOTTOM);

    private Task TellOf(Area inSubject) => Show(Telling with { Place = inSubject });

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

    /// <summary>The player drags in the game itself, and only from where he shall.</summary>
    private async Task Drag(Vector2 inFrom, Vector2 inTo, Widget inCarried, Vector2 inSize, Func<bool> isDone)
    {
        Pages.StartTutorialPage(new TutorialPageData(eTutorialType.DIALOGUE_DRAG, null, eMSGPosType.BOTTOM) { DragStart = inFrom, DragTarget = inTo, Size = inSize, TargetSize = stone, Carried = inCarried });
        Pages.SetTutorialGuard(true, new Area(inFrom - inSize / 2, inSize));
        await Wait(isDone, double.PositiveInfinity);
        Pages.SetTutorialGuard(true);
        Pages.ClearTutorialPage();
    }

    /// <summary>The middle of those who stand there.</summary>
    private Vector2 PlaceOf(int inSlot) => Battle.Field.WorldToScreen(Battle.PlayerSpawnSlotList[inSlot].WorldPosition) - new Vector2(0, ABOVE_STONE);

    private Area AreaOf(int inSlot) => new(PlaceOf(inSlot) - stone / 2, stone);
}
