namespace Fair.Game.Look;

/// <summary>A line of a list: an icon, then what is added; the label takes the room that is left, so that values stand at the right edge.</summary>
public class ListRow : Row
{
    private readonly bool isOnPaper;

    public ListRow(string? icon, string? label = null, bool isOnPaper = false, float height = 92) : base(gap: 14, padding: new Sides(21, 0, 16, 0))
    {
        this.isOnPaper = isOnPaper;
        Height = height;
        if (icon != null) Add(new Image(icon, 62));
        if (label == null) return;
        var style = isOnPaper ? Lettering.Sentence.In(Colors.Brown) : Lettering.Counter;
        Add(Label = new Label(label, style, eTextAlign.Left).Growing());
    }

    public Label? Label { get; }

    protected override void OnDraw(Painter inPainter) =>
        new BoxPaint(Size, 28, isOnPaper ? Colors.PaperRow : Colors.Plum.At(0.9f)).DrawWith(inPainter);
}
