using SkiaSharp;

namespace Fair.Game.Battle.Units;

/// <summary>The ring that a unit stands on, in the colour of its grade. Monsters stand in a pool of gloom.</summary>
public sealed class UnitShadow() : Upright("Shadow")
{
    private const float GLOOM = 90, FLATNESS = 0.28f;

    private readonly SKPaint gloom = new() { IsAntialias = true };

    public int Grade { get; set; }

    /// <summary>Of whoever stands there.</summary>
    public float Radius { get; set; }

    protected override void OnDraw(Painter inPainter)
    {
        if (Grade is > 0 and <= UnitBase.MYTH_GRADE)
        {
            new GradeRing(Grade).DrawWith(inPainter);
            return;
        }
        gloom.Color = Colors.Of(0x7A2048).At(0.5f * inPainter.Alpha);
        inPainter.Canvas.DrawOval(0, 1, GLOOM * Radius, GLOOM * Radius * FLATNESS, gloom);
    }
}
