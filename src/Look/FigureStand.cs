using System.Numerics;

namespace Fair.Game.Look;

/// <summary>A living figure on the interface, standing on the ring of its grade.</summary>
public sealed class FigureStand : Widget
{
    private readonly float scale;
    private readonly int grade;

    /// <param name="grade">0 leaves out the ring.</param>
    public FigureStand(string figure, int grade = 0, float scale = 1, bool isOurs = true)
    {
        (this.grade, this.scale) = (grade, scale);
        (Width, Height) = (110 * scale, 130 * scale);
        Add(Figure = new Figure(figure));
        Figure.Position = new Vector2(55, 122) * scale;
        Figure.Scale = new Vector2(isOurs ? -scale : scale, scale);
        Figure.Play("Idle");
    }

    public Figure Figure { get; }

    /// <summary>Glad about something; <paramref name="inAfter"/> lets friends be glad one after another.</summary>
    public async Task Cheer(float inAfter = 0)
    {
        await Waits.Milliseconds(1000 * inAfter, Ended);
        await Figure.Animator.PlayToEnd("Skill_1");
        if (Figure.Animator.State == "Skill_1") Figure.Play("Idle");
    }

    protected override void OnUpdate() => Figure.LookAt(Input.Pointer);

    protected override void OnDraw(Painter inPainter)
    {
        if (grade == 0) return;
        inPainter.Push(Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(Figure.Position), 1);
        new GradeRing(grade).DrawWith(inPainter);
        inPainter.Pop();
    }
}
