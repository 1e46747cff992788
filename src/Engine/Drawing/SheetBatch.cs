using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>Gathers many small pictures of one sheet and draws them together.</summary>
public sealed class SheetBatch(Lazy<SKImage> inSheet, SKBlendMode inBlend = SKBlendMode.SrcOver)
{
    private const int SIZE = 256;

    private static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    private readonly SKRect[] rooms = new SKRect[SIZE];
    private readonly SKRotationScaleMatrix[] places = new SKRotationScaleMatrix[SIZE];
    private readonly SKColor[] colors = new SKColor[SIZE];
    private readonly SKPaint paint = new() { BlendMode = inBlend };
    private int count;

    /// <summary>White parts of the picture take the colour. The place is its middle, the size its width, the turn in radians.</summary>
    public void Add(Painter inPainter, SKRect inRoom, Vector2 inPlace, float inSize, float inTurn, SKColor inColor)
    {
        if (count == SIZE) Draw(inPainter);
        rooms[count] = inRoom;
        places[count] = SKRotationScaleMatrix.Create(inSize / inRoom.Width, inTurn, inPlace.X, inPlace.Y, inRoom.Width / 2, inRoom.Height / 2);
        colors[count++] = inColor;
    }

    public void Draw(Painter inPainter)
    {
        if (count == 0) return;
        Array.Clear(places, count, SIZE - count); // the rest of the batch has no size
        paint.Color = SKColors.White.WithAlpha((byte)(inPainter.Alpha * 255));
        inPainter.Canvas.DrawAtlas(inSheet.Value, rooms, places, colors, SKBlendMode.Modulate, smooth, paint);
        count = 0;
    }
}
