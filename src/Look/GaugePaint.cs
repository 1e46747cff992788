using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>The shining bar of a gauge. It is painted short and stretched in its middle, so that every length shares its pixels.</summary>
public sealed record GaugePaint(float Height, Shade Fill, bool HasStreak = true) : Paint(new Vector2(2 * Height, Height))
{
    public void DrawWith(Painter inPainter, float inFrom, float inTo)
    {
        float length = inTo - inFrom;
        if (length <= 0) return;
        inPainter.Push(Matrix3x2.CreateTranslation(inFrom, 0), 1);
        if (length < Height) DrawEnd(inPainter, 0, SKRect.Create(length, Height)); // a little of a full tube
        else if (length >= Size.X) inPainter.DrawSliced(this, Box, new SKRect(Height * 0.9f, Height * 0.4f, Height * 1.1f, Height * 0.6f), SKRect.Create(length, Height), Draw);
        else
        {
            DrawEnd(inPainter, 0, new SKRect(0, 0, length / 2, Height));
            DrawEnd(inPainter, length - Size.X, new SKRect(length / 2, 0, length, Height));
        }
        inPainter.Pop();
    }

    /// <summary>A short bar has no room for its middle: its round ends meet.</summary>
    private void DrawEnd(Painter inPainter, float inX, SKRect inWindow)
    {
        inPainter.Canvas.Save();
        inPainter.Canvas.ClipRect(inWindow);
        inPainter.Push(Matrix3x2.CreateTranslation(inX, 0), 1);
        DrawWith(inPainter);
        inPainter.Pop();
        inPainter.Canvas.Restore();
    }

    protected override void Draw(SKCanvas inCanvas)
    {
        inCanvas.FillBox(Box, Height / 2, Fill);
        if (HasStreak) inCanvas.FillBox(SKRect.Create(0.4f * Height, 0.16f * Height, Size.X - 0.8f * Height, 0.2f * Height), 0.1f * Height, Colors.White.At(0.5f));
    }
}
