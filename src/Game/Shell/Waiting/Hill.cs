using SkiaSharp;

namespace Fair.Game.Shell;

/// <summary>The dark ridge on which the friends of the loading page walk.</summary>
internal sealed class Hill(float inTop) : ScreenBox(eScreenPart.Whole)
{
    private const float RADIUS = 2600;

    private readonly SKPaint earth = new() { IsAntialias = true };

    protected override void OnDraw(Painter inPainter)
    {
        float top = (Size.Y - Stage.Height) / 2 + inTop;
        earth.Color = Colors.Dusk.At(inPainter.Alpha);
        inPainter.Canvas.DrawCircle(Size.X / 2, top + RADIUS, RADIUS, earth);
    }
}
