/*
 * Places one cell for each tooltip in the table, near different sides of the screen, and shows a
 * cell's tooltip when it is pressed. After the start ShowAll goes through the same table by
 * itself, one entry a second, by way of the same Show. The table and the cells share their index.
 */
namespace Fair.Gallery.Pages;

/// <summary>All kinds of tooltips, at all edges of the screen. Press a cell.</summary>
public sealed class TooltipsPage : ShellPage
{
    private static readonly (eTooltipType Type, int Id, string Icon, float X, float Y)[] things =
    [
        (eTooltipType.ASSET, (int)eAssetType.MYTH_STONE, Icons.MythStone, 24, 24),
        (eTooltipType.ARTIFACT, 201, "icons/artifacts/201", 870, 420),
        (eTooltipType.UNIT, 104003, Icons.Units, 24, 800),
        (eTooltipType.STAT, 1, Icons.Sword, 450, 1000),
        (eTooltipType.UPGRADE, (int)eUpgradeType.SPLASH_ATK_A, Icons.ReelUpgrade, 870, 1300),
    ];

    private readonly GradeCell[] cells;

    public TooltipsPage()
    {
        cells = [.. things.Select(thing => new GradeCell(3, icon: thing.Icon).At(thing.X, thing.Y))];
        for (int i = 0; i < cells.Length; i++)
        {
            // The handler needs its own copy, since a captured loop variable would have reached
            // cells.Length by the time of a press.
            int index = i;
            cells[i].OnClick = () => Show(index);
        }
        Add(new ScreenBox { cells });
        Scene.MoveToFront();
    }

    public override IReadOnlyList<float> PicturesAt => [0.9f, 1.9f, 2.9f, 3.9f, 4.9f];

    protected override void OnStart() => ShowAll().Forget();

    private async Task ShowAll()
    {
        for (int i = 0; i < things.Length; i++)
        {
            Show(i);
            await Waits.Milliseconds(1000, Ended);
        }
    }

    private void Show(int inIndex)
    {
        // The layout is brought up to date first, because the tooltip is given the cell as its
        // source.
        Stage!.LayOut();
        Scene.TooltipSystem.ShowTooltip(new TooltipShowData(things[inIndex].Type, things[inIndex].Id, cells[inIndex]));
    }
}
