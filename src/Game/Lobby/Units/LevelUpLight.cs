using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>Rays and a widening ring in the colour of a grade; it goes by itself.</summary>
public sealed class LevelUpLight : Overlay
{
    public const float SIZE = 900;

    private const float SECONDS = 0.9f;

    private readonly int grade;
    private double start;

    public LevelUpLight(int grade)
    {
        this.grade = grade;
        (Width, Height) = (SIZE, SIZE);
        Add(new Rays(SIZE, Shade.Grade(grade).Top.At(0.5f)) { Speed = 60 });
    }

    protected override void OnShow()
    {
        start = Clock.RealTime;
        this.ScaleFrom(0.3f, Motion.Slow, Ease.Out).Then(SECONDS - Motion.Slow).FadeOut().Then(Destroy);
    }

    protected override void OnDraw(Painter inPainter)
    {
        float part = Math.Min(1, (float)(Clock.RealTime - start) / SECONDS);
        inPainter.Push(Matrix3x2.CreateScale(2 + 7 * part) * Matrix3x2.CreateTranslation(SIZE / 2, 0.62f * SIZE), 1 - part);
        new GradeRing(grade).DrawWith(inPainter);
        inPainter.Pop();
    }
}
