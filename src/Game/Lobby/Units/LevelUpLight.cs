/*
 * Plays a burst of light once and then destroys itself. OnShow notes the start, grows the whole
 * node and sends out the stars, while OnDraw works out the ring from the time that has passed
 * since.
 */
using System.Numerics;

namespace Fair.Game.Lobby;

/// <summary>Rays and a widening ring in the colour of a grade; it goes by itself.</summary>
public sealed class LevelUpLight : Overlay
{
    public const float SIZE = 900;

    private const float SECONDS = 0.9f, SPARK = 64, NEAR = 120, FAR = 400;
    private const int SPARKS = 9;

    private readonly int grade;
    private double start;

    public LevelUpLight(int grade)
    {
        this.grade = grade;
        (Width, Height) = (SIZE, SIZE);
        Add(new Rays(SIZE, Shade.Grade(grade).Top.Towards(Colors.GoldText, 0.4f).At(0.75f)) { Speed = 60 });
    }

    protected override void OnShow()
    {
        start = Clock.RealTime;
        this.ScaleFrom(0.3f, Motion.Slow, Ease.Out).Then(SECONDS - Motion.Slow).FadeOut().Then(Destroy);
        for (int i = 0; i < SPARKS; i++) Spark(i);
    }

    /// <summary>Stars spring out of the unit to all sides but down.</summary>
    private void Spark(int inNumber)
    {
        // The angles run from 162 to 378 degrees, and number 4 gets 270, straight up, as y grows
        // downwards. SinCos gives the sine first, hence (y, x).
        var (y, x) = MathF.SinCos(MathF.PI * (0.9f + 1.2f * inNumber / (SPARKS - 1)));
        var way = new Vector2(x, y);
        var middle = new Vector2(SIZE / 2 - SPARK / 2, 0.45f * SIZE);
        var star = new Image(Icons.Star, SPARK * (inNumber % 2 == 0 ? 1 : 0.7f)).At(middle.X + NEAR * way.X, middle.Y + NEAR * way.Y);
        Add(star);
        star.Over(0.7f * SECONDS).MoveTo(middle + (inNumber % 2 == 0 ? FAR : 0.78f * FAR) * way, Ease.Out).TurnBy(160 * x, Ease.Out).ScaleFrom(0.3f, Ease.Back);
    }

    protected override void OnDraw(Painter inPainter)
    {
        // Over 0.9 seconds the ring grows from scale 2 to 9 and its opacity falls from 1 to 0; Min
        // holds it there while the rays fade.
        float part = Math.Min(1, (float)(Clock.RealTime - start) / SECONDS);
        inPainter.Push(Matrix3x2.CreateScale(2 + 7 * part) * Matrix3x2.CreateTranslation(SIZE / 2, 0.62f * SIZE), 1 - part);
        new GradeRing(grade).DrawWith(inPainter);
        inPainter.Pop();
    }
}
