namespace Fair.Game.Look;

/// <summary>A cell in the colour of a grade with somebody's portrait.</summary>
public class FigureCell(string figure, int grade, float size = 140) : GradeCell(grade, size, hasMoon: false)
{
    private readonly Picture picture = Figure.AtRest(figure);

    protected override void OnDraw(Painter inPainter)
    {
        base.OnDraw(inPainter);
        new PortraitPaint(picture, Size, Size.X / 2 - 3, 4 + 0.16f * Size.Y - 3).DrawWith(inPainter);
    }
}
