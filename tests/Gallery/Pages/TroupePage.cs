/*
 * Sets a grid of figures on a meadow and lets each go through the same list of acts without end.
 * The constructor creates and places them, and OnStart gives each a routine from Perform with a
 * delay that grows with its index.
 */
namespace Fair.Gallery.Pages;

/// <summary>Animals and monsters going through all they can do, each a little later than its neighbour.</summary>
public sealed class TroupePage : GalleryPage
{
    private const int COLUMNS = 5;
    private const float LATER = 0.17f;

    private static readonly string[] cast =
    [
        "101005", "102001", "103001", "104007", "102006",
        "105007", "105208", "105106", "105201", "105202",
        "105211-pup", "105211-wolf", "104003", "101007", "103003",
        "201001", "201004", "201009", "201015", "201025",
        "201006", "201003", "201017", "203001", "203004",
        "202001", "202003", "202004", "202006", "202009",
    ];

    private static readonly string[] acts = ["Spawn", "Idle", "Walk", "Walk", "Walk", "Attack_1", "Attack_1", "Skill_1", "Skill_2", "Stun", "Dead"];

    private readonly Figure[] figures = new Figure[cast.Length];

    /// <summary>
    /// The last of the 30 figures starts after 29 * 0.17 = 4.93 seconds, so by now all are acting.
    /// </summary>
    public override float PictureAt => 6;

    public TroupePage()
    {
        Add(Backdrop.Meadow());
        for (int i = 0; i < cast.Length; i++)
        {
            // Rows fill from the left: index 7 is column 2 of row 1, at x 118 + 422 = 540 and y
            // 470 + 270 = 740.
            figures[i] = new Figure(cast[i]) { Position = new(118 + 211 * (i % COLUMNS), 470 + 270 * (i / COLUMNS)) };
            Add(figures[i]);
        }
    }

    protected override void OnStart()
    {
        for (int i = 0; i < figures.Length; i++) figures[i].StartRoutine("acts", Perform(figures[i], i * LATER));
    }

    private static IEnumerable<Step> Perform(Figure inFigure, float inLater)
    {
        inFigure.Play("Idle");
        yield return Step.RealSeconds(inLater);
        while (true)
        {
            foreach (string act in acts)
            {
                // Looking once a frame keeps the next act from cutting this one short.
                var isOver = inFigure.Animator.PlayToEnd(act);
                while (!isOver.IsCompleted) yield return Step.NextFrame;
            }
        }
    }
}
