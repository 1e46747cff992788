/*
 * Tests that the first battle's lesson decides what the reels bring and which move the player can
 * make. The constructor builds the run, forgets finished lessons and starts lesson 1; GoTo then
 * confirms steps up to the one under test. What the reels brought is read from run.Shown, and
 * moves are made by dragging from place to place.
 */
namespace Fair.Game.Tests.Run;

/// <summary>In the first battle everything comes as its lesson says.</summary>
public sealed class LessonTests
{
    private readonly HandRun run;
    private readonly IContentsPartTutorial lesson;

    public LessonTests()
    {
        run = new HandRun();
        lesson = ContentsPartSystem.Instance.Tutorial;
        ((List<int>)lesson.Data.ClearTutorialId).Clear();
        // The list has to be empty by now, or a lesson already finished might not start again.
        lesson.CheckActiveTutorial(1);
    }

    [Theory]
    [InlineData(26, 3, "card COMBINATION_ITEM_RARE", "items 1002")]
    [InlineData(33, 4, "card COMBINATION_ITEM_RARE", "items 1005")]
    [InlineData(42, 6, "pick 4: 40025 40007 40005")]
    public void ReelsBringWhatTheLessonIsAbout(int step, int reels, params string[] expected)
    {
        run.MakeMyth();
        GoTo(step);
        run.Choose = offer =>
        {
            // Replaces the last entry shown by the ids on offer, so that the exact cards can be
            // compared. The "pick 4:" is fixed text here and measures nothing.
            run.Shown[^1] = $"pick 4: {string.Join(' ', offer.Select(card => card.TableData.Id))}";
            return null;
        };
        run.Do(run.Battle.Upgrade.SpinConfirm(reels));
        Assert.Equal(expected, run.Shown);
    }

    [Fact]
    public void OnlyTheMoveThatIsAskedForIsMade()
    {
        run.Battle.Unit.AddUnit([102001], eArrival.Warp);
        GoTo(10);
        int archer = run.Battle.Slot.PlayerSlotDic.First(slot => slot.Value.UnitId == 102001).Key;
        // First the wrong unit goes to the right place, then the right unit to the wrong one. Both
        // must stay where they were before the proper move is tried.
        Drag(0, 13);
        Drag(archer, 12);
        Assert.NotEqual(0, run.Battle.Slot.PlayerSlotDic[0].UnitId);
        Assert.Equal(102001, run.Battle.Slot.PlayerSlotDic[archer].UnitId);
        Drag(archer, 13);
        Assert.Equal(102001, run.Battle.Slot.PlayerSlotDic[13].UnitId);

        void Drag(int inFrom, int inTo) => run.Finger.Drag(run.PlaceOf(inFrom), run.PlaceOf(inTo));
    }

    /// <summary>
    /// Goes forward only: from step 3, GoTo(10) confirms seven times, and a step already passed
    /// returns at once.
    /// </summary>
    private void GoTo(int inStep)
    {
        while (lesson.CurrentTutorialStep < inStep) lesson.ConfirmStep();
    }
}
