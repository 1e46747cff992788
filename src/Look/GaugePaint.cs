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
        bool isShort = length < Height;
        if (isShort)
        {
            inPainter.Canvas.Save();
            inPainter.Canvas.ClipRect(new SKRect(inFrom, 0, inTo, Height));
        }
        var to = new SKRect(inFrom, 0, MathF.Max(inTo, inFrom + Height), Height);
        inPainter.DrawSliced(this, Box, new SKRect(Height * 0.9f, Height * 0.4f, Height * 1.1f, Height * 0.6f), to, Draw);
        if (isShort) inPainter.Canvas.Restore();
    }

    protected override void Draw(SKCanvas inCanvas)
    {
        inCanvas.FillBox(Box, Height / 2, Fill);
        if (HasStreak) inCanvas.FillBox(SKRect.Create(0.4f * Height, 0.16f * Height, Size.X - 0.8f * Height, 0.2f * Height), 0.1f * Height, Colors.White.At(0.5f));
    }
}
