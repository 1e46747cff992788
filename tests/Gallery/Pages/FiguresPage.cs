/*
 * Shows a table of figures, one row for each figure and one column for each state. The constructor
 * builds the stands and remembers the state of each in stands. OnUpdate replays those states every
 * 1.6 seconds, while a press runs Strike on one stand until the next round puts its own state
 * back.
 */
namespace Fair.Gallery.Pages;

/// <summary>Figures side by side in every state they know; a press on one lets it strike.</summary>
public sealed class FiguresPage : GalleryPage
{
    private static readonly string[] states = ["Idle", "Walk", "Attack_1", "Skill_1", "Stun", "Dead"];

    private static readonly (string Figure, int Grade)[] figures =
    [
        ("101005-bandit-raccoon", 1), ("102001-archer-fox", 2), ("102006-digger-mole", 2), ("103001-mage-owl", 3),
        ("104007-gunner-duck", 4), ("105007-ninja-cat", 5), ("105106-dragon-rider-mouse", 5), ("105201-mecha-hamster", 5),
        ("105208-healer-sheep", 5), ("201001-soot", 0), ("201004-bone-imp", 0), ("202006-moon-moth", 0),
    ];

    private readonly List<(FigureStand Stand, string State)> stands = [];
    private double next;

    public FiguresPage()
    {
        Add(Backdrop.Meadow());
        Add(Veil.Ground(1220));
        var grid = new Grid(6, gap: 0);
        foreach (var (figure, grade) in figures)
        {
            // The grid fills row by row with six columns, so the inner loop has to run over the
            // six states in the order of the headings. Twelve figures make 72 stands.
            foreach (string state in states)
            {
                var stand = new FigureStand(figure, grade, 0.95f, grade > 0);
                stands.Add((stand, state));
                grid.Add(new TouchArea { OnClick = () => Strike(stand) }.With(stand));
            }
        }
        Add(new ScreenBox(align: eAlign.Start)
        {
            new Row { states.Select(static state => new Label(state, Lettering.Tiny).Growing()) }.At(20, 30, 1040, 40),
            grid.At(20, 90, 1040, 1780),
        });
    }

    public override float PictureAt => 0.25f;

    protected override void OnUpdate()
    {
        if (Clock.RealTime < next) return;
        next = Clock.RealTime + 1.6;
        foreach (var (stand, state) in stands)
        {
            // Alpha is put back before the state starts again, so a fade left by the round before
            // does not carry over.
            stand.Figure.Alpha = 1;
            stand.Figure.Play(state);
        }
    }

    /// <summary>
    /// Waits for the attack to end before going to Idle; calling Play at once would cut the attack
    /// short.
    /// </summary>
    private static async Task Strike(FigureStand inStand)
    {
        inStand.Figure.Flinch();
        await inStand.Figure.PlayToEnd("Attack_1");
        inStand.Figure.Play("Idle");
    }
}
