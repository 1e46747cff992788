/*
 * A button that grows to show a two-column grid of figures when IsOpen is set; the active flag of
 * the grid is itself the open state, and the setter works out height, lift and arrow to match.
 */
namespace Fair.Game.Battle.Popups;

/// <summary>Unfolds the myths that a card would complete.</summary>
public sealed class LeadsTo : Button
{
    private const float CLOSED = 92, ROW = 140;

    private readonly Grid myths = new(columns: 2, gap: 12);
    private readonly Image arrow = new(Icons.Arrow, 44);
    private float lifted;

    public LeadsTo(IEnumerable<string> figures)
    {
        (Width, Height) = (292, CLOSED);
        myths.Add(figures.Select(static figure => new RoundSlot("", 120) { Figure = figure, IsTouchable = false }));
        Add(
            new Row(gap: 12) { new Label(Texts.BattleCardsLeadsTo, Lettering.Button), arrow }.Anchored(eAlign.Center, eAlign.Start, 0, 20),
            myths.Anchored(eAlign.Center, eAlign.Start, 0, 86));
        IsOpen = false;
    }

    public bool IsOpen
    {
        get => myths.IsActive;
        set
        {
            myths.IsActive = value;
            int rows = value ? (myths.Children.Count + 1) / 2 : 0;
            Height = CLOSED + ROW * rows;
            // The old lift is undone before the new one is applied, so setting the same value
            // twice does not drift. Five figures make 3 rows: height 92 + 420 = 512, lifted by
            // 280, so the lower edge sinks by 140, just as it does for one row.
            float up = ROW * Math.Max(0, rows - 1); // below lies another button
            (Y, lifted) = (Y + lifted - up, up);
            arrow.Rotation = value ? 180 : 0;
            if (value) myths.ScaleFrom(0.7f, 0.18f, Ease.Back);
        }
    }

    protected override void OnDraw(Painter inPainter) => new BoxPaint(Size, 30, Shade.Coral, Colors.Ink, 5, Shadow: 8).DrawWith(inPainter);
}
