/*
 * Paints a rider in a basket, hung by its top middle from the node's origin. WheelCar shifts the
 * Basket paint by half its width; Basket draws the rider first, cut to a rounded window, and the
 * basket over it.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Events;

/// <summary>A basket with a rider. It hangs from its joint, whatever the wheel does.</summary>
internal sealed class WheelCar(string rider, Shade color, bool isOurs) : Node
{
    private readonly Basket basket = new(Pictures.Get("figures/" + rider), color, isOurs);

    protected override void OnDraw(Painter inPainter)
    {
        inPainter.Push(Matrix3x2.CreateTranslation(-basket.Size.X / 2, 0), 1);
        basket.DrawWith(inPainter);
        inPainter.Pop();
    }

    private sealed record Basket(Picture Rider, Shade Color, bool IsOurs) : Paint(new Vector2(96, 124))
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            inCanvas.Translate(Size.X / 2, 0);
            inCanvas.StrokePath("M-38 76C-38-24 38-24 38 76", Colors.Ink, 7);
            // Clip, shift and scale are for the rider only; Restore brings back the top-middle
            // origin for the basket.
            inCanvas.Save();
            using var window = new SKRoundRect(SKRect.Create(-44, 6, 88, 88), 30);
            inCanvas.ClipRoundRect(window, antialias: true);
            inCanvas.Translate(0, 104);
            // The negative x scale mirrors our rider, so it faces the other way.
            inCanvas.Scale(IsOurs ? -0.82f : 0.82f, 0.82f);
            Rider.Drawing.Draw(inCanvas);
            inCanvas.Restore();
            inCanvas.FillPath("M-44 66H44L34 114Q0 124-34 114Z", Color, Colors.Ink, 5);
            inCanvas.StrokePath("M-36 74H10", Colors.White.At(0.55f), 6);
            inCanvas.FillCircle(new Vector2(0, 2), 11, Colors.Gold);
            inCanvas.StrokeCircle(new Vector2(0, 2), 11, Colors.Ink, 5);
        }
    }
}
