/*
 * Lays the tutorial pages over a small scene with one button and two cells to point at. ShowAll
 * runs through the kinds by itself at the start, and the offered buttons call the same Show for a
 * single kind.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>All kinds of pages that a lesson lays over the game.</summary>
public sealed class LessonsPage : ShellPage
{
    /// <summary>
    /// GetValues sorts by value, so Skip(1) leaves out the lowest one.
    /// </summary>
    private static readonly eTutorialType[] kinds = [.. Enum.GetValues<eTutorialType>().Skip(1)];

    private readonly FairButton spin;
    private readonly GradeCell from, to;

    public LessonsPage()
    {
        foreach (var kind in kinds) Offer(kind.ToString(), () => Show(kind));
        Add(new ScreenBox
        {
            (spin = new FairButton(eButtonKind.Sun, Say("Spin", "당기기"), style: Lettering.Title)).Sized(420, 170).Anchored(eAlign.Center, eAlign.Center, 0, 300),
            (from = new GradeCell(2, icon: Icons.GearBoots)).At(120, 560),
            (to = new GradeCell(5, icon: Icons.Units)).At(760, 760),
        });
        // The base constructor has already added Scene, so it must be moved over the pieces added
        // here.
        Scene.MoveToFront();
    }

    /// <summary>
    /// Each picture is taken 1 second into a step of 1.2 seconds: 1, 2.2, 3.4 and so on. Change it
    /// together with the wait in ShowAll.
    /// </summary>
    public override IReadOnlyList<float> PicturesAt => [.. kinds.Select(static (_, i) => 1.2f * i + 1)];

    protected override void OnStart() => ShowAll().Forget();

    private async Task ShowAll()
    {
        Scene.TutorialSystem.SetTutorialPage(1);
        foreach (var kind in kinds)
        {
            Show(kind);
            await Waits.Milliseconds(1200, Ended);
        }
        Scene.TutorialSystem.ClearTutorialPage();
    }

    private void Show(eTutorialType inKind)
    {
        // The centres read below depend on the layout, so it is brought up to date first.
        Stage!.LayOut();
        Scene.TutorialSystem.ShowTutorialPage(new TutorialPageData(inKind, MsgPosType: eMSGPosType.BOTTOM)
        {
            Target = inKind.IsDrag ? from : spin,
            DragStart = from.StageCenter,
            DragTarget = to.StageCenter,
        });
    }
}
