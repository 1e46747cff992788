/*
 * Shows a figure enlarged on a painted backdrop: OnDraw paints the backdrop through Ground, and
 * DrawInside draws the figure under a clip.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Battle.Popups;

/// <summary>A myth at home: in the light, on its red disc.</summary>
public sealed class MythStage : Widget
{
    private const float SCALE = 2.7f;

    public MythStage(string figure)
    {
        Add(new FigureStand(figure, scale: SCALE).Anchored(eAlign.Center, eAlign.End, 0, -70));
    }

    /// <summary>
    /// The enlarged figure may reach past the edges, so the children are clipped to the widget.
    /// Save and Restore must stay paired, or the clip would carry over to whatever is drawn next.
    /// </summary>
    protected override void DrawInside(Painter inPainter)
    {
        inPainter.Canvas.Save();
        inPainter.Canvas.ClipRect(Size.Box());
        base.DrawInside(inPainter);
        inPainter.Canvas.Restore();
    }

    protected override void OnShow() => this.FadeIn(0.12f);

    protected override void OnDraw(Painter inPainter) => new Ground(Size).DrawWith(inPainter);

    private sealed record Ground(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            var middle = new Vector2(Size.X / 2, Size.Y * 0.56f);
            inCanvas.Save();
            using (var corners = new SKRoundRect(Box, 40)) inCanvas.ClipRoundRect(corners, antialias: true);
            inCanvas.FillBox(Box, 0, Shade.Of(0x5B3AA0, 0xE89AB0));
            using (var rays = Rays.Star(middle, 0, 600, 14))
            using (var paint = new SKPaint { IsAntialias = true, Color = Colors.Glow.At(0.14f) }) inCanvas.DrawPath(rays, paint);
            inCanvas.FillBox(SKRect.Create(0, Size.Y - 86, Size.X, 86), 0, Colors.Of(0x6CCBA2));
            // The squeeze turns the circle of radius 146 into a flat disc that reaches about 47 up
            // and down. The inner Restore ends the squeeze, the outer one the round clip, so the
            // rim is drawn at its full width.
            inCanvas.Save();
            inCanvas.Translate(middle.X, Size.Y - 76);
            inCanvas.Scale(1, 0.32f);
            inCanvas.FillCircle(Vector2.Zero, 146, Colors.Of(0xE86A72));
            inCanvas.StrokeCircle(Vector2.Zero, 146, Colors.Of(0xB81F44), 9);
            inCanvas.Restore();
            inCanvas.Restore();
            inCanvas.StrokeBox(Box, 40, Colors.Ink, 5);
        }
    }
}
