using System.Numerics;

namespace Fair.Game.Look;

/// <summary>A figure at rest for lists and cells, on the ring of its grade. Ours look right, others left.</summary>
public sealed class FigureImage : Widget
{
    private readonly float scale;
    private readonly int grade;
    private readonly Picture picture;

    /// <param name="grade">0 leaves out the ring.</param>
    public FigureImage(string figure, int grade = 0, float scale = 1, bool isOurs = true)
    {
        picture = Figure.AtRest(figure);
        (this.grade, this.scale, IsOurs) = (grade, scale, isOurs);
        (Width, Height) = (110 * scale, 130 * scale);
    }

    public bool IsOurs { get; set; }

    public Tone Tone { get; set; }

    protected override void OnDraw(Painter inPainter)
    {
        inPainter.Push(Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(Size.X / 2, Size.Y - 8 * scale), 1);
        if (grade > 0) new GradeRing(grade).DrawWith(inPainter);
        inPainter.Push(Matrix3x2.CreateScale(IsOurs ? -1 : 1, 1), 1);
        inPainter.DrawPicture(picture, picture.Drawing.Bounds, Tone);
        inPainter.Pop();
        inPainter.Pop();
    }
}
